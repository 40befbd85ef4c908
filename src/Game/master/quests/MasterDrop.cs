/// <summary>What quests give.</summary>
public sealed class MasterDrop : MasterBase<MasterDrop.Items>
{
    public sealed class Items : MasterRow, IMasterItem
    {
        public int id, quest_id, wave;
        public Id.ITEM_TYPES item_type_id;
        public int item_id, quantity;
        public float percent;
        public int is_rare, group, priority;

        public int MasterId => id;

        /// <summary>The chance now, in percent.</summary>
        public float Chance => is_rare == 1 ? percent * Tables.Campaign.GetMagQuest(Id.CAMPAIGN_TYPES.RARE_DROP, quest_id) : percent;

        /// <summary>How much falls now.</summary>
        public int Amount => Tables.Quest[quest_id].Scaled(Id.CAMPAIGN_TYPES.DROP_QUANTITY, quantity);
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
