/// <summary>The player's state in the tower events.</summary>
public sealed class TowerData : HoldDataBase
{
    /// <summary>Number of the party that goes in.</summary>
    public const int PARTY = 1;

    private readonly Dictionary<int, DateTime> recover_time_ = [];      // all three by event
    private readonly Dictionary<int, TowerCardList> cards_ = [];
    private readonly Dictionary<int, TowerTeamDataList> teams_ = [];

    public DateTime TowerUpdateTime { get; set; } = new(SaveLoad.Data.LastLoginTime);

    public bool IsUpdate { get; set; } = true;

    public int AreaId { get; private set; } = -1;

    /// <summary>The chosen floor is fought for practice.</summary>
    public bool IsMock { get; set; }

    /// <summary>The running event; -1 for none.</summary>
    public int EventId { get; private set; } = -1;

    /// <summary>Parties of others that cleared the floor last asked for.</summary>
    public Network.ApiTowerClearTeams.TowerClearTeamResultData[]? ClearParty { get; private set; }

    /// <summary>The running event's last moment.</summary>
    public DateTime Finish => MasterData.Event[EventId].Finish;

    /// <summary>The event that was chosen still runs.</summary>
    public bool IsOpen => EventId != -1 && MasterData.Event[EventId].IsActive;

    /// <summary>It has begun anew since the floors were last seen.</summary>
    public bool IsNew => EventId != -1 && HasBegunAnew(EventId);

    public TowerCardList? Cards => EventId == -1 ? null : cards_[EventId];

    public TowerTeamDataList? Team => EventId == -1 ? null : teams_[EventId];

    /// <summary>Chooses the running event.</summary>
    public void CheckEventId()
    {
        var row = MasterData.Event.Values.FirstOrDefault(IsActiveTower);
        EventId = row?.id ?? -1;
        AreaId = row == null ? -1 : MasterData.Tower.GetAreaId(EventId);
        if (row != null)
        {
            CardsOf(EventId);
            TeamsOf(EventId);
        }
    }

    public bool CheckEventActive() => MasterData.Event.Values.Any(IsActiveTower);

    /// <summary>The day's free recovery of the cards was not used yet.</summary>
    public bool RecoverEnable(int event_id)
        => recover_time_.TryGetValue(event_id, out var time) && time < GameUtil.DateUpdateTime.AddDays(-1);

    /// <summary>What keeps a card from going up to a floor: it is too young, the floor's rule excludes it, or it fell below.</summary>
    public Hindrance? FindHindrance(CardData card, int quest_id)
    {
        if (card.Lv < MasterData.Constants[Id.CONSTANTS.TOWER_LV_LIMIT])
        {
            return new(MasterData.TextSystem[Id.SYSTEM_TEXT.TOWER_LEVEL], MasterData.TextSystem[Id.SYSTEM_TEXT.TOWER_LEVEL_REASON]);
        }
        if (!MasterData.TowerRules.Admits(quest_id, card.Md.time))
        {
            return new(MasterData.TextSystem[Id.SYSTEM_TEXT.TOWER_DETAIL_TEAM_CONDITION_ERROR_ICON], MasterData.TextSystem[Id.SYSTEM_TEXT.TOWER_RULE_REASON]);
        }
        return Cards?[card.UID].IsDead == true ? new(MasterData.TextSystem[Id.SYSTEM_TEXT.TOWER_FALLEN], MasterData.TextSystem[Id.SYSTEM_TEXT.TOWER_FALLEN_REASON]) : null;
    }

    public void SetData(Network.ApiUserTowerDatas.ResultData? res)
    {
        if (res != null)
        {
            Array.ForEach([.. cards_.Keys.Where(HasBegunAnew)], event_id => cards_.Remove(event_id));      // wounds of the last round
            SetData(res.cards, res.towers, res.teams);
        }
    }

    public void SetData(
        Network.Api.CommonTowerCardData[]? tower_cards, Network.Api.CommonResultTowerData[]? towers, Network.Api.CommonTowerTeamData[]? teams)
    {
        foreach (var card in tower_cards ?? [])
        {
            CardsOf(card.event_id).SetData(card);
        }
        foreach (var team in teams ?? [])
        {
            TeamsOf(team.event_id).SetData(team);
        }
        foreach (var tower in towers ?? [])
        {
            recover_time_[tower.event_id] = GameUtil.ToDateTime(tower.time);
        }
    }

    public void SetData(Network.ApiTowerCardRecover.ResultData? res)
    {
        if (res != null)
        {
            SetData(res.cards, res.tower == null ? null : [res.tower], null);
        }
    }

    public void SetData(Network.ApiTowerClearTeams.ResultData? res) => ClearParty = res == null ? ClearParty : res.teams;

    private bool HasBegunAnew(int event_id) => MasterData.Event.Find(event_id)?.Start > TowerUpdateTime;

    private static bool IsActiveTower(MasterEvent.Items row) => (int)row.type == (int)Id.EVENT_TYPE.TOWER && row.IsActive;

    private TowerCardList CardsOf(int event_id)
    {
        if (!cards_.TryGetValue(event_id, out var cards))
        {
            cards_.Add(event_id, cards = new TowerCardList());
        }
        return cards;
    }

    private TowerTeamDataList TeamsOf(int event_id)
    {
        if (!teams_.TryGetValue(event_id, out var teams))
        {
            teams_.Add(event_id, teams = new TowerTeamDataList());
        }
        return teams;
    }
}
