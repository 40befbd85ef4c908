namespace Qx;

/// <summary>A picture in a colour of its own.</summary>
public sealed class AeLayerAtlasColor(Atlas.Texture? tex) : AeLayerAtlas(tex)
{
    private ColorEx col_;

    public override ColorEx Color
    {
        get => col_;
        set => col_ = value;
    }

    public override void Disp(AePlayer ae, ref AePlayer.FrameData dat)
    {
        UpdatePos(ae, ref dat);
        if (Tex != null)
        {
            Sprite.Disp(Tex, pos_, new ColorEx(col_.r, col_.g, col_.b, DrawColor(ae, ref dat).a), dat.Attr);
        }
    }
}
