using Main = AeId.EventMonthly2;

/// <summary>The top of a mid-month event: quests, power-ups and the event shop.</summary>
public sealed class UIEventMidTop : UIEventTop
{
    protected override int EventId => UserData.Event.MidEventId;

    protected override Id.Ae Animation => Id.Ae.EventMonthly2;

    protected override Home.SubScene Screen => Home.SubScene.MidEventTop;

    protected override Home.SubScene Exchange => Home.SubScene.ShopEvent;

    protected override Id.FLAGS Tutorial => Id.FLAGS.TUTORIAL_EV_MID;

    protected override DateTime UpdateTime
    {
        get => UserData.Event.MidUpdateTime;
        set => UserData.Event.MidUpdateTime = value;
    }

    private protected override Layers Common { get; } = new(
        Main.StoryButton, Main.ExchangeButton, Main.MissionButton, Main.HelpButton, Main.TextPeriod,
        Main.EventItemIcon, Main.TextEventItem, Main.BossTicketIcon, Main.TextBossTicket, [Main.CampaignIcon1, Main.CampaignIcon2, Main.CampaignIcon3]);

    private protected override TopLayers Top { get; } = new(Main.Telop, Main.TextOfficeTerm, Main.OfficeTag);

    private protected override Way[] Ways { get; } =
    [
        new(Main.QuestButton, Main.QuestButtonHold, static () => Go(Home.SubScene.MidEventQuest)),
        new(Main.ReinforcedButton, Main.ReinforcedButtonHold, static () => Go(Home.SubScene.MidEventStrength)),
    ];

    protected override void Refresh(bool is_new)
    {
        UserData.Event.IsEventMidUpdate |= is_new;
        CallApi.ApiMidPowerUpList();
    }
}
