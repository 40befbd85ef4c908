using Engine;
using Qx;
using Tests;

namespace Bench.Benchmarks;

/// <summary>Pictures and texts that take turns, as in any list: one texture a draw call against as many as the engine binds here.</summary>
internal sealed class DrawAlternate : Benchmark
{
    private const int CELLS = 200;

    public override IReadOnlyList<string> Names => ["draw.alternate.one.ms", "draw.alternate.many.ms"];

    public override IEnumerable<Figure> Run()
    {
        using var host = TestHost.Open(1280, 720);
        Engine.Texture[] pictures = [.. Enumerable.Range(0, 3).Select(static i => new Engine.Texture(64, 64, TextureFormat.RGBA32, Enumerable.Repeat((byte)(i * 80 + 40), 64 * 64 * 4).ToArray()))];
        host.OnDraw = () =>
        {
            for (var i = 0; i < CELLS; i++)
            {
                var (x, y) = (i % 10 * 190 - 855, i / 10 * 52 - 500);
                Sprite.Disp(pictures[i % pictures.Length], x, y, 180, 48, Qx.Attribute.NORMAL);
                Text.Disp("札の名 120", x, y);
            }
        };
        void With(int textures)
        {
            Graphics.TexturesAtOnce = textures;
            host.Step(draw: true);
            using var wait = Screen.Read();
        }
        var best = Graphics.TexturesAtOnce;
        var times = Measure(60, () => With(1), () => With(best));
        Graphics.TexturesAtOnce = best;
        yield return new Figure("draw.alternate.one.ms", times[0], "ms");
        yield return new Figure("draw.alternate.many.ms", times[1], "ms");
    }
}
