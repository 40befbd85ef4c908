using Content.Figures;
using Content.Style;
using SkiaSharp;

namespace Content;

/// <summary>The pictures of a special move: the card's place and its person side by side, so that they can move against each other, and the move's name.</summary>
public static class CutIn
{
    private const int SIZE = 1024;
    private const float SQUEEZED = 2.3f;        // the place is shown so many times as wide

    public static byte[] Draw(Card card) => Draw(
        canvas =>
        {
            var scene = new Scene(new Ink(canvas) { Pen = .72f }, card, SIZE * SQUEEZED);
            canvas.Translate(SIZE * SQUEEZED / 2, 0);
            canvas.Scale(SIZE / 1000f);
            scene.DrawBehind(SIZE / 1000f);
        },
        canvas =>
        {
            // tall or small, all faces are as high and as large
            var who = card.Character;
            var pose = Pose.Named(card.pose);
            canvas.Translate(SIZE * 0.53f, SIZE * 0.34f);
            canvas.Scale(who.age == Age.CHILD ? 1.75f : 1.6f);
            Figure.DrawPerson(new Ink(canvas) { Pen = .72f }, who, pose, card.mood ?? who.look.mood, card.rarity, Light.Of(who.time));
        });

    /// <summary>A boss that gathers its strength.</summary>
    public static byte[] Draw(Blot blot, TimeOfDay time) => Draw(
        canvas =>
        {
            var sky = Sky.Find(time switch { TimeOfDay.TWILIGHT => "twilight", TimeOfDay.NIGHT => "night", _ => "day" });
            using var all = new SKPath();
            all.AddRect(new SKRect(0, 0, SIZE * SQUEEZED, SIZE));
            Brush.Fill(canvas, all, SKColor.Parse(blot.tint), Palette.Mix(sky.Deep, SKColors.Black, 0.6f));
            var random = new Random(blot.key.Length);
            for (var i = 0; i < 26; i++)
            {
                var (x, y, w) = (SIZE * SQUEEZED * random.NextSingle(), SIZE * random.NextSingle(), 300 + 700 * random.NextSingle());
                using var stroke = Brush.Stroke(SKRect.Create(x - w / 2, y, w, 40 + 110 * random.NextSingle()), i);
                Brush.Fill(canvas, stroke, new SKColor(0xFF1A1430).Fade(0.15f + 0.4f * random.NextSingle()));
            }
        },
        canvas =>
        {
            canvas.SaveLayer();
            blot.DrawFace(canvas, SIZE);
            // what is wider than the picture melts into it
            using var edges = SKShader.CreateLinearGradient(new(0, 0), new(SIZE, 0), [SKColors.Transparent, SKColors.Black, SKColors.Black, SKColors.Transparent], [0.01f, 0.2f, 0.8f, 0.99f], SKShaderTileMode.Clamp);
            using var paint = new SKPaint { Shader = edges, BlendMode = SKBlendMode.DstIn };
            canvas.DrawRect(0, 0, SIZE, SIZE, paint);
            canvas.Restore();
        });

    /// <summary>Written with a brush, on a stroke of vermilion.</summary>
    public static byte[] DrawName(string name, bool english)
    {
        using var bitmap = new SKBitmap(1000, 250);
        using var canvas = new SKCanvas(bitmap);
        using var stroke = Brush.Stroke(new SKRect(20, 122, 980, 214), name.Length);
        Brush.Fill(canvas, stroke, Palette.Red, Palette.RedDeep);
        Brush.Write(canvas, name.Replace('|', ' '), 500, 116, english ? 118 : 150, SKColors.White, english ? Brush.Letters.STRONG : Brush.Letters.HAND, 930, edge: new SKColor(0xFF17122A), edge_width: 11);
        return bitmap.Encode(SKEncodedImageFormat.Webp, 92).ToArray();
    }

    private static byte[] Draw(Action<SKCanvas> place, Action<SKCanvas> person)
    {
        using var bitmap = new SKBitmap(SIZE * 2, SIZE);
        using var canvas = new SKCanvas(bitmap);
        canvas.Save();
        canvas.ClipRect(new SKRect(0, 0, SIZE, SIZE));
        canvas.Scale(1 / SQUEEZED, 1);
        place(canvas);
        canvas.Restore();
        canvas.ClipRect(new SKRect(SIZE + 4, 0, SIZE * 2, SIZE));
        canvas.Translate(SIZE, 0);
        person(canvas);
        return bitmap.Encode(SKEncodedImageFormat.Webp, 90).ToArray();
    }
}
