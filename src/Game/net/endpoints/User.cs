using Engine;
using MessagePack;

namespace Network;

/// <summary>Starts a session. The account id counts for every request that starts from now on, the session id from the answer on.</summary>
public sealed class ApiLogin : Api<ApiLogin.ResultData>
{
    public const string method = "user/login";

    /// <summary>As <see cref="ResultData.transfer"/>: too many wrong passwords have closed the transfer ID.</summary>
    public const string TRANSFER_ENDED = "ended";

    public ApiLogin(string hash)
        : base(method, Pack(new SendData
        {
            resver = Qx.Define.RES_VERSION,
            pkgver = Qx.Define.VERSION,
            os = WebUtility.GetOs(),
            idfa = WebUtility.GetIdfa(),
            language = DeviceLanguage.Now,
        }))
        => System.SetUserId(hash);

    protected override void Finish(byte[] body)
    {
        base.Finish(body);
        System.SetSessionId(Result.session_id ?? throw new MessagePackSerializationException("A login without a session"));
    }

    public sealed class SendData
    {
        public string? resver;
        public string? pkgver;
        public string? os;
        public string? idfa;
        public int language;
    }

    public sealed class ResultData : ResultBodyBase
    {
        public string? name;
        public string? inquiry_id;
        public string? time;    // the server's clock
        public string? session_id;
        public string? transfer;
        public int credit;
        public CommonCurrencyResultData? currency;
        public CommonStaminaResultData? stamina;
        public int level;
        public int exp;
        public int fovorite_card_id;    // spelt so on the wire
        public int follow_max;
        public string? text;
        [Key("ttl1")] public int title_id1;
        [Key("ttl2")] public int title_id2;
        [Key("ttl3")] public int title_id3;
        [Key("pow")] public int total_power;
        public ResultLoginBonusData[]? login_bonus;
        public CommonResultTreasureHuntData? treasure_hunt;
        public int treasure_shortcut_count;
        public int[]? important_info;
        public int[]? no_read_info;    // unread notices
        public int age;    // 0: not known yet
        public int month_pay;    // spent on currency this month
        public int[]? gacha_infos;
    }

    public sealed class ResultLoginBonusData
    {
        [Key("id")] public int login_bonus_id;
        public int day;
        [Key("disp")] public bool is_disp;
    }
}

/// <summary>Makes a new account.</summary>
public sealed class ApiCreate(string name)
    : Api<ApiCreate.ResultData>(method, Pack(new SendData
    {
        name = name,
        language = DeviceLanguage.Now,
        duid = Device.Id,
        model = Device.Model,
        os = WebUtility.GetOs(),
        idfa = WebUtility.GetIdfa(),
    }))
{
    public const string method = "user/create";

    public sealed class SendData
    {
        public string? name;
        public int language;
        public string? duid;
        public string? model;
        public string? os;
        public string? idfa;
    }

    public sealed class ResultData : ResultBodyBase
    {
        public bool success;
        public bool empty_check;    // on refusal: true for a bad name, false for an empty one
        public string? hash;
        public string? inquiry_id;
    }
}

/// <summary>Asks for a code that moves the account to another device, together with a pass of the player.</summary>
public sealed class ApiMakeTransferCode(string pass)
    : Api<ApiMakeTransferCode.ResultData>(method, Pack(new SendData { pass = pass }))
{
    public const string method = "user/make_transfer_code";

    /// <summary>Characters that a password has at least.</summary>
    public const int PASS_MIN = 6;

    public sealed class SendData
    {
        public string? pass;
    }

    public sealed class ResultData : ResultBodyBase
    {
        public string? code;
    }
}

public sealed class ApiUserTransferCheck(string code, string pass)
    : Api<ApiUserTransferCheck.ResultData>(method, Pack(new SendData { code = code, pass = pass }))
{
    public const string method = "user/transfer_check";

    public sealed class SendData
    {
        public string? code;
        public string? pass;
    }

    public sealed class ResultData : ResultBodyBase
    {
        public bool success;
        public string? name;
    }
}

/// <summary>Takes an account over to this device.</summary>
public sealed class ApiUserTransfer(string code, string pass)
    : Api<ApiUserTransfer.ResultData>(method, Pack(new SendData
    {
        code = code,
        pass = pass,
        language = DeviceLanguage.Now,
        duid = Device.Id,
        model = Device.Model,
        os = WebUtility.GetOs(),
        idfa = WebUtility.GetIdfa(),
    }))
{
    public const string method = "user/transfer";

    public sealed class SendData
    {
        public string? code;
        public string? pass;
        public int language;
        public string? duid;
        public string? model;
        public string? os;
        public string? idfa;
    }

    public sealed class ResultData : ResultBodyBase
    {
        public string? hash;
    }
}

