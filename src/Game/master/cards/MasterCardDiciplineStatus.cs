/// <summary>Whole bonus of a card's discipline stage.</summary>
public sealed class MasterCardDiciplineStatus : MasterPairs<MasterCardDiciplineStatus.Items>
{
    public sealed class Items : IMasterPair
    {
        public int id, card_id, dicipline, hp, atk, skill_atk, def, skill_def;

        public int MasterId => id;

        public (int, int) Pair => (card_id, dicipline);
    }

    /// <summary>The bonus of a card's stage; the table's first row where it has none.</summary>
    public Items this[int card_id, int dicipline] => Find(card_id, dicipline) ?? Values[0];
}
