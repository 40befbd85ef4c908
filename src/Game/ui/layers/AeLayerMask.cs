namespace Qx;

/// <summary>Clips the layers before it to its picture.</summary>
public sealed class AeLayerMask : AeLayerAtlas
{
    /// <summary>A section each for as often as the player is drawn in one frame.</summary>
    private readonly List<Mask> masks_ = [];

    private int used_;

    public AeLayerMask(Atlas.Texture? tex) : base(tex) => PreDisp = MaskStart;

    public override void Disp(AePlayer ae, ref AePlayer.FrameData dat) { }

    internal void MaskEnd() => masks_[used_ - 1].End();

    private void MaskStart(AePlayer ae, ref AePlayer.FrameData dat)
    {
        UpdatePos(ae, ref dat);
        // Sections don't nest: inside a clipped list the list's own mask goes on.
        if (Tex == null || !Visible || Graphic.AddPass != 0 || !ae.BeginMask(this))
        {
            return;
        }
        if (BeginQueue())
        {
            used_ = 0;
        }
        if (used_ == masks_.Count)
        {
            masks_.Add(new Mask());
        }
        var mask = masks_[used_++];
        mask.Start();
        mask.Disp(Tex, ref pos_, false);
    }
}
