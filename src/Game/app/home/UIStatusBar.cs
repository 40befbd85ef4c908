/// <summary>What the player has, in the upper right corner. Narrow windows have room for a smaller bar only: it shrinks into its corner and leaves the left to titles.</summary>
public abstract class UIStatusBar : UIBaseInOut
{
    /// <summary>What the bar loses of its size at 4:3.</summary>
    private const float NARROWEST = 0.28f;

    protected override void PreUpdate()
    {
        if (ae_ is not { } ae)
        {
            return;
        }
        var size = 1 - NARROWEST * Qx.Graphic.OverW / 240;
        ae.Scale = new(size);
        (ae.X, ae.Y) = ((1 - size) * Qx.Define.DISP_W / 2 - Qx.Graphic.OverW, (1 - size) * Qx.Define.DISP_H / 2 - Qx.Graphic.OverH);
    }
}
