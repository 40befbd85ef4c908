using static AtlasId.Gacha;

/// <summary>Pictures of what binding costs, without the ground that they have as icons.</summary>
internal static class Fee
{
    public static Qx.Atlas.Texture Get(Qx.Atlas gacha, Id.CURRENCY_TYPE type) => gacha[type switch
    {
        Id.CURRENCY_TYPE.ITEM_GACHA => MoneySlip,
        Id.CURRENCY_TYPE.ITEM_GACHA10 => MoneySlips,
        Id.CURRENCY_TYPE.ITEM_SRGACHA => MoneySilver,
        Id.CURRENCY_TYPE.ITEM_SSRGACHA => MoneyGold,
        _ => MoneyGem,
    }];
}
