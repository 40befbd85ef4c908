using Content;
using Tests;

namespace Bench.Benchmarks;

/// <summary>
/// A frame of the home screen at rest: steps, queues and drawing calls. The window has hardly any pixels, so that a software driver adds next to
/// nothing. The best of some stretches counts: somebody else's work on the same core slows a thread down.
/// </summary>
internal sealed class HomeFrame : Benchmark
{
    private const int FRAMES = 600;
    private const int STRETCHES = 12;

    public override IReadOnlyList<string> Names => ["home.frame.ms", "home.frame.alloc"];

    public override IEnumerable<Figure> Run()
    {
        using var host = TestHost.Open(64, 36);
        using var game = new LiveGame(host, ContentMaker.Make(), english: false);
        game.EnterHome();
        game.Settle();
        game.TapUntil("WebViewTitle", "BackButton", static () => !Popup.System.Active);
        game.Settle();
        Warm(() => host.Step(FRAMES, draw: true));

        var best = double.MaxValue;
        var allocated = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < STRETCHES; i++)
        {
            var start = ThreadTime();
            host.Step(FRAMES, draw: true);
            best = Math.Min(best, ThreadTime() - start);
        }
        allocated = GC.GetAllocatedBytesForCurrentThread() - allocated;
        yield return new Figure("home.frame.ms", best / FRAMES, "ms");
        yield return new Figure("home.frame.alloc", (double)allocated / FRAMES / STRETCHES, "bytes");
    }
}
