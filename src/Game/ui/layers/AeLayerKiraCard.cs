using Engine;
using Qx;

namespace QxUtil;

/// <summary>A picture that glitters once it is given a material.</summary>
public sealed class AeLayerKiraCard() : AeLayerAtlas(null)
{
    private DrawMaterialSquare? obj_ = new();

    public Material? Mat
    {
        get => obj_?.Mat;
        set
        {
            if (obj_ != null)
            {
                obj_.Mat = value;
            }
        }
    }

    public override void Disp(AePlayer ae, ref AePlayer.FrameData dat)
    {
        if (obj_?.Mat == null)
        {
            base.Disp(ae, ref dat);
            return;
        }
        SetPosNormal(ae, ref dat);
        obj_.Set(ref pos_, DrawColor(ae, ref dat));
        Queue(obj_);
    }

    public void Delete() => obj_ = null;
}
