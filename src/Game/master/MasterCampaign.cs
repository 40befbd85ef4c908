/// <summary>Bonuses that run for a time. The server applies them; the client shows the resulting numbers.</summary>
public sealed class MasterCampaign : MasterBase<MasterCampaign.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id, sort_id;
        public int schedule_id;    // unlike elsewhere 0 is never, not always
        public Id.CAMPAIGN_TYPES type;
        public float mag;
        public string name = "", caption = "", icon_caption = "", text = "";
        public Id.Atlas icon;
        public int func_type;
        public string func_value = "";
        public int func_prm;

        public int MasterId => id;
    }

    protected override Items[] Master => MasterData.Datas!.Campaign;
}
