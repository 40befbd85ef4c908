/// <summary>Opponents played by the computer. Those who are equally strong share a span of ranks.</summary>
public sealed class MasterPvpNpc : MasterBase<MasterPvpNpc.Items>
{
    /// <summary>Spans that share what a season gives at its end.</summary>
    public const int BAND = 3;

    /// <summary>One of each span, the weakest first.</summary>
    public Items[] Spans => [.. Values.DistinctBy(static row => row.rank_top).OrderByDescending(static row => row.rank_top)];

    /// <summary>Whom the computer has at a rank, always.</summary>
    public Items At(int rank)
    {
        Items[] equals = [.. Values.Where(row => row.rank_top <= rank && rank <= row.rank_bottom)];
        return equals[rank % equals.Length];
    }

    public sealed class Items : IMasterItem
    {
        public int id;
        public int level;    // 0: the player's own
        public int team, rank_top, rank_bottom;

        public int MasterId => id;
    }
}
