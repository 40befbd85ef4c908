/// <summary>Seasons of matches between players, with their battle's looks.</summary>
public sealed class MasterPvp : MasterBase<MasterPvp.Items>
{
    public sealed class Items : MasterRow, IMasterItem
    {
        public int id, schedule_id;
        public int bg, bgm, time;    // Id.Prefab, Id.Bgm, Id.TIME
        public int is_reset, reward_group, defense_max, item_type_id, quantity, item_id, is_present;
        public string present_text = "";
        public int present_limit;

        public int MasterId => id;

        public bool IsActive => Tables.EventSchedule.IsActive(schedule_id);
    }
}
