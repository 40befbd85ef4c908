using QxUtil;
using Screen = AeId.Campaign;
using Sheet = AeId.CampaignSheet;

/// <summary>The campaigns that run now, each with a jump to where it counts.</summary>
public sealed class UICampaign : UITitledList
{
    public override void Load()
    {
        base.Load();
        atlas_ = Borrow(Id.Atlas.Campaign);
        ae_ = Part(Id.Ae.Campaign);
        ae_title_ = Part(Id.Ae.CampaignTitle);
        scroll_ = List<AeScrollView>("CampaignList");
    }

    public override void Init() => scroll_.Init(ae_, Screen.ScrollArea, Screen.ScrollBarArea, Screen.CampaignSheet, Id.Ae.CampaignSheet, [atlas_]);

    public override void DispIn()
    {
        base.DispIn();
        Fill(MasterData.Campaign.GetEnableCampaignList().Select(static campaign => new CampaignElement(campaign)));
    }

    protected override void UpdateUI()
    {
        if (ae_title_[AeId.CampaignTitle.BackButton].Tap)
        {
            GoBack();
        }
        else if (scroll_.FindTap() is CampaignElement { Campaign: var campaign })
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            GameUtil.ExecuteFunc((Id.FUNCTION_TYPE)campaign.func_type, campaign.func_value, campaign.func_prm, null, "");
        }
    }

    private sealed class CampaignElement : ElementBase
    {
        private readonly GameUtil.RemainTime? remain_time_;

        public CampaignElement(MasterCampaign.Items campaign)
        {
            Campaign = campaign;
            if (MasterData.EventSchedule.ContainsKey(campaign.schedule_id))
            {
                remain_time_ = new GameUtil.RemainTime(MasterData.EventSchedule[campaign.schedule_id].Finish, text => Ae[Sheet.TextPeriod].String = text);
            }
        }

        public MasterCampaign.Items Campaign { get; }

        public override bool Tap => Ready && Ae[Sheet.BtnMove].Tap;

        public override void Apply(AeScrollElement ae_elm)
        {
            base.Apply(ae_elm);
            IconUtil.IconTaskSet(Ae[Sheet.Icon], Loader.Atlas.LoadAsync(Campaign.icon), false);
            Ae[Sheet.TextTitle].String = Campaign.caption;
            Ae[Sheet.TextCampaign].String = Campaign.name;
            Ae[Sheet.TextDetail].String = Campaign.text;
            Ae[Sheet.TextPeriod].String = "";
            remain_time_?.Tell();
        }

        public override void UpdateMain()
        {
            if (Ready)
            {
                remain_time_?.Update();
            }
        }
    }
}
