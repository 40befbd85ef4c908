using MessagePack;

namespace Network;

public sealed class ApiUserTowerDatas()
    : Api<ApiUserTowerDatas.ResultData>(method, Pack(new SendData()))
{
    public const string method = "tower/get_datas";

    public sealed class SendData;

    public sealed class ResultData : ResultBodyBase
    {
        public CommonTowerCardData[]? cards;
        public CommonResultTowerData[]? towers;
        public CommonTowerTeamData[]? teams;
    }
}

public sealed class ApiTowerTeamEdit(int event_id, Api.CommonTowerTeamSlotData[] slot_datas)
    : Api<ApiTowerTeamEdit.ResultData>(method, Pack(new SendData { event_id = event_id, slot_datas = slot_datas }), tolerant: true)
{
    public const string method = "tower/team_edit";

    public sealed class SendData
    {
        public int event_id;
        public CommonTowerTeamSlotData[]? slot_datas;
    }

    public sealed class ResultData : ResultBodyBase;
}

public sealed class ApiTowerClearTeams(int quest_id)
    : Api<ApiTowerClearTeams.ResultData>(method, Pack(new SendData { quest_id = quest_id }))
{
    public const string method = "tower/get_clear_team";

    public sealed class SendData
    {
        public int quest_id;
    }

    public sealed class ResultData : ResultBodyBase
    {
        public TowerClearTeamResultData[]? teams;
    }

    public sealed class TowerClearTeamResultData
    {
        [Key("id")] public long user_id;
        public string? name;
        [Key("lv")] public int level;
        [Key("ttl1")] public int title_id1;
        [Key("ttl2")] public int title_id2;
        [Key("ttl3")] public int title_id3;
        public TowerOtherUserSlotData[]? team;
    }

    public sealed class TowerOtherUserSlotData
    {
        [Key("id")] public long uid;
        public int slot;
        [Key("num")] public int battle_num;
        public CommonCardResultData? card;
        public CommonResultSupportSubData[]? subs;
    }
}

public sealed class ApiTowerCardRecover(int event_id)
    : Api<ApiTowerCardRecover.ResultData>(method, Pack(new SendData { event_id = event_id }))
{
    public const string method = "tower/recover";

    public sealed class SendData
    {
        public int event_id;
    }

    public sealed class ResultData : ResultBodyBase
    {
        public CommonTowerCardData[]? cards;
        public CommonResultTowerData? tower;
        public CommonCurrencyResultData? currency;
    }
}

/// <summary>Answered like the start of a quest battle.</summary>
public sealed class ApiTowerBattleStart(int quest_id, int event_id)
    : Api<ApiBattleStart.ResultData>(method, Pack(new SendData { quest_id = quest_id, event_id = event_id }))
{
    public const string method = "tower/battle_start";

    public sealed class SendData
    {
        public int quest_id;
        public int event_id;
    }
}

/// <summary>Answered like the end of a quest battle.</summary>
public sealed class ApiTowerBattleFinish(long log_id, ApiBattleFinish.BattleResult battle_result, int achievement, Api.CommonTowerCardData[] card_datas)
    : Api<ApiBattleFinish.ResultData>(method, Pack(new SendData
    {
        log_id = log_id,
        battle_result = battle_result,
        achievement = achievement,
        card_datas = card_datas,
    }))
{
    public const string method = "tower/battle_finish";

    public sealed class SendData
    {
        public long log_id;
        public ApiBattleFinish.BattleResult battle_result;
        public int achievement;
        public CommonTowerCardData[]? card_datas;
    }
}
