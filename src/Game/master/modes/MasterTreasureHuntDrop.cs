/// <summary>What an expedition can give.</summary>
public sealed class MasterTreasureHuntDrop : MasterBase<MasterTreasureHuntDrop.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id, treasure_hunt_id, card_group, is_main, is_rare, rate, rate_base, item_type_id, quantity;
        public int item_id;

        public int MasterId => id;
    }

    /// <summary>Rewards of a hunt, with what can be drawn in place of a random item. The first of a kind and id stays.</summary>
    internal List<MasterTreasureHunt.Reward> GetRewards(int treasure_hunt_id, int is_main)
    {
        // The hunt's row keeps this list and hands it out again, so changing it later would change
        // what is shown.
        var rewards = new List<MasterTreasureHunt.Reward>();
        foreach (var drop in Values)
        {
            // is_main splits the rows into two separate lists: 1 for the main rewards, 0 for the
            // others.
            if (drop.treasure_hunt_id != treasure_hunt_id || drop.is_main != is_main)
            {
                continue;
            }
            if (drop.item_type_id != (int)Id.ITEM_TYPES.RANDOM_ITEM)
            {
                Add(drop.item_type_id, drop.item_id, drop.quantity);
                continue;
            }
            // A random item is replaced by its candidates, with their own quantities; the quantity
            // of the drop itself isn't used.
            foreach (var draw in Tables.RandomItemTable.Values)
            {
                if (draw.random_item_id == drop.item_id)
                {
                    Add(draw.item_type_id, draw.item_id, draw.quantity);
                }
            }
        }
        return rewards;

        void Add(int type, int id, int quantity)
        {
            // Quantity isn't compared: after 5 of an item, a row with 10 of the same item is
            // dropped and 5 stays.
            if (!rewards.Exists(reward => reward.Type == type && reward.Id == id))
            {
                rewards.Add(new MasterTreasureHunt.Reward(type, id, quantity));
            }
        }
    }
}
