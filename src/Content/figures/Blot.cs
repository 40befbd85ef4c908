using System.Text.Json;
using SkiaSharp;

namespace Content.Figures;

/// <summary>Creatures of forgotten ink: what the companions fight. The origin is the ground below them, about 400 units make a small one.</summary>
public sealed partial record Blot
{
    public const string HURT = "hurt_";     // begins the names of what lies over its pieces then

    public required string key { get; init; }       // of the foe that looks like this
    public required string shape { get; init; }
    public required string tint { get; init; }
    public bool boss { get; init; }

    /// <summary>It has just been hit, and shuts its eyes.</summary>
    private bool Hurt { get; init; }

    /// <summary>It gathers its strength, and all its eyes narrow.</summary>
    private bool Fierce { get; init; }

    public static Blot[] All { get; } = Load();

    private static Blot[] Load()
    {
        using var stream = typeof(Blot).Assembly.GetManifestResourceStream("blots.json")
            ?? throw new InvalidOperationException("blots.json is not embedded in the content program");
        return JsonSerializer.Deserialize<Blot[]>(stream)!;
    }

    /// <summary>A limb or the trunk of a creature, in drawing order.</summary>
    private readonly record struct Piece(string Name, string Parent, P Joint, Action<Ink> Draw);

    public float Height => shape is "mask" or "dragon" ? 720 : 440;

    /// <summary>The whole creature before a transparent ground.</summary>
    public void DrawStanding(SKCanvas canvas, SKSize size)
    {
        using var _ = new SKAutoCanvasRestore(canvas);
        var scale = MathF.Min(size.Height / (Height + 40), size.Width / (Height * 1.3f));
        canvas.Translate(size.Width / 2, size.Height - 26 * scale);
        canvas.Scale(scale);
        Draw(new Ink(canvas));
    }

    /// <summary>The face before the colours of its sky; fills the square.</summary>
    public void DrawIcon(SKCanvas canvas, float size)
    {
        using var _ = new SKAutoCanvasRestore(canvas);
        canvas.Scale(size / 300);
        canvas.ClipRect(new SKRect(0, 0, 300, 300));
        var ink = new Ink(canvas);
        using (var back = new SKPath())
        {
            back.AddRect(new SKRect(0, 0, 300, 300));
            ink.Fill(back, Ink.Down(0, 300, Tone.Mix(Tone.Of(tint).Deep, new(0xFF4A3A66), .5f), Tone.Mix(Tone.Of(tint).Light, new(0xFFEADCF0), .5f)));
            if (Pattern.Of("scales", SKColors.White.WithAlpha(34), 1.5f) is { } weave) ink.Fill(back, weave);
        }
        ink.Glow(150, 150, 165, SKColors.White.WithAlpha(150));
        Face(ink);
    }

    /// <summary>The face as the icon has it, but for its anger, with all around it and without a ground.</summary>
    public void DrawFierce(SKCanvas canvas, float size)
    {
        using var _ = new SKAutoCanvasRestore(canvas);
        canvas.Scale(size / 300);
        (this with { Fierce = true }).Face(new Ink(canvas));
    }

    private void Face(Ink ink)
    {
        // where the face is, and how near to look at it
        var (x, y, scale) = shape switch
        {
            "fox" => (40f, -270f, 1.2f),
            "crow" => (0f, -320f, 1.25f),
            "boar" => (98f, -190f, 1.2f),
            "carp" => (130f, -215f, 1.15f),
            "dragon" => (20f, -550f, .86f),
            "mask" => (0f, -535f, .95f),
            "crab" => (0f, -200f, .92f),
            "moth" => (0f, -285f, 1.05f),
            "umbrella" => (0f, -215f, 1.02f),
            "lantern" => (0f, -265f, .98f),
            "frog" => (0f, -250f, .92f),
            "kettle" => (0f, -275f, 1.12f),
            _ => (0f, -235f, 1.02f),
        };
        ink.Canvas.Translate(150 - x * scale, 152 - y * scale);
        ink.Canvas.Scale(scale);
        Draw(ink);
    }

