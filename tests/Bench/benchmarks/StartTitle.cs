/*
 * Measures the seconds from starting ./play to its first line of output that is a number. Run
 * makes the content and starts once unmeasured, so that building is over, then reports the median
 * of three more starts. The starts share one scratch data folder, deleted when the enumeration
 * ends.
 */
using System.Diagnostics;
using System.Globalization;
using Content;
using Tests;

namespace Bench.Benchmarks;

/// <summary>From ./play on a built tree to the title, logos tapped away.</summary>
internal sealed class StartTitle : Benchmark
{
    public override IReadOnlyList<string> Names { get; } = ["start.title.s"];

    public override IEnumerable<Figure> Run()
    {
        var data = Scratch.Folder();
        try
        {
            ContentMaker.Make();
            Start(data);        // builds
            yield return new Figure(Names[0], Enumerable.Range(0, 3).Select(_ => Start(data)).Order().ElementAt(1), "s");
        }
        finally
        {
            Directory.Delete(data, recursive: true);
        }
    }

    private static double Start(string data)
    {
        var play = new ProcessStartInfo(Path.Combine(Repository.Root, "play"), ["--lang", "ja", "--time"]) { RedirectStandardOutput = true };
        play.Environment["XDG_DATA_HOME"] = data;
        play.Environment["SDL_VIDEO_DRIVER"] = "offscreen";
        play.Environment["SDL_AUDIO_DRIVER"] = "dummy";
        var watch = Stopwatch.StartNew();
        using var process = Process.Start(play)!;
        while (process.StandardOutput.ReadLine() is { } line)
        {
            // The number itself is dropped: only the moment of its arrival counts. Lines that are
            // no number are passed over.
            if (double.TryParse(line, CultureInfo.InvariantCulture, out _))
            {
                var seconds = watch.Elapsed.TotalSeconds;
                // The clock is read before this wait, which keeps the next start from overlapping
                // on the same data folder.
                process.WaitForExit();
                return seconds;
            }
        }
        throw new InvalidOperationException("The game did not come to its title");
    }
}
