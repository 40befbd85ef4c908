using MessagePack;

namespace Network;

public sealed class ApiGetPvpDatas()
    : Api<ApiGetPvpDatas.ResultData>(method, Pack(new SendData()))
{
    public const string method = "pvp/get_pvp_datas";

    public sealed class SendData;

    public sealed class ResultData : ResultBodyBase
    {
        public CommonResultPvpEnemyData[]? enemy;    // none: the opponents stay
        [Key("data")] public CommonResultPvpData? pvp_data;
        [Key("defrw")] public CommonRewardItemResultData[]? defense_rewards;
        [Key("defcn")] public int defense_count;
        public CommonReceiveResultData? rewards;
        [Key("last")] public PvpLastSeasonResultData? last_season;
        [Key("pvp")] public int pvp_id;
    }

    public sealed class PvpLastSeasonResultData
    {
        [Key("pvp")] public int pvp_id;
        public int ranking;
        public int season_best;
    }
}

public sealed class ApiPvpTeamList()
    : Api<ApiPvpTeamList.ResultData>(method, Pack(new SendData()))
{
    public const string method = "pvp/get_team";

    public sealed class SendData;

    public sealed class ResultData : ResultBodyBase
    {
        public PvpTeamData[]? teams;
    }

    /// <summary>One saved team for battles against other players.</summary>
    public sealed class PvpTeamData
    {
        public long uid;
        [Key("def")] public bool is_defense;
        public CommonTeamSlotData[]? slots;
    }
}

public sealed class ApiPvpTeamEdit(bool is_defense, Api.CommonTeamSlotData[] slot_datas)
    : Api<ApiPvpTeamEdit.ResultData>(method, Pack(new SendData { is_defense = is_defense, slot_datas = slot_datas }), tolerant: true)
{
    public const string method = "pvp/team_edit";

    public sealed class SendData
    {
        public bool is_defense;
        public CommonTeamSlotData[]? slot_datas;
    }

    public sealed class ResultData : ResultBodyBase;
}

public sealed class ApiPvpStart(int rank, string battle_datas, int random_seed)
    : Api<ApiPvpStart.ResultData>(method, Pack(new SendData { rank = rank, battle_datas = battle_datas, random_seed = random_seed }))
{
    public const string method = "pvp/start";

    public sealed class SendData
    {
        public int rank;
        public string? battle_datas;    // JSON of the opponent; comes back in the logs
        public int random_seed;
    }

    public sealed class ResultData : ResultBodyBase
    {
        public long log_id;
    }
}

public sealed class ApiPvpFinish(long log_id, ApiBattleFinish.BattleResult battle_result, string damage_report)
    : Api<ApiPvpFinish.ResultData>(method, Pack(new SendData { log_id = log_id, battle_result = battle_result, damage_report = damage_report }))
{
    public const string method = "pvp/finish";

    public sealed class SendData
    {
        public long log_id;
        public ApiBattleFinish.BattleResult battle_result;
        public string? damage_report;    // JSON; comes back in the logs
    }

    public sealed class ResultData : ResultBodyBase
    {
        public int rank;
        public CommonReceiveResultData? rewards;
        public CommonRewardItemResultData[]? rank_rewards;
        public CommonRewardItemResultData[]? result_rewards;
    }
}

/// <summary>Reports a practice battle, which had no start on the server.</summary>
public sealed class ApiMockPvpFinish(long enemy_id, bool is_npc, string battle_datas, int random_seed, ApiBattleFinish.BattleResult battle_result, string damage_report)
    : Api<ApiMockPvpFinish.ResultData>(method, Pack(new SendData
    {
        enemy_id = enemy_id,
        is_npc = is_npc,
        battle_datas = battle_datas,
        random_seed = random_seed,
        battle_result = battle_result,
        damage_report = damage_report,
    }), tolerant: true)
{
    public const string method = "pvp/finish_mock_battle";

    public sealed class SendData
    {
        public long enemy_id;    // the user id, or the id of an opponent led by the computer
        public bool is_npc;
        public string? battle_datas;    // JSON of the opponent; comes back in the logs
        public int random_seed;
        public ApiBattleFinish.BattleResult battle_result;
        public string? damage_report;
    }

    public sealed class ResultData : ResultBodyBase;
}

public sealed class ApiGetPvpLogs()
    : Api<ApiGetPvpLogs.ResultData>(method, Pack(new SendData()))
{
    public const string method = "pvp/get_pvp_logs";

    public sealed class SendData;

    public sealed class ResultData : ResultBodyBase
    {
        public PvpLogData[]? offense;
        public PvpLogData[]? defense;
        public PvpLogData[]? mock;
    }

    public sealed class PvpLogData
    {
        [Key("npc")] public bool is_npc;
        public long id;
        public string? name;
        public int lv;
        public int card;
        [Key("ttl1")] public int title_id1;
        [Key("ttl2")] public int title_id2;
        [Key("ttl3")] public int title_id3;
        [Key("result")] public ApiBattleFinish.BattleResult battle_result;
        [Key("datas")] public string? battle_datas;
        [Key("damage")] public string? damage_report;
        public int seed;
        public int rank;
    }
}

public sealed class ApiGetTopRanking()
    : Api<ApiGetTopRanking.ResultData>(method, Pack(new SendData()))
{
    public const string method = "pvp/get_top_ranks";

    public sealed class SendData;

    public sealed class ResultData : ResultBodyBase
    {
        public CommonResultPvpEnemyData[]? ranking;
    }
}

public sealed class ApiGetOldRankings(int page)
    : Api<ApiGetOldRankings.ResultData>(method, Pack(new SendData { page = page }))
{
    public const string method = "pvp/get_old_ranks";

    public sealed class SendData
    {
        public int page;
    }

    public sealed class ResultData : ResultBodyBase
    {
        public PvpOldRankingData[]? ranks;
        public int count;    // over all pages
    }

    public sealed class PvpOldRankingData
    {
        [Key("pvp")] public int pvp_id;
        public int rank;
        public int best;
    }
}

public sealed class ApiRecoverPvpLimit()
    : Api<ApiRecoverPvpLimit.ResultData>(method, Pack(new SendData()))
{
    public const string method = "pvp/limit_recover";

    public sealed class SendData;

    public sealed class ResultData : ResultBodyBase
    {
        public CommonResultPvpData? pvp_data;
        public CommonCurrencyResultData? currency;
    }
}

public sealed class ApiResetCoolTime()
    : Api<ApiResetCoolTime.ResultData>(method, Pack(new SendData()))
{
    public const string method = "pvp/reset_cool_time";

    public sealed class SendData;

    public sealed class ResultData : ResultBodyBase
    {
        public CommonResultPvpData? pvp_data;
        public CommonCurrencyResultData? currency;
    }
}
