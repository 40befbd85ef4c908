/// <summary>Words that players put together as their title.</summary>
public sealed class MasterTitles : MasterBase<MasterTitles.Items>
{
    public sealed class Items : MasterRow, IMasterItem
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
            || (Tables.EventSchedule.ContainsKey(schedule_id) && Tables.EventSchedule[schedule_id].Start <= Tables.Now);
    }

    /// <summary>A player's title: up to three words; an id that doesn't exist adds none. Only Japanese writes them without a space.</summary>
    public string this[int id1, int id2, int id3]
        => string.Join(Tables.IsJapanese ? "" : " ", new[] { id1, id2, id3 }.Where(ContainsKey).Select(id => this[id].name));
}