    private void Draw(Ink ink)
    {
        foreach (var piece in Pieces()) piece.Draw(ink);
    }

    /// <summary>The creature cut into pieces; height is that of the whole in pixels, about.</summary>
    public List<Part> DrawParts(float height)
    {
        var parts = new List<Part>();
        Part? Cut(Piece piece, string name)
            => Cutout.Draw(name, piece.Parent, piece.Joint, height / Height, 0, Height * 2.6f, ink => { ink.Canvas.Translate(0, Height * .6f); piece.Draw(ink); }) is { } part
                ? part with { Corner = new(part.Corner.X, part.Corner.Y - height * .6f) } : null;
        foreach (var (piece, hurt) in Pieces().Zip((this with { Hurt = true }).Pieces()))
        {
            if (Cut(piece, piece.Name) is not { } part) continue;
            parts.Add(part);
            using var look = Cut(hurt, HURT + piece.Name);
            if (Cutout.Change(part, look!) is { } change) parts.Add(change);
        }
        // a great one bursts
        if (!boss) parts.Add(Cut(new(Figure.FALLEN, "", (0, 0), Spill), Figure.FALLEN)! with { Alpha = 0 });
        return parts;
    }

    // ---- how ink looks

    private static readonly SKColor BLACK = new(0xFF1D1830), INDIGO = new(0xFF453A72);

    private Tone Glow => Tone.Of(tint);

    /// <summary>A wet body of ink: a stain that bleeds into the paper, dark below, a coloured rim where the light falls.</summary>
    private void Wet(Ink ink, Curve shape, bool bleed = true)
    {
        if (bleed)
        {
            ink.Cord(shape.Path, INDIGO.WithAlpha(36), 26);
            ink.Cord(shape.Path, INDIGO.WithAlpha(60), 12);
        }
        var box = shape.Path.Bounds;
        ink.Fill(shape, Ink.Down(box.Top, box.Bottom, Tone.Mix(INDIGO, Glow.Base, .28f), INDIGO, BLACK));
        ink.Edge(shape, 7, 9, Tone.Mix(Glow.Base, Glow.Light, .4f).WithAlpha(220));
        ink.Edge(shape, -9, -10, BLACK.WithAlpha(150));
        ink.Outline(shape, BLACK, 4);
    }

    private static void Shine(Ink ink, params ReadOnlySpan<P> points) => ink.Line(new SKColor(0xE6F0ECFF), 9, .4f, points);

    /// <summary>Glowing eyes: round, angry or sleepy.</summary>
    private void Eye(Ink ink, float x, float y, float r, float lid = 0, bool right = false)
    {
        if (Hurt)
        {
            using var shut = ink.At(x, y, 0, right || x > 30 ? -1 : 1, 1);
            using var lids = new SKPath();
            lids.AddOval(new SKRect(-r, -r * 1.08f, r, r * 1.08f));
            ink.Fill(lids, INDIGO);
            ink.Cord(lids, BLACK, 4);
            foreach (var (width, color) in new[] { (r * .56f, BLACK), (r * .32f, Tone.Mix(Glow.Light, SKColors.White, .5f)) })
                ink.Cord(color, width, (-r * .6f, -r * .6f), new P(r * .6f, 0, true), (-r * .6f, r * .6f));
            return;
        }
        lid = Fierce ? MathF.Max(lid, .8f) : lid;
        using var scope = ink.At(x, y, 0, right ? -1 : 1, 1);
        ink.Glow(0, 0, r * 2.1f, Glow.Light.WithAlpha(150), SKBlendMode.Screen);
        using var white = new SKPath();
        white.AddOval(new SKRect(-r, -r * 1.08f, r, r * 1.08f));
        ink.Fill(white, Ink.Down(-r, r, SKColors.White, Tone.Mix(Glow.Light, SKColors.White, .3f)));
        using (ink.Within(white))
        {
            ink.Oval(r * .12f, r * .08f, r * .55f, r * .68f, Glow.Shade);
            ink.Oval(r * .12f, r * .08f, r * .3f, r * .42f, BLACK);
            ink.Circle(-r * .14f, -r * .26f, r * .2f, SKColors.White);
            if (lid != 0) ink.Fill(Curve.Closed(new P(-r * 1.4f, -r * 1.5f, true), new P(r * 1.4f, -r * 1.5f, true), new P(r * 1.4f, -r * .9f + r * lid, true), new P(-r * 1.4f, -r * .75f, true)), INDIGO);
        }
        ink.Cord(white, BLACK, 4);
    }

