using Content.Style;
using Engine;
using Qx;
using QxUtil;
using SkiaSharp;

namespace Tour.Pages;

/// <summary>Each kind of layer that an animation can have, with a name below it.</summary>
internal sealed class LayersPage : Page
{
    private const int LAST = 119;
    private const int COLUMNS = 5;

    private static readonly ColorEx INK = 0x2B2C3CFF;

    private readonly List<AePlayer> cells_ = [];
    private readonly List<string> captions_ = [];
    private Atlas atlas_ = null!;

    public override string Name => "layers";

    public override int Order => 10;

    public override void Run(Visit visit)
    {
        atlas_ = Pictures();
        AeParticleData.Tex[0] = Engine.Texture.FromBitmap(ParticlePicture.Draw("Star"));
        Add("絵", "Picture", Moving(AeKind.ATLAS, "emblem", 150));
        Add("パラパラ", "Flip-book", FlipBook());
        Add("奥行き", "Depth", Deep("emblem", -40), Deep("lantern", 40));
        Add("型抜き", "Mask", Box(AeKind.ATLAS, "scene", 300, 170), Moving(AeKind.MASK, "round", 170));
        Add("粒子", "Particles", Particles());
        Add("奥行きの粒子", "Deep particles", DeepParticles());
        Add("文字", "Text", Words(AeKind.TEXT)).String = "#pひかり#s光#rの#D5452F札#r\nLight";
        Add("奥行きの文字", "Deep text", DeepWords()).String = "みつぞら";
        Add("入れ子", "Nested", Box(AeKind.AE, "", 100, 100)).AePlayer = Nested();
        var count = Add("出来事", "Event", Words(AeKind.TEXT), Moment());
        var calls = 0;
        cells_[^1][1].Event = () => count.Number = ++calls;
        Add("ボタン", "Button", Box(AeKind.BUTTON, "button", 260, 90));
        Add("数", "Number", Number()).Decimal = -1234.5;
        Add("ゲージ", "Gauge", Box(AeKind.ATLAS, "gaugebase", 260, 34), Box(AeKind.ATLAS, "gauge", 260, 34));
        cells_[^1][1] = new AeLayerGauge(cells_[^1][1]) { Rate = 0.6f };
        Add("一字ずつ", "Typewriter", Words(AeKind.TEXT));
        cells_[^1][0] = new AeLayerMsgTxt((AeLayerText)cells_[^1][0]) { String = PlayerWorld.IsEnglish ? "Once upon\na sky" : "むかし、\n空は三つ" };
        Add("色", "Tint", Box(AeKind.ATLAS, "emblem", 150, 150));
        cells_[^1][0] = new AeLayerAtlasColor(cells_[^1][0].Texture) { Color = 0x80FF80FF };

        visit.Host.OnDraw = () =>
        {
            Sprite.Disp(atlas_["sky"], 0, 0, 1920, 1080, Qx.Attribute.NORMAL);
            for (var i = 0; i < cells_.Count; i++)
            {
                Sprite.Disp(atlas_["panel"], cells_[i].X, cells_[i].Y, 360, 300, Qx.Attribute.NORMAL);
                Text.Disp(captions_[i], cells_[i].X, cells_[i].Y - 100, INK, scale_x: 0.8f, scale_y: 0.8f);
                cells_[i].Disp();
            }
        };
        visit.Host.Step(40);
        visit.Shoot("running");
        visit.Host.Touch(TouchPhase.BEGAN, cells_[10].X, cells_[10].Y + 20);
        visit.Host.Step(20);
        visit.Shoot("pressed");
    }

    private AeLayer Add(string japanese, string english, params AeFileLayer[] layers)
    {
        var file = new AeFile { LastFrame = LAST };
        file.Layers.AddRange(layers);
        var ae = AePlayer.Create(file.Write(), atlas_, autoplay: false);
        if (ae.Error != null)
        {
            throw ae.Error;
        }
        (ae.X, ae.Y) = (cells_.Count % COLUMNS * 370 - 740, 340 - cells_.Count / COLUMNS * 340);
        ae.Play();
        cells_.Add(ae);
        captions_.Add(PlayerWorld.IsEnglish ? english : japanese);
        return ae[0];
    }

    private static AeFileLayer Box(AeKind kind, string texture, float w, float h, float y = 20) => new()
    {
        Name = kind + texture,
        Kind = kind,
        Texture = texture,
        OutFrame = LAST,
        Keys = { AePlayer.FrameData.Box(0, 0, y, w, h, ColorEx.White) },
    };

    private static AeFileLayer Moving(AeKind kind, string texture, float size)
    {
        var layer = Box(kind, texture, size, size);
        layer.Keys.Clear();
        for (var frame = 0; frame <= LAST; frame++)
        {
            var turn = MathF.Sin(frame * MathF.Tau / (LAST + 1));
            layer.Keys.Add(AePlayer.FrameData.Box(frame, turn * 30, 20, size, size, ColorEx.White, turn * 12));
        }
        return layer;
    }

