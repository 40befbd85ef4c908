using Content;
using Tests;

namespace Bench.Benchmarks;

/// <summary>
/// A frame of the home screen at rest: steps, queues and drawing calls. The window has hardly any pixels, so that a software driver adds next to
/// nothing; the processor time of the main thread doesn't care who else works.
/// </summary>
internal sealed class HomeFrame : Benchmark
{
    private const int FRAMES = 600;

    public override IReadOnlyList<string> Names => ["home.frame.ms", "home.frame.alloc"];

    public override IEnumerable<Figure> Run()
    {
        using var host = TestHost.Open(64, 36);
        using var game = new LiveGame(host, ContentMaker.Make(), english: false);
        game.EnterHome();
        game.Settle();
        game.TapUntil("WebViewTitle", "BackButton", static () => !Popup.System.Active);
        game.Settle();
        host.Step(FRAMES, draw: true);      // every state of the loops was seen, and the compiler is done
        host.Step(FRAMES, draw: true);

        var (time, allocated) = (ThreadTime(), GC.GetAllocatedBytesForCurrentThread());
        host.Step(FRAMES, draw: true);
        allocated = GC.GetAllocatedBytesForCurrentThread() - allocated;
        yield return new Figure("home.frame.ms", (ThreadTime() - time) / FRAMES, "ms");
        yield return new Figure("home.frame.alloc", (double)allocated / FRAMES, "bytes");
    }
}
