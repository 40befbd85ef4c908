/*
 * Paints whole pictures and the papers, frames and grounds that others lie on; each method fills
 * the area it gets from the look's icon, text, tone and state. Thing and Ground share Rays for
 * their background, and Seal puts Imprint on paper, while the rest stand alone. Layers go from
 * back to front, often the same shape first dark and broad, then light and thin, so that an edge
 * remains. Logo, Mist, Corner and Ribbon place things by the area's size without its left and top,
 * so their area has to start at the canvas's origin.
 */
using SkiaSharp;

namespace Content.Style;

/// <summary>Pictures that fill an icon or a banner.</summary>
public static partial class Kit
{
    /// <summary>An item: the thing on a coloured paper ground.</summary>
    private static void Thing(SKCanvas canvas, Look look, SKRect area)
    {
        var color = look.Tone is "coin" or "gem" ? Palette.Amber : Color(look, Palette.Indigo);
        using var ground = new SKPath();
        ground.AddRect(area);
        Brush.Fill(canvas, ground, Palette.Mix(Palette.PaperLight, color, 0.12f), Palette.Mix(Palette.PaperShade, color, 0.45f));
        Rays(canvas, area, SKColors.White.Fade(0.34f));
        if (look.Tone is "coin" or "gem")
        {
            Treasure(canvas, look, Inset(area, area.Width * 0.14f));
            // Coins and gems are done here: the text further down is written only for other
            // things.
            return;
        }
        if (Goods.ContainsKey(look.Icon))
        {
            DrawGood(canvas, look.Icon, look, Inset(area, area.Width * 0.08f));
        }
        else
        {
            var size = area.Width * 0.6f;
            // The same icon three times: faint and 4% of its size lower as a shadow, then dark and
            // broad, then coloured and thin, which leaves the dark as an edge around the colour.
            Icons.Draw(canvas, look.Icon, area.MidX, area.MidY + size * 0.04f, size, Palette.IndigoDeep.Fade(0.28f), 5.6f);
            Icons.Draw(canvas, look.Icon, area.MidX, area.MidY, size, Palette.IndigoDeep, 5.4f);
            Icons.Draw(canvas, look.Icon, area.MidX, area.MidY, size, Palette.Mix(color, SKColors.White, 0.25f), 3);
        }
        if (look.Text.Length > 0)
        {
            // the other corner belongs to the number held
            Brush.Write(canvas, look.Text, area.Left + area.Width * 0.23f, area.Top + area.Height * 0.19f, area.Height * 0.24f, SKColors.White, Brush.Letters.STRONG, area.Width * 0.36f,
                edge: Palette.IndigoDeep, edge_width: area.Height * 0.025f);
        }
    }

    /// <summary>The game's name on an ink stroke. On paper it stands alone: the white line below it is for dark ground.</summary>
    private static void Logo(SKCanvas canvas, Look look, SKRect area)
    {
        float w = area.Width, h = area.Height;
        using var stroke = Brush.Stroke(new SKRect(w * 0.02f, h * 0.06f, w * 0.98f, h * 0.78f), 8);
        Brush.Shadow(canvas, stroke, 12, 10, 0.5f);
        Brush.Fill(canvas, stroke, Palette.Indigo, Palette.IndigoDeep);
        var (name, size, letters, middle) = look.English ? ("MITSUZORA", h * 0.38f, Brush.Letters.STRONG, area.MidX) : ("みつぞら綴り", h * 0.56f, Brush.Letters.HAND, w * 0.46f);
        // A name's width grows with its size, so the size is multiplied by allowed width over
        // measured width. With w = 1000 and a name 925 wide at size 100, that is 100 * 740 / 925 =
        // 80. The minimum lets it shrink but never grow.
        size = MathF.Min(size, size * w * 0.74f / Brush.Measure(name, size, letters));       // short of the torn end
        using var font = Brush.Font(size, letters);
        // The point is the left end of the baseline: half the measured width to the left centres
        // the name, and 0.36 of the size below 0.4 * h brings the middle of the letters to about
        // that height.
        using var outline = font.GetTextPath(name, new SKPoint(middle - font.MeasureText(name) / 2, h * 0.4f + size * 0.36f));
        Brush.Shadow(canvas, outline, 5, 5, 0.7f);
        // Broad line, narrow line, then the fill: half of each line lies outside the letter, so at
        // size 100 a pale edge of 1.75 shows within a gold one of 3.75. In another order the broad
        // line would bury the rest.
        Brush.Line(canvas, outline, Palette.GoldDeep, size * 0.075f);
        Brush.Line(canvas, outline, new SKColor(0xFFFFF6DA), size * 0.035f);
        Brush.Fill(canvas, outline, SKColors.White, Palette.GoldLight);
        if (look.State != "alone")
        {
            Brush.Write(canvas, look.English ? "Cards of Three Skies" : "三つ空の札", area.MidX, h * 0.88f, h * 0.11f, SKColors.White, Brush.Letters.STRONG, edge: Palette.IndigoDeep, edge_width: h * 0.014f);
        }
    }