    private static AeFileLayer FlipBook()
    {
        var layer = Box(AeKind.ATLAS, "digit0", 120, 150);
        (layer.AnimeSize, layer.AnimeInterval) = (10, 6);
        return layer;
    }

    private static AeFileLayer Deep(string texture, float x)
    {
        var layer = Box(AeKind.ATLAS_3D, texture, 150, 150);
        var key = AePlayer.FrameData.Box(0, x, 20, 150, 150, ColorEx.White);
        (key.WZ, key.XZ) = (x, -x * 2);     // turned towards each other, so that they cross
        layer.Keys[0] = key;
        return layer;
    }

    private static AeFileLayer Particles() => new()
    {
        Kind = AeKind.PARTICLE,
        OutFrame = LAST,
        Attr = Qx.Attribute.NORMAL,
        BufferSize = 128,
        Fade = 4,
        Keys = { AePlayer.FrameData.Particle(0, 0, 0, 60, 10, 0.7f, 50, 1.5f, -0.04f, 10, 14, 0.4f, 0xE59A35FF, 0xD5452FFF) },
    };

    private static AeFileLayer DeepParticles() => new()
    {
        Kind = AeKind.PARTICLE_3D,
        Texture = "lantern",
        OutFrame = LAST,
        BufferSize = 64,
        ParticleTexture = AeFileLayer.OWN_TEXTURE,
        Gravity = new(0, -0.06f, 0),
        FadeRate = 0.1f,
        Keys = { AePlayer.FrameData.Particle3d(0, 0, 40, 0, 10, 10, 60, 3, 40, 3, 22, 0, 0.3f, ColorEx.White, ColorEx.White) },
    };

    private static AeFileLayer Words(AeKind kind, float size = 44) => new()
    {
        Kind = kind,
        H = size,
        OutFrame = LAST,
        Keys = { AePlayer.FrameData.Text(0, 0, 20, INK) },
    };

    private static AeFileLayer DeepWords()
    {
        var layer = Words(AeKind.TEXT_3D, size: 60);
        layer.Keys[0] = new AePlayer.FrameData { Color = INK, XX = 1, XZ = 3, YY = 1, WY = 20 };
        return layer;
    }

    private static AeFileLayer Moment()
    {
        var layer = Box(AeKind.EVENT, "", 0, 0);
        (layer.InFrame, layer.OutFrame) = (10, 30);
        return layer;
    }

    private static AeFileLayer Number()
    {
        var layer = Box(AeKind.NUMBER, "digit0", 44, 60);
        (layer.Decimals, layer.Alignment, layer.GlyphStep) = (1, 2, 0.8f);
        return layer;
    }

    private AePlayer Nested()
    {
        var file = new AeFile { LastFrame = LAST };
        file.Layers.Add(Moving(AeKind.ATLAS, "lantern", 130));
        var ae = AePlayer.Create(file.Write(), atlas_, autoplay: false);
        ae.Play();
        return ae;
    }

    private static Atlas Pictures()
    {
        var writer = new AtlasWriter();
        void Draw(string name, Look look)
        {
            using var picture = Kit.Draw(look with { English = PlayerWorld.IsEnglish });
            writer.Add(name, picture);
        }
        Draw("sky", new Look { Kind = "scene", Icon = "hills", Tone = "twilight", W = 1920, H = 1080 });
        Draw("scene", new Look { Kind = "scene", Icon = "harbour", Tone = "day", W = 600, H = 340 });
        Draw("panel", new Look { Kind = "panel", W = 360, H = 300 });
        Draw("emblem", new Look { Kind = "emblem", W = 150, H = 150 });
        Draw("lantern", new Look { Kind = "icon", Icon = "lantern", Tone = "violet", W = 150, H = 150 });
        Draw("button", new Look { Kind = "primary", Label = "決定|OK", W = 260, H = 90 });
        Draw("buttonOn", new Look { Kind = "primary", Label = "決定|OK", State = "on", W = 260, H = 90 });
        Draw("gaugebase", new Look { Kind = "gaugebase", W = 260, H = 34 });
        Draw("gauge", new Look { Kind = "gauge", W = 260, H = 34 });
        foreach (var (glyph, i) in "0123456789.-".Select((glyph, i) => (glyph, i)))
        {
            Draw($"digit{i}", new Look { Kind = "digit", Label = glyph.ToString(), W = 60, H = 80 });
        }
        using var round = new SKBitmap(128, 128);
        using (var canvas = new SKCanvas(round))
        {
            canvas.Clear(SKColors.Transparent);
            canvas.DrawCircle(64, 64, 62, new SKPaint { Color = SKColors.White, IsAntialias = true });
        }
        writer.Add("round", round);
        return Atlas.Create(writer.Write());
    }
}
