/// <summary>What the next star rank of a card costs.</summary>
public sealed class MasterCardRank : MasterBase<MasterCardRank.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id, rank_up_type, rank, piece_count, credit;

        public int MasterId => id;
    }

    /// <summary>The cost of reaching a star rank, none past the last one.</summary>
    public Items? this[int type, int rank] =>
        First((type, rank), static (row, key) => row.rank_up_type == key.type && row.rank == key.rank);
}
