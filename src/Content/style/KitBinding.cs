using SkiaSharp;

namespace Content.Style;

/// <summary>What cards are bound with: ink that falls, paper that tears.</summary>
public static partial class Kit
{
    /// <summary>A drop of ink before it falls, with the light of a window on it.</summary>
    private static void Drop(SKCanvas canvas, Look look, SKRect area)
    {
        var color = Color(look, Palette.Indigo);
        var r = MathF.Min(area.Width * 0.46f, area.Height * 0.36f);
        var (x, y) = (area.MidX, area.Bottom - r - 2);
        using var drop = new SKPath();
        drop.MoveTo(x, area.Top + 1);
        drop.CubicTo(x + r * 0.12f, area.Top + r * 0.7f, x + r, y - r * 0.75f, x + r, y);
        drop.ArcTo(r, r, 0, SKPathArcSize.Large, SKPathDirection.Clockwise, x - r, y);
        drop.CubicTo(x - r, y - r * 0.75f, x - r * 0.12f, area.Top + r * 0.7f, x, area.Top + 1);
        drop.Close();
        Brush.Fill(canvas, drop, color, Palette.Mix(color, SKColors.Black, 0.5f));
        if (look.State == "act")
        {
            Brush.Leaf(canvas, drop, r * 0.2f);
        }
        using var light = new SKPaint { Color = SKColors.White.Fade(0.75f), IsAntialias = true };
        canvas.DrawOval(x - r * 0.42f, y - r * 0.18f, r * 0.16f, r * 0.3f, light);
    }

    /// <summary>What is left of a picture: its lower left corner is torn off, and bare paper lies below.</summary>
    public static void Scrap(SKCanvas canvas, float side, Action<SKCanvas> paint)
    {
        var random = new Random(7);
        using var ground = new SKPath();
        using var left = new SKPath();
        using var fibre = new SKPath();
        ground.AddRect(new SKRect(0, 0, side, side));
        foreach (var path in new[] { left, fibre })
        {
            path.MoveTo(side, side);
            path.LineTo(side, 0);
            path.LineTo(0, 0);
        }
        const int steps = 13;
        for (var i = 0; i <= steps; i++)
        {
            // from the left edge down to the lower one
            float along = (float)i / steps, tear = side * 0.06f * (random.NextSingle() - 0.5f);
            float x = side * 0.58f * along - tear, y = side * (0.48f + 0.52f * along) + tear;
            left.LineTo(x, y);
            fibre.LineTo(x - side * 0.03f, y + side * (0.025f + 0.025f * random.NextSingle()));
        }
        Brush.Fill(canvas, ground, Palette.PaperLight, Palette.PaperShade);
        Brush.Shadow(canvas, fibre, side * 0.025f, side * 0.012f, 0.45f);
        Brush.Fill(canvas, fibre, SKColors.White);
        canvas.Save();
        canvas.ClipPath(left, antialias: true);
        paint(canvas);
        canvas.Restore();
    }

    /// <summary>The lower end of a sheet: its upper edge is torn, and shows its fibres.</summary>
    private static void Torn(SKCanvas canvas, Look look, SKRect area)
    {
        var random = new Random(5);
        using var sheet = new SKPath();
        using var fibre = new SKPath();
        const int steps = 15;
        sheet.MoveTo(area.Left + 4, area.Bottom - 4);
        fibre.MoveTo(area.Left + 4, area.Bottom - 4);
        for (var i = 0; i <= steps; i++)
        {
            var x = area.Left + 4 + (area.Width - 8) * i / steps;
            var y = area.Top + 12 + 13 * random.NextSingle() + (i % 5 == 2 ? 8 : 0);
            sheet.LineTo(x, y);
            fibre.LineTo(x, y - 4 - 5 * random.NextSingle());
        }
        sheet.LineTo(area.Right - 4, area.Bottom - 4);
        fibre.LineTo(area.Right - 4, area.Bottom - 4);
        Brush.Shadow(canvas, fibre, 5, -2, 0.35f);
        Brush.Fill(canvas, fibre, SKColors.White, SKColors.White);
        Brush.Fill(canvas, sheet, Palette.PaperLight, Palette.PaperShade);
    }
}
