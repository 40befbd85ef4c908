using System.Globalization;

/// <content>Names, descriptions and held quantities of what the player can own.</content>
public static partial class GameUtil
{
    private static MasterItems.Items CreditItem => MasterData.Items[MasterData.Constants[Id.CONSTANTS.CREDIT_ITEM_ID]];

    public static string GetCurrencyName(Id.CURRENCY_TYPE type)
    {
        var row = MasterData.CurrencyType[(int)type];
        return type switch
        {
            _ when row.item_type_id == Id.ITEM_TYPES.ITEM => MasterData.Items[row.item_id].name,
            Id.CURRENCY_TYPE.PAY_CURRENCY => MasterData.TextSystem[Id.SYSTEM_TEXT.COM_PAY_CURRENCY],
            Id.CURRENCY_TYPE.CURRENCY => MasterData.TextSystem[Id.SYSTEM_TEXT.COM_CURRENCY],
            Id.CURRENCY_TYPE.CREDIT => CreditItem.name,
            _ => "",
        };
    }

    public static string GetCurrencyText(Id.CURRENCY_TYPE type)
    {
        var row = MasterData.CurrencyType[(int)type];
        return type switch
        {
            _ when row.item_type_id == Id.ITEM_TYPES.ITEM => MasterData.Items[row.item_id].text,
            Id.CURRENCY_TYPE.PAY_CURRENCY or Id.CURRENCY_TYPE.CURRENCY => MasterData.TextSystem[Id.SYSTEM_TEXT.COM_KISEKI_TEXT],
            Id.CURRENCY_TYPE.CREDIT => CreditItem.text,
            _ => "",
        };
    }

    /// <summary>What the player holds; with <paramref name="disp"/> no more than the screens show.</summary>
    public static int GetCurrencyNum(Id.CURRENCY_TYPE type, bool disp)
    {
        var row = MasterData.CurrencyType[(int)type];
        var player = UserData.Player;
        return type switch
        {
            _ when row.item_type_id == Id.ITEM_TYPES.ITEM => UserData.Item.GetQuantity(row.item_id),
            Id.CURRENCY_TYPE.PAY_CURRENCY => disp ? player.DispPayCurrency : player.PayCurrency,
            Id.CURRENCY_TYPE.CURRENCY => disp ? player.DispCurrency : player.Currency,
            Id.CURRENCY_TYPE.CREDIT => disp ? player.DispCredit : player.Credit,
            _ => 0,
        };
    }

    /// <summary>Name of what a reward gives; with id -1 the name of its kind.</summary>
    public static string GetItemTypeName(Id.ITEM_TYPES type, int item_id) => type switch
    {
        Id.ITEM_TYPES.ITEM => item_id == -1 ? MasterData.TextSystem[Id.SYSTEM_TEXT.KIND_ITEM] : MasterData.Items[item_id].name,
        Id.ITEM_TYPES.PAY_CURRENCY => MasterData.TextSystem[Id.SYSTEM_TEXT.COM_PAY_CURRENCY],
        Id.ITEM_TYPES.FREE_CURRENCY => MasterData.TextSystem[Id.SYSTEM_TEXT.COM_CURRENCY],
        Id.ITEM_TYPES.CREDIT => CreditItem.name,
        Id.ITEM_TYPES.ITEM_SET => item_id == -1 ? MasterData.TextSystem[Id.SYSTEM_TEXT.KIND_ITEM_SET] : MasterData.ItemSets[item_id].name,
        Id.ITEM_TYPES.CARD => item_id == -1 ? MasterData.TextSystem[Id.SYSTEM_TEXT.KIND_CARD] : MasterData.Card[item_id].name,
        Id.ITEM_TYPES.PLAYER_EXP => MasterData.TextSystem[Id.SYSTEM_TEXT.COM_USER_EXP_NAME],
        Id.ITEM_TYPES.STAMINA => MasterData.TextSystem[Id.SYSTEM_TEXT.COM_STAMINA],
        Id.ITEM_TYPES.SEAL => item_id == -1 ? MasterData.TextSystem[Id.SYSTEM_TEXT.KIND_SEAL] : MasterData.Seal[item_id].name,
        Id.ITEM_TYPES.RANDOM_ITEM => item_id == -1 ? MasterData.TextSystem[Id.SYSTEM_TEXT.KIND_RANDOM_ITEM] : MasterData.RandomItems[item_id].name,
        Id.ITEM_TYPES.TITLE => item_id == -1 ? MasterData.TextSystem[Id.SYSTEM_TEXT.KIND_TITLE] : MasterData.Titles[item_id].name,
        Id.ITEM_TYPES.STAMP => item_id == -1 ? MasterData.TextSystem[Id.SYSTEM_TEXT.KIND_STAMP] : MasterData.Stamp[item_id].name,
        _ => "",
    };

    public static string GetItemTypeText(Id.ITEM_TYPES type, int item_id) => type switch
    {
        Id.ITEM_TYPES.ITEM => item_id == -1 ? "" : MasterData.Items[item_id].text,
        Id.ITEM_TYPES.PAY_CURRENCY => GetCurrencyText(Id.CURRENCY_TYPE.PAY_CURRENCY),
        Id.ITEM_TYPES.FREE_CURRENCY => GetCurrencyText(Id.CURRENCY_TYPE.CURRENCY),
        Id.ITEM_TYPES.CREDIT => GetCurrencyText(Id.CURRENCY_TYPE.CREDIT),
        Id.ITEM_TYPES.ITEM_SET => item_id == -1 ? "" : MasterData.ItemSets[item_id].text,
        Id.ITEM_TYPES.PLAYER_EXP => MasterData.TextSystem[Id.SYSTEM_TEXT.COM_USER_EXP_TEXT],
        Id.ITEM_TYPES.STAMINA => MasterData.TextSystem[Id.SYSTEM_TEXT.COM_STAMINA_TEXT],
        _ => "",
    };

    public static int GetItemTypeQuantity(Id.ITEM_TYPES type, int item_id) => type switch
    {
        Id.ITEM_TYPES.ITEM => UserData.Item.GetQuantity(item_id),
        Id.ITEM_TYPES.PAY_CURRENCY => GetCurrencyNum(Id.CURRENCY_TYPE.PAY_CURRENCY, false),
        Id.ITEM_TYPES.FREE_CURRENCY => GetCurrencyNum(Id.CURRENCY_TYPE.CURRENCY, false),
        Id.ITEM_TYPES.CREDIT => GetCurrencyNum(Id.CURRENCY_TYPE.CREDIT, false),
        Id.ITEM_TYPES.STAMINA => UserData.Player.Stamina,
        Id.ITEM_TYPES.SEAL => UserData.Seal.Values.Count(seal => seal.SealId == item_id),
        _ => 0,
    };

    /// <summary>A number of it can be held; of cards, titles and bundles none can.</summary>
    public static bool HasQuantity(Id.ITEM_TYPES type)
        => type is Id.ITEM_TYPES.ITEM or Id.ITEM_TYPES.PAY_CURRENCY or Id.ITEM_TYPES.FREE_CURRENCY or Id.ITEM_TYPES.CREDIT or Id.ITEM_TYPES.STAMINA or Id.ITEM_TYPES.SEAL;

    public static string GetRewardItemName(Network.Api.CommonRewardItemResultData data) => GetItemTypeName((Id.ITEM_TYPES)data.type, data.iid);

    public static string GetRewardItemText(Network.Api.CommonRewardItemResultData data)
        => string.Create(CultureInfo.InvariantCulture, $"{GetRewardItemName(data)}{(SaveLoad.IsJapanese ? "" : " ")}×{data.qty}");
}
