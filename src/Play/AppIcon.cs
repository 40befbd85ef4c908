using Content.Style;
using SkiaSharp;

namespace Play;

/// <summary>The game in the task bar: the sun over the three skies, day, twilight and night.</summary>
internal static class AppIcon
{
    private const int SIZE = 256;

    public static SKBitmap Draw()
    {
        var bitmap = new SKBitmap(new SKImageInfo(SIZE, SIZE, SKColorType.Rgba8888, SKAlphaType.Unpremul));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Transparent);
        using var paint = new SKPaint { IsAntialias = true };
        canvas.ClipRoundRect(new SKRoundRect(SKRect.Create(8, 8, SIZE - 16, SIZE - 16), 52), antialias: true);
        DrawSky(Sky.Night, "M0 0 H256 V256 H0 Z", 0, SIZE);
        DrawSky(Sky.Twilight, "M0 0 H256 V112 C190 80 130 190 0 188 Z", 0, 190);
        DrawSky(Sky.Day, "M0 0 H216 C170 22 120 112 0 116 Z", 0, 120);

        paint.Shader = null;
        paint.Color = Palette.GoldLight.Fade(0.45f);
        canvas.DrawCircle(138, 126, 74, paint);
        paint.Color = Palette.PaperLight;
        canvas.DrawCircle(138, 126, 60, paint);
        paint.Color = Palette.Red;
        canvas.DrawCircle(138, 126, 50, paint);
        return bitmap;

        void DrawSky(Sky sky, string shape, float top, float bottom)
        {
            using var path = SKPath.ParseSvgPathData(shape);
            using var shader = SKShader.CreateLinearGradient(new SKPoint(0, top), new SKPoint(0, bottom), [sky.Top, sky.Horizon], SKShaderTileMode.Clamp);
            paint.Shader = shader;
            canvas.DrawPath(path, paint);
        }
    }
}
