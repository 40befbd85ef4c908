using Content.Master;
using Engine;
using Tests;
using Tour;

namespace Bench.Benchmarks;

/// <summary>
/// A frame of a battle with ten fighters: rules, figures, effects, place and drawing calls. The window has hardly any pixels, so that a software driver
/// adds next to nothing.
/// </summary>
internal sealed class BattleFrame : Benchmark
{
    private const int FRAMES = 60 * 10;
    private const int QUEST = 1100104;      // one wave of five

    public override IReadOnlyList<string> Names => ["battle.frame.ms", "battle.frame.alloc", "battle.frame.draws"];

    public override IEnumerable<Figure> Run()
    {
        using var host = TestHost.Open(64, 36);
        PlayerWorld.Enter();
        Sound.System.Create(8, 8);
        Sound.Se.LoadAssetBundle();
        var room = new Practice();
        double time = 0, allocated = 0, draws = 0;
        var frames = 0;
        for (var seed = 1; frames < FRAMES; seed++)
        {
            using var fight = new Fight(host, room.Start(new Random(seed), QUEST, 6));
            for (var frame = 0; !fight.Rules.IsDecided && frames < FRAMES; frame++)
            {
                var (now, bytes) = (ThreadTime(), GC.GetAllocatedBytesForCurrentThread());
                host.Step(draw: true);
                if (seed > 2 && frame > 60)        // the first battles warm up
                {
                    (time, allocated, draws) = (time + ThreadTime() - now, allocated + GC.GetAllocatedBytesForCurrentThread() - bytes, draws + Graphics.DrawCalls);
                    frames++;
                }
            }
        }
        Sound.System.Delete();
        PlayerWorld.TidyUp();
        yield return new Figure("battle.frame.ms", time / frames, "ms");
        yield return new Figure("battle.frame.alloc", allocated / frames, "bytes");
        yield return new Figure("battle.frame.draws", draws / frames, "draw calls");
    }
}
