/// <summary>Exchange rates into card pieces.</summary>
public sealed class MasterPieceChange : MasterBase<MasterPieceChange.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id, use_piece;
        public int use_count;    // 0: no exchange
        public int get_count;

        public int MasterId => id;
    }
}