    /// <summary>A few lines on a slip of paper.</summary>
    private static void Note(SKCanvas canvas, Look look, SKRect area)
    {
        Panel(canvas, look with { Label = "" }, area);
        // A backslash followed by the letter n, as two characters in the text, becomes a real line
        // break here.
        Brush.Write(canvas, look.Text.Replace("\\n", "\n"), area.MidX, area.MidY - 4, 32, Palette.Ink, Brush.Letters.STRONG, area.Width - 90);
    }

    /// <summary>
    /// Four pale bands, one below the other. The seed is the width, so a picture of the same width
    /// gets the same mist each time; the draws are taken in order, width before position, and
    /// swapping them changes the picture.
    /// </summary>
    private static void Mist(SKCanvas canvas, Look look, SKRect area)
    {
        var random = new Random((int)area.Width);
        for (var i = 0; i < 4; i++)
        {
            float wide = area.Width * (0.4f + 0.35f * random.NextSingle()), high = area.Height * 0.2f;
            // The position is a share of the room that the band leaves, so it never crosses a
            // side: in an area 400 wide, a band of 300 starts between 0 and 100. The last band
            // begins at 79% of the height and ends at 99%.
            using var band = Brush.Round(SKRect.Create((area.Width - wide) * random.NextSingle(), area.Height * (0.04f + 0.25f * i), wide, high), high / 2);
            Brush.Fill(canvas, band, SKColors.White.Fade(0.5f), SKColors.White.Fade(0.08f));
        }
    }

    /// <summary>
    /// The ground of Thing with nothing on it, and more strongly coloured: 30% and 80% of the
    /// colour instead of 12% and 45%.
    /// </summary>
    private static void Ground(SKCanvas canvas, Look look, SKRect area)
    {
        var color = Color(look, Palette.Indigo);
        using var ground = new SKPath();
        ground.AddRect(area);
        Brush.Fill(canvas, ground, Palette.Mix(Palette.PaperLight, color, 0.3f), Palette.Mix(Palette.PaperShade, color, 0.8f));
        Rays(canvas, area, SKColors.White.Fade(0.25f));
    }

    /// <summary>A word across an icon.</summary>
    private static void Strip(SKCanvas canvas, Look look, SKRect area)
    {
        var color = Color(look, Palette.Indigo);
        using var paint = new SKPaint { Color = color.Fade(0.9f) };
        canvas.DrawRect(area, paint);
        paint.Color = Palette.GoldLight.Fade(0.8f);
        canvas.DrawRect(new SKRect(area.Left, area.Top, area.Right, area.Top + 2), paint);
        canvas.DrawRect(new SKRect(area.Left, area.Bottom - 2, area.Right, area.Bottom), paint);
        Brush.Write(canvas, look.Text, area.MidX, area.MidY, area.Height * 0.84f, SKColors.White, Brush.Letters.STRONG, area.Width * 0.96f);
    }

    /// <summary>The paper that a card's icon and its line of text lie on.</summary>
    private static void CellFrame(SKCanvas canvas, Look look, SKRect area)
    {
        var r = new SKRect(area.Left + 5, area.Top + 4, area.Right - 5, area.Bottom - 8);
        using var sheet = Brush.Card(r, 10);
        Brush.Shadow(canvas, sheet, 3.5f, 3, 0.3f);
        Brush.Fill(canvas, sheet, Palette.PaperLight, Palette.Paper);
        using var inner = Brush.Card(Inset(r, 4), 9);
        Brush.Line(canvas, inner, Palette.Gold.Fade(0.55f), 1.2f);
    }

