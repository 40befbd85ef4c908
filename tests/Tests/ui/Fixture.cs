using Qx;
using SkiaSharp;

namespace Tests.Ui;

/// <summary>A small atlas and layers for animations that a test makes itself.</summary>
internal static class Fixture
{
    /// <summary>Glyph g (0 to 9, point, minus) is a square of this colour, with 16 levels between neighbours.</summary>
    public static uint GlyphColor(int glyph) => (uint)(16 + glyph * 16) * 0x010101;

    public static Atlas Atlas()
    {
        var writer = new AtlasWriter();
        Add(writer, "red", SKColors.Red);
        Add(writer, "redOn", SKColors.Yellow);
        Add(writer, "blue", SKColors.Blue);
        for (var glyph = 0; glyph < 12; glyph++)
        {
            Add(writer, "glyph" + glyph, new SKColor(GlyphColor(glyph) | 0xFF000000));
        }
        return Qx.Atlas.Create(writer.Write());
    }

    public static AeFileLayer Layer(AeKind kind, string texture = "", float x = 0, float y = 0, float w = 100, float h = 100, int frames = 100) => new()
    {
        Name = kind + texture,
        Kind = kind,
        Texture = texture,
        OutFrame = frames,
        Keys = { AePlayer.FrameData.Box(0, x, y, w, h, ColorEx.White) },
    };

    public static AeFile File(params AeFileLayer[] layers)
    {
        var file = new AeFile { LastFrame = 100, Markers = { new("In", 0, 30), new("Loop", 30, 90) } };
        file.Layers.AddRange(layers);
        return file;
    }

    /// <summary>One layer of each kind, all that a file can hold.</summary>
    public static AeFile EveryKind()
    {
        var text = new AeFileLayer { Name = "text", Kind = AeKind.TEXT, OutFrame = 100, H = 60, EdgeWidth = 3, EdgeColor = ColorEx.Black, Room = new(200, 1, 20) };
        text.Keys.Add(AePlayer.FrameData.Text(0, 0, 300, ColorEx.White, scale: 1.5f, degrees: -5));
        var particle = new AeFileLayer { Name = "particle", Kind = AeKind.PARTICLE, OutFrame = 100, BufferSize = 64, Fade = 1 };
        particle.Keys.Add(AePlayer.FrameData.Particle(0, -600, 0, 20, 20, 0.5f, 30, 4, 0.1f, 20, -10, 0.5f, 0xFFCC00FF, 0xFF0000FF));
        var particle_3d = new AeFileLayer
        {
            Name = "particle3d",
            Kind = AeKind.PARTICLE_3D,
            OutFrame = 100,
            Texture = "blue",
            BufferSize = 64,
            ParticleTexture = AeFileLayer.OWN_TEXTURE,
            Gravity = new(0, -0.1f, 0),
            FadeRate = 0.1f,
        };
        particle_3d.Keys.Add(AePlayer.FrameData.Particle3d(0, 600, 0, 0, 20, 20, 20, 1, 40, 5, 20, 0, 0.2f, ColorEx.White, 0x8888FFFF));
        var text_3d = Layer(AeKind.TEXT_3D);
        text_3d.H = 50;
        text_3d.Keys[0] = new AePlayer.FrameData { Color = ColorEx.White, XX = 1, YY = 1, WX = 300, WY = -300, WZ = -100 };
        var number = Layer(AeKind.NUMBER, "glyph0", x: -300, y: -300, w: 50, h: 50);
        number.GlyphStep = 1.2f;
        return File(Layer(AeKind.ATLAS, "red", x: -300), Layer(AeKind.ATLAS_3D, "blue", x: -100), Layer(AeKind.MASK, "blue", x: -300, w: 60), particle, particle_3d,
            text, text_3d, Layer(AeKind.AE, x: 100), Layer(AeKind.EVENT), Layer(AeKind.BUTTON, "red", x: 300), number);
    }

    private static void Add(AtlasWriter writer, string name, SKColor color)
    {
        using var picture = new SKBitmap(20, 20);
        picture.Erase(color);
        writer.Add(name, picture);
    }
}
