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

    public Items? Get(int schedule, Id.MISSION_TYPE type) =>
        First((schedule, type), static (row, key) => row.schedule == key.schedule && row.type == (int)key.type);
}
