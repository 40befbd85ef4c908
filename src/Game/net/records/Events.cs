using MessagePack;

namespace Network;

// Records of play limits, events, treasure hunts and shops.
public abstract partial class Api
{
    /// <summary>How often a quest may still be played today.</summary>
    public sealed class CommonResultQuestLimitData
    {
        [Key("lid")] public int limit_id;
        [Key("qid")] public int quest_id;    // 0: shared by all quests under the limit
        [Key("lmt")] public int limit;    // plays that remain
        [Key("rec")] public int recover_count;
    }

    public sealed class CommonResultEarlyEventSheetData
    {
        public int eid;
        public int num;
        public CommonResultEarlyEventSheetDetailData[]? datas;
    }

    /// <summary>One cell of an exchange sheet; it holds no reward while it is closed.</summary>
    public sealed class CommonResultEarlyEventSheetDetailData
    {
        public int num;
        public int id;
        public CommonRewardItemResultData? item;
    }

    public sealed class CommonResultMidEventPowerUpData
    {
        [Key("eid")] public int event_id;
        [Key("pid")] public int power_up_id;
        public int lv;
    }

    /// <summary>A hunt is decided when it starts; the steps are revealed as their times pass.</summary>
    public sealed class CommonResultTreasureHuntData
    {
        public long log_id;
        public int treasure_hunt_id;
        public string? finish_at;
        public long[]? leaders;    // the cards that went
        public int search;
        public int explore;
        public int combat;
        [Key("cards")] public CommonResultTreasureHuntCardData[]? card_results;
    }

    public sealed class CommonResultTreasureHuntCardData
    {
        [Key("cid")] public int treasure_hunt_card_id;
        public int type;    // Id.TREASURE_HUNT_CARD_TYPE
        [Key("fin")] public string? finish_at;
        [Key("clear")] public bool is_clear;
        [Key("src")] public int search;    // what is left after this step
        [Key("exp")] public int explore;
        [Key("cbt")] public int combat;
        public CommonRewardItemResultData[]? items;
    }

    public sealed class CommonResultShopTabData
    {
        public int id;
        public int reload;
        public int cost;    // row of the reload prices
        public string? next;
        public CommonResultShopData[]? shop;
    }

    public sealed class CommonResultShopData
    {
        public int id;
        public int buy;
        public string? next;    // can be bought again from then on
        [Key("fin")] public string? finish_at;
    }

    public sealed class CommonShopMaintenanceResultData
    {
        public bool flag;
        public string? msg;
    }
}
