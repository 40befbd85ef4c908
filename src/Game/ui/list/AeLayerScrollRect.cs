namespace QxUtil;

/// <summary>A layer that draws nothing itself: it hands its place (centre and size) to a list when its turn in the animation comes.</summary>
public sealed class AeLayerScrollRect(Action<float, float, float, float> disp_func) : Qx.AeLayer
{
    /// <summary>Of the key that was drawn last, 0 to 1.</summary>
    public float Alpha { get; private set; } = 1;

    public override void Disp(Qx.AePlayer ae, ref Qx.AePlayer.FrameData dat)
    {
        SetPosNormal(ae, ref dat);
        Alpha = dat.Color.a / 255f;
        disp_func(X + W / 2, Y + H / 2, W, H);
    }
}
