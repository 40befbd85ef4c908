using Engine;
using Qx;
using Tests;

namespace Bench.Benchmarks;

/// <summary>Many small pictures over eight textures that take turns: one texture a draw call against what the engine makes of it.</summary>
internal sealed class DrawTurns : Benchmark
{
    private const int QUADS = 20_000;

    public override IReadOnlyList<string> Names => ["draw.turns.one.ms", "draw.turns.ms"];

    public override IEnumerable<Figure> Run()
    {
        using var host = TestHost.Open(1280, 720);
        Engine.Texture[] pictures = [.. Enumerable.Range(0, 8).Select(static i => new Engine.Texture(16, 16, TextureFormat.RGBA32, Enumerable.Repeat((byte)(i * 30 + 40), 16 * 16 * 4).ToArray()))];
        host.OnDraw = () =>
        {
            for (var i = 0; i < QUADS; i++)
            {
                Sprite.Disp(pictures[i % pictures.Length], i % 200 * 9.5f - 950, i / 200 * 10.5f - 525, 8, 8, Qx.Attribute.NORMAL);
            }
        };
        void With(int textures)
        {
            Graphics.TexturesAtOnce = textures;
            host.Step(draw: true);
            using var wait = Screen.Read();
        }
        var best = Graphics.TexturesAtOnce;
        var times = Measure(30, () => With(1), () => With(best));
        Graphics.TexturesAtOnce = best;
        yield return new Figure("draw.turns.one.ms", times[0], "ms");
        yield return new Figure("draw.turns.ms", times[1], "ms");
    }
}
