/// <summary>Tabs of the mission screens.</summary>
public sealed class MasterMissionTab : MasterBase<MasterMissionTab.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id;
        public string name = "";
        public int type;
        public int schedule;    // MasterMissionSchedule of an event mission's tab
        public string text1 = "", text2 = "";

        public int MasterId => id;
    }

    protected override Items[] Master => MasterData.Datas!.MissionTab;
}
