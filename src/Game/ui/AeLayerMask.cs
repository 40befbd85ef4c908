namespace Qx;

/// <summary>Clips the layers before it to its picture.</summary>
public sealed class AeLayerMask : AeLayerAtlas
{
    private readonly Mask mask_ = new();

    public AeLayerMask(Atlas.Texture? tex) : base(tex) => PreDisp = MaskStart;

    public override void Disp(AePlayer ae, ref AePlayer.FrameData dat) { }

    internal void MaskEnd() => mask_.End();

    private void MaskStart(AePlayer ae, ref AePlayer.FrameData dat)
    {
        UpdatePos(ae, ref dat);
        // Sections don't nest: inside a clipped list the list's own mask goes on.
        if (Tex != null && Visible && Graphic.AddPass == 0 && BeginQueue() && ae.BeginMask(this))
        {
            mask_.Start();
            mask_.Disp(Tex, ref pos_, false);
        }
    }
}
