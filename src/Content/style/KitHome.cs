using SkiaSharp;

namespace Content.Style;

/// <summary>What only the home hub shows: the tabs at the foot of the screen, quiet words, and light.</summary>
public static partial class Kit
{
    /// <summary>A tab of the footer. The chosen one is a card of paper with its sign on a disc of ink.</summary>
    private static void Dock(SKCanvas canvas, Look look, SKRect area)
    {
        var act = look.State == "act";
        const float rise = 22;
        var r = new SKRect(area.Left + (act ? 2 : 0), area.Top + rise - (act ? 4 : 0), area.Right - (act ? 2 : 0), area.Bottom + 30);
        using var body = act ? Brush.Card(r, 14) : Brush.Round(r, 0);
        var sun = new SKPoint(area.MidX, area.Top + rise + (act ? 24 : 32));
        if (act)
        {
            Brush.Shadow(canvas, body, 8, -2, 0.45f);
            using var disc = new SKPath();
            disc.AddCircle(sun.X, sun.Y, 45);
            Brush.Washi(canvas, body, Palette.PaperLight, Palette.Paper);
            Brush.Fill(canvas, disc, new SKColor(0xFF4C5890), Palette.IndigoDeep);
            Brush.Leaf(canvas, disc, 3);
        }
        else
        {
            Brush.Fill(canvas, body, look.State == "on" ? new SKColor(0xFF5A6499) : new SKColor(0xFF383F6B), new SKColor(0xFF20254B));
            using var paint = new SKPaint { Color = Palette.GoldLight.Fade(0.4f) };
            canvas.DrawRect(new SKRect(r.Left, r.Top, r.Right, r.Top + 1.3f), paint);
            paint.Color = Palette.GoldLight.Fade(0.22f);
            canvas.DrawRect(new SKRect(r.Right - 1.3f, r.Top + 26, r.Right, area.Bottom - 20), paint);
        }
        var color = act ? SKColors.White : new SKColor(0xFFE6E4F0);
        Icons.Draw(canvas, look.Icon, sun.X, sun.Y, act ? 52 : 50, color, 2);
        Brush.Write(canvas, look.Text, area.MidX, area.Bottom - 27, 29, act ? Palette.Ink : color, Brush.Letters.STRONG, r.Width * 0.86f);
    }

    /// <summary>The strip that carries on the footer to the edges of wide screens.</summary>
    private static void DockEnd(SKCanvas canvas, Look look, SKRect area)
    {
        using var body = Brush.Round(new SKRect(area.Left, area.Top + 22, area.Right, area.Bottom + 30), 0);      // as far down as a tab, so that the shades meet
        Brush.Fill(canvas, body, new SKColor(0xFF383F6B), new SKColor(0xFF20254B));
        using var paint = new SKPaint { Color = Palette.GoldLight.Fade(0.4f) };
        canvas.DrawRect(new SKRect(area.Left, area.Top + 22, area.Right, area.Top + 23.3f), paint);
    }

    /// <summary>A charm in its brocade pouch, as travellers carry them: the icon woven in, the name on a slip. Closed it is only drawn. The tone is the cloth's.</summary>
    private static void Charm(SKCanvas canvas, Look look, SKRect area)
    {
        var r = new SKRect(area.Left + 8, area.Top + 14, area.Right - 8, area.Bottom - 10);
        if (look.State == "on")
        {
            r.Offset(0, 4);
        }
        var (closed, cut) = (look.State == "hold", r.Width * 0.17f);
        using var pouch = new SKPath();
        pouch.AddPoly([new(r.Left + cut, r.Top), new(r.Right - cut, r.Top), new(r.Right, r.Top + cut), new(r.Right, r.Bottom), new(r.Left, r.Bottom), new(r.Left, r.Top + cut)]);
        Brush.Shadow(canvas, pouch, 5, 5, 0.42f);
        var slip = new SKRect(r.Left + 3, r.Bottom - 41, r.Right - 3, r.Bottom - 6);
        if (closed)
        {
            Brush.Fill(canvas, pouch, new SKColor(0xFFF4EEE0), new SKColor(0xFFEDE5D3));
            Brush.Line(canvas, pouch, Palette.Ink.Fade(0.55f), 1.6f);
        }
        else
        {
            var cloth = Pressed(look, Color(look, Palette.Indigo));
            Brush.Fill(canvas, pouch, Palette.Mix(cloth, SKColors.White, 0.16f), Palette.Mix(cloth, SKColors.Black, 0.3f));
            canvas.Save();
            canvas.ClipPath(pouch, SKClipOperation.Intersect, true);
            Scales(canvas, r, 15, SKColors.White.Fade(0.1f));
            canvas.Restore();
            Brush.Leaf(canvas, pouch, 2.5f);
            using var paper = Box(slip);
            Brush.Fill(canvas, paper, Palette.PaperLight, Palette.Paper);
        }
        using (var cord = new SKPath())     // a bow on the breast, its loop above
        {
            float x = r.MidX, y = r.Top + 5;
            cord.AddOval(new SKRect(x - 7, y - 17, x + 7, y));
            cord.AddOval(new SKRect(x - 24, y - 5, x, y + 7));
            cord.AddOval(new SKRect(x, y - 5, x + 24, y + 7));
            Brush.Line(canvas, cord, Palette.Ink.Fade(closed ? 0.4f : 0.5f), 5.5f);
            Brush.Line(canvas, cord, closed ? new SKColor(0xFFF4EEE0) : SKColors.White, 3.2f);
        }
        Icons.Draw(canvas, look.Icon, r.MidX, r.Top + 15 + (slip.Top - r.Top - 15) / 2, 52, closed ? Palette.InkSoft : SKColors.White, 2.4f);
        Brush.Write(canvas, look.Text, r.MidX, slip.MidY, 26, Palette.Ink, Brush.Letters.STRONG, slip.Width);
    }

