/// <summary>Contents of the offers.</summary>
public sealed class MasterPayShopItem : MasterBase<MasterPayShopItem.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id, pay_shop_id, is_present;
        public string present_text = "";
        public int present_limit, item_type_id, item_id, quantity;

        public int MasterId => id;
    }
}
