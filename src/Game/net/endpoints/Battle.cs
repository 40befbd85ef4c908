using MessagePack;

namespace Network;

/// <summary>Starts a quest battle; the server decides the drops now.</summary>
public sealed class ApiBattleStart(long team_uid, int quest_id, long support_uid)
    : Api<ApiBattleStart.ResultData>(method, Pack(new SendData { team_uid = team_uid, quest_id = quest_id, support_uid = support_uid }))
{
    public const string method = "battle/start";

    public sealed class SendData
    {
        public long team_uid;
        public int quest_id;
        public long support_uid;    // 0: none, or one led by the computer
    }

    public sealed class ResultData : ResultBodyBase
    {
        public long log_id;
        [Key("drop")] public int[]? drop_ids;    // rows of the drop table, each tied to a wave
        public CommonItemResultData? reduce_item;
    }
}

/// <summary>Reports how a quest battle ended.</summary>
public sealed class ApiBattleFinish(long log_id, ApiBattleFinish.BattleResult battle_result, int achievement, ApiBattleFinish.BattleDetailSendData battle_detail)
    : Api<ApiBattleFinish.ResultData>(method, Pack(new SendData
    {
        log_id = log_id,
        battle_result = battle_result,
        achievement = achievement,
        battle_detail = battle_detail,
    }))
{
    public const string method = "battle/finish";

    public sealed class SendData
    {
        public long log_id;
        public BattleResult battle_result;
        public int achievement;    // stars, 0 on a loss
        public BattleDetailSendData? battle_detail;
    }

    public sealed class BattleDetailSendData
    {
        public BattleDetailEnemyData[]? enemy_data;
        public BattleDetailLSData[]? ls_datas;
        public bool use_support;
        public int tragedy_avoid;    // how often the boss's gauge was broken in time
    }

    public sealed class BattleDetailEnemyData
    {
        public int enemy_id;
        public int count;
    }

    public sealed class BattleDetailLSData
    {
        public int card_id;
        public int count;    // special moves started
    }

    public sealed class ResultData : ResultBodyBase
    {
        public CommonPlayerExpResultData? player;
        public CommonReceiveResultData? rewards;
        public CommonCharaResultData[]? charas;
        public int[]? story_ids;
        public CommonRewardItemResultData[]? drop;
        public CommonRewardItemResultData[]? bonus;
        public CommonRewardItemResultData[]? achievement;
        public CommonResultKinomaruMissionData? kinomaru_mission;
        public CommonResultQuestLimitData? limit;
    }

    public enum BattleResult
    {
        NONE = 0,
        WIN = 1,
        LOSE = 2,
    }
}

public sealed class ApiBattleSkip(long team_uid, int quest_id, int count)
    : Api<ApiBattleSkip.ResultData>(method, Pack(new SendData { team_uid = team_uid, quest_id = quest_id, count = count }))
{
    public const string method = "battle/skip";

    public sealed class SendData
    {
        public long team_uid;
        public int quest_id;
        public int count;
    }

    public sealed class ResultData : ResultBodyBase
    {
        public CommonPlayerExpResultData? player;
        public CommonReceiveResultData? rewards;
        public CommonReceiveResultData? use_items;
        public CommonRewardItemResultData[]? drop;
        public CommonRewardItemResultData[]? bonus;
        public CommonResultQuestLimitData? limit;
        public int[]? story_ids;
    }
}

public sealed class ApiGetOpenedQuest()
    : Api<ApiGetOpenedQuest.ResultData>(method, Pack(new SendData()))
{
    public const string method = "battle/get_quest_list";

    public sealed class SendData;

    public sealed class ResultData : ResultBodyBase
    {
        public ResultQuestsData[]? quests;
        public CommonResultQuestLimitData[]? limits;
        public ResultAreaData[]? areas;
    }

    public sealed class ResultQuestsData
    {
        public int id;
        public QuestState state;
        [Key("ach")] public int achievement;    // stars
        [Key("cnt")] public int clear_count;
    }

    public sealed class ResultAreaData
    {
        public int area;
        [Key("dif")] public int difficulty;
        [Key("total")] public int total_achievement;
        [Key("rcv")] public int[]? received_reward_nums;    // 1 to 3
    }

    public enum QuestState
    {
        DISABLED = 0,
        IS_NEW = 1,
        ENABLED = 2,
        COMPLETED = 3,
    }
}

public sealed class ApiGetSupportList()
    : Api<ApiGetSupportList.ResultData>(method, Pack(new SendData()))
{
    public const string method = "battle/get_support_list";

    public sealed class SendData;

    public sealed class ResultData : ResultBodyBase
    {
        public CommonOtherUserResultData[]? users;
        [Key("npc")] public int[]? npc_ids;
    }
}

public sealed class ApiReceiveAreaRewards(int area_difficulty_id, int[] reward_nums)
    : Api<ApiReceiveAreaRewards.ResultData>(method, Pack(new SendData { area_difficulty_id = area_difficulty_id, reward_nums = reward_nums }))
{
    public const string method = "battle/get_area_reward";

    public sealed class SendData
    {
        public int area_difficulty_id;
        public int[]? reward_nums;    // 1 to 3
    }

    public sealed class ResultData : ResultBodyBase
    {
        public CommonReceiveResultData? reward;
    }
}

public sealed class ApiRecoverQuestLimit(int quest_id, long item_uid)
    : Api<ApiRecoverQuestLimit.ResultData>(method, Pack(new SendData { quest_id = quest_id, item_uid = item_uid }))
{
    public const string method = "battle/quest_limit_recover";

    public sealed class SendData
    {
        public int quest_id;
        public long item_uid;    // id of the item in the master data, not of a stack; -1 pays with premium currency
    }

    public sealed class ResultData : ResultBodyBase
    {
        public CommonResultQuestLimitData? limit;
        public CommonCurrencyResultData? currency;
        public CommonItemResultData? item;
    }
}
