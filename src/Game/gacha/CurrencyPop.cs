using QxUtil;

/// <summary>What the premium currency is, and how much of it the player holds.</summary>
public sealed class CurrencyPop : IconPop
{
    private CurrencyPop(Action? end_action) : base(end_action, Id.Ae.IconItem160) { }

    public static CurrencyPop Open(Action? end_action) => new(end_action);

    public static void Set(Qx.AePlayer ae, Qx.AePlayer ae_icon, Qx.Atlas atlas_icon, int qty)
    {
        Fill(
            ae, ae_icon, MasterData.TextSystem[Id.SYSTEM_TEXT.COM_CURRENCY], UserData.Player.Currency.ToDispQty(true),
            MasterData.TextSystem[Id.SYSTEM_TEXT.COM_KISEKI_TEXT]);
        IconUtil.SetRewardIcon(ae_icon, atlas_icon, (int)Id.ITEM_TYPES.FREE_CURRENCY, 0, qty);
    }

    protected override void DispIn() => Set(ae_, ae_icon_, atlas_icon_, -1);
}
