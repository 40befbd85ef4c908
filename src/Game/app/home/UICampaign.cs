using QxUtil;
using Sheet = AeId.CampaignSheet;

/// <summary>The campaigns that run now, each with a jump to where it counts.</summary>
public sealed class UICampaign : UITitledList
{
    private const int ROWS = 4;

    private State state_;

    private enum State
    {
        None,       // a campaign's jump is on its way
        Start,      // the cells are still loading
        Main,
    }

    public override void Load()
    {
        base.Load();
        atlas_ = Loader.Atlas.LoadAsync(Id.Atlas.Campaign);
        ae_ = Loader.AePlayer.LoadAsync(Id.Ae.Campaign, atlas_);
        ae_title_ = Loader.AePlayer.LoadAsync(Id.Ae.CampaignTitle, atlas_);
        scroll_ = ScrollList.Get<AeScrollView>("CampaignList", "CanvasFit");
    }

    public override void Init()
    {
        ae_!.UpdatePos();
        var size = ae_[AeId.Campaign.CampaignSheet];
        scroll_!.Init(ae_, AeId.Campaign.ScrollArea, Id.Ae.CampaignSheet, atlas_!, size.W, size.H, ROWS, 1, AeId.Campaign.ScrollBarArea);
    }

    public override void DispIn()
    {
        base.DispIn();
        scroll_!.Clear();
        foreach (var campaign in MasterData.Campaign.GetEnableCampaignList())
        {
            scroll_.Add(new CampaignElement(campaign));
        }
        scroll_.ApplyData();
        scroll_.SetScrollPosition(0, false);
        state_ = State.Start;
    }

    protected override void UpdateUI()
    {
        switch (state_)
        {
            case State.Start when scroll_!.Ready:
                scroll_.Visible = true;
                scroll_.UpdateScrollPosition();
                scroll_.ApplyData();
                state_ = State.Main;
                break;
            case State.Main when ae_title_![AeId.CampaignTitle.BackButton].Tap:
                Sound.Se.Play(Id.Se.SE_002_Decision);
                Qx.SceneManager.BaseScene.Back();
                break;
            case State.Main when scroll_!.FindTap() is CampaignElement { Campaign: var campaign }:
                Sound.Se.Play(Id.Se.SE_002_Decision);
                state_ = State.None;
                GameUtil.ExecuteFunc((Id.FUNCTION_TYPE)campaign.func_type, campaign.func_value, campaign.func_prm, () => state_ = State.Main, "");
                break;
        }
        scroll_!.UpdateMain();
    }

    private sealed class CampaignElement : ElementBase
    {
        private readonly GameUtil.RemainTime? remain_time_;
        private string period_ = "";

        public CampaignElement(MasterCampaign.Items campaign)
        {
            Campaign = campaign;
            if (MasterData.EventSchedule.ContainsKey(campaign.schedule_id))
            {
                remain_time_ = new GameUtil.RemainTime(MasterData.EventSchedule[campaign.schedule_id].Finish, text =>
                {
                    period_ = text;
                    ShowPeriod();
                });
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
            ShowPeriod();       // the cell may show another campaign's
        }

        public override void UpdateMain() => remain_time_?.Update();

        private void ShowPeriod()
        {
            if (Ready)
            {
                Ae[Sheet.TextPeriod].String = period_;
            }
        }
    }
}
