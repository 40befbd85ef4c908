/// <summary>Products of the shops for the game's own currencies.</summary>
public sealed class MasterShop : MasterBase<MasterShop.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id;
        public string name = "";
        public int sort_id, tab_id, web_view, currency_type, price, item_type_id, item_id, quantity, schedule_id;
        public int limit_id;    // below 1 is none
        public int count_limit;    // 0 is none
        public int reset_type, reset_timing;
        public int random_group;    // not 0: part of a line-up that the server draws
        public int rondom_weight, is_recommend;

        public int MasterId => id;
    }
}
