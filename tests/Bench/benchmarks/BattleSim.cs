using Content.Master;

namespace Bench.Benchmarks;

/// <summary>A boss battle, five against the wave, without drawing: how much faster than played, and what a step allocates.</summary>
internal sealed class BattleSim : Benchmark
{
    private const int BATTLES = 200;
    private const int FIRST = 400;      // until the compiler has done its best

    public override IReadOnlyList<string> Names => ["battle.sim.ratio", "battle.sim.alloc"];

    public override IEnumerable<Figure> Run()
    {
        var room = new Practice();
        var steps = 0L;
        var time = 0.0;     // the thread's own, in ms
        var (allocated, counted) = (0L, 0L);
        for (var i = -FIRST; i < BATTLES; i++)
        {
            var battle = room.Start(new Random(i + FIRST), room.BossQuest, 20);
            var start = ThreadTime();
            Practice.Play(battle);
            (time, steps) = i < 0 ? (0, 0) : (time + ThreadTime() - start, steps + battle.Steps);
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
        yield return new Figure("battle.sim.ratio", steps * BattleTimer.STEP / (time / 1000), "x");
        yield return new Figure("battle.sim.alloc", (double)allocated / counted, "bytes/step");
    }
}
