namespace Qx;

/// <summary>A whole texture that belongs to no atlas.</summary>
public sealed class AeLayerTexture(Engine.Texture? tex) : AeLayer
{
    public Engine.Texture? Tex = tex;

    public override Engine.Texture? EngineTexture
    {
        get => Tex;
        set => Tex = value;
    }

    public override void Disp(AePlayer ae, ref AePlayer.FrameData dat)
    {
        SetPosNormal(ae, ref dat);
        if (Tex != null)
        {
            Sprite.Disp(Tex, pos_, DrawColor(ae, ref dat), dat.Attr);
        }
    }
}
