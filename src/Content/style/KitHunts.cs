using SkiaSharp;

namespace Content.Style;

/// <summary>What treasure hunts are made of: the scenes of their painted scroll, the tracks that lead through it, and the boat.</summary>
public static partial class Kit
{
    /// <summary>
    /// A scene of a painted scroll, which mist takes away at both ends, as on the old ones. The icon says what waits there, the tone is the sky;
    /// "question" is all mist.
    /// </summary>
    private static void Episode(SKCanvas canvas, Look look, SKRect area)
    {
        var (place, focus) = (look.Icon, look.Tone) switch
        {
            ("search", "night") => ("observatory", 0.46f),
            ("search", "twilight") => ("room", 0.42f),
            ("search", _) => ("market", 0.5f),
            ("map", "night") => ("hills", 0.5f),
            ("map", "twilight") => ("tower", 0.6f),
            ("map", _) => ("bridges", 0.58f),
            ("swords", "night") => ("inn", 0.5f),
            ("swords", "twilight") => ("field", 0.6f),
            ("swords", _) => ("quarry", 0.42f),
            ("power", _) => ("snowgate", 0.5f),
            ("gift", _) => ("shrine", 0.5f),
            ("ferry", _) => ("harbour", 0.44f),
            _ => ("hills", 0.5f),
        };
        var wide = MathF.Max(area.Height * 1920 / 1080, area.Width / 2 / MathF.Min(focus, 1 - focus));     // no edge of the place is seen
        canvas.SaveLayer(area, null);
        canvas.Save();
        canvas.Translate(area.MidX - wide * focus, area.Bottom - wide * 1080 / 1920);
        Scenery.Draw(canvas, new Look { Kind = "scene", Icon = place, Tone = look.Tone, Sun = look.Icon == "gift" ? "middle" : place == "hills" ? "" : "none", State = place == "bridges" ? "shore" : "" }, new SKRect(0, 0, wide, wide * 1080 / 1920));
        canvas.Restore();
        if (look.Icon == "question")
        {
            using var veil = new SKPath();
            veil.AddRect(area);
            Brush.Fill(canvas, veil, Palette.PaperLight.Fade(0.72f), Palette.Paper.Fade(0.86f));
            Brush.Write(canvas, "？", area.MidX, area.MidY, area.Height * 0.42f, Palette.Indigo.Fade(0.5f), Brush.Letters.HAND);
        }
        Dwellers(canvas, look.Icon, area);
        Haze(canvas, area, look.Icon.Sum(letter => letter));
        canvas.Restore();
    }

    /// <summary>Who or what one meets there.</summary>
    private static void Dwellers(SKCanvas canvas, string kind, SKRect area)
    {
        foreach (var (foe, x, size) in kind switch { "swords" => new[] { ("BlotFox", 0.68f, 0.52f), ("Blot", 0.79f, 0.6f) }, "power" => [("BossBlank", 0.72f, 1.02f)], _ => [] })
        {
            var side = area.Height * size;
            canvas.Save();
            canvas.Translate(area.Left + area.Width * x + side / 2, area.Bottom - side * 0.98f);
            canvas.Scale(-1, 1);
            Portraits.Fighter(canvas, new Look { Kind = "fighter", Icon = foe }, new SKRect(0, 0, side, side));
            canvas.Restore();
        }
        if (kind == "ferry")       // the boat that brought the party lies at the quay
        {
            float wide = area.Width * 0.5f, x = area.Left + area.Width * 0.33f, foot = area.Bottom - area.Height * 0.08f;
            using var mast = Box(new SKRect(x + wide * 0.42f, foot - wide * 0.92f, x + wide * 0.46f, foot - wide * 0.1f));
            Brush.Fill(canvas, mast, Wood, WoodDark);
            Sail(canvas, new Look(), SKRect.Create(x + wide * 0.14f, foot - wide * 0.86f, wide * 0.6f, wide * 0.52f));
            Boat(canvas, new Look(), SKRect.Create(x, foot - wide * 0.26f, wide, wide * 0.26f));
        }
        if (kind == "gift")
        {
            Chest(canvas, SKRect.Create(area.MidX + area.Height * 0.22f, area.Bottom - area.Height * 0.34f, area.Height * 0.4f, area.Height * 0.28f));
        }
    }

