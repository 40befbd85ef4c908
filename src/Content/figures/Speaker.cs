using SkiaSharp;

namespace Content.Figures;

/// <summary>
/// A person as stories and shops show them: a picture in two halves, so that the chest can breathe, and over the face a patch for every mood. Who
/// points or holds something out has another such picture; the face is the same.
/// </summary>
internal sealed class Speaker
{
    private const int HEIGHT = 980;
    private const int WIDTH = 760;
    private const float SCALE = 560f / HEIGHT;      // joints and corners count in the pixels of battle figures
    private const int WAIST = 509;      // from above
    private const int EDGE = 8;
    private const string REST = "rests";
    private const string BELOW = "_below";      // the same from the waist down
    private const string WHOLE = "whole";
    private const string CHEST = "chest";       // bears all that breathes

    private static readonly (string Name, Mood Mood)[] MOODS =
    [
        ("normal", Mood.CALM), ("smile", Mood.SMILE), ("sinken", Mood.SERIOUS), ("fuan", Mood.SAD), ("odoroki", Mood.SURPRISED), ("futeki", Mood.SLY), ("l5", Mood.JOY),
    ];

    /// <summary>What the hands do: a motion, and the arms of the pose.</summary>
    private static readonly (string Name, string Arms)[] GESTURES = [("points", "rest there"), ("gives", "give rest")];

    /// <summary>Drawn provisionally, from what is there.</summary>
    private static readonly Motion[] POSES =
    [
        new Motion("sits", 0.5f).Y(WHOLE, 0, -0.55f),
        new Motion("leans", 0.5f).Turn(CHEST, 0, -5).Y(WHOLE, 0, -0.1f),
        new Motion("away", 0.5f).Wide(WHOLE, 0, -1),
        new Motion("sleeps", 0.5f).Y(WHOLE, 0, -0.65f).Turn(CHEST, 0, -9).Alpha("lids", 0, 1),
        new Motion("laughs", 0.5f).Turn(CHEST, 0, 4).Alpha("arches", 0, 1).Alpha("mouth", 0, 1),
        Show(new Motion("shows", 0.5f), "gives"),
    ];

    public Speaker(Card card)
    {
        using var calm = Draw(card, Mood.CALM);
        AddBody(REST, calm);
        foreach (var (name, arms) in GESTURES)
        {
            using var body = Draw(card, Mood.CALM, arms);
            AddBody(name, body);
        }
        using var laughing = Draw(card, Mood.LAUGH);
        using var asleep = Draw(card, Mood.ASLEEP);
        foreach (var (name, mood) in MOODS.Skip(1))
        {
            using var picture = Draw(card, mood);
            AddPatch(name, picture, Change(calm, picture));
        }
        var eyes = Change(calm, laughing);
        var mouth = eyes.Top + eyes.Height * 13 / 20;
        AddPatch("arches", laughing, eyes with { Bottom = mouth });
        AddPatch("lids", asleep, Change(calm, asleep));
        using var open = Draw(card, Mood.SURPRISED);
        AddPatch("mouth", open, eyes with { Top = mouth });
        using var cheeks = Blush(eyes);
        AddPatch("cheeks", cheeks, eyes);
        const float waist_y = (HEIGHT - WAIST) * SCALE * Living.UNIT;
        Joints = [new("effect_root", "", 0, 0), new(WHOLE, "", 0, 0), new("center_bone", "", 0, waist_y), new(CHEST, WHOLE, 0, waist_y)];
        Joints.AddRange(Parts.Select(static part => new Living.Joint(part.Name, part.Parent, 0, waist_y, part.Alpha)));
    }

    /// <summary>What the whole body does, as stories say it behind a mood.</summary>
    public static IEnumerable<string> Poses => [.. GESTURES.Select(static gesture => gesture.Name), .. POSES.Select(static pose => pose.Name)];

    public List<Part> Parts { get; } = [];

    public List<Living.Joint> Joints { get; }

    public static List<Motion> Motions()
    {
        List<Motion> motions = [Breathe(new Motion("idle_loop", 3.2f)), Talk(new Motion("talk_loop", 1.5f)), new Motion(REST, 0.5f)];
        foreach (var (name, _) in GESTURES)
        {
            // there is a breath in it
            motions.Add(Show(new Motion(name, 0.5f), name).High(CHEST, 0, 0.985f, 0.2f, 1.01f, 0.5f, 1));
        }
        motions.AddRange(POSES);
        foreach (var (name, mood) in MOODS)
        {
            motions.Add(Breathe(new Motion(name + "_loop", 3.2f).Alpha(name, 0, 1)));
            motions.Add(new Motion(name + "_blink", 0.22f).Alpha(name, 0, 1).Alpha("lids", 0, 0, 0.05f, 1, 0.15f, 1, 0.22f, 0));
            motions.Add(Breathe(new Motion(name + "_close", 3.2f).Alpha(name, 0, 1).Alpha(mood is Mood.SMILE or Mood.JOY ? "arches" : "lids", 0, 1)));
            motions.Add(Breathe(new Motion(name + "_loop_blush", 3.2f).Alpha(name, 0, 1).Alpha("cheeks", 0, 1)));
            motions.Add(new Motion(name + "_blink_blush", 0.22f).Alpha(name, 0, 1).Alpha("cheeks", 0, 1).Alpha("lids", 0, 0, 0.05f, 1, 0.15f, 1, 0.22f, 0));
        }
        return motions;
    }

