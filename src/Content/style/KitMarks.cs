using SkiaSharp;

namespace Content.Style;

/// <summary>The small things: marks, frames, gauges, stars, digits and effects.</summary>
public static partial class Kit
{
    /// <summary>A disc with an icon: element, position, role, lock.</summary>
    private static void Mark(SKCanvas canvas, Look look, SKRect area)
    {
        var radius = MathF.Min(area.Width, area.Height) / 2 - 2;
        var (top, bottom, line) = look.Tone switch
        {
            "day" or "red" => (new SKColor(0xFFF0765C), Palette.RedDeep, new SKColor(0xFFFFF4D8)),
            "twilight" => (new SKColor(0xFFF0AC4C), new SKColor(0xFF8A4E8C), new SKColor(0xFFFFF4D8)),
            "night" => (new SKColor(0xFF5D6FA8), new SKColor(0xFF1D2450), Palette.Silver),
            "gold" => (Palette.GoldLight, Palette.Gold, Palette.Ink),
            "paper" => (Palette.PaperLight, Palette.PaperShade, Palette.Ink),
            "green" => (new SKColor(0xFF86B27C), new SKColor(0xFF3E6E43), SKColors.White),
            "wood" => (new SKColor(0xFFC4905F), new SKColor(0xFF7A4E30), new SKColor(0xFFFFF4D8)),
            "copper" => (new SKColor(0xFFE6BC8C), new SKColor(0xFFC08A5A), Palette.Ink),
            _ => (new SKColor(0xFF4C5890), Palette.IndigoDeep, SKColors.White),
        };
        using var disc = new SKPath();
        disc.AddCircle(area.MidX, area.MidY, radius);
        Brush.Fill(canvas, disc, top, bottom);
        using var ring = new SKPath();
        ring.AddCircle(area.MidX, area.MidY, radius - radius * 0.06f);
        Brush.Leaf(canvas, ring, MathF.Max(1.5f, radius * 0.09f));
        if (look.Icon.Length > 0)
        {
            Icons.Draw(canvas, look.Icon, area.MidX, area.MidY, radius * 1.2f, line, 2.6f);
        }
        else if (look.Text.Length > 0)
        {
            Brush.Write(canvas, look.Text, area.MidX, area.MidY, radius * 0.95f, line, Brush.Letters.STRONG, radius * 1.5f);
        }
    }

    /// <summary>"Something is new here": a vermilion seal.</summary>
    private static void Badge(SKCanvas canvas, Look look, SKRect area)
    {
        var radius = MathF.Min(area.Width, area.Height) / 2 - 3;
        using var disc = new SKPath();
        if (look.Tone == "gold")
        {
            disc.AddCircle(area.MidX, area.MidY, radius * 0.5f);
            Brush.Line(canvas, disc, Palette.IndigoDeep.Fade(0.7f), 5);
            Brush.Fill(canvas, disc, SKColors.White, new SKColor(0xFFF2B63C));
            return;
        }
        disc.AddCircle(area.MidX, area.MidY - 1, radius);
        Brush.Shadow(canvas, disc, 1.5f, 1.5f, 0.4f);
        Brush.Fill(canvas, disc, new SKColor(0xFFF2694F), Palette.Red);
        Brush.Line(canvas, disc, SKColors.White, MathF.Max(1.6f, radius * 0.14f));
        if (look.Icon.Length > 0)
        {
            Icons.Draw(canvas, look.Icon, area.MidX, area.MidY - 1, radius * 1.3f, SKColors.White, 3.4f);
            return;
        }
        Brush.Write(canvas, look.Text.Length > 0 ? look.Text : "!", area.MidX, area.MidY - 1, radius * 1.35f, SKColors.White, Brush.Letters.STRONG, radius * 1.6f);
    }