    /// <summary>Open a little, and bright inside.</summary>
    internal static void Chest(SKCanvas canvas, SKRect r)
    {
        using (var light = SKShader.CreateRadialGradient(new SKPoint(r.MidX, r.Top + r.Height * 0.4f), r.Width * 0.9f, [new SKColor(0xE0FFE89A), new SKColor(0x00FFD060)], SKShaderTileMode.Clamp))
        using (var paint = new SKPaint { Shader = light })
        {
            canvas.DrawCircle(r.MidX, r.Top + r.Height * 0.4f, r.Width * 0.9f, paint);
        }
        using var lid = new SKPath();
        lid.MoveTo(r.Left + 2, r.Top + r.Height * 0.34f);
        lid.CubicTo(r.Left + 4, r.Top - r.Height * 0.12f, r.Right - 4, r.Top - r.Height * 0.12f, r.Right - 2, r.Top + r.Height * 0.34f);
        lid.Close();
        Brush.Fill(canvas, lid, new SKColor(0xFFC05A38), Lacquer);
        using var gap = Box(new SKRect(r.Left + 8, r.Top + r.Height * 0.34f, r.Right - 8, r.Top + r.Height * 0.46f));
        Brush.Fill(canvas, gap, SKColors.White, Palette.GoldLight);
        var body = new SKRect(r.Left, r.Top + r.Height * 0.46f, r.Right, r.Bottom);
        using var box = Brush.Round(body, 5);
        Brush.Shadow(canvas, box, 5, 5, 0.5f);
        Brush.Fill(canvas, box, Lacquer, LacquerDeep);
        foreach (var x in new[] { r.Left + r.Width * 0.12f, r.Right - r.Width * 0.2f })
        {
            using var brass = Box(new SKRect(x, body.Top, x + r.Width * 0.08f, body.Bottom));
            Brush.Fill(canvas, brass, Palette.GoldLight, Palette.GoldDeep);
        }
        using var plate = new SKPath();
        plate.AddCircle(r.MidX, body.Top + body.Height * 0.3f, r.Height * 0.13f);
        Brush.Fill(canvas, plate, Palette.GoldLight, Palette.GoldDeep);
    }

    /// <summary>Bands with round ends that drift in from both sides, far above and below, hardly where people stand. Each has a thread of gold and a thin one ahead of it.</summary>
    private static void Haze(SKCanvas canvas, SKRect area, int seed)
    {
        const int BANDS = 8;
        var random = new Random(seed);
        using var away = new SKPaint { BlendMode = SKBlendMode.DstOut, IsAntialias = true };
        using var thin = new SKPaint { BlendMode = SKBlendMode.DstOut, IsAntialias = true, Color = SKColors.Black.Fade(0.45f) };
        var high = area.Height / BANDS;
        foreach (var left in new[] { true, false })
        {
            for (var i = 0; i < BANDS; i++)
            {
                var outer = MathF.Pow(Math.Abs((i + 0.5f) / BANDS * 2 - 1), 1.5f);
                var far = area.Width * (0.03f + 0.12f * outer + (i % 2 == 0 ? 0.06f : 0) + 0.05f * random.NextSingle());
                using (var ahead = Brush.Round(Band(far + area.Width * (0.03f + 0.06f * random.NextSingle()), i, high * 0.3f), high * 0.2f))
                {
                    canvas.DrawPath(ahead, thin);
                }
                var band = Band(far, i, -1);
                using var path = Brush.Round(band, high / 2);
                canvas.DrawPath(path, away);
                using var edge = new SKPath();
                edge.AddArc(new SKRect(left ? band.Right - high : band.Left, band.Top, left ? band.Right : band.Left + high, band.Bottom), left ? -80 : 100, 160);
                Brush.Line(canvas, edge, Palette.Gold.Fade(0.8f), 2);
            }

            SKRect Band(float far, int i, float inset)
                => new(left ? area.Left - 60 : area.Right - far, area.Top + i * high + inset, left ? area.Left + far : area.Right + 60, area.Top + (i + 1) * high - inset);
        }
    }

