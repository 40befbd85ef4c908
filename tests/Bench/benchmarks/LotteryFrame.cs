using Content;
using Network;
using Tests;

namespace Bench.Benchmarks;

/// <summary>A frame of a draw of ten, from the fall of the drop until all cards are wet. It was seen once before, so that the compiler is done.</summary>
internal sealed class LotteryFrame : Benchmark
{
    private const int FRAMES = 280;

    public override IReadOnlyList<string> Names => ["lottery.frame.ms", "lottery.frame.alloc"];

    public override IEnumerable<Figure> Run()
    {
        using var host = TestHost.Open(64, 36);
        using var game = new LiveGame(host, ContentMaker.Make(), english: false);
        game.EnterHome(Home.SubScene.Menu);
        var (time, allocated) = (0.0, 0L);
        for (var i = 0; i < 3; i++)
        {
            UserData.GachaResult.Clear();
            UserData.GachaResult.SetData(1, UserData.Gacha[1].Btns[1].BtnId, 1, new ApiGachaLottery.ResultData { card_ids = [.. Enumerable.Repeat(1001, 10)] });
            Qx.SceneManager.LoadScene("Gacha");
            game.StepUntilScene("Gacha");
            game.Settle();
            host.Step(60, draw: true);
            host.Tap(0, -200);
            host.Step(4, draw: true);
            (time, allocated) = (ThreadTime(), GC.GetAllocatedBytesForCurrentThread());
            host.Step(FRAMES, draw: true);
            (time, allocated) = (ThreadTime() - time, GC.GetAllocatedBytesForCurrentThread() - allocated);
        }
        yield return new Figure("lottery.frame.ms", time / FRAMES, "ms");
        yield return new Figure("lottery.frame.alloc", (double)allocated / FRAMES, "bytes");
    }
}
