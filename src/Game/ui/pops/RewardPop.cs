/// <summary>The right pop-up for each kind of reward.</summary>
public static class RewardPop
{
    /// <summary>Null for a kind without one; <paramref name="on_end"/> is called at once then.</summary>
    public static LongTapPop? Open(Id.ITEM_TYPES type, int id, Action? on_end)
    {
        switch (type)
        {
            case Id.ITEM_TYPES.ITEM:
                return ItemPop.Open(on_end, id, -1);
            case Id.ITEM_TYPES.PAY_CURRENCY or Id.ITEM_TYPES.FREE_CURRENCY:
                return CurrencyPop.Open(on_end);
            case Id.ITEM_TYPES.PLAYER_EXP:
                return PlayerExpPop.Open(on_end);
            case Id.ITEM_TYPES.STAMINA:
                return StaminaPop.Open(on_end);
            case Id.ITEM_TYPES.TITLE:
                return TitlePop.Open(on_end, id);
            default:
                on_end?.Invoke();
                return null;
        }
    }

    public static LongTapPop? Open(Network.Api.CommonRewardItemResultData reward, Action? on_end) => Open((Id.ITEM_TYPES)reward.type, reward.iid, on_end);

    /// <summary>The same beside the reward's <paramref name="icon"/>, which stays bright.</summary>
    public static void OpenFor(Id.ITEM_TYPES type, int id, Qx.AePlayer icon, Action? on_end = null)
    {
        if (Open(type, id, on_end) is { } pop)
        {
            pop.SelectAe = icon;
        }
    }

    /// <summary>Fills a panel that another screen holds.</summary>
    public static void Set(Qx.AePlayer ae, Qx.AePlayer ae_icon, Qx.Atlas atlas_icon, Id.ITEM_TYPES type, int id, int qty)
    {
        switch (type)
        {
            case Id.ITEM_TYPES.ITEM:
                ItemPop.Set(ae, ae_icon, atlas_icon, id, qty);
                break;
            case Id.ITEM_TYPES.PAY_CURRENCY or Id.ITEM_TYPES.FREE_CURRENCY:
                CurrencyPop.Set(ae, ae_icon, atlas_icon, qty);
                break;
            case Id.ITEM_TYPES.PLAYER_EXP:
                PlayerExpPop.Set(ae, ae_icon, atlas_icon, id, qty);
                break;
            case Id.ITEM_TYPES.STAMINA:
                StaminaPop.Set(ae, ae_icon, atlas_icon, id, qty);
                break;
            case Id.ITEM_TYPES.TITLE:
                TitlePop.Set(ae, ae_icon, atlas_icon, id, qty);
                break;
        }
    }
}
