/// <summary>What an expedition passes through.</summary>
public sealed class MasterTreasureHuntCard : MasterBase<MasterTreasureHuntCard.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id, treasure_hunt_id, sort_id;
        public Id.TREASURE_HUNT_CARD_TYPE card_type;
        public int reduce;
        /// <summary>
        /// MasterTreasureHunt sums this over a hunt's cards to get its whole duration.
        /// </summary>
        public int time;    // minutes
        public int card_group, search, explore, combat, only_drop;

        public int MasterId => id;
    }

    /// <summary>
    /// Each call builds a new list, which the hunt's row then keeps. Rows aren't ordered by sort_id
    /// here.
    /// </summary>
    internal List<Items> GetCards(int treasure_hunt_id) => [.. All(treasure_hunt_id, static (row, hunt) => row.treasure_hunt_id == hunt)];
}
