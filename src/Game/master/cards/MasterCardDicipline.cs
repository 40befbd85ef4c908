/// <summary>Materials that the next discipline stage costs.</summary>
public sealed class MasterCardDicipline : MasterBase<MasterCardDicipline.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id, dicipline_type, dicipline;
        // 0 or below is an empty place
        public int item_id1, quantity1, item_id2, quantity2, item_id3, quantity3, item_id4, quantity4, item_id5;
        public int quantity5;

        public int MasterId => id;

        public int ItemId(int index) =>
            index switch { 0 => item_id1, 1 => item_id2, 2 => item_id3, 3 => item_id4, 4 => item_id5, _ => 0 };

        public int Quantity(int index) =>
            index switch { 0 => quantity1, 1 => quantity2, 2 => quantity3, 3 => quantity4, 4 => quantity5, _ => 0 };
    }

    /// <summary>The cost of reaching a stage, none past the last one.</summary>
    public Items? this[int type, int dicipline] =>
        First((type, dicipline), static (row, key) => row.dicipline_type == key.type && row.dicipline == key.dicipline);
}
