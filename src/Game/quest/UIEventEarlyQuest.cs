using Main = AeId.EventMonthlyQuest1;

/// <summary>The quests of an early-month event, or its bosses.</summary>
public sealed class UIEventEarlyQuest : UIEventQuest
{
    protected override int EventId => UserData.Event.EarlyEventId;

    protected override Id.Ae Animation => Id.Ae.EventMonthlyQuest1;

    protected override Home.SubScene Exchange => Home.SubScene.EarlyEventExchange;

    protected override string ListName => "EventEarlyQuestList";

    protected override int Area => Event.Areas[UserData.Event.EarlyIsBoss ? 1 : 0];

    private protected override Layers Common { get; } = new(
        Main.StoryButton, Main.EventOfficeButton, Main.MissionButton, Main.HelpButton, Main.TextPeriod,
        Main.EventItem2, Main.TextReinforceItemNum2, Main.EventItem3, Main.TextConsumptionNum1, [Main.CampaignIcon1, Main.CampaignIcon2, Main.CampaignIcon3]);

    private protected override ListLayers List { get; } = new(
        Main.ScrollArea, Main.NewStageSheet, Main.ScrollBarArea, Main.ScrollMask, Main.TextPassession, Main.TextConsumption1);

    private protected override (Id.SYSTEM_TEXT Title, Id.SYSTEM_TEXT Text) Opening
        => (Id.SYSTEM_TEXT.EVENT_EARLY_OPEN_BOSS_TITLE, Id.SYSTEM_TEXT.EVENT_EARLY_OPEN_BOSS_MSG);

    protected override void Setup()
    {
        var is_boss = UserData.Event.EarlyIsBoss;
        (ae_[Main.QuestButton].Visible, ae_[Main.BossButton].Visible) = (is_boss, !is_boss);
        ae_[Main.BossTag].Visible = is_boss;
        ae_[Main.TextBossSubjugation].String = is_boss ? GetBossText(Area) : "";
        base.Setup();
    }

    protected override bool TapOwn()
    {
        if (!ae_[UserData.Event.EarlyIsBoss ? Main.QuestButton : Main.BossButton].Tap)
        {
            return false;
        }
        Sound.Se.Play(Id.Se.SE_002_Decision);
        UserData.Event.EarlyIsBoss = !UserData.Event.EarlyIsBoss;
        Setup();
        return true;
    }
}
