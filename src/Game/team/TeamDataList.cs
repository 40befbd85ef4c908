/// <summary>The player's ten teams, and where the team screens stand.</summary>
public sealed class TeamDataList : HoldDataListBase<TeamData>
{
    private const int TEAM_MAX = 10;

    private readonly Dictionary<eParty, TeamData?> drafts_ = [];

    public TeamDataList()
    {
        for (var i = 0; i < TEAM_MAX; i++)
        {
            Add(i, new TeamData(i + 1));
        }
    }

    /// <summary>Where the party that is edited is at home, in the order of the lists' settings.</summary>
    public enum eParty
    {
        Team,
        PvpAttack,
        PvpDefence,
        Tower,
    }

    /// <summary>Which party the pickers fill; each has its own working copy and its own order of the lists.</summary>
    public eParty Edited { get; private set; }

    /// <summary>The working copy that the team screens edit. It waits here while the player is elsewhere, also in a story.</summary>
    public TeamData? TempTeam
    {
        get => drafts_.GetValueOrDefault(Edited);
        set => drafts_[Edited] = value;
    }

    /// <summary>The number of the team that it is a copy of.</summary>
    public int TempNo { get; set; }

    public int SelectIndex { get; set; }

    public int SelectSubIndex { get; set; }

    public SortUtil.eList MainSort => SortUtil.eList.MainSlotList + (int)Edited;

    public SortUtil.eList SubSort => SortUtil.eList.SubSlotList + (int)Edited;

    /// <summary>The team that plays.</summary>
    public int SelectNo { get; set; }

    public TeamData Current => this[SelectNo];

    public void SetData(Network.Api.CommonTeamData[]? res)
    {
        foreach (var record in res ?? [])
        {
            AddOw(record.num, new TeamData(record));
        }
    }

    /// <summary>The pickers fill this party from now on. What was changed and not stored is still there, wherever the player has been meanwhile.</summary>
    /// <returns>True when there are such changes; otherwise the working copy is a new one.</returns>
    public bool Edit(eParty party, TeamData stored)
    {
        Edited = party;
        if (TempTeam?.DiffersFrom(stored) == true)
        {
            TempTeam.DropGone();
            return true;
        }
        Copy(stored);
        return false;
    }

    /// <summary>A new working copy, without marks of changes.</summary>
    public void Copy(TeamData stored)
    {
        TempTeam = (TeamData)stored.Clone();
        TempTeam.DirtyReset();
    }

    public void SetTutorialData(long uid) => Current.SetTutorialData(uid);
}
