/// <summary>Opponents played by the computer, the weakest first. Each holds a span of ranks.</summary>
public sealed class MasterPvpNpc : MasterBase<MasterPvpNpc.Items>
{
    /// <summary>Spans that share what a season gives at its end.</summary>
    public const int BAND = 3;

    /// <summary>Whom the computer has at a rank.</summary>
    public Items At(int rank) => First(rank, static (row, rank) => row.rank_top <= rank && rank <= row.rank_bottom)!;

    public sealed class Items : IMasterItem
    {
        public int id;
        public int level;    // 0: the player's own
        public int team, rank_top, rank_bottom;

        public int MasterId => id;
    }
}
