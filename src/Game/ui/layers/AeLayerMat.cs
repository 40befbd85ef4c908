using Engine;
using Qx;

namespace QxUtil;

/// <summary>A square drawn with a material of its own.</summary>
public sealed class AeLayerMat(Material mat) : AeLayer
{
    private DrawMaterialSquare? obj_ = new() { Mat = mat };

    public override void Disp(AePlayer ae, ref AePlayer.FrameData dat)
    {
        SetPosNormal(ae, ref dat);
        if (obj_ != null)
        {
            obj_.Set(ref pos_, DrawColor(ae, ref dat));
            Queue(obj_);
        }
    }

    public void Delete() => obj_ = null;
}
