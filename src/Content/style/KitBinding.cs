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
        using var light = new SKPaint { Color = SKColors.White.Fade(0.75f), IsAntialias = true };
        canvas.DrawOval(x - r * 0.42f, y - r * 0.18f, r * 0.16f, r * 0.3f, light);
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
