using static AtlasId.Shop;

/// <summary>Pictures of what things cost, cut out so that they lie well on a price tag.</summary>
internal static class Money
{
    public static Qx.Atlas.Texture Get(Qx.Atlas shop, int currency_type) => shop[(Id.CURRENCY_TYPE)currency_type switch
    {
        Id.CURRENCY_TYPE.PAY_CURRENCY or Id.CURRENCY_TYPE.CURRENCY => MoneyGem,
        Id.CURRENCY_TYPE.ITEM_PVP => MoneyPvP,
        Id.CURRENCY_TYPE.ITEM_TREASURE => MoneyTreasure,
        Id.CURRENCY_TYPE.ITEM_MIYORU => MoneyMiyoru,
        Id.CURRENCY_TYPE.ITEM_EVENT => MoneyEvent,
        _ => MoneyCoin,
    }];
}
