using QxUtil;
using Cell = AeId.CampaignSheet;
using Screen = AeId.Campaign;

/// <summary>The campaigns that run now, each with a jump to where it counts.</summary>
public sealed class UICampaign : UITitledList
{
    public override void Load()
    {
        base.Load();
        atlas_ = Borrow(Id.Atlas.Campaign);
        ae_ = Part(Id.Ae.Campaign);
        ae_title_ = TitlePart(Id.Ae.CampaignTitle, AeId.CampaignTitle.BackButton);
        scroll_ = List<AeScrollView>("CampaignList");
    }

    public override void Init()
    {
        scroll_.Init(ae_, Screen.ScrollArea, Screen.ScrollBarArea, Screen.CampaignSheet, Id.Ae.CampaignSheet, [atlas_]);
        scroll_.HasPlaces = true;
    }

    public override void DispIn()
    {
        base.DispIn();
        Fill(MasterData.Campaign.GetEnableCampaignList().Select(static campaign => new CampaignElement(campaign)));
    }

    protected override void Leave() => GoBack(Id.Se.SE_002_Decision);

    protected override void UpdateUI()
    {
        var tapped = scroll_.FindTap() as CampaignElement;
        if (tapped is { Campaign.IsRunning: false })
        {
            Refuse(Id.SYSTEM_TEXT.COM_EVENT_END);       // since the list was opened
        }
        else if (tapped is { Campaign: var campaign })
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            GameUtil.ExecuteFunc((Id.FUNCTION_TYPE)campaign.func_type, campaign.func_value, campaign.func_prm, null, "");
        }
    }

    private sealed class CampaignElement(MasterCampaign.Items campaign) : ElementBase
    {
        public MasterCampaign.Items Campaign => campaign;

        public override bool Tap => Ready && Ae[Cell.BtnMove].Tap;

        public override void Apply(AeScrollElement ae_elm)
        {
            base.Apply(ae_elm);
            IconUtil.IconTaskSet(Ae[Cell.Icon], Loader.Atlas.LoadAsync(campaign.icon), false);
            Ae[Cell.TextTitle].String = campaign.caption;
            Ae[Cell.TextCampaign].String = campaign.name;
            Ae[Cell.TextDetail].String = campaign.text;
            CountDown(Cell.TextPeriod, MasterData.EventSchedule[campaign.schedule_id].Finish);
        }
    }
}
