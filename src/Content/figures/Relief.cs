using SkiaSharp;

namespace Content.Figures;

/// <summary>How a scene lights a person: the colours of its sky, of the light along the edges and of the shadows, and where the light comes from.</summary>
public readonly record struct Light(SKColor Sky, SKColor Rim, SKColor Shadow, SKPoint From)
{
    public static Light Of(TimeOfDay time) => time switch
    {
        TimeOfDay.DAY => new(new(0xFFE6F6FF), new(0xC8FFF6DC), new(0x6E8A4A78), new(-.5f, -.85f)),
        TimeOfDay.TWILIGHT => new(new(0xFFFFC890), new(0xE0FFB466), new(0x7A5A2A6A), new(-.6f, -.7f)),
        _ => new(new(0xFFB8D0FF), new(0xD89CC4FF), new(0x7A28286A), new(-.5f, -.8f)),
    };
}

/// <summary>
/// Builds a person from pieces that lie over each other: each throws a soft shadow on what is under it and catches the light along its edge.
/// PERF: all pieces are drawn in one scratch picture, and only where there is something.
/// </summary>
public sealed class Relief(Ink ink, Light light) : IDisposable
{
    private const int ROOM = 16;

    // a little more than what can be seen: light lies along the edges of the person, not of the picture
    private readonly SKRectI clip_ = SKRectI.Inflate(ink.Canvas.DeviceClipBounds, ROOM, ROOM);
    private SKSurface? scratch_;

    /// <summary>Around the joint a piece grows out of the rest: there it melts into it, without shadow or light.</summary>
    public void Lay(Action draw, bool shadow = true, P joint = default, float growth = 0)
    {
        if (clip_.Width <= ROOM * 2 || clip_.Height <= ROOM * 2) return;
        scratch_ ??= SKSurface.Create(new SKImageInfo(clip_.Width, clip_.Height, SKImageInfo.PlatformColorType, SKAlphaType.Premul));
        var matrix = ink.Canvas.TotalMatrix.PostConcat(SKMatrix.CreateTranslation(-clip_.Left, -clip_.Top));
        var unit = MathF.Sqrt(MathF.Abs(matrix.ScaleX * matrix.ScaleY - matrix.SkewX * matrix.SkewY));
        var canvas = scratch_.Canvas;
        canvas.Save();
        canvas.SetMatrix(matrix);
        using (ink.On(canvas)) draw();
        canvas.Restore();
        using var pixels = scratch_.PeekPixels();
        if (Cutout.Filled(pixels) is not { } box) return;
        using (var piece = pixels.ExtractSubset(box))
        using (var image = SKImage.FromPixels(piece)) Lay(image, box, unit, shadow, matrix.MapPoint(joint), growth * unit);
        canvas.Save();
        canvas.ClipRect(box);
        canvas.Clear();
        canvas.Restore();
    }

    private void Lay(SKImage image, SKRectI box, float unit, bool shadow, SKPoint joint, float growth)
    {
        var canvas = ink.Canvas;
        using var _ = new SKAutoCanvasRestore(canvas);
        canvas.SetMatrix(SKMatrix.CreateTranslation(clip_.Left, clip_.Top));
        var (x, y) = (box.Left, box.Top);
        var room = SKRect.Inflate(box, 44 * unit, 44 * unit);
        void Open(float radius = 1)
        {
            if (growth == 0) return;
            using var fade = SKShader.CreateRadialGradient(joint, growth * radius, [SKColors.Black, SKColors.Black, SKColors.Transparent], [0, .62f, 1], SKShaderTileMode.Clamp);
            using var hole = new SKPaint { Shader = fade, BlendMode = SKBlendMode.DstOut };
            canvas.DrawCircle(joint, growth * radius, hole);
        }
        if (shadow)
        {
            using var atop = new SKPaint { BlendMode = SKBlendMode.SrcATop };
            using var fall = SKImageFilter.CreateDropShadowOnly(-light.From.X * 16 * unit, -light.From.Y * 16 * unit, 9 * unit, 9 * unit, light.Shadow);
            using var under = new SKPaint { ImageFilter = fall };
            canvas.SaveLayer(room, atop);
            canvas.DrawImage(image, x, y, under);
            Open();
            canvas.Restore();
        }
        canvas.SaveLayer(box, null);
        canvas.DrawImage(image, x, y);
        Open(.3f);
        canvas.Restore();
        using var screen = new SKPaint { BlendMode = SKBlendMode.Screen };
        using var soft = SKImageFilter.CreateBlur(1.6f * unit, 1.6f * unit);
        using var cut = new SKPaint { BlendMode = SKBlendMode.DstOut, ImageFilter = soft };
        canvas.SaveLayer(box, screen);
        canvas.DrawImage(image, x, y);
        canvas.DrawColor(light.Rim, SKBlendMode.SrcIn);
        canvas.DrawImage(image, x - light.From.X * 7 * unit, y - light.From.Y * 7 * unit, cut);
        Open();
        canvas.Restore();
    }

    public void Dispose() => scratch_?.Dispose();
}
