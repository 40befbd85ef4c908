/*
 * Paints the parts of a balance, each in a method of its own that gets the canvas and the
 * rectangle to fill. Beam, Tongue and Pan draw from the rectangle alone, Weight takes icon, text
 * and state from the look, and Stones reads a count from its text. Painting goes from back to
 * front, so the order of the calls decides what covers what. The methods share the brass colours
 * but don't call one another; Stones hands each gem to Treasure.
 */
using SkiaSharp;

namespace Content.Style;

/// <summary>A money changer's balance: its beam, the pans that hang from it, the weights, and the stones that are weighed.</summary>
public static partial class Kit
{
    private static readonly SKColor Brass = new(0xFFC9A15A), BrassDark = new(0xFF6E4A26), BrassLight = new(0xFFF4DDA0);

    /// <summary>The left half of the beam, from the hook at its end to the middle; flipped it is the right one.</summary>
    private static void Beam(SKCanvas canvas, Look look, SKRect area)
    {
        // The tip lies 26 inside the left edge, which leaves room for the cap and the hook that
        // reach beyond it. The right edge has no margin, since the flipped half joins there: the
        // arm is 2 * thick high on that side and 1.1 * thick at the tip.
        float thick = area.Height * 0.2f, y = area.Top + area.Height * 0.42f, end = area.Left + 26;
        using var arm = new SKPath();
        arm.MoveTo(area.Right, y - thick);
        arm.CubicTo(area.Right - area.Width * 0.3f, y - thick * 0.9f, end + area.Width * 0.2f, y - thick * 0.2f, end, y - thick * 0.55f);
        arm.LineTo(end, y + thick * 0.55f);
        arm.CubicTo(end + area.Width * 0.2f, y + thick * 0.5f, area.Right - area.Width * 0.3f, y + thick * 0.9f, area.Right, y + thick);
        arm.Close();
        Brush.Shadow(canvas, arm, 8, 10, 0.45f);
        Brush.Fill(canvas, arm, new SKColor(0xFF6B4B68), new SKColor(0xFF2A1D36));
        using var light = new SKPath();
        light.MoveTo(area.Right, y - thick * 0.55f);
        light.CubicTo(area.Right - area.Width * 0.3f, y - thick * 0.5f, end + area.Width * 0.2f, y, end + 30, y - thick * 0.15f);
        Brush.Line(canvas, light, BrassLight.Fade(0.4f), 3);
        // Eighths of the arm, without 0 and 8, which would fall on the tip and on the middle. With
        // the tip at 26 and the right edge at 426 the marks stand 50 apart, and the fourth,
        // halfway, is larger.
        for (var i = 1; i < 8; i++)     // where a weight may hang
        {
            var x = end + (area.Right - end) * i / 8;
            using var mark = new SKPath();
            mark.AddCircle(x, y, i % 4 == 0 ? 6 : 3.5f);
            Brush.Fill(canvas, mark, BrassLight, Brass);
        }
        using var cap = Brush.Round(new SKRect(end - 14, y - thick * 0.9f, end + 26, y + thick * 0.9f), 7);
        Brush.Fill(canvas, cap, BrassLight, BrassDark);
        using var hook = new SKPath();
        // Skia counts degrees clockwise from the right, so the arc starts at the top and runs by
        // way of right and bottom to the left; the upper left quarter stays open.
        hook.AddArc(new SKRect(end - 12, y + thick * 0.6f, end + 20, y + thick * 0.6f + 32), -90, 270);
        Brush.Line(canvas, hook, BrassDark, 8);
        Brush.Line(canvas, hook, Brass, 4.5f);
    }

