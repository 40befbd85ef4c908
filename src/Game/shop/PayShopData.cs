/// <summary>An offer for real money.</summary>
public sealed class PayShopData : HoldDataBase
{
    public PayShopData(Network.Api.CommonResultShopData res)
    {
        Md = MasterData.PayShop[res.id];
        Buy = res.buy;
        ExistNextBuy = res.next != null;
        NextBuyTime = ExistNextBuy ? GameUtil.ToDateTime(res.next) : DateTime.MaxValue;
        ExistFinish = res.finish_at != null;
        FinishTime = ExistFinish ? GameUtil.ToDateTime(res.finish_at) : DateTime.MaxValue;
        EventLimit = ShopLimit.Get(Md.limit_id);
        var first = MasterData.PayShopItem.Values.FirstOrDefault(item => item.pay_shop_id == Md.id && item.is_present == 0);
        SubscriptionId = first?.item_type_id == (int)Id.ITEM_TYPES.SUBSCRIPTION ? first.item_id : 0;
    }

    public bool ExistNextBuy { get; }

    public bool ExistFinish { get; }

    public DateTime NextBuyTime { get; }

    public DateTime FinishTime { get; }

    public MasterPayShop.Items Md { get; }

    public MasterEventLimit.Items? EventLimit { get; }

    public int PayShopId => Md.id;

    public int Buy { get; private set; }

    /// <summary>The subscription sold; 0 for none.</summary>
    public int SubscriptionId { get; }

    public bool IsCountLimit => Md.count_limit > 0;

    /// <summary>Paid or free ones.</summary>
    public bool HasGems => MasterData.PayShopItem.Values.Any(item => item.pay_shop_id == Md.id && item.quantity > 0 && (Id.ITEM_TYPES)item.item_type_id is Id.ITEM_TYPES.PAY_CURRENCY or Id.ITEM_TYPES.FREE_CURRENCY);

    public bool IsTimeLimit => EventLimit is { after_tutorial: > 0 };

    public bool IsLvMinLimit => EventLimit is { lv_min: > 0 };

    public bool IsLvMaxLimit => EventLimit is { lv_max: > 0 };

    public bool IsOverLimit => ShopLimit.IsOver(Buy, Md.count_limit, EventLimit);

    public bool IsVisible => !IsOverLimit || Md.reset_type > 0;

    public void AddBuyCount(int count) => Buy += count;
}
