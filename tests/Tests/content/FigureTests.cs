using Content.Figures;
using SkiaSharp;

namespace Tests;

public sealed class FigureTests
{
    private static string Picture(Action<SKCanvas> draw)
    {
        using var bitmap = new SKBitmap(96, 96, SKColorType.Rgba8888, SKAlphaType.Premul);
        using (var canvas = new SKCanvas(bitmap)) draw(canvas);
        return Convert.ToHexString(System.Security.Cryptography.SHA256.HashData(bitmap.GetPixelSpan()));
    }

    private static string Picture(Card card) => Picture(canvas => Figure.DrawCard(card, canvas, new SKSize(96, 96)));

    /// <summary>Only what changed is made again, on all cores: a picture may depend on nothing but its card.</summary>
    [Fact]
    public void Every_card_has_its_own_picture_whatever_the_order_of_drawing()
    {
        var cards = Cast.Cards.ToArray();

        var together = Engine.Crew.Gather(cards, Picture);
        var backwards = cards.Reverse().Select(Picture).Reverse().ToArray();

        Assert.Equal(together, backwards);
        Assert.Equal(cards.Length, together.Distinct().Count());
    }

    /// <summary>What the battle shows is the creature of the standing picture: its pieces, put where they say, fill the same outline.</summary>
    [Fact]
    public void Pieces_of_a_blot_fit_together()
    {
        foreach (var blot in Blot.All)
        {
            const int SIZE = 240;
            using var whole = new SKBitmap(SIZE, SIZE, SKColorType.Rgba8888, SKAlphaType.Premul);
            using (var canvas = new SKCanvas(whole)) blot.DrawStanding(canvas, new SKSize(SIZE, SIZE));
            using var joined = new SKBitmap(SIZE, SIZE, SKColorType.Rgba8888, SKAlphaType.Premul);
            var scale = MathF.Min(SIZE / (blot.Height + 40), SIZE / (blot.Height * 1.3f));
            var parts = blot.DrawParts(blot.Height * scale);
            using (var canvas = new SKCanvas(joined))
                foreach (var part in parts) canvas.DrawBitmap(part.Picture, SIZE / 2f + part.Corner.X, SIZE - 26 * scale + part.Corner.Y);

            var different = 0;
            for (var y = 0; y < SIZE; y++)
                for (var x = 0; x < SIZE; x++)
                    if (whole.GetPixel(x, y).Alpha > 128 != joined.GetPixel(x, y).Alpha > 128) different++;
            Assert.True(different < SIZE * SIZE / 50, $"{blot.shape}: {different} pixels differ");
            Assert.All(parts, part => Assert.True(part.Parent == "" || parts.Exists(p => p.Name == part.Parent), $"{blot.shape}: {part.Name} hangs on {part.Parent}"));
            parts.ForEach(part => part.Dispose());
        }
    }
}
