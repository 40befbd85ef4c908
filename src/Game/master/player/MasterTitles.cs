/// <summary>Words that players put together as their title.</summary>
public sealed class MasterTitles : MasterBase<MasterTitles.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id;
        public string name = "";
        public Id.TITLE_TYPES type;
        public string hira = "";    // reading, sorts
        public int initial_get;
        public string cond_text = "";
        public int schedule_id;

        public int MasterId => id;

        /// <summary>Whether it can be earned; it stays so after the schedule's end.</summary>
        public bool IsActive => schedule_id == 0
            || (MasterData.EventSchedule.ContainsKey(schedule_id) && MasterData.EventSchedule[schedule_id].Start <= GameUtil.NowTime);
    }

    protected override Items[] Master => MasterData.Datas!.Titles;

    /// <summary>A player's title: up to three words; an id that doesn't exist adds none.</summary>
    public string this[int id1, int id2, int id3] => Name(id1) + Name(id2) + Name(id3);

    private string Name(int id) => ContainsKey(id) ? this[id].name : "";
}