    /// <summary>Where the beam rests: a fork with its tongue, which stands straight while both sides weigh the same.</summary>
    private static void Tongue(SKCanvas canvas, Look look, SKRect area)
    {
        float x = area.MidX, w = area.Width;
        // Both outlines run the same way round, so it takes the even-odd rule to make the second
        // one a hole; by the default winding rule the fork would be a solid plate.
        using var fork = new SKPath { FillType = SKPathFillType.EvenOdd };
        fork.MoveTo(x - w * 0.3f, area.Bottom - 8);
        fork.LineTo(x - w * 0.4f, area.Top + area.Height * 0.34f);
        fork.QuadTo(x - w * 0.3f, area.Top + 20, x, area.Top + 8);
        fork.QuadTo(x + w * 0.3f, area.Top + 20, x + w * 0.4f, area.Top + area.Height * 0.34f);
        fork.LineTo(x + w * 0.3f, area.Bottom - 8);
        fork.Close();
        fork.MoveTo(x - w * 0.17f, area.Bottom - area.Height * 0.24f);
        fork.LineTo(x - w * 0.25f, area.Top + area.Height * 0.36f);
        fork.QuadTo(x, area.Top + area.Height * 0.06f, x + w * 0.25f, area.Top + area.Height * 0.36f);
        fork.LineTo(x + w * 0.17f, area.Bottom - area.Height * 0.24f);
        fork.Close();
        Brush.Shadow(canvas, fork, 6, 7, 0.4f);
        Brush.Fill(canvas, fork, BrassLight, BrassDark);
        using var needle = new SKPath();
        needle.AddPoly([new(x - 6, area.Bottom - area.Height * 0.26f), new(x, area.Top + area.Height * 0.2f), new(x + 6, area.Bottom - area.Height * 0.26f)]);
        Brush.Fill(canvas, needle, Palette.PaperLight, Brass);
        using var pin = new SKPath();
        pin.AddCircle(x, area.Bottom - area.Height * 0.2f, w * 0.13f);
        Brush.Fill(canvas, pin, BrassLight, BrassDark);
        Brush.Line(canvas, pin, new SKColor(0xFF3A2638), 2.5f);
    }

    /// <summary>A pan on three cords with a cloth laid into it. What is weighed lies on its middle.</summary>
    private static void Pan(SKCanvas canvas, Look look, SKRect area)
    {
        float x = area.MidX, half = area.Width * 0.46f, rim = area.Top + area.Height * 0.72f;
        using (var cords = new SKPath())
        {
            // Both cords go into one path, so that the dark stroke lies wholly below the light
            // one. Stroked singly, the second cord's dark edge would cross the first where they
            // meet.
            foreach (var to in new[] { -half * 0.94f, half * 0.94f })
            {
                cords.MoveTo(x, area.Top + 12);
                cords.LineTo(x + to, rim);
            }
            Brush.Line(canvas, cords, new SKColor(0xFF2E2140), 6);
            Brush.Line(canvas, cords, new SKColor(0xFFB08C9C), 2.5f);
        }
        using var ring = new SKPath();
        ring.AddCircle(x, area.Top + 13, 9);
        Brush.Line(canvas, ring, BrassDark, 7);
        Brush.Line(canvas, ring, BrassLight, 3);

        using var bowl = new SKPath();
        bowl.MoveTo(x - half, rim);
        bowl.CubicTo(x - half * 0.82f, area.Bottom - 8, x + half * 0.82f, area.Bottom - 8, x + half, rim);
        bowl.Close();
        Brush.Shadow(canvas, bowl, 10, 10, 0.5f);
        Brush.Fill(canvas, bowl, BrassLight, BrassDark);
        using var lip = new SKPath();
        lip.AddOval(new SKRect(x - half, rim - area.Height * 0.075f, x + half, rim + area.Height * 0.075f));
        Brush.Fill(canvas, lip, Brass, BrassLight);
        using var cloth = new SKPath();
        cloth.AddOval(new SKRect(x - half * 0.93f, rim - area.Height * 0.06f, x + half * 0.93f, rim + area.Height * 0.06f));
        using var corner = new SKPath();        // hangs over the rim
        corner.MoveTo(x - half * 0.5f, rim + area.Height * 0.02f);
        corner.LineTo(x + half * 0.5f, rim + area.Height * 0.02f);
        corner.QuadTo(x + half * 0.3f, rim + area.Height * 0.12f, x, rim + area.Height * 0.21f);
        corner.QuadTo(x - half * 0.3f, rim + area.Height * 0.12f, x - half * 0.5f, rim + area.Height * 0.02f);
        corner.Close();
        // Filled before the cloth, whose oval then covers the straight upper edge of the corner,
        // so that the two look like one piece.
        Brush.Fill(canvas, corner, Palette.Indigo, Palette.IndigoDeep);
        Brush.Fill(canvas, cloth, Palette.IndigoDeep, Palette.Indigo);
        canvas.Save();
        canvas.ClipPath(corner, SKClipOperation.Intersect, true);
        using var waves = new SKPath();
        for (var i = 0; i < 5; i++)
        {
            waves.AddCircle(x + (i - 2) * 26, rim + area.Height * 0.1f, 15);
        }
        Brush.Line(canvas, waves, SKColors.White.Fade(0.16f), 2);
        canvas.Restore();
    }