    /// <summary>A small flag with a word on it.</summary>
    private static void Label(SKCanvas canvas, Look look, SKRect area)
    {
        var color = look.State == "hold" ? Palette.InkFaint : Color(look, Palette.Indigo);
        var r = Inset(area, 2);
        using var flag = new SKPath();
        var cut = r.Height * 0.28f;
        flag.MoveTo(r.Left, r.Top);
        flag.LineTo(r.Right, r.Top);
        flag.LineTo(r.Right - cut, r.MidY);
        flag.LineTo(r.Right, r.Bottom);
        flag.LineTo(r.Left, r.Bottom);
        flag.Close();
        Brush.Fill(canvas, flag, Palette.Mix(color, SKColors.White, 0.12f), Palette.Mix(color, SKColors.Black, 0.12f));
        var dark = color.Red * 0.3f + color.Green * 0.59f + color.Blue * 0.11f < 165;
        var room = r.Width - cut - r.Height * 0.2f;
        var line = dark ? SKColors.White : Palette.Ink;
        if (look.Icon.Length > 0 && look.Text.Length == 0)
        {
            Icons.Draw(canvas, look.Icon, r.Left + (r.Width - cut) / 2, r.MidY, r.Height * 0.72f, line, 2.6f);
        }
        else
        {
            Brush.Write(canvas, look.Text, r.Left + r.Height * 0.1f + (r.Width - cut) / 2, r.MidY, Readable(r.Height * 0.62f, area.Height), line, Brush.Letters.STRONG, room);
        }
    }

    private static void Gauge(SKCanvas canvas, Look look, SKRect area)
    {
        var color = Color(look, Palette.Red);
        using var shape = Brush.Round(area, MathF.Min(4, area.Height / 4));
        Brush.Fill(canvas, shape, Palette.Mix(color, SKColors.White, 0.35f), Palette.Mix(color, SKColors.Black, 0.08f));
        using var shine = new SKPath();
        shine.AddRect(new SKRect(area.Left, area.Top + area.Height * 0.14f, area.Right, area.Top + area.Height * 0.36f));
        Brush.Fill(canvas, shine, SKColors.White.Fade(0.35f));
    }

    private static void GaugeBase(SKCanvas canvas, Look look, SKRect area)
    {
        using var trough = Brush.Round(Inset(area, 1), MathF.Min(7, area.Height / 3));
        Brush.Fill(canvas, trough, new SKColor(0xF0191B33), new SKColor(0xF0343A5E));
        Brush.Line(canvas, trough, Palette.Gold, 1.5f);
    }

