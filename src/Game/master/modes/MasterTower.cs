/// <summary>Floors of tower events.</summary>
public sealed class MasterTower : MasterBase<MasterTower.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id, event_id, area;

        public int MasterId => id;
    }

    /// <summary>The area of a tower event, -1 if it has none.</summary>
    public int GetAreaId(int event_id) => First(event_id, static (row, ev) => row.event_id == ev)?.area ?? -1;

    internal int? GetEventId(int area) => First(area, static (row, area) => row.area == area)?.event_id;
}
