using Qx;
using SkiaSharp;
using Tests;

namespace Bench.Benchmarks;

/// <summary>A full screen of animations, 60 players with 20 layers each, stepped and queued but not drawn.</summary>
internal sealed class AeStep : Benchmark
{
    private const int PLAYERS = 60;
    private const int FRAMES = 60;
    private const int ROUNDS = 40;

    // What a list cell is made of: mostly pictures, some buttons, texts and numbers.
    private static readonly AeKind[] LAYERS =
    [
        AeKind.ATLAS, AeKind.ATLAS, AeKind.ATLAS, AeKind.ATLAS, AeKind.ATLAS, AeKind.ATLAS, AeKind.ATLAS, AeKind.ATLAS, AeKind.ATLAS, AeKind.ATLAS,
        AeKind.BUTTON, AeKind.BUTTON, AeKind.BUTTON, AeKind.EVENT, AeKind.AE, AeKind.NUMBER, AeKind.NUMBER, AeKind.TEXT, AeKind.TEXT, AeKind.TEXT,
    ];

    public override IReadOnlyList<string> Names => ["ae.step.us", "ae.step.alloc"];

    public override IEnumerable<Figure> Run()
    {
        using var host = TestHost.Open(1280, 720);
        var atlas = Atlas();
        var file = Cell().Write();
        for (var i = 0; i < PLAYERS; i++)
        {
            var ae = AePlayer.Create(file, atlas, autoplay: true);
            (ae.X, ae.Y) = (i % 10 * 180 - 850, i / 10 * 160 - 450);
            for (var no = 0; no < LAYERS.Length; no++)
            {
                ae[no].String = $"札の{i}";
                ae[no].Number = i * 1234;
            }
        }
        var times = Measure(ROUNDS, () => host.Step(FRAMES));
        var before = GC.GetAllocatedBytesForCurrentThread();
        host.Step(FRAMES);
        var allocated = GC.GetAllocatedBytesForCurrentThread() - before;
        yield return new Figure("ae.step.us", times[0] * 1000 / FRAMES, "us/frame");
        yield return new Figure("ae.step.alloc", (double)allocated / FRAMES, "bytes/frame");
    }

    private static Atlas Atlas()
    {
        var writer = new AtlasWriter();
        foreach (var name in Enumerable.Range(0, 12).Select(no => "digit" + no).Prepend("panelOn").Prepend("panel"))
        {
            using var picture = new SKBitmap(32, 32);
            picture.Erase(SKColors.Teal);
            writer.Add(name, picture);
        }
        return Qx.Atlas.Create(writer.Write());
    }

    private static AeFile Cell()
    {
        var file = new AeFile { LastFrame = 59 };
        for (var no = 0; no < LAYERS.Length; no++)
        {
            var kind = LAYERS[no];
            var layer = new AeFileLayer
            {
                Name = $"layer{no}",
                Kind = kind,
                OutFrame = file.LastFrame,
                H = 24,
                Texture = kind switch
                {
                    AeKind.ATLAS or AeKind.BUTTON => "panel",
                    AeKind.NUMBER => "digit0",
                    _ => "",
                },
            };
            for (var frame = 0; frame <= file.LastFrame; frame++)
            {
                layer.Keys.Add(kind == AeKind.TEXT
                    ? AePlayer.FrameData.Text(frame, 0, no * 4 + frame, ColorEx.White)
                    : AePlayer.FrameData.Box(frame, no * 4, frame, 60, 60, ColorEx.White));
            }
            file.Layers.Add(layer);
        }
        return file;
    }
}
