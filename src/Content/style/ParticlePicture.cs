using SkiaSharp;

namespace Content.Style;

/// <summary>The built-in pictures of particles, white, to be tinted.</summary>
public static class ParticlePicture
{
    public static SKBitmap Draw(string name)
    {
        var bitmap = new SKBitmap(64, 64);
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.White.WithAlpha(0));
        var white = SKColors.White;
        if (name == "Star")
        {
            using var star = SKPath.ParseSvgPathData("M32 2 C33.5 24 40 30.5 62 32 C40 33.5 33.5 40 32 62 C30.5 40 24 33.5 2 32 C24 30.5 30.5 24 32 2 Z");
            using var paint = new SKPaint { Color = white, IsAntialias = true };
            canvas.DrawPath(star, paint);
            return bitmap;
        }
        var (colors, stops) = name switch
        {
            "ShadedSpher" => (new[] { white, new SKColor(0xFFE8E8E8), new SKColor(0xFFB8B8B8), white.WithAlpha(0) }, new[] { 0, 0.6f, 0.94f, 1 }),
            "FadedSphere" => ([white, white.WithAlpha(150), white.WithAlpha(0)], [0, 0.4f, 1]),
            "ShadedFaded" => ([white.WithAlpha(220), white.WithAlpha(60), white.WithAlpha(0)], [0, 0.55f, 1]),
            _ => (new[] { white.WithAlpha(20), white.WithAlpha(40), white.WithAlpha(230), white.WithAlpha(0) }, new[] { 0, 0.7f, 0.92f, 1 }),
        };
        using var shader = SKShader.CreateRadialGradient(name == "ShadedSpher" ? new SKPoint(28, 28) : new SKPoint(32, 32), name == "ShadedSpher" ? 36 : 31, colors, stops, SKShaderTileMode.Clamp);
        using var fill = new SKPaint { Shader = shader, IsAntialias = true };
        canvas.DrawCircle(32, 32, 31, fill);
        return bitmap;
    }
}
