using Main = AeId.EventMonthly1;

/// <summary>The top of an early-month event: quests, bosses and the lucky board.</summary>
public sealed class UIEventEarlyTop : UIEventTop
{
    protected override int EventId => UserData.Event.EarlyEventId;

    protected override Id.Ae Animation => Id.Ae.EventMonthly1;

    protected override Home.SubScene Screen => Home.SubScene.EarlyEventTop;

    protected override Home.SubScene Exchange => Home.SubScene.EarlyEventExchange;

    protected override Id.FLAGS Tutorial => Id.FLAGS.TUTORIAL_EV_EARLY;

    protected override DateTime UpdateTime
    {
        get => UserData.Event.EarlyUpdateTime;
        set => UserData.Event.EarlyUpdateTime = value;
    }

    private protected override Layers Common { get; } = new(
        Main.StoryButton, Main.ExchangeButton, Main.MissionButton, Main.HelpButton, Main.TextPeriod,
        Main.EventItemIcon, Main.TextEventItem, Main.BossTicketIcon, Main.TextBossTicket, [Main.CampaignIcon1, Main.CampaignIcon2, Main.CampaignIcon3]);

    private protected override TopLayers Top { get; } = new(Main.Telop, Main.TextOfficeTerm, Main.OfficeTag);

    private protected override Way[] Ways { get; } =
    [
        new(Main.QuestButton, Main.QuestButtonHold, static () => GoToQuests(false)),
        new(Main.BossButton, Main.BossButtonHold, static () => GoToQuests(true)),
    ];

    protected override void Setup()
    {
        base.Setup();
        ae_[Main.TextBossSubjugation].String = GetBossText(Event.Areas[1]);
    }

    private static void GoToQuests(bool is_boss)
    {
        UserData.Event.EarlyIsBoss = is_boss;
        Go(Home.SubScene.EarlyEventQuest);
    }
}