    /// <summary>Prints of straw sandals, left and right by turns, on a way that bends a little.</summary>
    private static void Tracks(SKCanvas canvas, Look look, SKRect area)
    {
        const float STEP = 34;
        var color = Color(look, Palette.Ink);
        var count = (int)(area.Width / STEP);
        for (var i = 0; i < count; i++)
        {
            float x = area.Left + (i + 0.5f) * area.Width / count, side = i % 2 == 0 ? -1 : 1;
            canvas.Save();
            canvas.Translate(x, area.MidY + side * area.Height * 0.2f + area.Height * 0.12f * MathF.Sin(MathF.Tau * (x - area.Left) / area.Width));
            canvas.RotateDegrees(side * 7);
            using var sole = new SKPath();
            sole.AddOval(new SKRect(-11, -5.5f, 7, 5.5f));
            sole.AddOval(new SKRect(5, -5, 14, 5));
            Brush.Fill(canvas, sole, color.Fade(0.75f));
            canvas.Restore();
        }
    }

    /// <summary>A boat from the side, bow to the right: three strakes, a rail that catches the light.</summary>
    private static void Boat(SKCanvas canvas, Look look, SKRect area)
    {
        var r = new SKRect(area.Left + 8, area.Top + 8, area.Right - 8, area.Bottom - 18);
        SKPoint At(float x, float y) => new(r.Left + r.Width * x, r.Top + r.Height * y);
        using var hull = new SKPath();
        hull.MoveTo(At(0, 0.18f));
        hull.QuadTo(At(0.45f, 0.5f), At(1, 0));
        hull.QuadTo(At(0.95f, 0.7f), At(0.8f, 1));
        hull.LineTo(At(0.07f, 1));
        hull.QuadTo(At(0.02f, 0.7f), At(0, 0.18f));
        hull.Close();
        Brush.Shadow(canvas, hull, 5, 7, 0.4f);
        Brush.Fill(canvas, hull, Wood, WoodDark);
        Grain(canvas, hull, WoodDark.Fade(0.2f), 12);
        canvas.Save();
        canvas.ClipPath(hull, SKClipOperation.Intersect, true);
        foreach (var (down, width, color) in new[] { (0.27f, 5f, WoodDark.Fade(0.55f)), (0.54f, 5f, WoodDark.Fade(0.55f)), (0.02f, 26f, WoodPale), (0.1f, 4f, Palette.GoldLight.Fade(0.8f)) })
        {
            using var strake = new SKPath();
            strake.MoveTo(At(0, 0.18f + down));
            strake.QuadTo(At(0.45f, 0.5f + down), At(1, down));
            Brush.Line(canvas, strake, color, width);
        }
        canvas.Restore();
    }

    /// <summary>A sail of sewn cloths below its yard, a little full of wind.</summary>
    private static void Sail(SKCanvas canvas, Look look, SKRect area)
    {
        var r = new SKRect(area.Left + 14, area.Top + 14, area.Right - 14, area.Bottom - 14);
        using var cloth = new SKPath();
        cloth.MoveTo(r.Left, r.Top);
        cloth.LineTo(r.Right, r.Top);
        cloth.QuadTo(r.Right + 12, r.MidY, r.Right - 4, r.Bottom - 6);
        cloth.QuadTo(r.MidX, r.Bottom + 12, r.Left + 4, r.Bottom - 6);
        cloth.QuadTo(r.Left - 12, r.MidY, r.Left, r.Top);
        cloth.Close();
        Brush.Shadow(canvas, cloth, 8, 8, 0.4f);
        Brush.Washi(canvas, cloth, Palette.PaperLight, new SKColor(0xFFF1E3C6));
        canvas.Save();
        canvas.ClipPath(cloth, SKClipOperation.Intersect, true);
        using var seams = new SKPath();
        for (var i = 1; i < 6; i++)
        {
            seams.MoveTo(r.Left + r.Width * i / 6, r.Top);
            seams.LineTo(r.Left + r.Width * i / 6, r.Bottom + 12);
        }
        Brush.Line(canvas, seams, Palette.PaperEdge.Fade(0.5f), 2);
        canvas.Restore();
        using var yard = Brush.Round(new SKRect(area.Left, area.Top + 6, area.Right, area.Top + 22), 8);
        Brush.Fill(canvas, yard, Wood, WoodDark);
    }
}
