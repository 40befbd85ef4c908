using System.Runtime.InteropServices;
using SkiaSharp;

namespace Content.Figures;

/// <summary>
/// A person as stories and shops show them: one picture in two halves, so that the chest can breathe, and over the face a patch for every mood.
/// </summary>
internal sealed class Speaker
{
    private const int HEIGHT = 980;
    private const int WIDTH = 760;
    private const float SCALE = 560f / HEIGHT;      // joints and corners count in the pixels of battle figures
    private const float WAIST = 0.52f;
    private const int EDGE = 8;

    private static readonly (string Name, Mood Mood)[] MOODS =
    [
        ("normal", Mood.CALM), ("smile", Mood.SMILE), ("sinken", Mood.SERIOUS), ("fuan", Mood.SAD), ("odoroki", Mood.SURPRISED), ("futeki", Mood.SLY), ("l5", Mood.JOY),
    ];

    public Speaker(Card card)
    {
        using var calm = Draw(card, Mood.CALM);
        const int waist = (int)(HEIGHT * WAIST);
        Add("legs", "", calm, new SKRectI(0, waist - 2, WIDTH, HEIGHT));       // a little under the chest, so that nothing shows between them
        Add("torso", "", calm, new SKRectI(0, 0, WIDTH, waist));
        using var laughing = Draw(card, Mood.LAUGH);
        using var asleep = Draw(card, Mood.ASLEEP);
        foreach (var (name, mood) in MOODS.Skip(1))
        {
            using var picture = Draw(card, mood);
            Add(name, "torso", picture, Difference(calm, picture));
        }
        var eyes = Difference(calm, laughing);
        var mouth = eyes.Top + eyes.Height * 13 / 20;
        Add("arches", "torso", laughing, eyes with { Bottom = mouth });
        Add("lids", "torso", asleep, Difference(calm, asleep));
        using var open = Draw(card, Mood.SURPRISED);
        Add("mouth", "torso", open, eyes with { Top = mouth });
        using var cheeks = Blush(eyes);
        Add("cheeks", "torso", cheeks, eyes);
        var waist_y = (HEIGHT - waist) * SCALE * Living.UNIT;
        Joints = [new("effect_root", "", 0, 0), new("center_bone", "", 0, waist_y), new("legs", "", 0, waist_y), new("torso", "", 0, waist_y)];
        Joints.AddRange(Parts.Skip(2).Select(part => new Living.Joint(part.Name, "torso", 0, waist_y, 0)));
    }

    public List<Part> Parts { get; } = [];

    public List<Living.Joint> Joints { get; }

    public static List<Motion> Motions()
    {
        List<Motion> motions = [Breathe(new Motion("idle_loop", 3.2f)), Talk(new Motion("talk_loop", 1.5f))];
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

    private static Motion Breathe(Motion motion) => motion.High("torso", 0, 1, 1.5f, 1.009f, 3.2f, 1);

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

    private static SKBitmap Draw(Card card, Mood mood)
    {
        var bitmap = new SKBitmap(WIDTH, HEIGHT, SKColorType.Rgba8888, SKAlphaType.Premul);
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Transparent);
        var hand = card.Character.age == Age.CHILD ? "rest" : card.Character.sex == Sex.M ? "hip" : "heart";
        Figure.DrawStanding(card with { mood = mood, pose = $"rest {hand} calm" }, canvas, new SKSize(WIDTH, HEIGHT));
        return bitmap;
    }

    private void Add(string name, string parent, SKBitmap from, SKRectI place)
    {
        var picture = new SKBitmap(Math.Max(1, place.Width), Math.Max(1, place.Height), SKColorType.Rgba8888, SKAlphaType.Premul);
        using var canvas = new SKCanvas(picture);
        canvas.Clear(SKColors.Transparent);
        canvas.DrawBitmap(from, -place.Left, -place.Top);
        if (parent.Length > 0)
        {
            Soften(canvas, picture);
        }
        var joint = new SKPoint(0, -(HEIGHT - (int)(HEIGHT * WAIST)));
        Parts.Add(new Part(name, parent, picture, new SKPoint(place.Left - WIDTH / 2f, place.Top - HEIGHT), joint) { Scale = SCALE });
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
    private static SKRectI Difference(SKBitmap one, SKBitmap other)
    {
        var a = MemoryMarshal.Cast<byte, uint>(one.GetPixelSpan());
        var b = MemoryMarshal.Cast<byte, uint>(other.GetPixelSpan());
        var (left, top, right, bottom) = (WIDTH, HEIGHT, 0, 0);
        for (var i = 0; i < a.Length; i++)
        {
            if (a[i] != b[i])
            {
                (left, top, right, bottom) = (Math.Min(left, i % WIDTH), Math.Min(top, i / WIDTH), Math.Max(right, i % WIDTH), i / WIDTH);
            }
        }
        return right == 0 ? SKRectI.Create(WIDTH / 2, HEIGHT / 4, 1, 1) : new SKRectI(left - EDGE, top - EDGE, right + EDGE + 1, bottom + EDGE + 1);
    }
}
