using Content;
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
                foreach (var part in parts.Where(static part => part.Alpha > 0)) canvas.DrawBitmap(part.Picture, SIZE / 2f + part.Corner.X, SIZE - 26 * scale + part.Corner.Y);

            var different = 0;
            for (var y = 0; y < SIZE; y++)
                for (var x = 0; x < SIZE; x++)
                    if (whole.GetPixel(x, y).Alpha > 128 != joined.GetPixel(x, y).Alpha > 128) different++;
            Assert.True(different < SIZE * SIZE / 50, $"{blot.shape}: {different} pixels differ");
            Assert.All(parts, part => Assert.True(part.Parent == "" || parts.Exists(p => p.Name == part.Parent), $"{blot.shape}: {part.Name} hangs on {part.Parent}"));
            parts.ForEach(part => part.Dispose());
        }
    }

    [Theory]
    [InlineData(1002, "")]
    [InlineData(13001, "")]     // behind a shield
    [InlineData(0, "BlotCrab")]
    [InlineData(0, "BlotParasol")]
    public void Who_has_fallen_lies(int card, string blot)
    {
        var file = card > 0 ? Living.Write("figure", Cast.Cards.First(one => one.id == card)) : Living.Write("figure", Blot.All.First(one => one.key == blot));
        using var json = System.Text.Json.JsonDocument.Parse(file);
        var figure = new Engine.SkeletonAnimation(Engine.SkeletonData.Read(json.RootElement));
        var stands = figure.Bounds;

        figure.State.SetAnimation(0, "down", loop: false);
        figure.Step(1);
        var lies = figure.Bounds;

        Assert.True(lies.Height < 0.6f * stands.Height, $"{lies.Height} of {stands.Height} high");
        Assert.True(lies.Width > 1.3f * lies.Height, $"{lies.Width} x {lies.Height}");
    }

    /// <summary>The middle of the screen shows where the picture ends: there must be air between.</summary>
    [Theory]
    [InlineData(13001, "")]
    [InlineData(23002, "")]
    [InlineData(0, "BossObservatory")]
    public void Nobody_is_sawn_off_in_a_cut_in(int card, string boss)
    {
        using var picture = SKBitmap.Decode(card > 0 ? CutIn.Draw(Cast.Cards.First(one => one.id == card)) : CutIn.Draw(Blot.All.First(one => one.key == boss), TimeOfDay.NIGHT));

        Assert.All(Enumerable.Range(0, picture.Height), y => Assert.True(picture.GetPixel(picture.Width - 2, y).Alpha < 8, $"Something ends at {y}"));
        Assert.Contains(Enumerable.Range(0, picture.Height), y => picture.GetPixel(picture.Width - 700, y).Alpha > 128);
    }
}
