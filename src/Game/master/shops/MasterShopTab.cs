/// <summary>Tabs of the shops.</summary>
public sealed class MasterShopTab : MasterBase<MasterShopTab.Items>
{
    public sealed class Items : MasterRow, IMasterItem
    {
        public int id;
        public string name = "";
        public int sort_id, event_id, schedule_id, currency_type, reset_type, reset_timing, shop_type;
        public int reload_max;

        public int MasterId => id;

        public bool IsActive => Tables.EventSchedule.IsActive(schedule_id);
    }
}
