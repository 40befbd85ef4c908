/// <summary>Banners of the home screen with the jump they make.</summary>
public sealed class MasterHomeBanner : MasterBase<MasterHomeBanner.Items>
{
    public sealed class Items : MasterRow, IMasterItem
    {
        public int id, sort_id, banner_id, function_type;
        public string value = "";
        public int opt;
        public string opt_str = "";
        public int schedule_id, is_ev;

        public int MasterId => id;

        public Id.Atlas Banner => Tables.Icon[banner_id].icon;

        public bool IsActive => Tables.EventSchedule.IsActive(schedule_id);
    }
}
