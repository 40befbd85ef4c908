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
            return;
        }
        var size = area.Width * 0.6f;
        Icons.Draw(canvas, look.Icon, area.MidX, area.MidY + size * 0.04f, size, Palette.IndigoDeep.Fade(0.28f), 5.6f);
        Icons.Draw(canvas, look.Icon, area.MidX, area.MidY, size, Palette.IndigoDeep, 5.4f);
        Icons.Draw(canvas, look.Icon, area.MidX, area.MidY, size, Palette.Mix(color, SKColors.White, 0.25f), 3);
        if (look.Text.Length > 0)
        {
            Brush.Write(canvas, look.Text, area.Right - area.Width * 0.2f, area.Bottom - area.Height * 0.17f, area.Height * 0.24f, SKColors.White, Brush.Letters.STRONG, area.Width * 0.36f,
                edge: Palette.IndigoDeep, edge_width: area.Height * 0.025f);
        }
    }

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
        Brush.Fill(canvas, shade, color.Fade(0.55f), Palette.Mix(color, Palette.IndigoDeep, 0.7f).Fade(0.75f));
        Icons.Draw(canvas, look.Icon, area.MidX, area.MidY, area.Width * 0.64f, Palette.IndigoDeep.Fade(0.8f), 5);
        Icons.Draw(canvas, look.Icon, area.MidX, area.MidY, area.Width * 0.64f, new SKColor(0xFFFFF6DC), 2.6f);
    }

    private static void Banner(SKCanvas canvas, Look look, SKRect area)
    {
        using var shape = Brush.Card(Inset(area, 4), 16);
        canvas.Save();
        canvas.ClipPath(shape, SKClipOperation.Intersect, true);
        var place = look.Icon switch { "tower" => "tower", "lantern" => "town", "chest" => "harbour", "people" => "field", "cards" => "shrine", _ => "hills" };
        Scenery.Draw(canvas, look with { Icon = place }, new SKRect(0, 0, area.Width, area.Width * 1080 / 1920));
        using var stroke = Brush.Stroke(new SKRect(20, area.Height - 108, area.Width * 0.84f, area.Height - 26));
        Brush.Fill(canvas, stroke, Palette.IndigoDeep.Fade(0.93f));
        canvas.Restore();
        Icons.Draw(canvas, look.Icon, 74, area.Height - 67, 44, Palette.GoldLight, 2.2f);
        Brush.Write(canvas, look.Text, 112, area.Height - 67, 36, SKColors.White, Brush.Letters.STRONG, area.Width * 0.6f, SKTextAlign.Left);
        using var inner = Brush.Card(Inset(area, 6), 15);
        Brush.Leaf(canvas, inner, 3);
    }
}
