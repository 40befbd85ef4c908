/// <summary>What an expedition can give.</summary>
public sealed class MasterTreasureHuntDrop : MasterBase<MasterTreasureHuntDrop.Items>
{
    public sealed class Items : IMasterItem
    {
        /// <summary>
        /// Several rows can share one treasure_hunt_id, so an expedition's drops are found by that
        /// column, not by id.
        /// </summary>
        public int id, treasure_hunt_id, card_group, is_main, is_rare, rate, rate_base, item_type_id, quantity;
        public int item_id;

        public int MasterId => id;
    }

    protected override Items[] Master => MasterData.Datas!.TreasureHuntDrop;
}
