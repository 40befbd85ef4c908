using System.Runtime.InteropServices;
using SkiaSharp;

namespace Content.Figures;

internal static class Difference
{
    /// <summary>Opaque where two pictures of one size differ, with a soft edge.</summary>
    public static SKBitmap Mask(SKBitmap one, SKBitmap other)
    {
        using var sharp = new SKBitmap(one.Info);
        var pixels = MemoryMarshal.Cast<byte, uint>(sharp.GetPixelSpan());
        var a = MemoryMarshal.Cast<byte, uint>(one.GetPixelSpan());
        var b = MemoryMarshal.Cast<byte, uint>(other.GetPixelSpan());
        for (var i = 0; i < pixels.Length; i++)
        {
            pixels[i] = a[i] == b[i] ? 0 : uint.MaxValue;
        }
        var mask = new SKBitmap(one.Info);
        using var canvas = new SKCanvas(mask);
        using var wider = SKImageFilter.CreateDilate(2, 2);
        using var softer = SKImageFilter.CreateBlur(0.8f, 0.8f, wider);
        using var paint = new SKPaint { ImageFilter = softer };
        canvas.Clear(SKColors.Transparent);
        canvas.DrawBitmap(sharp, 0, 0, paint);
        return mask;
    }

    /// <summary>The smallest box around all pixels in which two pictures of one size differ; null if they are the same.</summary>
    /// <param name="one">The first.</param>
    /// <param name="other">The second.</param>
    /// <param name="least">Smaller steps of a colour don't count: soft shadows come out a little different when only a part of them is drawn.</param>
    public static SKRectI? Between(SKBitmap one, SKBitmap other, int least = 1)
    {
        var a = one.GetPixelSpan();
        var b = other.GetPixelSpan();
        int width = one.Width, left = width, top = one.Height, right = -1, bottom = -1;
        for (var i = 0; i < a.Length; i++)
        {
            if (Math.Abs(a[i] - b[i]) >= least)
            {
                var pixel = i / 4;
                (left, top, right, bottom) = (Math.Min(left, pixel % width), Math.Min(top, pixel / width), Math.Max(right, pixel % width), pixel / width);
            }
        }
        return right < 0 ? null : new SKRectI(left, top, right + 1, bottom + 1);
    }
}
