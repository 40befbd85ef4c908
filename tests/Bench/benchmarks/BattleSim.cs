using Content.Master;
using System.Diagnostics;
using Tests;

namespace Bench.Benchmarks;

/// <summary>A boss battle, five against the wave, without drawing: how much faster than played, and what a step allocates.</summary>
internal sealed class BattleSim : Benchmark
{
    private const int BATTLES = 60;

    public override IReadOnlyList<string> Names => ["battle.sim.ratio", "battle.sim.alloc"];

    public override IEnumerable<Figure> Run()
    {
        var room = new Practice();
        var steps = 0L;
        var watch = new Stopwatch();
        var (allocated, counted) = (0L, 0L);
        for (var i = -BATTLES; i < BATTLES; i++)        // the first ones warm up
        {
            var battle = room.Start(new Random(i + BATTLES), room.BossQuest, 20);
            watch.Start();
            Practice.Play(battle);
            watch.Stop();
            if (i < 0)
            {
                watch.Reset();
                continue;
            }
            steps += battle.Steps;
        }
        var last = room.Start(new Random(1), room.BossQuest, 20);
        Practice.Play(last, battle =>
        {
            if (battle.Phase == BattleRules.PHASE.MAIN)
            {
                var before = GC.GetAllocatedBytesForCurrentThread();
                battle.Step();
                allocated += GC.GetAllocatedBytesForCurrentThread() - before;
                counted++;
            }
        });
        yield return new Figure("battle.sim.ratio", steps * BattleTimer.STEP / watch.Elapsed.TotalSeconds, "x");
        yield return new Figure("battle.sim.alloc", (double)allocated / counted, "bytes/step");
    }
}
