/// <summary>Offers for real money.</summary>
public sealed class MasterPayShop : MasterBase<MasterPayShop.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id;
        public string name = "";
        public int sort_id, tab_id;
        public string text = "", items_text = "";
        public string total_text = "";    // {0} the time, {1} the purchases left
        public int price, web_view;
        public string product_id = "";
        public int icon;    // the atlas itself, no MasterIcon
        public bool is_recommend;
        public int schedule_id, limit_id, lv_min, lv_max, count_limit, reset_type, reset_timing, subsc_day;
        public int subsc_buy;

        public int MasterId => id;
    }
}
