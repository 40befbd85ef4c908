using SkiaSharp;

namespace Content.Figures;

/// <summary>What moves on a face that talks.</summary>
public sealed partial class Head
{
    /// <summary>Where the mouth opens, whatever the mood.</summary>
    public void Lips()
    {
        using var bent = ink_.Bent(Front);
        using var scope = ink_.At(pose_.Face * .16f, eye_y_ + (chin_ - eye_y_) * .68f + 4);
        using var blur = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 2);
        using var paint = new SKPaint { Color = SKColors.White, MaskFilter = blur };
        ink_.Canvas.DrawOval(0, 0, 27, man_ ? 21 : 17, paint);
    }

    /// <summary>Red cheeks.</summary>
    public void Flush()
    {
        using var bent = ink_.Bent(Front);
        foreach (var side in stackalloc[] { -1, 1 }) ink_.Glow(side * 56, eye_y_ + 35, 34, new SKColor(0xC8F0605A), squash: .6f);
    }
}
