using QxUtil;

/// <summary>The first cell of a list that fills a slot: it empties the slot.</summary>
/// <param name="ae_remove">The button; the screen's.</param>
public sealed class MainSlotRemoveElement(Qx.AePlayer ae_remove) : ElementBase
{
    public override bool Tap => Ready && ae_remove[AeId.FormSubSlotRemove.RemoveButton].Tap;

    public override void Apply(AeScrollElement ae_elm)
    {
        base.Apply(ae_elm);
        Ae.VisibleReset(false, false);
        if (Ae[AeId.ListChara.IconBg].AePlayer != ae_remove)
        {
            Ae[AeId.ListChara.IconBg] = new Qx.AeLayerAe(ae_remove);
        }
        Ae[AeId.ListChara.IconBg].Visible = true;
        ae_remove.Play();
    }
}
