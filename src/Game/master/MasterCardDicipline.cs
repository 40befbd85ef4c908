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
    }

    protected override Items[] Master => MasterData.Datas!.CardDicipline;
}
