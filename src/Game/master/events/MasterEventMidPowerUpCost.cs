/// <summary>Price of each level, the same for all power-ups of an event.</summary>
public sealed class MasterEventMidPowerUpCost : MasterBase<MasterEventMidPowerUpCost.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id, event_id, lv, cost;

        public int MasterId => id;
    }

    public int GetCost(int ev_id, int lv) =>
        First((ev_id, lv), static (row, key) => row.event_id == key.ev_id && row.lv == key.lv)?.cost ?? 0;
}
