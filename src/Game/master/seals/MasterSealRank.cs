/// <summary>What the next star rank of a seal costs, and its level cap.</summary>
public sealed class MasterSealRank : MasterBase<MasterSealRank.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id, rank_up_type, rank, seal_count, credit, lv_max;

        public int MasterId => id;
    }

    /// <summary>The cost and level cap of a star rank, none past the last one.</summary>
    public Items? this[int type, int rank] =>
        First((type, rank), static (row, key) => row.rank_up_type == key.type && row.rank == key.rank);
}
