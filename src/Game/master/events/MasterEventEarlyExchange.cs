/// <summary>Rewards behind the cells of a sheet.</summary>
public sealed class MasterEventEarlyExchange : MasterBase<MasterEventEarlyExchange.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id, event_id, set_no;
        public int box_cnt;    // cells with this reward
        public int rare;
        public Id.ITEM_TYPES item_type_id;
        public int item_id, quantity;

        public int MasterId => id;
    }

    public Items[] GetRewards(int ev_id, int set_no) => [.. Values.Where(row => row.event_id == ev_id && row.set_no == set_no).OrderBy(static row => row.id)];

    /// <summary>How many cells of a sheet hold a rare reward (atari), or an ordinary one.</summary>
    public int GetRewardNum(int ev_id, int set_no, bool atari)
    {
        var cells = 0;
        foreach (var row in Values)
        {
            if (row.event_id == ev_id && row.set_no == set_no && row.rare == (atari ? 1 : 0))
            {
                cells += row.box_cnt;
            }
        }
        return cells;
    }
}