    /// <summary>Paper with a window cut into it, over a picture that lies askew: the edges of the picture itself would be jagged.</summary>
    private static void Mat(SKCanvas canvas, Look look, SKRect area)
    {
        var r = Inset(area, 8);
        // Two rectangles, one within the other, drawn the same way round: the even-odd rule leaves
        // the inner one open, where the default rule would fill it and hide the picture.
        using var sheet = new SKPath { FillType = SKPathFillType.EvenOdd };
        sheet.AddRect(r);
        sheet.AddRect(Inset(r, 22));
        Brush.Shadow(canvas, sheet, 4, 3, 0.3f);
        Brush.Fill(canvas, sheet, Palette.PaperLight, Palette.Paper);
    }

    /// <summary>
    /// Twelve wedges from the middle, 30 degrees apart and 15 wide, so rays and gaps are equally
    /// broad. They are as long as the area is wide, which reaches the corners as long as the area
    /// is no more than about 1.7 times as high as wide; the clip cuts off what goes beyond.
    /// </summary>
    private static void Rays(SKCanvas canvas, SKRect area, SKColor color)
    {
        using var paint = new SKPaint { Color = color, IsAntialias = true };
        canvas.Save();
        canvas.ClipRect(area);
        for (var i = 0; i < 12; i++)
        {
            using var ray = new SKPath();
            float turn = MathF.Tau * i / 12, half = MathF.Tau / 48;
            ray.MoveTo(area.MidX, area.MidY);
            ray.LineTo(area.MidX + MathF.Cos(turn - half) * area.Width, area.MidY + MathF.Sin(turn - half) * area.Width);
            ray.LineTo(area.MidX + MathF.Cos(turn + half) * area.Width, area.MidY + MathF.Sin(turn + half) * area.Width);
            ray.Close();
            canvas.DrawPath(ray, paint);
        }
        canvas.Restore();
    }

    /// <summary>A skill: a lit sign on a dark ground.</summary>
    private static void Plaque(SKCanvas canvas, Look look, SKRect area)
    {
        var color = Color(look, Palette.Indigo);
        using var ground = new SKPath();
        ground.AddRect(area);
        Brush.Fill(canvas, ground, Palette.Mix(color, Palette.IndigoDeep, 0.25f), Palette.Mix(color, Palette.IndigoDeep, 0.85f));
        Glow(canvas, look with { Tone = "white" }, Inset(area, -area.Width * 0.1f));
        using var shade = new SKPath();
        shade.AddRect(area);
        // Half transparent and laid over the white glow, this gives the glow the look's colour;
        // painted before it, the glow would stay white.
        Brush.Fill(canvas, shade, color.Fade(0.55f), Palette.Mix(color, Palette.IndigoDeep, 0.7f).Fade(0.75f));
        Icons.Draw(canvas, look.Icon, area.MidX, area.MidY, area.Width * 0.64f, Palette.IndigoDeep.Fade(0.8f), 5);
        Icons.Draw(canvas, look.Icon, area.MidX, area.MidY, area.Width * 0.64f, new SKColor(0xFFFFF6DC), 2.6f);
    }

    /// <summary>A carved seal, pressed onto paper; the state names a small sign in the corner: what it strengthens.</summary>
    private static void Seal(SKCanvas canvas, Look look, SKRect area)
    {
        using var paper = Box(area);
        Brush.Fill(canvas, paper, Palette.PaperLight, Palette.PaperShade);
        Imprint(canvas, look, Inset(area, area.Width * 0.1f));
        // The state is the name of an icon here, not a condition such as "act"; when it is empty,
        // the corner stays free.
        if (look.State.Length > 0)
        {
            Mark(canvas, look with { Icon = look.State, Tone = "paper" }, SKRect.Create(area.Left + 4, area.Top + 4, area.Width * 0.29f, area.Width * 0.29f));
        }
    }

