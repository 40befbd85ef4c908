namespace Qx;

/// <summary>A picture tinted while it is pressed.</summary>
public sealed class AeLayerButtonColor(Atlas.Texture? tex, ColorEx off, ColorEx on) : AeLayerAtlas(tex)
{
    private readonly ColorEx off_ = off;
    private readonly ColorEx on_ = on;

    public override void Disp(AePlayer ae, ref AePlayer.FrameData dat)
    {
        UpdatePos(ae, ref dat);
        if (Tex != null)
        {
            var tint = Active && Touch.CheckTapPush(ref pos_, 0) ? on_ : off_;
            Sprite.Disp(Tex, pos_, DrawColor(ae, ref dat) * tint, dat.Attr);
        }
    }
}
