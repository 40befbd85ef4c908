/// <summary>The player's ten teams, and where the team screens stand.</summary>
public sealed class TeamDataList : HoldDataListBase<TeamData>
{
    private const int TEAM_MAX = 10;

    public TeamDataList()
    {
        for (var i = 0; i < TEAM_MAX; i++)
        {
            Add(i, new TeamData(i + 1));
        }
    }

    /// <summary>The working copy that the team screens edit. It waits here while the player is elsewhere, also in a story.</summary>
    public TeamData? TempTeam { get; set; }

    /// <summary>The number of the team that it is a copy of.</summary>
    public int TempNo { get; set; }

    public int SelectIndex { get; set; }

    public int SelectSubIndex { get; set; }

    public SortUtil.eList MainSort { get; set; } = SortUtil.eList.MainSlotList;

    public SortUtil.eList SubSort { get; set; } = SortUtil.eList.SubSlotList;

    public int SelectNo { get; set; }

    public TeamData Current => this[SelectNo];

    public void SetData(Network.Api.CommonTeamData[]? res)
    {
        foreach (var record in res ?? [])
        {
            AddOw(record.num, new TeamData(record));
        }
    }

    public void SetTutorialData(long uid) => Current.SetTutorialData(uid);
}
