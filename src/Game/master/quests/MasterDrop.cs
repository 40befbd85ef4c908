/// <summary>What quests give.</summary>
public sealed class MasterDrop : MasterBase<MasterDrop.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id, quest_id, wave;
        public Id.ITEM_TYPES item_type_id;
        public int item_id, quantity;
        public float percent;
        public int is_rare, group, priority;

        public int MasterId => id;
    }

    public List<Items> GetDropList(int quest_id) => [.. All(quest_id, static (row, quest) => row.quest_id == quest)];

    /// <summary>What a quest gives most seldom.</summary>
    public Items? GetRareDropItem(int quest_id)
    {
        Items? rare = null;
        foreach (var row in Values)
        {
            if (row.quest_id == quest_id && (rare == null || (row.percent, row.id).CompareTo((rare.percent, rare.id)) < 0))
            {
                rare = row;
            }
        }
        return rare;
    }
}
