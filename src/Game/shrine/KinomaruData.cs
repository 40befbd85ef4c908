using static Network.Api;

/// <summary>The shrine: its level, the missions on offer and what it adds to the cards.</summary>
public sealed class KinomaruData
{
    private static readonly CommonResultKinomaruStatusData NOTHING = new();

    private readonly Dictionary<(KinomaruStatusType Type, int TargetId), CommonResultKinomaruStatusData> status_ = [];

    /// <summary>When the day's counters begin afresh.</summary>
    public DateTime Finish { get; private set; }

    public bool IsFirst { get; set; }

    public int Lv { get; set; } = 1;

    /// <summary>All points collected so far.</summary>
    public int Point { get; set; }

    /// <summary>Missions taken today.</summary>
    public int OrderCnt { get; set; }

    public int AddCnt { get; set; }

    public int ReloadCnt { get; set; }

    /// <summary>The offer, the running mission included; none before the first answer.</summary>
    public CommonResultKinomaruMissionData[]? Mission { get; private set; }

    public bool IsOrderMax => OrderCnt >= MasterData.Constants[Id.CONSTANTS.KINOMARU_MISSION_DAY_LIMIT];

    public CommonResultKinomaruMissionData? ActiveMission
        => Array.Find(Mission ?? [], static mission => mission.state is KinomaruMissionState.STATE_SELECT or KinomaruMissionState.STATE_CLEAR);

    public int ActiveMissionIdx => ActiveMission is { } active ? Array.IndexOf(Mission!, active) : 0;

    public bool IsActive => ActiveMission != null;

    /// <summary>The running mission can be completed now.</summary>
    public bool IsClear
    {
        get
        {
            if (ActiveMission is not { } active)
            {
                return false;
            }
            var row = MasterData.MissionKinomaru[active.mission_id];
            return row.type == Id.KINOMARU_TYPE.ITEM_DELIVERY
                ? Array.TrueForAll(active.random ?? [], target => UserData.Item.GetQuantity(target.target_id) >= row.goal)
                : active.state == KinomaruMissionState.STATE_CLEAR;
        }
    }

    public bool IsOrderEnable => !IsActive && !IsOrderMax;

    /// <summary>The server knows more: another day has begun, or the running request was moved by a deed whose answer said nothing of it.</summary>
    public bool IsOutdated => GameUtil.NowTime >= Finish || ActiveMission is { state: KinomaruMissionState.STATE_SELECT };

    /// <summary>What the shrine adds to a character's or a time of day's cards; zeros when nothing.</summary>
    public CommonResultKinomaruStatusData GetStatus(KinomaruStatusType type, int target_id)
        => status_.TryGetValue((type, target_id), out var status) ? status : NOTHING;

    public void SetData(Network.ApiUserKinomaruDatas.ResultData? res)
    {
        if (res != null)
        {
            SetData(res.kinomaru, res.kinomaru_missions);
            IsFirst = res.day_first;
        }
    }

    public void SetData(CommonResultKinomaruData? kinomaru, CommonResultKinomaruMissionData[]? kinomaru_missions)
    {
        SetData(kinomaru);
        if (!string.IsNullOrEmpty(kinomaru?.next_reset))
        {
            Finish = GameUtil.ToDateTime(kinomaru.next_reset);
        }
        Mission = kinomaru_missions ?? Mission;
    }

    public void SetData(CommonResultKinomaruData? kinomaru)
    {
        if (kinomaru != null)
        {
            (Lv, Point, OrderCnt, AddCnt, ReloadCnt) = (kinomaru.level, kinomaru.point, kinomaru.select_count, kinomaru.add_count, kinomaru.reload_count);
        }
    }

    /// <summary>The next mission takes the place of a finished one.</summary>
    public void SetData(int idx, CommonResultKinomaruMissionData new_missions)
    {
        if (Mission != null && idx >= 0 && idx < Mission.Length)
        {
            Mission[idx] = new_missions;
        }
    }

    /// <summary>A mission's progress.</summary>
    public void SetData(CommonResultKinomaruMissionData? update_mission)
    {
        for (var i = 0; i < (Mission?.Length ?? 0); i++)
        {
            if (update_mission != null && Mission![i].mission_id == update_mission.mission_id)
            {
                Mission[i] = update_mission;
            }
        }
    }

    /// <summary>Of two records for one target the first counts.</summary>
    public void SetData(Network.ApiUserKinomaruStatus.ResultData? res)
    {
        if (res?.status == null)
        {
            return;
        }
        status_.Clear();
        foreach (var status in res.status)
        {
            status_.TryAdd((status.type, status.target_id), status);
        }
    }

    public void SetData(CommonResultKinomaruStatusData? stat)
    {
        if (stat != null)
        {
            status_[(stat.type, stat.target_id)] = stat;
        }
    }

    /// <summary>Adds points up to the last level; returns how many fitted.</summary>
    public int AddLocal(int point)
    {
        var cap = MasterData.KinomaruLevel[MasterData.KinomaruLevel.Count].point;
        var over = Math.Max(0, Point + point - cap);
        Point += point - over;
        return point - over;
    }
}