    private void Puddle(Ink ink, float w)
    {
        ink.Oval(0, 0, w * 1.12f, 20, INDIGO.WithAlpha(50));
        ink.Fill(Curve.Closed((-w, 2), (-w * .6f, -13), (0, -9), (w * .55f, -14), (w, 0), (w * .6f, 13), (w * .1f, 9), (-w * .5f, 15)), BLACK);
        ink.Oval(w * 1.16f, 6, 9, 4, BLACK);
        ink.Oval(-w * 1.2f, -3, 7, 3, BLACK);
        ink.Line(Glow.Base.WithAlpha(200), 4, (-w * .6f, -4), (-w * .2f, -2), (w * .1f, -4));
    }

    /// <summary>What is left where one has fallen: a heap of ink that runs, its eyes still shut.</summary>
    private void Spill(Ink ink)
    {
        using (ink.At(0, 0, 0, 1, .4f))
        {
            ink.Oval(0, 0, 236, 104, INDIGO.WithAlpha(50));
            var pool = Curve.Closed((-208, 6), (-176, -34), (-226, -70), (-140, -62), (-92, -104), (-34, -80), (30, -116), (84, -78), (164, -92), (150, -48), (214, -30), (176, 8), (222, 46), (138, 50), (96, 92), (34, 66), (-22, 104), (-70, 68), (-150, 84), (-142, 42));
            ink.Fill(pool, Ink.Down(-110, 100, INDIGO, BLACK));
            ink.Edge(pool, 6, 14, Glow.Base.WithAlpha(200));
            ink.Outline(pool, BLACK, 6);
            ink.Oval(-256, 34, 18, 18, BLACK);
            ink.Oval(250, -62, 14, 14, BLACK);
            ink.Oval(262, 70, 20, 20, BLACK);
            Seal(ink, 156, 10, 60, 24);
        }
        Wet(ink, Curve.Closed((-140, 8), (-118, -34), (-64, -78), (-20, -92), (14, -80), (58, -74), (96, -34), (112, 10), (40, 18), (-60, 20)), bleed: false);
        var fallen = this with { Hurt = true };
        fallen.Eye(ink, -52, -34, 25);
        fallen.Eye(ink, 36, -34, 25, right: true);
        ink.Oval(-8, -6, 9, 6, BLACK);
        Shine(ink, (-104, -34), (-86, -54), (-62, -68));
    }

    /// <summary>The red seal that binds what the ink remembers.</summary>
    private static void Seal(Ink ink, float x, float y, float size, float degrees = -6)
    {
        using var scope = ink.At(x, y, degrees, size / 40);
        using var square = new SKPath();
        square.AddRoundRect(new SKRect(-20, -20, 20, 20), 5, 5);
        ink.Fill(square, new SKColor(0xFFD8392E));
        var white = new SKColor(0xFFFFEFE0);
        ink.Cord(white, 3.6f, (-11, -9), (11, -9));
        ink.Cord(white, 3.6f, (0, -13), (0, 13));
        ink.Cord(white, 3.6f, (-12, 2), (0, 0), (12, 2));
        ink.Cord(white, 3.6f, (-9, 12), (9, 12));
    }
}
