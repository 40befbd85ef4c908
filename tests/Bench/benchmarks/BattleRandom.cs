using Tests;

namespace Bench.Benchmarks;

/// <summary>A hundred thousand battles of any teams under any interruptions; the figure is how many did not end as battles do.</summary>
internal sealed class BattleRandom : Benchmark
{
    private const int BATTLES = 100_000;

    public override IReadOnlyList<string> Names => ["battle.random.faults"];

    public override IEnumerable<Figure> Run()
    {
        var faults = 0;
        Parallel.For(0, BATTLES, new ParallelOptions { MaxDegreeOfParallelism = Environment.ProcessorCount / 2 }, number =>
        {
            var random = new Random(number);
            try
            {
                BattleChaos.Play(BattleChaos.Start(random), random);
            }
            catch (Exception error)
            {
                if (Interlocked.Increment(ref faults) <= 10)
                {
                    Console.Error.WriteLine($"{number}: {error}");
                }
            }
        });
        yield return new Figure("battle.random.faults", faults, $"of {BATTLES} battles");
    }
}
