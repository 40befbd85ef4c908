/// <summary>Floors of tower events.</summary>
public sealed class MasterTower : MasterBase<MasterTower.Items>
{
    public sealed class Items : IMasterItem
    {
        /// <summary>
        /// Ties an event to an area; id is the row's own key and stands for neither.
        /// </summary>
        public int id, event_id, area;

        public int MasterId => id;
    }

    protected override Items[] Master => MasterData.Datas!.Tower;
}
