using Engine;
using Qx;

namespace QxUtil;

/// <summary>Keeps a node of the scene, seen by a camera, in the middle of the layer.</summary>
public sealed class AeLayerSceneObject(Node? obj, Camera cam) : AeLayer
{
    private readonly Camera cam_ = cam;

    public Node? Object { get; set; } = obj;

    public override void Disp(AePlayer ae, ref AePlayer.FrameData dat)
    {
        SetPosNormal(ae, ref dat);
        if (Object is not { Alive: true } node)
        {
            return;
        }
        var (x, y) = (X + W / 2, Y + H / 2);
        Graphic.ChangePositionVirtualToOrginal(ref x, ref y);
        node.Position = cam_.PointInPlane(x, y);
        node.SetActive(true);
    }
}
