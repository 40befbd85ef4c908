using SkiaSharp;

namespace Content.Style;

/// <summary>What banners and wipes are made of: made to be seen moving, large and fast.</summary>
public static partial class Kit
{
    /// <summary>A line of light, pointed at both ends.</summary>
    private static void Streak(SKCanvas canvas, Look look, SKRect area)
    {
        var color = Color(look, SKColors.White);
        using var line = new SKPath();
        line.MoveTo(area.Left, area.MidY);
        line.QuadTo(area.Left + area.Width * 0.62f, area.Top, area.Right, area.MidY);
        line.QuadTo(area.Left + area.Width * 0.62f, area.Bottom, area.Left, area.MidY);
        using var shader = SKShader.CreateLinearGradient(new SKPoint(area.Left, 0), new SKPoint(area.Right, 0), [color.Fade(0), color, SKColors.White, color.Fade(0.2f)], [0, 0.45f, 0.7f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader, IsAntialias = true };
        canvas.DrawPath(line, paint);
    }

    /// <summary>One pull of a very wide brush: begins wet, its hairs part and run dry towards the right.</summary>
    private static void Sweep(SKCanvas canvas, Look look, SKRect area)
    {
        var color = Color(look, Palette.IndigoDeep);
        var random = new Random(look.State.Length > 0 ? look.State[0] : 8);
        const int hairs = 64;
        var thick = area.Height / hairs;
        using var pull = new SKPath();
        float reach = 0.9f, start = 0.02f;
        for (var i = 0; i < hairs; i++)
        {
            // neighbours end near each other, in locks; single ones run out far
            reach = i % 7 == 0 ? 0.74f + 0.24f * random.NextSingle() : Math.Clamp(reach + 0.05f * (random.NextSingle() - 0.5f), 0.7f, 0.98f);
            start = Math.Clamp(start + 0.012f * (random.NextSingle() - 0.5f), 0, 0.045f);
            var round = MathF.Sqrt(MathF.Max(0, 1 - MathF.Pow(2f * i / (hairs - 1) - 1, 6)));      // the brush's own corners
            float y = area.Top + (i + 0.5f) * thick, x0 = area.Left + area.Width * (start + 0.03f * (1 - round)), x1 = area.Left + area.Width * reach * (0.93f + 0.07f * round), half = thick * 0.62f;
            pull.MoveTo(x0, y);
            pull.QuadTo(x0 + half, y - half, x0 + 3 * half, y - half);
            pull.LineTo(x1 - area.Width * 0.12f, y - half);
            pull.LineTo(x1, y);
            pull.LineTo(x1 - area.Width * 0.12f, y + half);
            pull.LineTo(x0 + 3 * half, y + half);
            pull.QuadTo(x0 + half, y + half, x0, y);
            pull.Close();
        }
        Brush.Fill(canvas, pull, color, Palette.Mix(color, SKColors.Black, 0.35f));
        using var dry = new SKPaint { BlendMode = SKBlendMode.DstOut, IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeCap = SKStrokeCap.Round };
        for (var i = 0; i < 30; i++)
        {
            var y = area.Top + area.Height * (0.04f + 0.92f * random.NextSingle());
            var x = area.Left + area.Width * (0.5f + 0.35f * random.NextSingle());
            dry.StrokeWidth = thick * (0.2f + 0.7f * random.NextSingle());
            dry.Color = SKColors.Black.Fade(0.35f + 0.6f * random.NextSingle());
            canvas.DrawLine(x, y, x + area.Width * (0.1f + 0.3f * random.NextSingle()), y, dry);
        }
    }

    /// <summary>The left one of two sliding doors under gold leaf: half a sun stands at the edge where they meet.</summary>
    private static void Door(SKCanvas canvas, Look look, SKRect area)
    {
        using var body = new SKPath();
        body.AddRect(area);
        Brush.Fill(canvas, body, new SKColor(0xFFF6DD95), new SKColor(0xFFC6913A));
        using var paint = new SKPaint { IsAntialias = true };
        var random = new Random(3);
        var leaf = area.Height / 8;
        for (var y = area.Top; y < area.Bottom; y += leaf)      // square leaves, each with its own light
        {
            for (var x = area.Right; x > area.Left; x -= leaf)
            {
                paint.Color = (random.Next(2) == 0 ? new SKColor(0xFFFFF4CF) : new SKColor(0xFF9A6A22)).Fade(0.03f + 0.13f * random.NextSingle());
                canvas.DrawRect(x - leaf, y, leaf, leaf, paint);
            }
        }
        using var sun = new SKPath();
        sun.AddCircle(area.Right, area.MidY, area.Height * 0.27f);
        canvas.Save();
        canvas.ClipRect(area);
        Brush.Fill(canvas, sun, new SKColor(0xFFF0765C), Palette.Red);
        for (var i = 0; i < 3; i++)     // bands of mist
        {
            float y = area.Top + area.Height * (0.2f + 0.3f * i), h = area.Height * 0.055f, from = area.Left + area.Width * (i == 1 ? 0.55f : -0.2f), to = area.Left + area.Width * (i == 1 ? 1.3f : 0.5f + 0.16f * i);
            using var mist = Brush.Round(new SKRect(from, y, to, y + h), h / 2);
            Brush.Fill(canvas, mist, Palette.PaperLight.Fade(0.92f), Palette.PaperLight.Fade(0.35f));
        }
        canvas.Restore();
        paint.Color = Palette.IndigoDeep;
        canvas.DrawRect(new SKRect(area.Left, area.Top, area.Right, area.Top + 14), paint);
        canvas.DrawRect(new SKRect(area.Left, area.Bottom - 14, area.Right, area.Bottom), paint);
        canvas.DrawRect(new SKRect(area.Right - 9, area.Top, area.Right, area.Bottom), paint);
    }

    /// <summary>A sun so large that only its edge is seen: gold rings run along it.</summary>
    private static void Disc(SKCanvas canvas, Look look, SKRect area)
    {
        var radius = MathF.Min(area.Width, area.Height) / 2;
        using var body = new SKPath();
        body.AddCircle(area.MidX, area.MidY, radius - 1);
        Brush.Fill(canvas, body, Palette.GoldLight, Palette.Gold);
        using var sun = new SKPath();
        sun.AddCircle(area.MidX, area.MidY, radius * 0.985f);
        Brush.Fill(canvas, sun, new SKColor(0xFFF58A6A), Palette.RedDeep);
        for (var i = 0; i < 3; i++)
        {
            using var ring = new SKPath();
            ring.AddCircle(area.MidX, area.MidY, radius * (0.955f - 0.03f * i));
            Brush.Line(canvas, ring, Palette.GoldLight.Fade(0.75f - 0.22f * i), radius * (0.006f - 0.0015f * i));
        }
    }

    /// <summary>One of the long strips that close before a new place: ink with a hem of gold, waves at its foot.</summary>
    private static void Blind(SKCanvas canvas, Look look, SKRect area)
    {
        using var cloth = new SKPath();
        cloth.AddRect(area);
        var color = Color(look, Palette.Indigo);
        Brush.Fill(canvas, cloth, color, Palette.Mix(color, SKColors.Black, 0.45f));
        canvas.Save();
        canvas.ClipRect(area);
        var step = area.Width / 2;
        for (var row = 0; row < 7; row++)
        {
            for (var i = -1; i < 3; i++)
            {
                float x = area.Left + (i + row % 2 * 0.5f) * step + step / 2, y = area.Bottom - 40 + row * -step * 0.32f;
                for (var ring = 0; ring < 3; ring++)
                {
                    using var wave = new SKPath();
                    wave.AddArc(SKRect.Create(x - step / 2 * (1 - 0.3f * ring), y - step / 2 * (1 - 0.3f * ring), step * (1 - 0.3f * ring), step * (1 - 0.3f * ring)), 180, 180);
                    Brush.Line(canvas, wave, Palette.GoldLight.Fade(0.5f - 0.065f * row), 2);
                }
            }
        }
        canvas.Restore();
        using var paint = new SKPaint();
        using var light = SKShader.CreateLinearGradient(new SKPoint(0, area.Top), new SKPoint(0, area.Bottom), [Palette.Gold, Palette.GoldLight, Palette.GoldDeep], SKShaderTileMode.Clamp);
        paint.Shader = light;
        canvas.DrawRect(new SKRect(area.Left, area.Top, area.Left + 3, area.Bottom), paint);
        canvas.DrawRect(new SKRect(area.Right - 3, area.Top, area.Right, area.Bottom), paint);
        canvas.DrawRect(new SKRect(area.Left, area.Bottom - 8, area.Right, area.Bottom), paint);
        canvas.DrawRect(new SKRect(area.Left, area.Top, area.Right, area.Top + 8), paint);
    }
}