    /// <summary>Waves in rows, as woven into cloth.</summary>
    private static void Scales(SKCanvas canvas, SKRect r, float radius, SKColor color)
    {
        using var waves = new SKPath();
        for (var (row, y) = (0, r.Top); y < r.Bottom + radius; row++, y += radius * 0.6f)
        {
            for (var x = r.Left - (row % 2 == 0 ? 0 : radius); x < r.Right + radius; x += radius * 2)
            {
                waves.AddArc(new SKRect(x - radius, y - radius, x + radius, y + radius), 180, 180);
                waves.AddArc(new SKRect(x - radius * 0.5f, y - radius * 0.5f, x + radius * 0.5f, y + radius * 0.5f), 180, 180);
            }
        }
        Brush.Line(canvas, waves, color, 1.4f);
    }

    /// <summary>A word without any ground.</summary>
    private static void Word(SKCanvas canvas, Look look, SKRect area)
        => Brush.Write(canvas, look.Text, area.Left + 2, area.MidY, Readable(area.Height * 0.72f, area.Height), Color(look, SKColors.White), Brush.Letters.STRONG, area.Width - 4, SKTextAlign.Left);

    /// <summary>A ground for values over a painting: ink that a painting shines through, with a leaf of gold at its foot.</summary>
    private static void Pill(SKCanvas canvas, Look look, SKRect area)
    {
        using var body = Brush.Card(new SKRect(area.Left + 2, area.Top + 2, area.Right - 2, area.Bottom - 4), 9);
        Brush.Shadow(canvas, body, 3, 2, 0.25f);
        Brush.Fill(canvas, body, new SKColor(0xD8333A66), new SKColor(0xE01B2046));
        Brush.Line(canvas, body, Palette.GoldLight.Fade(0.45f), 1.3f);
    }

    /// <summary>Colour that comes down from the upper edge, or with the tone "night" from all of it.</summary>
    private static void Veil(SKCanvas canvas, Look look, SKRect area)
    {
        var (high, low) = look.Tone switch
        {
            "night" => (new SKColor(0x78101A48), new SKColor(0x30101A48)),
            "twilight" => (new SKColor(0x589A3E70), new SKColor(0x28FFB050)),
            _ => (new SKColor(0x50FFF2C8), new SKColor(0x00FFF2C8)),
        };
        using var body = new SKPath();
        body.AddRect(area);
        Brush.Fill(canvas, body, high, low);
    }

    /// <summary>What drifts through the air: a petal, a ginkgo leaf or a firefly.</summary>
    private static void Mote(SKCanvas canvas, Look look, SKRect area)
    {
        var r = MathF.Min(area.Width, area.Height) / 2;
        var (x, y) = (area.MidX, area.MidY);
        if (look.Tone == "night")
        {
            using var light = SKShader.CreateRadialGradient(new SKPoint(x, y), r, [new SKColor(0xFFF4FFC8), new SKColor(0xB0D8F080), new SKColor(0x00C0E060)], [0, 0.22f, 1], SKShaderTileMode.Clamp);
            using var paint = new SKPaint { Shader = light };
            canvas.DrawRect(area, paint);
            return;
        }
        using var leaf = new SKPath();
        if (look.Tone == "twilight")
        {
            // a ginkgo leaf: a fan with a notch
            leaf.MoveTo(x, y + r * 0.45f);
            leaf.CubicTo(x - r * 0.3f, y + r * 0.3f, x - r * 0.7f, y + r * 0.2f, x - r * 0.96f, y - r * 0.12f);
            leaf.CubicTo(x - r * 0.82f, y - r * 0.62f, x - r * 0.4f, y - r * 0.92f, x - r * 0.08f, y - r * 0.8f);
            leaf.LineTo(x, y - r * 0.3f);
            leaf.LineTo(x + r * 0.08f, y - r * 0.8f);
            leaf.CubicTo(x + r * 0.4f, y - r * 0.92f, x + r * 0.82f, y - r * 0.62f, x + r * 0.96f, y - r * 0.12f);
            leaf.CubicTo(x + r * 0.7f, y + r * 0.2f, x + r * 0.3f, y + r * 0.3f, x, y + r * 0.45f);
            leaf.AddRect(new SKRect(x - r * 0.04f, y + r * 0.4f, x + r * 0.04f, y + r * 0.98f));
            Brush.Fill(canvas, leaf, new SKColor(0xFFFFDE7A), new SKColor(0xFFE8922E));
            return;
        }
        leaf.MoveTo(x, y + r * 0.9f);
        leaf.CubicTo(x - r, y + r * 0.3f, x - r * 0.7f, y - r * 0.8f, x - r * 0.12f, y - r * 0.85f);
        leaf.LineTo(x, y - r * 0.6f);
        leaf.LineTo(x + r * 0.12f, y - r * 0.85f);
        leaf.CubicTo(x + r * 0.7f, y - r * 0.8f, x + r, y + r * 0.3f, x, y + r * 0.9f);
        Brush.Fill(canvas, leaf, new SKColor(0xFFFFF0F2), new SKColor(0xFFF6B6C4));
    }
}
