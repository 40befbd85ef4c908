using System.Globalization;
using QxUtil;
using Cell = AeId.ShopExchangeItemSheet;

/// <summary>What money buys, in a pan of the scales.</summary>
public sealed class ShopExchangeItemElement(PayShopData data) : ElementBase
{
    public PayShopData Data => data;

    /// <summary>Not for now: until its limit begins afresh.</summary>
    public bool RefleshWait => data.IsOverLimit && data.Md.reset_type > 0;

    public override bool Tap => Ready && Ae[Cell.FrmNaka].Tap;

    public bool TapHelp => Ready && Ae[Cell.BtnHelp].Tap;

    public override int MdId => data.PayShopId;

    public override void Apply(AeScrollElement ae_elm)
    {
        base.Apply(ae_elm);
        var row = data.Md;
        IconUtil.IconTaskSet(Ae[Cell.ItemBannar], Loader.Atlas.LoadAsync((Id.Atlas)row.icon), false);
        Ae[Cell.TextName].String = row.name;
        Ae[Cell.TextItem].String = row.items_text;
        Ae[Cell.TextTotal].String = string.Format(CultureInfo.InvariantCulture, row.total_text, GameUtil.GetRemainTime(data.FinishTime - GameUtil.NowTime), row.count_limit - data.Buy);
        Ae[Cell.TextPrice].String = "￥" + row.price.ToComma();
        Ae[Cell.TextLock].String = RefleshWait ? ShopLimit.TellShut(row.count_limit, data.EventLimit, data.NextBuyTime) : "";
        Ae[Cell.ItemLock].Visible = Ae[Cell.TextLock].Visible = RefleshWait;
    }
}