    private static Motion Show(Motion motion, string body) => motion.Alpha(REST, 0, 0).Alpha(REST + BELOW, 0, 0).Alpha(body, 0, 1).Alpha(body + BELOW, 0, 1);

    private static Motion Breathe(Motion motion) => motion.High(CHEST, 0, 1, 1.5f, 1.009f, 3.2f, 1);

    /// <summary>The mouth opens and closes with the syllables, and rests for a breath.</summary>
    private static Motion Talk(Motion motion)
        => motion.Alpha("mouth", 0, 0, 0.05f, 1, 0.13f, 1, 0.18f, 0, 0.25f, 0, 0.3f, 1, 0.36f, 1, 0.41f, 0, 0.46f, 1, 0.58f, 1, 0.63f, 0, 0.78f, 0, 0.83f, 1, 0.9f, 1, 0.95f, 0, 1.02f, 1, 1.12f, 1, 1.17f, 0, 1.5f, 0);

    /// <summary>Red cheeks, left and right below the eyes.</summary>
    private static SKBitmap Blush(SKRectI face)
    {
        var bitmap = new SKBitmap(WIDTH, HEIGHT, SKColorType.Rgba8888, SKAlphaType.Premul);
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Transparent);
        foreach (var side in (ReadOnlySpan<float>)[0.22f, 0.78f])
        {
            var place = new SKPoint(face.Left + face.Width * side, face.Top + face.Height * 0.66f);
            using var shader = SKShader.CreateRadialGradient(place, face.Width * 0.17f, [new SKColor(0xB0F0605A), new SKColor(0x00F0605A)], SKShaderTileMode.Clamp);
            using var paint = new SKPaint { Shader = shader };
            canvas.DrawOval(place.X, place.Y, face.Width * 0.17f, face.Width * 0.1f, paint);
        }
        return bitmap;
    }

    /// <summary>As she or he points or holds something out, without what fights.</summary>
    public static Card Gesturing(Card card, string gesture) => Free(card, Array.Find(GESTURES, known => known.Name == gesture).Arms ?? throw new ArgumentException($"Nobody \"{gesture}\""));

    private static Card Free(Card card, string arms)
        => card with { pose = arms + " calm", Character = card.Character with { look = card.Character.look with { weapon = "card" } } };

    private static SKBitmap Draw(Card card, Mood mood, string? arms = null)
    {
        var bitmap = new SKBitmap(WIDTH, HEIGHT, SKColorType.Rgba8888, SKAlphaType.Premul);
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Transparent);
        var who = card.Character;
        arms ??= who.age == Age.CHILD ? "rest rest" : who.sex == Sex.M ? "rest hip" : "rest heart";
        Figure.DrawStanding(Free(card, arms) with { mood = mood }, canvas, new SKSize(WIDTH, HEIGHT));
        return bitmap;
    }

    private void AddBody(string name, SKBitmap from)
    {
        using var pixels = from.PeekPixels();
        var box = Cutout.Filled(pixels)!.Value;
        var alpha = name == REST ? 1 : 0;
        Parts.Add(Cut(name + BELOW, WHOLE, from, box with { Top = WAIST - 2 }) with { Alpha = alpha });      // a little under the chest, so that nothing shows between them
        Parts.Add(Cut(name, CHEST, from, box with { Bottom = WAIST }) with { Alpha = alpha });
    }

    private void AddPatch(string name, SKBitmap from, SKRectI place)
    {
        var patch = Cut(name, CHEST, from, place) with { Alpha = 0 };
        using var canvas = new SKCanvas(patch.Picture);
        Soften(canvas, patch.Picture);
        Parts.Add(patch);
    }

    private static Part Cut(string name, string parent, SKBitmap from, SKRectI place)
    {
        var picture = new SKBitmap(Math.Max(1, place.Width), Math.Max(1, place.Height), SKColorType.Rgba8888, SKAlphaType.Premul);
        using var canvas = new SKCanvas(picture);
        canvas.Clear(SKColors.Transparent);
        canvas.DrawBitmap(from, -place.Left, -place.Top);
        return new Part(name, parent, picture, new SKPoint(place.Left - WIDTH / 2f, place.Top - HEIGHT), new SKPoint(0, WAIST - HEIGHT)) { Scale = SCALE };
    }

    /// <summary>A patch fades out towards its edges, so that no line shows where it lies on the face.</summary>
    private static void Soften(SKCanvas canvas, SKBitmap picture)
    {
        using var keep = new SKPaint { BlendMode = SKBlendMode.DstIn };
        using var blur = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, EDGE / 4f);
        using var paint = new SKPaint { Color = SKColors.White, MaskFilter = blur };
        canvas.SaveLayer(keep);
        canvas.DrawRect(SKRect.Inflate(SKRect.Create(picture.Width, picture.Height), -EDGE / 2f, -EDGE / 2f), paint);
        canvas.Restore();
    }

    /// <summary>Where two pictures differ, with room for a soft edge.</summary>
    private static SKRectI Change(SKBitmap one, SKBitmap other)
        => Difference.Between(one, other) is { } place ? SKRectI.Inflate(place, EDGE, EDGE) : SKRectI.Create(WIDTH / 2, HEIGHT / 4, 1, 1);
}