    /// <summary>Frames of cards and icons: plain ink for R, silver for SR, gold with corner leaves for SSR.</summary>
    private static void Frame(SKCanvas canvas, Look look, SKRect area)
    {
        var width = MathF.Max(3, MathF.Min(area.Width, area.Height) * (look.Tone == "ssr" ? 0.052f : 0.04f));
        var r = Inset(area, width / 2 + 1);
        using var around = Brush.Round(r, width * 1.3f);
        Brush.Line(canvas, around, new SKColor(0xFF20223A), width + 2);
        SKColor[] metal = look.Tone switch
        {
            "ssr" => [new(0xFFFFF6CE), new(0xFFE4B64C), new(0xFF9A6A1E), new(0xFFF7DE93), new(0xFFC08A2E)],
            "sr" => [new(0xFFF8FBFF), new(0xFFAFBCD2), new(0xFF6E7C99), new(0xFFDCE5F2), new(0xFF8E9AB4)],
            "ur" => [new(0xFFFFE0F0), new(0xFFE07AA8), new(0xFF7A6BD0), new(0xFF8FE0E8), new(0xFFE8C45C)],
            "red" => [new(0xFFFFC8B8), new(0xFFE06A50), new(0xFF9C2E20), new(0xFFF09A84), new(0xFFC24A36)],
            "blue" => [new(0xFFD0ECFA), new(0xFF6FA8C8), new(0xFF2E5C80), new(0xFFA0CCE4), new(0xFF4C86A8)],
            "item" => [new(0xFFF4E9D0), new(0xFFCBB78E), new(0xFFA8946B), new(0xFFE8D9B5), new(0xFFB9A57B)],
            _ => [new(0xFFE3B08C), new(0xFFB57850), new(0xFF7E4E33), new(0xFFCF9670), new(0xFF95603F)],
        };
        using var shader = SKShader.CreateLinearGradient(new SKPoint(r.Left, r.Top), new SKPoint(r.Right, r.Bottom), metal, [0, 0.28f, 0.5f, 0.72f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader, IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = width };
        canvas.DrawPath(around, paint);
        if (look.Tone is "ssr" or "sr" or "ur")
        {
            paint.Style = SKPaintStyle.Fill;
            var leaf = width * (look.Tone == "ssr" ? 3f : 2.2f);
            foreach (var (x, y, turn) in new[] { (r.Left, r.Top, 0f), (r.Right, r.Top, 90f), (r.Right, r.Bottom, 180f), (r.Left, r.Bottom, 270f) })
            {
                canvas.Save();
                canvas.RotateDegrees(turn, x, y);
                using var corner = new SKPath();
                corner.MoveTo(x - width / 2, y - width / 2);
                corner.LineTo(x + leaf, y - width / 2);
                corner.QuadTo(x + width * 0.9f, y + width * 0.9f, x - width / 2, y + leaf);
                corner.Close();
                canvas.DrawPath(corner, paint);
                Brush.Line(canvas, corner, new SKColor(0xFF20223A).Fade(0.5f), 1);
                canvas.Restore();
            }
        }
    }

    /// <summary>A word on the ground that is there: before a value, or in the middle under a picture.</summary>
    private static void Term(SKCanvas canvas, Look look, SKRect area)
    {
        var (x, align) = look.State == "middle" ? (area.MidX, SKTextAlign.Center) : (area.Left, SKTextAlign.Left);
        Brush.Write(canvas, look.Text, x, area.MidY, Readable(area.Height * 0.7f, area.Height), Color(look, Palette.Ink), Brush.Letters.STRONG, area.Width, align);
    }

    /// <summary>An empty place for a card or an item.</summary>
    private static void Slot(SKCanvas canvas, Look look, SKRect area)
    {
        var r = Inset(area, 3);
        using var hole = Brush.Round(r, MathF.Min(12, r.Width * 0.07f));
        Hole(canvas, hole, look.Tone == "dark");
        var color = look.Tone == "dark" ? Palette.Silver.Fade(0.8f) : Palette.InkFaint;
        if (look.Icon.Length > 0)
        {
            Icons.Draw(canvas, look.Icon, r.MidX, r.MidY, MathF.Min(r.Width, r.Height) * 0.42f, color, 2.2f);
        }
        else if (look.Text.Length > 0)
        {
            Brush.Write(canvas, look.Text, r.MidX, r.MidY, r.Height * 0.2f, color, Brush.Letters.STRONG, r.Width * 0.84f);
        }
    }

    /// <summary>A place that is still closed; beside the word stands what opens it.</summary>
    private static void Shut(SKCanvas canvas, Look look, SKRect area)
    {
        var r = Inset(area, 3);
        using var hole = Brush.Round(r, 9);
        Brush.Fill(canvas, hole, Palette.IndigoDeep);        // nothing shines through
        Hole(canvas, hole, true);
        Icons.Draw(canvas, "lock", r.MidX, r.MidY - 18, 54, Palette.Silver.Fade(0.8f), 2.2f);
        Brush.Write(canvas, look.Text, r.MidX + 18, r.MidY + 30, 25, Palette.Silver, Brush.Letters.STRONG, 74, SKTextAlign.Right);
    }

    private static void Hole(SKCanvas canvas, SKPath path, bool is_dark)
    {
        var (top, bottom) = is_dark ? (new SKColor(0xD0202444), new SKColor(0xD0383F69)) : (Palette.PaperEdge.Fade(0.75f), Palette.PaperShade);
        Brush.Fill(canvas, path, top, bottom);
        using var dashes = SKPathEffect.CreateDash([9, 7], 0);
        using var paint = new SKPaint { Color = Palette.Gold, IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 2, PathEffect = dashes };
        canvas.DrawPath(path, paint);
    }

    private static void Cursor(SKCanvas canvas, Look look, SKRect area)
    {
        var r = Inset(area, 8);
        using var around = Brush.Round(r, 9);
        using var glow = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 3);
        using var paint = new SKPaint { Color = new SKColor(0xFFFFD65C), MaskFilter = glow, IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 15 };
        canvas.DrawPath(around, paint);
        Brush.Line(canvas, around, Palette.Ink, 12);    // on paper, light alone is not seen
        Brush.Line(canvas, around, new SKColor(0xFFFFD65C), 7.5f);
        Brush.Line(canvas, around, new SKColor(0xFFFFF7D2), 2.5f);
    }