    /// <summary>The print of a seal on whatever lies below, in vermilion, indigo or gold.</summary>
    private static void Imprint(SKCanvas canvas, Look look, SKRect area)
    {
        var side = area.Width;
        using var face = Brush.Round(area, side * 0.13f);
        // A tone other than "indigo" and "gold", an empty one too, gives vermilion.
        var (top, bottom) = look.Tone switch { "indigo" => (new SKColor(0xFF53619C), Palette.Indigo), "gold" => (new SKColor(0xFFE3B44E), Palette.GoldDeep), _ => (new SKColor(0xFFE4583E), Palette.RedDeep) };
        Brush.Fill(canvas, face, top, bottom);
        using var rim = Brush.Round(Inset(area, side * 0.06f), side * 0.085f);
        Brush.Line(canvas, rim, Palette.PaperLight.Fade(0.9f), side * 0.018f);
        Icons.Draw(canvas, look.Icon, area.MidX, area.MidY, side * 0.68f, Palette.PaperLight, 2.6f);
    }

    /// <summary>Gold leaf in the left lower corner of a window: a curl of cloud.</summary>
    private static void Corner(SKCanvas canvas, Look look, SKRect area)
    {
        canvas.Save();
        // The curl is written on a ground of 44 x 44. The scale applies to the 2.6 below as well,
        // and an area that isn't square stretches the curl.
        canvas.Scale(area.Width / 44, area.Height / 44);
        using var curl = SKPath.ParseSvgPathData("M4 4 V30 A10 10 0 0 0 14 40 H40 M10 14 V26 A8 8 0 0 0 18 34 H30 M18 26 a4 4 0 1 1 4 -4");
        Brush.Leaf(canvas, curl, 2.6f);
        canvas.Restore();
    }

    /// <summary>The sign of the three skies, pale, as a watermark: sun, hills and waves in a circle.</summary>
    private static void Crest(SKCanvas canvas, Look look, SKRect area)
    {
        float x = area.MidX, y = area.MidY, radius = MathF.Min(area.Width, area.Height) * 0.48f;
        using var disc = new SKPath();
        disc.AddCircle(x, y, radius);
        canvas.Save();
        // The rows of waves are wider than the disc and the lowest has its centres below it, so
        // the clip is what gives the sign its round edge.
        canvas.ClipPath(disc, SKClipOperation.Intersect, true);
        Brush.Fill(canvas, disc, Palette.PaperShade.Fade(0.35f), Palette.PaperShade.Fade(0.9f));
        using var sun = new SKPath();
        sun.AddCircle(x + radius * 0.2f, y - radius * 0.15f, radius * 0.36f);
        Brush.Fill(canvas, sun, Palette.PaperLight);
        for (var i = 0; i < 3; i++)
        {
            using var wave = new SKPath();
            for (var column = -3; column <= 3; column++)
            {
                // Circles 0.44 radii apart and 0.3 in radius overlap into a row; the middle row is
                // shifted by half a step. With a radius of 100 the rows lie 66, 90 and 114 below
                // the middle, and each covers the lower part of the one before.
                wave.AddCircle(x + (column + i % 2 * 0.5f) * radius * 0.44f, y + radius * (0.66f + 0.24f * i), radius * 0.3f);
            }
            Brush.Fill(canvas, wave, Palette.PaperEdge.Fade(0.45f), Palette.PaperShade);
            Brush.Line(canvas, wave, Palette.PaperLight, 2);
        }
        canvas.Restore();
    }

    /// <summary>What a banner says, on an ink stroke in its left lower part.</summary>
    private static void Ribbon(SKCanvas canvas, Look look, SKRect area)
    {
        // Sizes here are fixed and counted from the left and the bottom. The stroke runs from 108
        // to 26 above the bottom, so its middle is at 67, where icon and text are set; moving the
        // stroke means moving all three.
        using var stroke = Brush.Stroke(new SKRect(20, area.Height - 108, area.Width * 0.61f, area.Height - 26));
        Brush.Fill(canvas, stroke, Palette.IndigoDeep.Fade(0.93f));
        Icons.Draw(canvas, look.Icon, 74, area.Height - 67, 44, Palette.GoldLight, 2.2f);
        Brush.Write(canvas, look.Text, 112, area.Height - 67, 36, SKColors.White, Brush.Letters.STRONG, area.Width * 0.365f, SKTextAlign.Left);
    }
}
