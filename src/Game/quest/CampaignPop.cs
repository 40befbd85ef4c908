using static AeId.DialogDitail3;

/// <summary>What a campaign does, and how long it still runs.</summary>
public sealed class CampaignPop : NormalTapPop
{
    private readonly int campaign_id_;
    private readonly Qx.AePlayer ae_icon_;
    private GameUtil.RemainTime? remain_time_;

    private CampaignPop(int campaign_id, Action? end_action)
        : base(end_action, Id.Ae.DialogDitail3)
    {
        campaign_id_ = campaign_id;
        ae_icon_ = Part(Id.Ae.IconCampaign144, Borrow(Id.Atlas.Icon));
    }

    public static CampaignPop Open(int campaign_id, Action? end_action) => new(campaign_id, end_action);

    public override void Update()
    {
        base.Update();
        remain_time_?.Update();
    }

    public override void Delete()
    {
        remain_time_ = null;
        base.Delete();
    }

    protected override void DispIn()
    {
        if (!MasterData.Campaign.ContainsKey(campaign_id_))
        {
            return;
        }
        var campaign = MasterData.Campaign[campaign_id_];
        SetIcon(ae_, Icon, ae_icon_);
        IconUtil.IconTaskSet(ae_icon_[AeId.IconCampaign144.Icon], Loader.Atlas.LoadAsync(campaign.icon), false);
        ae_icon_[AeId.IconCampaign144.TextLimit].String = "";
        if (MasterData.EventSchedule.ContainsKey(campaign.schedule_id))
        {
            remain_time_ = new(MasterData.EventSchedule[campaign.schedule_id].Finish, text => ae_icon_[AeId.IconCampaign144.TextLimit].String = text);
        }
        ae_[TextCampaign].String = campaign.name;
        ae_[TextTitle].String = campaign.caption;
        ae_[TextInfo].String = campaign.text;
    }
}
