using Engine;
using Qx;
using Tests;

namespace Bench.Benchmarks;

/// <summary>What the draw queue costs over a bare OpenGL loop that shows the same quads.</summary>
internal sealed class DrawQuads : Benchmark
{
    private const int QUADS = 20_000;

    public override IReadOnlyList<string> Names => ["draw.quads.ratio", "draw.quads.alloc", "draw.quads.ms"];

    public override IEnumerable<Figure> Run()
    {
        using var host = TestHost.Open(1280, 720);
        var texture = new Engine.Texture(2, 2, TextureFormat.RGBA32, [255, 0, 0, 255, 0, 255, 0, 255, 0, 0, 255, 255, 255, 255, 255, 128]);
        using var bare = new BareQuads(QUADS);
        host.OnDraw = () =>
        {
            for (var i = 0; i < QUADS; i++)
            {
                var (x, y) = Place(i);
                Sprite.Disp(texture, x, y, 8, 8, Qx.Attribute.NORMAL);
            }
        };
        void Queued()
        {
            host.Step(draw: true);
            bare.Finish();
        }
        void Bare()
        {
            bare.Begin(texture);
            for (var i = 0; i < QUADS; i++)
            {
                var (x, y) = Place(i);
                bare.Add(x / 960, y / 540, 4 / 960f, 4 / 540f);
            }
            bare.Draw();
            bare.Finish();
        }
        var times = Measure(120, Queued, Bare);
        var before = GC.GetAllocatedBytesForCurrentThread();
        host.Step(60, draw: true);
        var allocated = GC.GetAllocatedBytesForCurrentThread() - before;
        yield return new Figure("draw.quads.ratio", times[0] / times[1], "x");
        yield return new Figure("draw.quads.alloc", allocated / 60.0, "bytes/frame");
        yield return new Figure("draw.quads.ms", times[0], "ms");
    }

    private static (float X, float Y) Place(int i) => (i % 200 * 9.5f - 950, i / 200 * 10.5f - 525);
}
