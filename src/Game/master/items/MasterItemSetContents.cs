/// <summary>Rewards inside an item set.</summary>
public sealed class MasterItemSetContents : MasterBase<MasterItemSetContents.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id, item_set_id, item_type_id, item_id, quantity;

        public int MasterId => id;
    }

    public Items[] GetItemSets(int item_set_id) => [.. Values.Where(row => row.item_set_id == item_set_id).OrderBy(row => row.id)];
}
