using Qx;

namespace QxUtil;

/// <summary>A button that is pressed by touches on another layer.</summary>
public sealed class AeLayerButtonEx(AeLayerButton btn, AeLayer? tap_area) : AeLayerButton(btn.Tex, btn.TexTap)
{
    public AeLayer? TapArea = tap_area;

    public override void Disp(AePlayer ae, ref AePlayer.FrameData dat)
    {
        if (TapArea == null)
        {
            SetPosNormal(ae, ref dat);
            return;
        }
        base.Disp(ae, ref dat);
    }

    protected override bool Pressed() => Active && TapArea!.Push;
}
