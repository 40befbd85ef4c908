using System.Diagnostics;
using System.Runtime;
using System.Runtime.InteropServices;

namespace Bench;

internal readonly record struct Figure(string Name, double Value, string Unit);

/// <summary>Measures something and gives one or more figures. A new class in benchmarks/ is found by itself.</summary>
internal abstract class Benchmark
{
    private const int THREAD_TIME = 3;      // CLOCK_THREAD_CPUTIME_ID

    public static IReadOnlyList<Benchmark> All { get; } =
    [
        .. typeof(Benchmark).Assembly.GetTypes().Where(static type => type.IsSubclassOf(typeof(Benchmark)) && !type.IsAbstract)
            .Select(static type => (Benchmark)Activator.CreateInstance(type)!).OrderBy(static benchmark => benchmark.Names[0], StringComparer.Ordinal),
    ];

    /// <summary>The figures it gives.</summary>
    public abstract IReadOnlyList<string> Names { get; }

    public abstract IEnumerable<Figure> Run();

    /// <summary>Median milliseconds of each work; they take turns, so that a busy machine slows all alike.</summary>
    protected static double[] Measure(int rounds, params Action[] works)
    {
        var times = works.Select(_ => new double[rounds]).ToArray();
        for (var round = -rounds / 4; round < rounds; round++)      // the first rounds warm up
        {
            for (var i = 0; i < works.Length; i++)
            {
                var start = Stopwatch.GetTimestamp();
                works[i]();
                if (round >= 0)
                {
                    times[i][round] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
                }
            }
        }
        return [.. times.Select(static all => all.Order().ElementAt(all.Length / 2))];
    }

    /// <summary>Repeats the work until the compiler, which comes back to what runs often, has nothing left to do in it.</summary>
    protected static void Warm(Action work)
    {
        long compiled;
        do
        {
            compiled = JitInfo.GetCompiledMethodCount();
            var start = Stopwatch.GetTimestamp();
            while (Stopwatch.GetElapsedTime(start).TotalSeconds < 0.5)
            {
                work();
            }
        }
        while (JitInfo.GetCompiledMethodCount() > compiled);
    }

    /// <summary>Milliseconds that this thread has worked; it doesn't care who else does.</summary>
    protected static double ThreadTime()
    {
        _ = clock_gettime(THREAD_TIME, out var time);
        return time.Seconds * 1e3 + time.Nanoseconds / 1e6;
    }

    [DllImport("libc")]
    private static extern int clock_gettime(int clock, out TimeSpec time);

    [StructLayout(LayoutKind.Sequential)]
    private struct TimeSpec
    {
        public long Seconds;
        public long Nanoseconds;
    }
}
