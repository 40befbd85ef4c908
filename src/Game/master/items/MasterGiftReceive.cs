/// <summary>What the buyer of a club gift gets.</summary>
public sealed class MasterGiftReceive : MasterBase<MasterGiftReceive.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id, gift_id, sort_id, item_type_id, item_id, quantity, is_present;
        public string present_text = "";
        public int present_limit;

        public int MasterId => id;
    }

    public List<Items> GetByGiftId(int gift_id) => [.. All(gift_id, static (row, gift) => row.gift_id == gift)];
}
