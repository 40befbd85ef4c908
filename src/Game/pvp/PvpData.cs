/// <summary>The player's standing against other players, the two parties and the opponents on offer.</summary>
public sealed class PvpData
{
    private int last_ranking_ = -1;
    private TeamData? def_copy_;        // of the player's team, for a party that was never saved
    private TeamData? atk_copy_;

    /// <summary>Of the battle being started.</summary>
    public int RandomSeed { get; set; }

    public bool IsTeamUpdate { get; set; } = true;

    public bool IsHistoryUpdate { get; set; } = true;

    /// <summary>The party that others fight; none before the first answer.</summary>
    public TeamData? DefTeam { get; set; }

    public TeamData? AtkTeam { get; set; }

    public PvpTeamData? SelectEnemy { get; set; }

    public List<PvpTeamData> EnemyList { get; } = [];

    public List<PvpHistoryData> DefHistory { get; } = [];

    public List<PvpHistoryData> AtkHistory { get; } = [];

    public List<PvpHistoryData> MockHistory { get; } = [];

    /// <summary>The best players, whom everybody may fight for practice.</summary>
    public List<PvpTeamData> TopRanking { get; } = [];

    public OldRankingDataList OldRanking { get; } = new();

    /// <summary>Of the last ranked battle, still to be shown.</summary>
    public Network.Api.CommonRewardItemResultData[]? WinReward { get; set; }

    public bool IsNewRecord { get; private set; }

    public bool IsCoolTimeReset { get; set; }

    public DateTime CoolTimeStart { get; set; }

    public DateTime ReloadTimeStart { get; set; }

    /// <summary>The result of the season before has still to be shown.</summary>
    public bool IsPrev { get; set; }

    public DateTime PrevStart { get; set; }

    public DateTime PrevEnd { get; set; }

    public int PvpId { get; set; }

    public int Group { get; set; }

    /// <summary>1 is the top.</summary>
    public int Ranking
    {
        get;
        set
        {
            last_ranking_ = last_ranking_ < 0 ? value : field;
            field = value;
        }
    }

    /// <summary>Before the last change; -1 until there is a rank.</summary>
    public int LastRanking => last_ranking_;

    public int BestRanking { get; set; }

    public int SeasonBestRanking { get; set; }

    public int ChallengeCnt { get; set; }

    /// <summary>Attacks on the player's party that the player was not told of yet.</summary>
    public int DefenceCnt { get; set; }

    public int PrevPvpId { get; set; }

    public int PrevRanking { get; set; }

    public int PrevBestRanking { get; set; }

    /// <summary>The season's time of day.</summary>
    public int WaveTime => MasterData.Pvp.ContainsKey(PvpId) ? MasterData.Pvp[PvpId].time : (int)Id.TIME.DAYTIME;

    public bool IsCoolTime
        => !IsCoolTimeReset && (GameUtil.NowTime - CoolTimeStart).TotalMinutes < MasterData.Constants[Id.CONSTANTS.PVP_COOLTIME];

    public bool IsFirst => DefTeam == null || AtkTeam == null;

    public bool CheckPvpActive() => MasterData.Pvp.Values.Any(static season => season.IsActive);

    public void SetData(Network.ApiGetPvpDatas.ResultData? res)
    {
        if (res == null)
        {
            return;
        }
        DefenceCnt += res.defense_count;        // the server tells each of them once; a visit may end before the player has heard
        PvpId = res.pvp_id;
        SetData(res.pvp_data);
        // the season's best includes the rank of now: equal means never better
        IsNewRecord = Ranking > 0 && Ranking <= SeasonBestRanking;
        if (res.last_season is { } last && MasterData.Pvp.Find(last.pvp_id) is { } season)
        {
            IsPrev = true;
            PrevPvpId = last.pvp_id;
            PrevRanking = last.ranking;
            PrevBestRanking = last.season_best;
            var schedule = MasterData.EventSchedule[season.schedule_id];
            (PrevStart, PrevEnd) = (schedule.Start, schedule.Finish);
        }
        SelectEnemy = null;
        if (res.enemy != null)
        {
            Fill(EnemyList, res.enemy, static enemy => new PvpTeamData(enemy, false));
        }
    }

    public void SetData(Network.Api.CommonResultPvpData? pvp_data)
    {
        if (pvp_data == null)
        {
            return;
        }
        Group = pvp_data.group;
        Ranking = pvp_data.rank;
        BestRanking = pvp_data.best;
        SeasonBestRanking = pvp_data.season_best;
        CoolTimeStart = GameUtil.ToDateTime(pvp_data.last_battle_at);
        IsCoolTimeReset = pvp_data.reset_cool_time;
        ChallengeCnt = pvp_data.remaining_count;
    }

    public void SetData(Network.ApiGetTopRanking.ResultData? res)
    {
        if (res != null)
        {
            Fill(TopRanking, res.ranking, static enemy => new PvpTeamData(enemy, true));
        }
    }

    public void SetData(Network.ApiPvpTeamList.ResultData? res) => SetData(res?.teams);

    public void SetData(Network.ApiPvpTeamList.PvpTeamData[]? teams)
    {
        if (teams == null)
        {
            return;
        }
        foreach (var entry in teams)
        {
            if (entry.is_defense)
            {
                DefTeam = new TeamData(entry);
            }
            else
            {
                AtkTeam = new TeamData(entry);
            }
        }
        SetDefaultTeam();
    }

    public void SetData(Network.ApiGetPvpLogs.ResultData? logs)
    {
        if (logs != null)
        {
            Fill(DefHistory, logs.defense, static log => new PvpHistoryData(log));
            Fill(AtkHistory, logs.offense, static log => new PvpHistoryData(log));
            Fill(MockHistory, logs.mock, static log => new PvpHistoryData(log));
        }
    }

    /// <summary>A party is the player's current team until one was saved for matches: the team may have grown since the last visit.</summary>
    public void SetDefaultTeam()
    {
        if (DefTeam == null || DefTeam == def_copy_)
        {
            DefTeam = def_copy_ = (TeamData)UserData.Team.Current.Clone();
        }
        if (AtkTeam == null || AtkTeam == atk_copy_)
        {
            AtkTeam = atk_copy_ = (TeamData)UserData.Team.Current.Clone();
        }
    }

    private static void Fill<TRecord, T>(List<T> list, TRecord[]? records, Func<TRecord, T> make)
    {
        list.Clear();
        list.AddRange(MasterData.Known(records, make));
    }
}
