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

    /// <summary>Writes the paintings of cards, by the beginnings of their ids; without any, all. Wide ones fill a whole screen.</summary>
    public static int WriteCards(string file, bool wide, string[] beginnings)
    {
        var (width, height, columns) = wide ? (640, 360, 3) : (330, 480, 9);
        var cards = Cast.Cards.Where(card => beginnings.Length == 0 || beginnings.Any($"{card.id}".StartsWith)).ToArray();
        using var sheet = new SKBitmap(width * Math.Min(columns, cards.Length), height * ((cards.Length + columns - 1) / columns));
        using var canvas = new SKCanvas(sheet);
        for (var i = 0; i < cards.Length; i++)
        {
            using var _ = new SKAutoCanvasRestore(canvas);
            canvas.Translate(i % columns * width, i / columns * height);
            canvas.ClipRect(new SKRect(2, 2, width - 2, height - 2));
            Figure.DrawCard(cards[i], canvas, new SKSize(width, height));
        }
        using var stream = File.Create(file);
        return sheet.Encode(stream, SKEncodedImageFormat.Png, 90) ? 0 : 1;
    }
}
