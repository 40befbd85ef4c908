/// <summary>Mid-month events with their power-ups and shop. By event id.</summary>
public sealed class MasterEventMid : MasterBase<MasterEventMid.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id, event_id, area, shop_item, power_up_item;
        public Id.Atlas top_atlas, telop;
        public int reset_cost, shop_schedule_id;

        public int MasterId => event_id;
    }

    internal int? GetEventId(int area) => First(area, static (row, area) => row.area == area)?.event_id;
}
