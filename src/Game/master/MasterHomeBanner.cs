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
    }

    protected override Items[] Master => MasterData.Datas!.HomeBanner;
}
