using SkiaSharp;

namespace Content.Style;

/// <content>The crests of the companies behind the game.</content>
public static partial class Kit
{
    private static void Company(SKCanvas canvas, Look look, SKRect area)
    {
        canvas.Save();
        canvas.Translate(area.MidX, area.MidY);
        canvas.Scale(MathF.Min(area.Width, area.Height) / 400);
        if (look.Icon == "heron")
        {
            Heron(canvas);
        }
        else
        {
            PaperLantern(canvas);
        }
        canvas.Restore();
    }

    /// <summary>The publisher: a lit paper lantern in a few strokes.</summary>
    private static void PaperLantern(SKCanvas canvas)
    {
        using (var shader = SKShader.CreateRadialGradient(new SKPoint(0, 10), 200, [new SKColor(0x90FFC95E), new SKColor(0x00FFC95E)], SKShaderTileMode.Clamp))
        using (var glow = new SKPaint { Shader = shader })
        {
            canvas.DrawCircle(0, 10, 200, glow);
        }
        using var body = new SKPath();
        body.MoveTo(-52, -110);
        body.CubicTo(-128, -80, -128, 100, -52, 130);
        body.LineTo(52, 130);
        body.CubicTo(128, 100, 128, -80, 52, -110);
        body.Close();
        Brush.Fill(canvas, body, new SKColor(0xFFF0795A), Palette.Red);
        canvas.Save();
        canvas.ClipPath(body, SKClipOperation.Intersect, true);
        for (var i = 0; i < 7; i++)
        {
            var y = -88 + i * 33f;
            using var rib = new SKPath();
            rib.MoveTo(-125, y - 5);
            rib.QuadTo(0, y + 13, 125, y - 5);
            Brush.Line(canvas, rib, Palette.RedDeep.Fade(0.55f), 4);
        }
        canvas.Restore();
        Brush.Write(canvas, "灯", 0, 12, 128, Palette.PaperLight, Brush.Letters.HAND);
        foreach (var y in (ReadOnlySpan<float>)[-122, 130])
        {
            using var rim = Brush.Stroke(SKRect.Create(-62, y - 6, 136, 24), 5);
            Brush.Fill(canvas, rim, Palette.Ink);
        }
        using var hook = new SKPath();
        hook.MoveTo(0, -128);
        hook.CubicTo(-10, -160, 30, -168, 22, -190);
        Brush.Line(canvas, hook, Palette.Ink, 7);
        using var tassel = new SKPath();
        tassel.MoveTo(0, 152);
        tassel.LineTo(0, 186);
        Brush.Line(canvas, tassel, Palette.Red, 9);
    }

    /// <summary>The maker: a heron in one pull of the brush before a small sun.</summary>
    private static void Heron(SKCanvas canvas)
    {
        using (var sun = new SKPath())
        {
            sun.AddCircle(62, -52, 74);
            Brush.Fill(canvas, sun, Palette.Red, Palette.Mix(Palette.Red, Palette.Amber, 0.4f));
        }
        // along the bird: place and half the width of the brush
        (float X, float Y, float Half)[] pull =
        [
            (-168, -104, 1), (-128, -118, 4), (-96, -128, 11), (-70, -122, 13), (-60, -96, 9), (-74, -60, 8), (-92, -24, 9), (-88, 14, 14),
            (-50, 44, 30), (6, 52, 40), (62, 50, 32), (116, 66, 17), (168, 92, 3),
        ];
        using var bird = new SKPath();
        for (var i = 0; i < pull.Length - 1; i++)
        {
            var (a, b, c, d) = (pull[Math.Max(0, i - 1)], pull[i], pull[i + 1], pull[Math.Min(pull.Length - 1, i + 2)]);
            for (var step = 0; step < 12; step++)
            {
                var t = step / 12f;
                float x = Spline(a.X, b.X, c.X, d.X, t), y = Spline(a.Y, b.Y, c.Y, d.Y, t), half = b.Half + (c.Half - b.Half) * t;
                bird.AddCircle(x, y, half);
            }
        }
        Brush.Fill(canvas, bird, Palette.Ink);
        using var legs = new SKPath();
        legs.MoveTo(2, 84);
        legs.CubicTo(-6, 118, 4, 140, -2, 184);
        legs.LineTo(-22, 190);
        legs.MoveTo(30, 86);
        legs.CubicTo(40, 110, 14, 122, 30, 150);
        Brush.Line(canvas, legs, Palette.Ink, 5);
        using var crest = new SKPath();
        crest.MoveTo(-78, -134);
        crest.CubicTo(-50, -142, -30, -132, -12, -112);
        Brush.Line(canvas, crest, Palette.Ink, 4);
        // the dry end of the stroke
        for (var i = 0; i < 4; i++)
        {
            using var hair = new SKPath();
            hair.MoveTo(40 + i * 22, 30 + i * 7);
            hair.QuadTo(110, 40 + i * 10, 176 - i * 12, 64 + i * 16);
            Brush.Line(canvas, hair, Palette.PaperLight.Fade(0.75f), 2.2f);
        }
        using var eye = new SKPath();
        eye.AddCircle(-92, -130, 3.2f);
        Brush.Fill(canvas, eye, Palette.PaperLight);
    }

    private static float Spline(float a, float b, float c, float d, float t)
        => 0.5f * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t * t + (3 * b - a - 3 * c + d) * t * t * t);
}
