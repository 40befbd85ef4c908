/// <summary>Opponents played by the computer.</summary>
public sealed class MasterPvpNpc : MasterBase<MasterPvpNpc.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id;
        public int level;    // 0: the player's own
        public int team, rank_top, rank_bottom;

        public int MasterId => id;
    }
}
