/// <summary>Whole bonus of a card's trust level.</summary>
public sealed class MasterTrustStatus : MasterPairs<MasterTrustStatus.Items>
{
    public sealed class Items : IMasterPair
    {
        public int id, card_id, trust, hp, atk, skill_atk, def, skill_def;

        public int MasterId => id;

        public (int, int) Pair => (card_id, trust);
    }

    /// <summary>The bonus of a card's trust level; the table's first row where it has none.</summary>
    public Items this[int card_id, int trust] => Find(card_id, trust) ?? Values[0];
}
