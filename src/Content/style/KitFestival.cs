using SkiaSharp;

namespace Content.Style;

/// <summary>What stands and hangs at festivals: the roof of a stall, lots, lanterns.</summary>
public static partial class Kit
{
    private const int STRIPE = 68;       // units that a strip of an awning is wide, about

    /// <summary>A striped roof of cloth that ends in round flaps.</summary>
    private static void Awning(SKCanvas canvas, Look look, SKRect area)
    {
        var color = Color(look, Palette.Red);
        var strips = (int)MathF.Round(area.Width / STRIPE) | 1;      // as many at the left as at the right
        float slant = area.Height * 0.22f, top = area.Top + 12, bottom = area.Bottom - 8;
        float wide = (area.Width - 16) / strips, narrow = (area.Width - 16 - 2 * slant) / strips;
        using var roof = new SKPath();
        for (var i = 0; i < strips; i++)
        {
            using var strip = Strip(i);
            roof.AddPath(strip);
        }
        Brush.Shadow(canvas, roof, 8, 8, 0.45f);
        for (var i = 0; i < strips; i++)
        {
            using var strip = Strip(i);
            var cloth = i % 2 == 0 ? color : Palette.PaperLight;
            Brush.Fill(canvas, strip, Palette.Mix(cloth, SKColors.White, 0.14f), Palette.Mix(cloth, SKColors.Black, 0.16f));
        }
        using var beam = Brush.Round(new SKRect(area.Left + 4 + slant, area.Top + 4, area.Right - 4 - slant, area.Top + 20), 6);
        Brush.Fill(canvas, beam, Palette.GoldLight, Palette.GoldDeep);

        SKPath Strip(int i)
        {
            float left = area.Left + 8 + i * wide, from = area.Left + 8 + slant + i * narrow, knee = bottom - wide / 2;
            var path = new SKPath();
            path.MoveTo(from, top);
            path.LineTo(from + narrow, top);
            path.LineTo(left + wide, knee);
            path.ArcTo(new SKRect(left, knee - wide / 2, left + wide, knee + wide / 2), 0, 180, false);
            path.Close();
            return path;
        }
    }

    /// <summary>A folded lot with its luck still inside; the chosen one is gilded.</summary>
    private static void Lot(SKCanvas canvas, Look look, SKRect area)
    {
        var chosen = look.State == "act";
        var r = Inset(area, area.Width * 0.045f);
        using var paper = Brush.Card(r, area.Width * 0.1f);
        Brush.Shadow(canvas, paper, 4, 4, 0.4f);
        Brush.Washi(canvas, paper, chosen ? new SKColor(0xFFFFF3CF) : Palette.PaperLight, chosen ? new SKColor(0xFFF0CC72) : Palette.PaperShade);
        canvas.Save();
        canvas.ClipPath(paper, SKClipOperation.Intersect, true);
        using var fold = new SKPath();
        fold.AddPoly([new(r.Left, r.Top), new(r.Right, r.Top), new(r.MidX, r.MidY)]);
        Brush.Fill(canvas, fold, SKColors.White.Fade(0.75f), Palette.PaperEdge.Fade(0.35f));
        canvas.Restore();
        using var seal = new SKPath();
        seal.AddCircle(r.MidX, r.MidY, r.Width * 0.29f);
        Brush.Fill(canvas, seal, new SKColor(0xFFF0765C), Palette.Red);
        Brush.Write(canvas, "福", r.MidX, r.MidY, r.Width * 0.37f, chosen ? Palette.GoldLight : SKColors.White, Brush.Letters.HAND);
        using var edge = Brush.Card(Inset(r, chosen ? 3 : 4), area.Width * 0.09f);
        if (chosen)
        {
            Brush.Leaf(canvas, edge, 6);
        }
        else
        {
            Brush.Line(canvas, edge, Palette.Gold.Fade(0.6f), 1.6f);
        }
    }

    /// <summary>A tall paper lantern with its light on: pale enough in the middle to write on.</summary>
    private static void Lampion(SKCanvas canvas, Look look, SKRect area)
    {
        var color = Color(look, Palette.Amber);
        float x = area.MidX, cap = area.Height * 0.06f, bulge = area.Width * 0.13f, side = look.Icon.Length > 0 ? 14 : 26;        // a word needs its breadth
        var r = new SKRect(area.Left + side, area.Top + cap + 18, area.Right - side, area.Bottom - cap - 18);
        using var body = new SKPath();
        body.MoveTo(r.Left + bulge, r.Top);
        body.LineTo(r.Right - bulge, r.Top);
        body.CubicTo(r.Right + bulge * 0.3f, r.Top + r.Height * 0.2f, r.Right + bulge * 0.3f, r.Bottom - r.Height * 0.2f, r.Right - bulge, r.Bottom);
        body.LineTo(r.Left + bulge, r.Bottom);
        body.CubicTo(r.Left - bulge * 0.3f, r.Bottom - r.Height * 0.2f, r.Left - bulge * 0.3f, r.Top + r.Height * 0.2f, r.Left + bulge, r.Top);
        body.Close();
        Brush.Shadow(canvas, body, 12, 6, 0.35f);
        Brush.Fill(canvas, body, Palette.Mix(color, Palette.PaperLight, 0.35f), Palette.Mix(color, Palette.Red, 0.25f));
        canvas.Save();
        canvas.ClipPath(body, SKClipOperation.Intersect, true);
        using (var light = SKShader.CreateRadialGradient(new SKPoint(x, r.MidY), r.Height * 0.62f, [new SKColor(0xFFFFFDF0), new SKColor(0xF8FFF4D4), new SKColor(0x00FFE4A6)], [0, 0.5f, 1], SKShaderTileMode.Clamp))
        using (var paint = new SKPaint { Shader = light })
        {
            canvas.DrawRect(r, paint);
        }
        using var ribs = new SKPath();
        for (var i = 1; i < 11; i++)
        {
            var y = r.Top + r.Height * i / 11;
            ribs.MoveTo(r.Left - 10, y);
            ribs.QuadTo(x, y + (i - 5.5f) * 2.4f, r.Right + 10, y);
        }
        Brush.Line(canvas, ribs, Palette.GoldDeep.Fade(0.17f), 2);
        canvas.Restore();
        foreach (var y in new[] { r.Top - cap * 0.7f, r.Bottom - cap * 0.3f })
        {
            using var rim = Brush.Round(new SKRect(r.Left + bulge - 16, y, r.Right - bulge + 16, y + cap), 8);
            Brush.Fill(canvas, rim, new SKColor(0xFF4C5890), Palette.IndigoDeep);
            Brush.Line(canvas, rim, Palette.GoldLight.Fade(0.7f), 1.5f);
        }
        if (look.State == "on")
        {
            Brush.Fill(canvas, body, Palette.Ink.Fade(0.14f));
        }
        Caption(canvas, look, new SKRect(r.Left + 18, r.Top + r.Height * 0.06f, r.Right - 18, r.Bottom - r.Height * 0.08f), Palette.Ink);
    }
}
