/// <summary>A mission's progress.</summary>
public sealed class MissionData : HoldDataBase
{
    public MissionData(Network.Api.CommonMissionResultData res)
        : this(res.mission_id) => (Count, IsRcvd) = (res.count, res.fin);

    public MissionData(int id)
    {
        Md = MasterData.Mission[id];
        TabMd = MasterData.MissionTab[Md.tab];
    }

    public MasterMission.Items Md { get; }

    public MasterMissionTab.Items TabMd { get; }

    public int Id => Md.id;

    public int Count { get; }

    /// <summary>The reward was taken.</summary>
    public bool IsRcvd { get; private set; }

    public bool IsAchieved => Count >= Md.goal;

    internal bool IsReceivable => IsAchieved && !IsRcvd;

    public void SetRcvd() => IsRcvd = true;
}
