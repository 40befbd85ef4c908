/// <summary>Power-ups of a mid-month event.</summary>
public sealed class MasterEventMidPowerUp : MasterBase<MasterEventMidPowerUp.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id;
        public string name = "";
        public int event_id, max_lv;

        public int MasterId => id;
    }

    public List<Items> GetPowerUpList(int ev_id) => [.. Values.Where(row => row.event_id == ev_id).OrderBy(row => row.id)];
}
