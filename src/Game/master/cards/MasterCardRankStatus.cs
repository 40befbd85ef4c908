/// <summary>Whole bonus of a card's star rank.</summary>
public sealed class MasterCardRankStatus : MasterPairs<MasterCardRankStatus.Items>
{
    public sealed class Items : IMasterPair
    {
        public int id, card_id, rank, hp, atk, skill_atk, def, skill_def;

        public int MasterId => id;

        public (int, int) Pair => (card_id, rank);
    }

    /// <summary>The bonus of a card's star rank, if it has one.</summary>
    public Items? this[int card_id, int rank] => Find(card_id, rank);
}
