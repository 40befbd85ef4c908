using Content.Figures;
using SkiaSharp;

namespace Content.Style;

/// <summary>The hanging scroll on which a card is looked at.</summary>
public static partial class Kit
{
    private const float SCROLL_W = 520, SCROLL_H = 706, ROD = 20;
    private const float HEAD = 56;      // height of the part above the sides

    /// <summary>
    /// Brocade between two rods. It comes in parts that lie around the picture (top, left, right, bottom), because what the picture hides would
    /// fill the atlas.
    /// </summary>
    private static void Hanging(SKCanvas canvas, Look look, SKRect part)
    {
        canvas.Translate(look.Tone == "right" ? part.Width - SCROLL_W : 0, look.Tone switch { "top" => 0, "bottom" => part.Height - SCROLL_H, _ => -HEAD });
        var area = new SKRect(0, 0, SCROLL_W, SCROLL_H);
        var color = Palette.Indigo;
        var r = new SKRect(area.Left + 16, area.Top + ROD / 2, area.Right - 16, area.Bottom - ROD / 2 - 8);
        using var cloth = new SKPath();
        cloth.AddRect(r);
        Brush.Shadow(canvas, cloth, 10, 8, 0.5f);
        Brush.Fill(canvas, cloth, Palette.Mix(color, SKColors.White, 0.1f), Palette.Mix(color, SKColors.Black, 0.3f));
        using (var waves = Pattern.Of("seigaiha", Palette.GoldLight.Fade(0.34f), 0.8f))
        using (var paint = new SKPaint { Shader = waves })
        {
            canvas.DrawPath(cloth, paint);
        }
        foreach (var x in new[] { r.Left + 7, r.Right - 7 })
        {
            using var seam = new SKPath();
            seam.MoveTo(x, r.Top);
            seam.LineTo(x, r.Bottom);
            Brush.Line(canvas, seam, Palette.Gold, 2);
        }
        Rod(canvas, new SKRect(area.Left + 10, area.Top, area.Right - 10, area.Top + ROD * 0.7f), false);
        Rod(canvas, new SKRect(area.Left + 2, area.Bottom - ROD - 8, area.Right - 2, area.Bottom - 8), true);
    }

    private static void Rod(SKCanvas canvas, SKRect r, bool has_knobs)
    {
        using var wood = Brush.Round(r, 4);
        Brush.Shadow(canvas, wood, 4, 3, 0.5f);
        Brush.Fill(canvas, wood, new SKColor(0xFF8E4A38), new SKColor(0xFF4A1F1C));
        if (!has_knobs)
        {
            return;
        }
        foreach (var x in new[] { r.Left, r.Right - ROD })
        {
            using var knob = Brush.Round(new SKRect(x, r.Top - 3, x + ROD, r.Bottom + 3), 6);
            Brush.Fill(canvas, knob, Palette.GoldLight, Palette.GoldDeep);
        }
    }
}
