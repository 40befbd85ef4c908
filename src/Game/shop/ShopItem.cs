/// <summary>One product of a shop tab.</summary>
public sealed class ShopItem(Network.Api.CommonResultShopData data)
{
    /// <summary>It can be bought again from <see cref="NextBuyTime"/> on.</summary>
    public bool NextBuy { get; } = data.next != null;

    public DateTime NextBuyTime { get; } = data.next == null ? DateTime.MaxValue : GameUtil.ToDateTime(data.next);

    public MasterShop.Items Md { get; } = MasterData.Shop[data.id];

    public MasterEventLimit.Items? EventLimit { get; } = ShopLimit.Get(MasterData.Shop[data.id].limit_id);

    public int ShopId => Md.id;

    /// <summary>Units bought since the limit last began afresh.</summary>
    public int Buy { get; private set; } = data.buy;

    public int RemindCount => Md.count_limit - Buy;

    public bool IsCountLimit => Md.count_limit > 0;

    public bool IsLvMinLimit => EventLimit is { lv_min: > 0 };

    public bool IsLvMaxLimit => EventLimit is { lv_max: > 0 };

    public bool IsOverLimit => ShopLimit.IsOver(Buy, Md.count_limit, EventLimit);

    /// <summary>Sold out for good is not shown; what comes back is, locked.</summary>
    public bool IsVisible => !IsOverLimit || Md.reset_type > 0;

    public bool IsEnough(int count) => GameUtil.GetCurrencyNum((Id.CURRENCY_TYPE)Md.currency_type, false) >= (long)count * Md.price;

    public void AddBuyCount(int count) => Buy += count;
}