    /// <summary>A star rank in one picture; the tone is the rank.</summary>
    private static void Stars(SKCanvas canvas, Look look, SKRect area)
    {
        var count = int.TryParse(look.Tone, out var rank) ? rank : 1;
        var size = MathF.Min(area.Height, area.Width / 5);
        for (var i = 0; i < count; i++)
        {
            StarAt(canvas, area.Left + size * (0.5f + i), area.MidY, size * 0.98f, true);
        }
    }

    private static void Star(SKCanvas canvas, Look look, SKRect area)
        => StarAt(canvas, area.MidX, area.MidY, MathF.Min(area.Width, area.Height) * 0.96f, look.State != "hold" && look.Tone != "empty");

    private static void StarAt(SKCanvas canvas, float x, float y, float size, bool won)
    {
        Icons.Draw(canvas, "starline", x, y, size, new SKColor(0xFF332A20).Fade(won ? 1 : 0.5f), size > 90 ? 1.6f : won ? 4.6f : 3f);
        if (!won)
        {
            Icons.Draw(canvas, "star", x, y, size * 0.9f, new SKColor(0xFF8C8578).Fade(0.75f));
            return;
        }
        using var path = new SKPath();
        for (var i = 0; i < 10; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.PI * i / 5);
            var radius = size * (i % 2 == 0 ? 0.41f : 0.2f);
            var point = new SKPoint(x + sin * radius, y + size * 0.02f - cos * radius);
            if (i == 0)
            {
                path.MoveTo(point);
            }
            else
            {
                path.LineTo(point);
            }
        }
        path.Close();
        Brush.Fill(canvas, path, new SKColor(0xFFFFF3B0), new SKColor(0xFFF0A92E));
    }

    private static void Rarity(SKCanvas canvas, Look look, SKRect area)
    {
        var (top, bottom) = look.Tone switch
        {
            "ssr" => (new SKColor(0xFFFFF0A8), new SKColor(0xFFE08A2C)),
            "sr" => (new SKColor(0xFFFFFFFF), new SKColor(0xFF92A3C4)),
            _ => (new SKColor(0xFFF2C6A4), new SKColor(0xFFA8663F)),
        };
        var text = look.Tone.ToUpperInvariant();
        var size = MathF.Min(area.Height * 0.92f, area.Height * 0.92f * area.Width * 0.88f / Brush.Measure(text, area.Height * 0.92f, Brush.Letters.STRONG));
        using var font = Brush.Font(size, Brush.Letters.STRONG);
        using var outline = font.GetTextPath(text, new SKPoint(area.MidX - font.MeasureText(text) / 2, area.MidY + size * 0.36f));
        Brush.Line(canvas, outline, new SKColor(0xFF2A2038), size * 0.2f);
        Brush.Fill(canvas, outline, top, bottom);
    }

    /// <summary>Sun disc, half sun over a line, or crescent.</summary>
    private static void Emblem(SKCanvas canvas, Look look, SKRect area)
    {
        var radius = MathF.Min(area.Width, area.Height) / 2 - 4;
        var sky = Sky.Find(look.Tone);
        using var shape = new SKPath();
        if (sky == Sky.Night)
        {
            using var full = new SKPath();
            using var bite = new SKPath();
            full.AddCircle(area.MidX, area.MidY, radius);
            bite.AddCircle(area.MidX + radius * 0.45f, area.MidY - radius * 0.22f, radius * 0.86f);
            using var crescent = full.Op(bite, SKPathOp.Difference);
            Brush.Fill(canvas, crescent, SKColors.White, sky.Accent);
            return;
        }
        shape.AddCircle(area.MidX, area.MidY, radius);
        if (sky == Sky.Twilight)
        {
            canvas.Save();
            canvas.ClipRect(new SKRect(area.Left, area.Top, area.Right, area.MidY + radius * 0.2f));
            Brush.Fill(canvas, shape, Palette.GoldLight, sky.Accent);
            canvas.Restore();
            for (var i = 0; i < 3; i++)
            {
                using var line = Brush.Round(SKRect.Create(area.MidX - radius * (1 - 0.24f * i), area.MidY + radius * (0.3f + 0.22f * i), 2 * radius * (1 - 0.24f * i), radius * 0.09f), radius * 0.05f);
                Brush.Fill(canvas, line, sky.Accent);
            }
            return;
        }
        Brush.Fill(canvas, shape, new SKColor(0xFFF0765C), sky.Accent);
    }

    /// <summary>A solid arrow of gold that leads the eye to the right; "turn=" points it elsewhere.</summary>
    private static void Pointer(SKCanvas canvas, Look look, SKRect area)
    {
        canvas.Save();
        canvas.Translate(area.MidX, area.MidY);
        canvas.Scale(area.Width / 100, area.Height / 100);
        using var arrow = SKPath.ParseSvgPathData("M-40 -13 Q-20 -17 2 -16 L-3 -38 Q24 -20 42 0 Q24 20 -3 38 L2 16 Q-20 17 -40 13 Q-34 0 -40 -13 Z");
        Brush.Shadow(canvas, arrow, 3, 4, 0.4f);
        Brush.Line(canvas, arrow, Palette.IndigoDeep, 10);
        Brush.Line(canvas, arrow, SKColors.White, 4);
        Brush.Fill(canvas, arrow, new SKColor(0xFFFFE28A), new SKColor(0xFFE89A2A));
        canvas.Restore();
    }

    // ---- light and ink

    private static void Glow(SKCanvas canvas, Look look, SKRect area)
    {
        var color = Color(look, Palette.GoldLight);
        using var shader = SKShader.CreateRadialGradient(new SKPoint(0, 0), 1, [color.Fade(0.95f), color.Fade(0.4f), color.Fade(0)], [0, 0.4f, 1], SKShaderTileMode.Clamp,
            SKMatrix.CreateScaleTranslation(area.Width / 2, area.Height / 2, area.MidX, area.MidY));
        using var paint = new SKPaint { Shader = shader };
        canvas.DrawRect(area, paint);
    }

    private static void Ring(SKCanvas canvas, Look look, SKRect area)
    {
        var radius = MathF.Min(area.Width, area.Height) / 2;
        var color = Color(look, Palette.GoldLight);
        using var shader = SKShader.CreateRadialGradient(new SKPoint(area.MidX, area.MidY), radius, [color.Fade(0), color.Fade(0), color, SKColors.White, color.Fade(0)],
            [0, 0.62f, 0.85f, 0.9f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader };
        canvas.DrawRect(area, paint);
    }

    private static void Burst(SKCanvas canvas, Look look, SKRect area)
    {
        var color = Color(look, Palette.GoldLight);
        var random = new Random(5);
        // "open" leaves the middle to what is written there
        var (colors, places) = look.Icon == "open" ? (new[] { color.Fade(0), color.Fade(0.85f), color.Fade(0) }, new[] { 0.3f, 0.66f, 1 }) : ([color.Fade(0.9f), color.Fade(0)], [0, 1]);
        using var shader = SKShader.CreateRadialGradient(new SKPoint(0, 0), 1, colors, places, SKShaderTileMode.Clamp,
            SKMatrix.CreateScaleTranslation(area.Width / 2, area.Height / 2, area.MidX, area.MidY));
        using var paint = new SKPaint { Shader = shader, IsAntialias = true };
        const int rays = 28;
        for (var i = 0; i < rays; i++)
        {
            float turn = MathF.Tau * i / rays, half = MathF.Tau / rays * (0.12f + 0.22f * random.NextSingle());
            using var ray = new SKPath();
            ray.MoveTo(area.MidX, area.MidY);
            ray.LineTo(area.MidX + MathF.Cos(turn - half) * area.Width, area.MidY + MathF.Sin(turn - half) * area.Height);
            ray.LineTo(area.MidX + MathF.Cos(turn + half) * area.Width, area.MidY + MathF.Sin(turn + half) * area.Height);
            ray.Close();
            canvas.DrawPath(ray, paint);
        }
    }

    /// <summary>A stain of ink with a few drops around it; the tone's number gives its form. "splash" hit the paper hard.</summary>
    private static void Blot(SKCanvas canvas, Look look, SKRect area)
    {
        if (look.Icon == "splash")
        {
            var ink = Color(look, Palette.Indigo);
            using var splash = ParticleForms.Splash(14);
            splash.Transform(SKMatrix.CreateScaleTranslation(area.Width / 190, area.Height / 190, area.MidX, area.MidY));
            Brush.Fill(canvas, splash, ink, Palette.Mix(ink, SKColors.Black, 0.45f));
            return;
        }
        var random = new Random(int.TryParse(look.Tone, out var seed) ? seed * 37 : 11);
        float radius = MathF.Min(area.Width, area.Height) * 0.36f;
        using var stain = new SKPath();
        const int points = 22;
        var edge = new SKPoint[points];
        for (var i = 0; i < points; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / points);
            var reach = radius * (0.8f + 0.25f * random.NextSingle() + (random.Next(6) == 0 ? 0.35f : 0));
            edge[i] = new SKPoint(area.MidX + cos * reach, area.MidY + sin * reach);
        }
        stain.MoveTo((edge[0].X + edge[^1].X) / 2, (edge[0].Y + edge[^1].Y) / 2);
        for (var i = 0; i < points; i++)
        {
            var next = edge[(i + 1) % points];
            stain.QuadTo(edge[i], new SKPoint((edge[i].X + next.X) / 2, (edge[i].Y + next.Y) / 2));
        }
        stain.Close();
        for (var i = 0; i < 9; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * random.NextSingle());
            var reach = radius * (1.1f + 0.28f * random.NextSingle());
            stain.AddCircle(area.MidX + cos * reach, area.MidY + sin * reach, radius * (0.02f + 0.06f * random.NextSingle()));
        }
        var color = Color(look, Palette.Indigo);
        Brush.Fill(canvas, stain, color, color == Palette.Indigo ? Palette.IndigoDeep : Palette.Mix(color, SKColors.Black, 0.35f));
        if (look.State == "act")
        {
            Brush.Leaf(canvas, stain, radius * 0.09f);
        }
    }

    /// <summary>Brushed letters, up to four signs; longer words stay thin and are set in type. English ones are made as heavy as the brush.</summary>
    private static void Letter(SKCanvas canvas, Look look, SKRect area)
    {
        var (size, color) = (area.Height * 0.8f, Color(look, Palette.PaperLight));
        if (!look.English)
        {
            var brushed = look.Text.Length <= 4;
            Brush.Write(canvas, look.Text, area.MidX, area.MidY, brushed ? size : size * 0.6f, color, brushed ? Brush.Letters.HAND : Brush.Letters.STRONG, area.Width * 0.96f);
            return;
        }
        size = MathF.Min(size, size * area.Width * 0.94f / Brush.Measure(look.Text, size, Brush.Letters.BOOK));
        Brush.Write(canvas, look.Text, area.MidX, area.MidY, size, color, Brush.Letters.BOOK, edge: color, edge_width: size * 0.016f);
    }

    /// <summary>A figure of the number fonts.</summary>
    private static void Digit(SKCanvas canvas, Look look, SKRect area)
    {
        var (top, bottom, edge) = look.Tone switch
        {
            "damage" => (SKColors.White, new SKColor(0xFFFFD9A8), new SKColor(0xFF6B1E16)),
            "critical" => (new SKColor(0xFFFFF6B0), new SKColor(0xFFFF8A1E), new SKColor(0xFF7C1410)),
            "heal" => (SKColors.White, new SKColor(0xFFB4EFA0), new SKColor(0xFF1F5A34)),
            _ => (SKColors.White, new SKColor(0xFFE9E3D2), new SKColor(0xFF23264A)),
        };
        var size = area.Height * 0.92f;
        using var font = Brush.Font(size, Brush.Letters.STRONG);
        using var outline = font.GetTextPath(look.Text, new SKPoint(area.MidX - font.MeasureText(look.Text) / 2, area.MidY + size * 0.36f));
        Brush.Line(canvas, outline, edge, size * 0.16f);
        Brush.Fill(canvas, outline, top, bottom);
    }

    private static void Dim(SKCanvas canvas, Look look, SKRect area)
    {
        using var cover = Brush.Round(Inset(area, 2), 8);
        if (look.Tone == "shade")       // from above, under a ribbon
        {
            Brush.Fill(canvas, cover, Palette.IndigoDeep.Fade(0.36f), Palette.IndigoDeep.Fade(0));
            return;
        }
        if (look.Tone == "foot")        // from below, under words on a picture
        {
            Brush.Fill(canvas, cover, Palette.IndigoDeep.Fade(0), Palette.IndigoDeep);
            return;
        }
        Brush.Fill(canvas, cover, look.Tone == "paper" ? Palette.PaperLight.WithAlpha(0xB4) : new SKColor(0xB0141630));
        if (look.Icon.Length > 0)
        {
            var x = look.Tone == "end" ? area.Right - area.Height * 0.7f : area.MidX;       // where no title reaches
            Icons.Draw(canvas, look.Icon, x, area.MidY, MathF.Min(56, MathF.Min(area.Width, area.Height) * 0.5f), Palette.PaperLight, 2.2f);
        }
    }

    /// <summary>A carved seal pressed onto the paper.</summary>
    private static void Stamp(SKCanvas canvas, Look look, SKRect area)
    {
        var side = MathF.Min(area.Width, area.Height);
        canvas.Save();
        canvas.RotateDegrees(-8, area.MidX, area.MidY);
        using var around = new SKPath();
        around.AddCircle(area.MidX, area.MidY, side * 0.43f);
        if (look.State == "on")     // for dark paintings: paper under it
        {
            Brush.Fill(canvas, around, Palette.PaperLight, Palette.Paper);
        }
        Brush.Line(canvas, around, Palette.Red.Fade(0.92f), side * 0.05f);
        using var inner = new SKPath();
        inner.AddCircle(area.MidX, area.MidY, side * 0.37f);
        Brush.Line(canvas, inner, Palette.Red.Fade(0.92f), side * 0.015f);
        if (look.Icon.Length > 0)
        {
            Icons.Draw(canvas, look.Icon, area.MidX, area.MidY, side * 0.5f, Palette.Red.Fade(0.92f), 2.6f);
        }
        else
        {
            Brush.Write(canvas, look.Text.Length > 0 ? look.Text : look.English ? "DONE" : "済", area.MidX, area.MidY, side * (look.English ? 0.4f : 0.5f), Palette.Red.Fade(0.92f),
                Brush.Letters.STRONG, side * 0.62f);
        }
        canvas.Restore();
    }

    private static void Dot(SKCanvas canvas, Look look, SKRect area)
    {
        using var dot = new SKPath();
        dot.AddCircle(area.MidX, area.MidY, MathF.Min(area.Width, area.Height) * (look.State == "act" ? 0.38f : 0.26f));
        Brush.Line(canvas, dot, Palette.IndigoDeep, 3);
        Brush.Fill(canvas, dot, look.State == "act" ? new SKColor(0xFFF0765C) : Palette.PaperLight, look.State == "act" ? Palette.Red : Palette.PaperShade);
    }

    private static void Knob(SKCanvas canvas, Look look, SKRect area)
    {
        using var knob = new SKPath();
        knob.AddCircle(area.MidX, area.MidY - 1, MathF.Min(area.Width, area.Height) / 2 - 5);
        Brush.Shadow(canvas, knob, 3, 3, 0.4f);
        Brush.Fill(canvas, knob, Palette.PaperLight, Palette.PaperShade);
        Brush.Leaf(canvas, knob, 2.5f);
        using var middle = new SKPath();
        middle.AddCircle(area.MidX, area.MidY - 1, MathF.Min(area.Width, area.Height) * 0.13f);
        Brush.Fill(canvas, middle, Palette.Red);
    }

    private static void Scrollbar(SKCanvas canvas, Look look, SKRect area)
    {
        using var bar = Brush.Round(SKRect.Create(area.MidX - 4, area.Top, 8, area.Height), 4);
        Brush.Fill(canvas, bar, Color(look, Palette.Gold));
    }

    /// <summary>Big brushed words for happy moments.</summary>
    private static void Headline(SKCanvas canvas, Look look, SKRect area)
    {
        var letters = look.English ? Brush.Letters.STRONG : Brush.Letters.HAND;
        var size = MathF.Min(area.Height * 0.7f, area.Height * 0.7f * area.Width * 0.9f / Brush.Measure(look.Text, area.Height * 0.7f, letters));
        using var font = Brush.Font(size, letters);
        using var outline = font.GetTextPath(look.Text, new SKPoint(area.MidX - font.MeasureText(look.Text) / 2, area.MidY + size * 0.36f));
        Brush.Shadow(canvas, outline, 6, 5, 0.6f);
        Brush.Line(canvas, outline, Palette.RedDeep, size * 0.13f);
        Brush.Line(canvas, outline, SKColors.White, size * 0.06f);
        Brush.Fill(canvas, outline, new SKColor(0xFFFFF0AC), new SKColor(0xFFF09A2C));
    }

    /// <summary>Money and other things that are counted: drawn as an object, not as a sign.</summary>
    private static void Treasure(SKCanvas canvas, Look look, SKRect area)
    {
        var side = MathF.Min(area.Width, area.Height);
        float x = area.MidX, y = area.MidY;
        if (look.Tone == "gem")
        {
            using var stone = new SKPath();
            stone.AddPoly([new(x - side * 0.25f, y - side * 0.36f), new(x + side * 0.25f, y - side * 0.36f), new(x + side * 0.43f, y - side * 0.1f), new(x, y + side * 0.42f), new(x - side * 0.43f, y - side * 0.1f)]);
            Brush.Line(canvas, stone, Palette.IndigoDeep, side * 0.07f);
            Brush.Fill(canvas, stone, new SKColor(0xFFFFC9B8), Palette.Red);
            using var table = new SKPath();
            table.AddPoly([new(x - side * 0.17f, y - side * 0.1f), new(x + side * 0.17f, y - side * 0.1f), new(x, y + side * 0.38f)]);
            Brush.Fill(canvas, table, new SKColor(0xFFFF8F76), new SKColor(0xFFB52C1F));
            using var light = new SKPath();
            light.AddPoly([new(x - side * 0.22f, y - side * 0.32f), new(x + side * 0.02f, y - side * 0.32f), new(x - side * 0.16f, y - side * 0.12f), new(x - side * 0.36f, y - side * 0.12f)]);
            Brush.Fill(canvas, light, SKColors.White.Fade(0.75f));
            return;
        }
        using var coin = new SKPath();
        coin.AddCircle(x, y, side * 0.42f);
        Brush.Line(canvas, coin, new SKColor(0xFF5C3D14), side * 0.07f);
        Brush.Fill(canvas, coin, new SKColor(0xFFFFEBA0), new SKColor(0xFFD08E2A));
        using var rim = new SKPath();
        rim.AddCircle(x, y, side * 0.34f);
        Brush.Line(canvas, rim, new SKColor(0xFF9A6820), side * 0.035f);
        using var hole = new SKPath();
        hole.AddRect(SKRect.Create(x - side * 0.11f, y - side * 0.11f, side * 0.22f, side * 0.22f));
        Brush.Fill(canvas, hole, new SKColor(0xFF5C3D14));
    }
}
