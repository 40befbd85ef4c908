/// <summary>What can be drawn.</summary>
public sealed class MasterRandomItemTable : MasterBase<MasterRandomItemTable.Items>
{
    public sealed class Items : IMasterItem
    {
        /// <summary>
        /// Rows with the same random_item_id are what one random item can become; treasure hunts
        /// list them as rewards.
        /// </summary>
        public int id, random_item_id, weight, item_type_id, item_id, quantity;

        public int MasterId => id;
    }
}
