using System.Globalization;

/// <summary>An item, how many the player holds and what it is for.</summary>
public sealed class ItemPop : IconPop
{
    private readonly int item_id_;
    private readonly int qty_;

    private ItemPop(Action? end_action, int item_id, int qty) : base(end_action, Id.Ae.IconItem160) => (item_id_, qty_) = (item_id, qty);

    /// <param name="end_action">Called once, when the finger is lifted.</param>
    /// <param name="item_id">An id without a row opens an empty panel.</param>
    /// <param name="qty">The number on the icon; below 0 there is none.</param>
    public static ItemPop Open(Action? end_action, int item_id, int qty) => new(end_action, item_id, qty);

    public static void Set(Qx.AePlayer ae, Qx.AePlayer ae_icon, Qx.Atlas atlas_icon, int item_id, int qty)
    {
        if (MasterData.Items.ContainsKey(item_id))
        {
            var md = MasterData.Items[item_id];
            Fill(ae, ae_icon, md.name, UserData.Item.GetQuantity(item_id).ToString(CultureInfo.InvariantCulture), md.text);
            IconUtil.SetItemIcon(ae_icon, atlas_icon, item_id, qty);
        }
    }

    protected override void DispIn()
    {
        Set(ae_, ae_icon_, atlas_icon_, item_id_, qty_);
        big_ = MasterData.Items.ContainsKey(item_id_) && MasterData.Items[item_id_].IsBig;
    }
}