    /// <summary>A weight of such scales, round and waisted: the tabs. The one that is used shines.</summary>
    private static void Weight(SKCanvas canvas, Look look, SKRect area)
    {
        var act = look.State == "act";
        var r = new SKRect(area.Left + 6, area.Top + 5, area.Right - 6, area.Bottom - 10);
        // Half the height of the waist, and its depth. A body of 100 by 100 has its full width at
        // 35 and 65 and draws in by 7 on each side at 50.
        float bite = r.Height * 0.15f, cut = r.Width * 0.07f;
        using var body = new SKPath();
        body.MoveTo(r.Left + cut, r.MidY);
        body.QuadTo(r.Left + cut, r.MidY - bite * 0.6f, r.Left, r.MidY - bite);
        body.CubicTo(r.Left, r.Top - r.Height * 0.02f, r.Right, r.Top - r.Height * 0.02f, r.Right, r.MidY - bite);
        body.QuadTo(r.Right - cut, r.MidY - bite * 0.6f, r.Right - cut, r.MidY);
        body.QuadTo(r.Right - cut, r.MidY + bite * 0.6f, r.Right, r.MidY + bite);
        body.CubicTo(r.Right, r.Bottom + r.Height * 0.02f, r.Left, r.Bottom + r.Height * 0.02f, r.Left, r.MidY + bite);
        body.QuadTo(r.Left + cut, r.MidY + bite * 0.6f, r.Left + cut, r.MidY);
        body.Close();
        Brush.Shadow(canvas, body, 5, 6, 0.5f);
        Brush.Fill(canvas, body, Pressed(look, act ? new SKColor(0xFFFFF0C4) : new SKColor(0xFF6C5570)), Pressed(look, act ? new SKColor(0xFFD9AE5E) : new SKColor(0xFF33263F)));
        Brush.Line(canvas, body, act ? BrassDark.Fade(0.7f) : BrassLight.Fade(0.35f), 2);
        var ink = act ? Palette.Ink : SKColors.White;
        Icons.Draw(canvas, look.Icon, r.MidX, r.Top + r.Height * 0.32f, r.Height * 0.36f, ink);
        Brush.Write(canvas, look.Text, r.MidX, r.Top + r.Height * 0.68f, 26, ink, Brush.Letters.STRONG, r.Width * 0.8f);
    }

    /// <summary>So many gems in a heap, as the text counts them.</summary>
    private static void Stones(SKCanvas canvas, Look look, SKRect area)
    {
        // The text must be a whole number of one or more: int.Parse throws on what is no number,
        // and the size below is taken from the last row, so there has to be one.
        var count = int.Parse(look.Text, System.Globalization.CultureInfo.InvariantCulture);
        var gem = look with { Tone = "gem" };
        var rows = new List<int>();
        for (var left = count; left > 0; left -= rows[^1])
        {
            rows.Add(Math.Min(left, rows.Count + 1));       // from the top down, each row holds one more
        }
        // The last row gets what is left, which may be less than the row before. Seven gems give
        // 1, 2, 3, 1, sorted 1, 1, 2, 3: the heap never narrows downwards, and the last entry is
        // the widest row.
        rows.Sort();
        // A row of n gems set 0.72 sides apart is 0.72 * n + 0.28 sides wide, so the widest just
        // fits. The floor of 2.1 gives heaps of one to five gems, with at most two in a row, the
        // same size. The height isn't looked at: six gems need two sides of it.
        var side = area.Width / MathF.Max(2.1f, rows[^1] * 0.72f + 0.3f);
        for (var row = 0; row < rows.Count; row++)
        {
            var y = area.Bottom - side * (0.5f + (rows.Count - 1 - row) * 0.5f);
            for (var i = 0; i < rows[row]; i++)
            {
                var x = area.MidX + (i - (rows[row] - 1) / 2f) * side * 0.72f;
                canvas.Save();
                canvas.Translate(x, y);
                // The remainder is 0 to 4, so the tilt goes from -18 to 18 degrees in steps of 9.
                // It depends on the place alone: a heap looks the same each time, and neighbours
                // in a row never share a tilt.
                canvas.RotateDegrees((row * 7 + i * 13) % 5 * 9 - 18);
                Treasure(canvas, gem, new SKRect(-side / 2, -side / 2, side / 2, side / 2));
                canvas.Restore();
            }
        }
    }
}
