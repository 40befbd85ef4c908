using SkiaSharp;

namespace Content.Figures;

internal static class Difference
{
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
