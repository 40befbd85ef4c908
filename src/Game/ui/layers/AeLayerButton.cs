namespace Qx;

/// <summary>A picture with another one for while it is pressed.</summary>
public class AeLayerButton(Atlas.Texture? tex, Atlas.Texture? textap) : AeLayerAtlas(tex)
{
    public Atlas.Texture? TexTap = textap;

    public override void Disp(AePlayer ae, ref AePlayer.FrameData dat)
    {
        SetPosNormal(ae, ref dat);
        if (Tex != null && TexTap != null)
        {
            DispPicture(ae, ref dat, Pressed());
        }
    }

    /// <summary>Asked while the layer's place is its whole box.</summary>
    protected virtual bool Pressed() => Active && Touch.CheckTapPush(ref pos_, 0);

    private void DispPicture(AePlayer ae, ref AePlayer.FrameData dat, bool pressed)
    {
        var picture = pressed ? TexTap! : Tex!;
        SetPosAtlas(ae, ref dat, picture);
        Sprite.Disp(picture, pos_, DrawColor(ae, ref dat), dat.Attr);
    }
}
