using SkiaSharp;

namespace Content.Figures;

/// <summary>Contact sheets, to judge all figures at a glance.</summary>
public static class Sheet
{
    /// <summary>Writes a sheet with bust, icons and standing figure of every character, and of the blots.</summary>
    public static int Write(string file)
    {
        const int WIDTH = 460, HEIGHT = 420, COLUMNS = 5;
        var cast = Cast.Characters;
        var rows = (cast.Length + COLUMNS - 1) / COLUMNS;
        var blots = Blot.All;
        const int SMALL = WIDTH * COLUMNS / 7;
        using var sheet = new SKBitmap(WIDTH * COLUMNS, HEIGHT * rows + SMALL * ((blots.Length + 6) / 7));
        using var canvas = new SKCanvas(sheet);
        canvas.Clear(new SKColor(0xFFF3E8D2));
        for (var i = 0; i < cast.Length; i++)
        {
            var card = cast[i].cards[^1];
            using var _ = new SKAutoCanvasRestore(canvas);
            canvas.Translate(i % COLUMNS * WIDTH, i / COLUMNS * HEIGHT);
            canvas.ClipRect(new SKRect(0, 0, WIDTH, HEIGHT));
            Figure.DrawStanding(card, canvas, new SKSize(200, HEIGHT));
            canvas.Translate(200, 0);
            Figure.DrawBust(card, canvas, new SKSize(250, 300));
            canvas.Translate(20, 306);
            Figure.DrawIcon(card, canvas, 108);
            canvas.Translate(122, 12);
            Figure.DrawIcon(card, canvas, 64);
        }
        for (var i = 0; i < blots.Length; i++)
        {
            using var _ = new SKAutoCanvasRestore(canvas);
            canvas.Translate(i % 7 * SMALL, HEIGHT * rows + i / 7 * SMALL);
            blots[i].DrawStanding(canvas, new SKSize(SMALL, SMALL));
            blots[i].DrawIcon(canvas, 80);
        }
        using var stream = File.Create(file);
        return sheet.Encode(stream, SKEncodedImageFormat.Png, 90) ? 0 : 1;
    }
}
