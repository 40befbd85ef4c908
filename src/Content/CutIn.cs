using Content.Figures;
using Content.Style;
using SkiaSharp;

namespace Content;

/// <summary>
/// The pictures of a special move: the card's place and before it its person, so that they can move against each other, and the move's name. The person
/// fills the screen from top to bottom; only its edges may cut him off.
/// </summary>
public static class CutIn
{
    private const int WIDTH = 2048, HEIGHT = 1024;
    private const int PLACE = 704;              // its part of the width
    private const float SQUEEZED = 3.4f;        // the place is shown so many times as wide
    private const int PERSON = WIDTH - PLACE;
    private const float FACE_X = 0.46f * PERSON, FACE_Y = 0.37f * HEIGHT;

    public static byte[] Draw(Card card) => Draw(
        canvas =>
        {
            var scene = new Scene(new Ink(canvas) { Pen = .72f }, card, PLACE * SQUEEZED);
            canvas.Translate(PLACE * SQUEEZED / 2, 0);
            canvas.Scale(HEIGHT / 1000f);
            scene.DrawBehind(HEIGHT / 1000f);
        },
        canvas =>
        {
            // tall or small, all faces are as high and as large
            var who = card.Character;
            canvas.Scale(who.age == Age.CHILD ? 1.64f : 1.5f);
            Figure.DrawPerson(new Ink(canvas) { Pen = .72f }, who, Striking(who), Resolved(card), card.rarity, Light.Of(who.time));
        });

    /// <summary>A boss that gathers its strength.</summary>
    public static byte[] Draw(Blot blot, TimeOfDay time) => Draw(
        canvas =>
        {
            var sky = Sky.Find(time switch { TimeOfDay.TWILIGHT => "twilight", TimeOfDay.NIGHT => "night", _ => "day" });
            using var all = new SKPath();
            all.AddRect(new SKRect(0, 0, PLACE * SQUEEZED, HEIGHT));
            Brush.Fill(canvas, all, SKColor.Parse(blot.tint), Palette.Mix(sky.Deep, SKColors.Black, 0.6f));
            var random = new Random(blot.key.Length);
            for (var i = 0; i < 26; i++)
            {
                var (x, y, w) = (PLACE * SQUEEZED * random.NextSingle(), HEIGHT * random.NextSingle(), 300 + 700 * random.NextSingle());
                using var stroke = Brush.Stroke(SKRect.Create(x - w / 2, y, w, 40 + 110 * random.NextSingle()), i);
                Brush.Fill(canvas, stroke, new SKColor(0xFF1A1430).Fade(0.15f + 0.4f * random.NextSingle()));
            }
        },
        canvas =>
        {
            const float SIZE = HEIGHT * 0.74f;
            canvas.Translate(-SIZE / 2, -SIZE / 2);
            blot.DrawFierce(canvas, SIZE);
        });

    /// <summary>As on the finest of his cards, rushing to the middle of the screen. Nobody waves.</summary>
    private static Pose Striking(Character who)
    {
        var pose = Pose.Named(who.cards.MaxBy(static card => card.rarity)!.pose);
        return pose with { Free = pose.Free is { Hand: Hand.OPEN, BeforeFace: false } ? Arm.Named("sweep") : pose.Free, Wind = -34 };
    }

    /// <summary>Nobody strikes with all he has and laughs.</summary>
    private static Mood Resolved(Card card) => (card.mood ?? card.Character.look.mood) switch
    {
        Mood.SLY => Mood.SLY,
        Mood.SMILE or Mood.LAUGH or Mood.JOY or Mood.BOLD => Mood.BOLD,
        _ => Mood.SERIOUS,
    };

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

    /// <param name="place">Draws from its left upper corner.</param>
    /// <param name="person">Draws around the middle of the face.</param>
    private static byte[] Draw(Action<SKCanvas> place, Action<SKCanvas> person)
    {
        using var bitmap = new SKBitmap(WIDTH, HEIGHT);
        using var canvas = new SKCanvas(bitmap);
        canvas.Save();
        canvas.ClipRect(new SKRect(0, 0, PLACE, HEIGHT));
        canvas.Scale(1 / SQUEEZED, 1);
        place(canvas);
        canvas.Restore();
        using var whole = new SKBitmap(PERSON * 2, HEIGHT, SKColorType.Rgba8888, SKAlphaType.Premul);
        using (var room = new SKCanvas(whole))
        {
            room.Translate(FACE_X, FACE_Y);
            person(room);
        }
        // whoever reaches far to the middle of the screen stands farther back
        using var pixels = whole.PeekPixels();
        var over = Math.Max(0, Cutout.Filled(pixels)!.Value.Right - (PERSON - 8));
        canvas.ClipRect(new SKRect(PLACE + 4, 0, WIDTH, HEIGHT));
        canvas.DrawBitmap(whole, PLACE - over, 0);
        return bitmap.Encode(SKEncodedImageFormat.Webp, 90).ToArray();
    }
}
