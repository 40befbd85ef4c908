/// <summary>Collect quests, offered as banners.</summary>
public sealed class MasterCollect : MasterBase<MasterCollect.Items>
{
    public sealed class Items : MasterRow, IMasterItem
    {
        public int id, sort_id;
        public string name = "";
        public int schedule_id, area;
        public int challenge;    // MasterQuestLimit, below 1 is none
        public int banner;
        public string text = "", condition = "";

        public int MasterId => id;

        public bool IsEnable => Tables.EventSchedule.IsActive(schedule_id);

        public Id.Atlas BannerAtlas => Tables.Icon[banner].icon;
    }

    /// <summary>What is offered now, in the order of display.</summary>
    public Items[] GetEnableList() => [.. Values.Where(row => row.IsEnable).OrderBy(row => row.sort_id)];
}
