/// <summary>The player's missions. Nearly every answer of the server moves some.</summary>
public sealed class MissionDataList : HoldDataListBase<MissionData, Network.Api.CommonMissionResultData>
{
    /// <summary>A mission that this master data does not know yet is left out.</summary>
    public override void SetData(Network.Api.CommonMissionResultData? res)
    {
        if (res != null && MasterData.Mission.ContainsKey(res.mission_id))
        {
            AddOw(res.mission_id, new MissionData(res));
        }
    }

    public void SetRcvd(int id)
    {
        if (dic_.TryGetValue(id, out var mission))
        {
            mission.SetRcvd();
        }
    }

    public void SetRcvd(int[]? ids)
    {
        foreach (var id in ids ?? [])
        {
            SetRcvd(id);
        }
    }

    public int CountNoReceive() => dic_.Values.Count(static mission => mission.IsReceivable);

    public int CountNoReceiveOfTab(int tab_id) => dic_.Values.Count(mission => mission.IsReceivable && mission.TabMd.id == tab_id);

    public int CountAchieveOfTab(int tab_id) => dic_.Values.Count(mission => mission.IsAchieved && mission.TabMd.id == tab_id);

    public int CountNoAchieveOfTab(int tab_id) => dic_.Values.Count(mission => !mission.IsAchieved && mission.TabMd.id == tab_id);

    public int CountNoReceiveOfEvent(int mission_schedule) => dic_.Values.Count(mission => mission.IsReceivable && mission.TabMd.schedule == mission_schedule);

    public int CountNoAchieveOfEvent(int mission_schedule) => dic_.Values.Count(mission => !mission.IsAchieved && mission.TabMd.schedule == mission_schedule);

    /// <summary>There are missions of an event that the player has not seen yet.</summary>
    public bool CheckNewEventId()
        => dic_.Values.Any(static mission => IsOfEvent(mission) && !SaveLoad.Data.EventMissionNew.Contains(mission.TabMd.schedule));

    public void EventNewFlagDown()
    {
        foreach (var mission in dic_.Values)
        {
            if (IsOfEvent(mission))
            {
                SaveLoad.EventMissionNewFlagDown(mission.TabMd.schedule);
            }
        }
        SaveLoad.Save();
    }

    private static bool IsOfEvent(MissionData mission) => MasterData.MissionSchedule.ContainsKey(mission.TabMd.schedule);
}
