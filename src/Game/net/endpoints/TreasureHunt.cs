namespace Network;

public sealed class ApiGetTreasureHuntList()
    : Api<ApiGetTreasureHuntList.ResultData>(method, Pack(new SendData()))
{
    public const string method = "treasure_hunt/get_list";

    public sealed class SendData;

    public sealed class ResultData : ResultBodyBase
    {
        public ResultTreasureHuntsData[]? treasure_hunts;
    }

    public sealed class ResultTreasureHuntsData
    {
        public int id;
        public TreasureHuntState state;
    }

    public enum TreasureHuntState
    {
        DISABLED = 0,
        IS_NEW = 1,
        ENABLED = 2,
        COMPLETED = 3,
    }
}

public sealed class ApiTreasureHuntStart(long[] leader_uids, int treasure_hunt_id, int search, int explore, int combat)
    : Api<ApiTreasureHuntStart.ResultData>(method, Pack(new SendData
    {
        leader_uids = leader_uids,
        treasure_hunt_id = treasure_hunt_id,
        search = search,
        explore = explore,
        combat = combat,
    }))
{
    public const string method = "treasure_hunt/start";

    public sealed class SendData
    {
        public long[]? leader_uids;    // 1 to 3
        public int treasure_hunt_id;
        public int search;    // total power of all owned cards of this kind
        public int explore;
        public int combat;
    }

    public sealed class ResultData : ResultBodyBase
    {
        public CommonResultTreasureHuntData? start_data;
    }
}

/// <summary>Ends a running hunt early for premium currency.</summary>
public sealed class ApiTreasureHuntShortcut(long log_id, long item_uid)
    : Api<ApiTreasureHuntShortcut.ResultData>(method, Pack(new SendData { log_id = log_id, item_uid = item_uid }))
{
    public const string method = "treasure_hunt/shortcut_finish";

    public sealed class SendData
    {
        public long log_id;
        public long item_uid;    // always -1
    }

    public sealed class ResultData : ResultBodyBase
    {
        public CommonReceiveResultData? reward;
        public CommonRewardItemResultData[]? clear;
        public CommonRewardItemResultData[]? rare;
        public CommonRewardItemResultData[]? drop;
        public CommonCurrencyResultData? currency;
        public CommonItemResultData? item;
    }
}

public sealed class ApiTreasureHuntFinish(long log_id)
    : Api<ApiTreasureHuntFinish.ResultData>(method, Pack(new SendData { log_id = log_id }))
{
    public const string method = "treasure_hunt/finish";

    public sealed class SendData
    {
        public long log_id;
    }

    public sealed class ResultData : ResultBodyBase
    {
        public CommonReceiveResultData? reward;
        public CommonRewardItemResultData[]? clear;
        public CommonRewardItemResultData[]? rare;
        public CommonRewardItemResultData[]? drop;
    }
}
