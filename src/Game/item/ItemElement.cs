using QxUtil;
using Cell = AeId.ItemIcon;

/// <summary>A compartment of the inventory with what lies in it.</summary>
public sealed class ItemElement(ItemData data) : ElementBase
{
    public ItemData Data => data;

    public override int MdId => data.ItemId;

    public override bool Tap => Ready && Ae[Cell.Tray].Tap;

    public override void Apply(AeScrollElement ae_elm)
    {
        base.Apply(ae_elm);
        var ae_icon = ae_elm.ChildAe![0];
        Ae[Cell.Icon128].AePlayer = ae_icon;
        ae_icon.Play();
        IconUtil.SetItemIcon(ae_icon, ae_elm.ChildAtlas![0], data.ItemId, data.DispQuantity);
    }
}
