/// <summary>Whole bonus of a seal's star rank.</summary>
public sealed class MasterSealRankStatus : MasterPairs<MasterSealRankStatus.Items>
{
    public sealed class Items : IMasterPair
    {
        public int id, seal_id, rank, hp, atk, skill_atk, def, skill_def, resist_hit, resist_slash;
        public int resist_thrust, resist_special;

        public int MasterId => id;

        public (int, int) Pair => (seal_id, rank);
    }

    /// <summary>The bonus of a seal's star rank; the table's first row where it has none.</summary>
    public Items this[int seal_id, int rank] => Find(seal_id, rank) ?? Values[0];
}