public sealed class ApiDeleteCache()
    : Api<ApiDeleteCache.ResultData>(method, Pack(new SendData()), tolerant: true)
{
    public const string method = "user/delete_cache";

    public sealed class SendData;

    public sealed class ResultData : ResultBodyBase;
}

/// <summary>Everything that the player owns and has reached, once after each login.</summary>
public sealed class ApiGetAllList()
    : Api<ApiGetAllList.ResultData>(method, Pack(new SendData()))
{
    public const string method = "user/get_all_list";

    public sealed class SendData;

    public sealed class ResultData : ResultBodyBase
    {
        public int[]? flag_ids;
        public CommonCharaResultData[]? charas;
        public CommonCardResultData[]? cards;
        public CommonEquipmentResultData[]? equips;
        public CommonPresentBoxResultData[]? presents;
        public int present_count;
        public CommonTeamData[]? teams;
        public CommonItemResultData[]? items;
        public CommonSubscriptionResultData[]? subscs;
        public CommonSealResultData[]? seals;
        public CommonTitleResultData[]? titles;
        public ApiGetOpenedQuest.ResultQuestsData[]? quests;
        public CommonResultQuestLimitData[]? limits;
        public ApiGetOpenedQuest.ResultAreaData[]? areas;
        public ApiGetGachaList.GachaResultData[]? gachas;
        public int[]? story_ids;
        public ApiPlayedStoryList.StoryResultData[]? story_datas;
        public CommonOtherUserResultData[]? follows;
        public ApiGetTreasureHuntList.ResultTreasureHuntsData[]? treasure_hunts;
        public CommonTowerCardData[]? tower_cards;
        public CommonResultTowerData[]? towers;
        public CommonTowerTeamData[]? tower_teams;
        public ApiPvpTeamList.PvpTeamData[]? pvp_teams;
        public CommonStampResultData[]? stamps;
    }
}

public sealed class ApiUserNameChange(string name)
    : Api<ApiUserNameChange.ResultData>(method, Pack(new SendData { name = name }))
{
    public const string method = "user/change_name";

    public sealed class SendData
    {
        public string? name;
    }

    public sealed class ResultData : ResultBodyBase
    {
        public bool success;
        public bool empty_check;    // on refusal: true for a bad name, false for an empty one
    }
}

public sealed class ApiUserTextChange(string text)
    : Api<ApiUserTextChange.ResultData>(method, Pack(new SendData { text = text }))
{
    public const string method = "user/change_text";

    public sealed class SendData
    {
        public string? text;
    }

    public sealed class ResultData : ResultBodyBase
    {
        public bool success;
    }
}

public sealed class ApiSetBirthday(string birthday)
    : Api<ApiSetBirthday.ResultData>(method, Pack(new SendData { birthday = birthday }))
{
    public const string method = "user/set_birthday";

    public sealed class SendData
    {
        public string? birthday;    // yyyy-MM-dd
    }

    public sealed class ResultData : ResultBodyBase
    {
        public int age;
    }
}

public sealed class ApiUserFavoriteCardChange(int card_id)
    : Api<ApiUserFavoriteCardChange.ResultData>(method, Pack(new SendData { card_id = card_id }), tolerant: true)
{
    public const string method = "user/change_favorite_card";

    public sealed class SendData
    {
        public int card_id;
    }

    public sealed class ResultData : ResultBodyBase;
}

public sealed class ApiSetTotalPower(int total_power)
    : Api<ApiSetTotalPower.ResultData>(method, Pack(new SendData { total_power = total_power }), tolerant: true)
{
    public const string method = "user/set_total_power";

    public sealed class SendData
    {
        public int total_power;
    }

    public sealed class ResultData : ResultBodyBase;
}

/// <summary>Restores stamina with an item or with premium currency.</summary>
public sealed class ApiStaminaRecover(long item_uid, int count)
    : Api<ApiStaminaRecover.ResultData>(method, Pack(new SendData { item_uid = item_uid, count = count }))
{
    public const string method = "user/stamina_recover";

    public sealed class SendData
    {
        public long item_uid;    // -1 pays with premium currency
        public int count;
    }

    public sealed class ResultData : ResultBodyBase
    {
        public CommonStaminaResultData? stamina;
        public CommonCurrencyResultData? currency;
        public CommonItemResultData? item;
    }
}
