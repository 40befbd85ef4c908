using System.Diagnostics;
using Tests;

namespace Bench.Benchmarks;

/// <summary>Two hundred games killed while they buy: whatever was paid for comes once, or this ends in an error.</summary>
internal sealed class PurchaseKills : Benchmark
{
    private const int PLAYERS = 10;
    private const int KILLS = 20;       // of each

    public override IReadOnlyList<string> Names { get; } =
        [.. Enum.GetNames<Moment>().SkipLast(1).Select(static moment => "purchase.kills." + moment.ToLowerInvariant()), "purchase.kills.s"];

    public override IEnumerable<Figure> Run()
    {
        var watch = Stopwatch.StartNew();
        foreach (var (moment, kills) in KilledGames.Run(PLAYERS, KILLS).Index())
        {
            yield return new Figure(Names[moment], kills, "games");
        }
        yield return new Figure(Names[^1], watch.Elapsed.TotalSeconds, "s");
    }
}
