using MessagePack;

namespace Network;

// Records of what the player holds, receives and spends.
public abstract partial class Api
{
    /// <summary>Every answer ends with the missions that the action moved.</summary>
    public abstract class ResultBodyBase
    {
        public CommonMissionResultData[]? missions;
    }

    public sealed class CommonMissionResultData
    {
        [Key("mid")] public int mission_id;
        [Key("cnt")] public int count;
        public bool fin;
    }

    /// <summary>What one action gave or took, as the new state of everything it changed: absent parts stay as they are.</summary>
    public sealed class CommonReceiveResultData
    {
        public CommonCardResultData[]? cards;
        public CommonSealResultData[]? seals;
        public CommonCharaResultData[]? charas;
        public CommonCurrencyResultData? currency;
        public CommonCreditResultData? credit;    // the balance shown is the credit item in items
        public CommonItemResultData[]? items;
        public CommonPlayerExpResultData? player;
        public CommonStaminaResultData? stamina;
        [Key("subscs")] public CommonSubscriptionResultData[]? subscriptions;
        public CommonRewardItemResultData[]? add_present;    // went to the present box
        public CommonCardStatusUpResultData[]? status_ups;
        public CommonTitleResultData[]? titles;
        public CommonStampResultData[]? stamps;
        public CommonResultGiftData[]? gifts;
        public CommonResultGiftCountData? gift_count;
    }

    /// <summary>The premium currency held.</summary>
    public sealed class CommonCurrencyResultData
    {
        public int pay;
        public int free;
        public CommonAddCurrencyResultData? add;
    }

    public sealed class CommonAddCurrencyResultData
    {
        public int pay;
        public int free;
    }

    public sealed class CommonCreditResultData
    {
        public int qty;
        public int add;
    }

    /// <summary>The stamina now and when it next rises.</summary>
    public sealed class CommonStaminaResultData
    {
        public int stamina;
        public string? recover;    // time of the next point
        public int recover_count;    // paid recoveries so far
        public int add;
    }

    public sealed class CommonPlayerExpResultData
    {
        public int exp;    // the new total, add_exp included
        public int lv;
        public int add_exp;
        public CommonStaminaResultData? stamina;
    }

    /// <summary>One owned stack after the action. The credit is the stack of the credit item.</summary>
    public sealed class CommonItemResultData
    {
        public long uid;
        [Key("iid")] public int item_id;
        [Key("qty")] public int quantity;
        [Key("new")] public bool is_new;
        public int add;
    }

    public sealed class CommonEquipmentResultData
    {
        public long uid;
        [Key("eid")] public int equipment_id;
        [Key("qty")] public int quantity;
        [Key("new")] public bool is_new;
        public int add;
    }

    /// <summary>One reward, named by its kind and its id within that kind.</summary>
    public sealed class CommonRewardItemResultData
    {
        public int type;    // Id.ITEM_TYPES
        public int iid;    // unused for currencies, credit, experience and stamina
        public int qty;
    }

    /// <summary>One kind of item spent on growth.</summary>
    public sealed class CommonSendUseItemData
    {
        public int id;
        public int count;
    }

    public sealed class CommonSubscriptionResultData
    {
        [Key("id")] public int subscription_id;
        public int day;
        [Key("fin")] public string? finish_at;
    }

    public sealed class CommonTitleResultData
    {
        public long uid;
        [Key("tid")] public int title_id;
        [Key("new")] public bool is_new;
    }

    public sealed class CommonStampResultData
    {
        public long uid;
        [Key("sid")] public int stamp_id;
        [Key("new")] public bool is_new;
    }

    /// <summary>One present in the box, or in its history.</summary>
    public sealed class CommonPresentBoxResultData
    {
        public int uid;
        public bool rcvd;
        public string? time;    // can be taken until then
        public string? txt;
        [Key("get")] public string? receive_time;
        public CommonRewardItemResultData? item;
    }

    public sealed class CommonLoginBonusResultData
    {
        public int lbid;
        public int day;
        public bool disp;
    }

    public sealed class CommonOptionApiData
    {
        public float bgm;
        public float se;
        public float voice;
        public bool info_push;
        public bool sake_push;
        public bool stamina_push;
        public bool damage_disp;
        public bool skill_effect;
        public bool effect_disp;
    }
}
