/// <summary>Banners of the home screen with the jump they make.</summary>
public sealed class MasterHomeBanner : MasterBase<MasterHomeBanner.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id, sort_id, banner_id, function_type;
        public string value = "";
        public int opt;
        public string opt_str = "";
        public int schedule_id, is_ev;

        public int MasterId => id;

        public Id.Atlas Banner => MasterData.Icon[banner_id].icon;

        public bool IsActive => MasterData.EventSchedule.IsActive(schedule_id);
    }

    protected override Items[] Master => MasterData.Datas!.HomeBanner;
}
