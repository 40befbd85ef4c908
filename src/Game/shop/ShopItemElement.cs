using Engine;
using QxUtil;
using Cell = AeId.ShopItemSheet;

/// <summary>A ware: in a drawer of the shop, or on a tray of a market's stall.</summary>
/// <param name="data">The ware.</param>
/// <param name="is_stall">It lies on a tray.</param>
/// <param name="shut">Frames until its drawer opens.</param>
public sealed class ShopItemElement(ShopItem data, bool is_stall = false, int shut = 0) : ElementBase
{
    private readonly long opens_ = Clock.FrameCount + shut;
    private bool is_shut_ = shut > 0;

    public ShopItem Data => data;

    /// <summary>Sold out until its limit begins afresh.</summary>
    public bool RefleshWait => data.IsOverLimit && data.Md.reset_type > 0;

    public override bool Tap => Ready && Ae[Cell.FrmNaka].Tap;

    public override bool LongTap => Ready && Ae[Cell.FrmNaka].LongTap;

    public override int MdId => data.ShopId;

    public override void Apply(AeScrollElement ae_elm)
    {
        base.Apply(ae_elm);
        var (row, type, icon) = (data.Md, (Id.ITEM_TYPES)data.Md.item_type_id, ae_elm.ChildAe![0]);
        Ae[Cell.ItemIcon].AePlayer = icon;
        icon.Play();
        IconUtil.SetRewardIcon(icon, ae_elm.ChildAtlas![0], row.item_type_id, row.item_id, row.quantity);
        Ae[Cell.IconCoin].Texture = Money.Get(Atlas!, row.currency_type);
        Ae[Cell.TextItemName].String = row.name;
        Ae[Cell.TextPossessionNum].String = GameUtil.GetItemTypeQuantity(type, row.item_id).ToComma();
        Ae[Cell.TextPrice].String = row.price.ToComma();
        Ae[Cell.TextLock].String = RefleshWait ? ShopLimit.TellShut(row.count_limit, data.EventLimit, data.NextBuyTime) : "";
        Ae[Cell.Drawer].Visible = !is_stall;
        Ae[Cell.Tray].Visible = Ae[Cell.TrayPaper].Visible = is_stall;
        Ae[Cell.MarkHeld].Visible = Ae[Cell.TextPossessionNum].Visible = GameUtil.HasQuantity(type);
        Ae[Cell.LockPaper].Visible = Ae[Cell.TextLock].Visible = RefleshWait;
        ShowDrawer();
    }

    public override void UpdateMain()
    {
        if (is_shut_ && Clock.FrameCount >= opens_)
        {
            is_shut_ = false;
            ShowDrawer();
        }
    }

    private void ShowDrawer()
    {
        if (Ready)
        {
            Ae[Cell.ItemLock].Visible = is_shut_ || RefleshWait;
            Ae[Cell.TextItemName].Visible = !is_shut_;
        }
    }
}
