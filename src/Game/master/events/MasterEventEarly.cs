/// <summary>Early-month events, whose items open the cells of reward sheets. By event id.</summary>
public sealed class MasterEventEarly : MasterBase<MasterEventEarly.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id, event_id, area, boss_area;
        public Id.Atlas top_atlas, telop;
        public int item1;    // opens cells
        public int item2, exchange_schedule_id, exchange_cost, exchange_max_set;

        public int MasterId => event_id;
    }

    internal int? GetEventId(int area) => First(area, static (row, area) => row.area == area || row.boss_area == area)?.event_id;
}
