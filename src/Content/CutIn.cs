using Content.Figures;
using Content.Style;
using SkiaSharp;

namespace Content;

/// <summary>The pictures of a special move: the person in a torn strip of light, and the move's name.</summary>
public static class CutIn
{
    public static byte[] Draw(Card card) => Draw(card.Character.time, card.id, canvas =>
    {
        canvas.Translate(330, -60);
        Figure.DrawBust(card, canvas, new SKSize(620, 760));
    });

    /// <summary>A boss that gathers its strength.</summary>
    public static byte[] Draw(Blot blot, TimeOfDay time) => Draw(time, blot.tint.Length + blot.shape.Length, canvas =>
    {
        canvas.Translate(380, -20);
        blot.DrawFace(canvas, 600);
    });

    private static byte[] Draw(TimeOfDay time, int seed, Action<SKCanvas> draw)
    {
        var sky = Sky.Find(time switch { TimeOfDay.TWILIGHT => "twilight", TimeOfDay.NIGHT => "night", _ => "day" });
        using var bitmap = new SKBitmap(1280, 560);
        using var canvas = new SKCanvas(bitmap);
        using var strip = new SKPath();
        strip.AddPoly([new(0, 90), new(1280, 20), new(1280, 470), new(0, 540)]);
        Brush.Fill(canvas, strip, Palette.Mix(sky.Deep, SKColors.Black, 0.25f), sky.Accent);
        canvas.Save();
        canvas.ClipPath(strip, SKClipOperation.Intersect, true);
        var random = new Random(seed);
        using (var line = new SKPaint { IsAntialias = true })
        {
            for (var i = 0; i < 60; i++)
            {
                float y = 560 * random.NextSingle(), x = 1280 * random.NextSingle(), length = 200 + 500 * random.NextSingle();
                line.Color = sky.Light.Fade(0.08f + 0.3f * random.NextSingle());
                line.StrokeWidth = 1 + 5 * random.NextSingle();
                canvas.DrawLine(x, y, x + length, y - length * 0.055f, line);
            }
        }
        draw(canvas);
        canvas.Restore();
        Brush.Leaf(canvas, strip, 5);
        return bitmap.Encode(SKEncodedImageFormat.Webp, 92).ToArray();
    }

    public static byte[] DrawName(string name, bool english)
    {
        using var bitmap = Kit.Draw(new() { Kind = "headline", W = 900, H = 170, Label = name.Replace('|', ' '), English = english });
        return bitmap.Encode(SKEncodedImageFormat.Webp, 95).ToArray();
    }
}
