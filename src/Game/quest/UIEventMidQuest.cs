using Main = AeId.EventMonthlyQuest2;

/// <summary>The quests of a mid-month event.</summary>
public sealed class UIEventMidQuest : UIEventQuest
{
    protected override int EventId => UserData.Event.MidEventId;

    protected override Id.Ae Animation => Id.Ae.EventMonthlyQuest2;

    protected override Home.SubScene Exchange => Home.SubScene.ShopEvent;

    protected override string ListName => "EventMidQuestList";

    private protected override Layers Common { get; } = new(
        Main.StoryButton, Main.EventOfficeButton, Main.MissionButton, Main.HelpButton, Main.TextPeriod,
        Main.EventItem3, Main.TextConsumptionNum1, Main.EventItem2, Main.TextReinforceItemNum2, [Main.CampaignIcon1, Main.CampaignIcon2, Main.CampaignIcon3]);

    private protected override ListLayers List { get; } = new(
        Main.ScrollArea, Main.NewStageSheet, Main.ScrollBarArea, Main.ScrollMask, Main.TextConsumption1, Main.TextPassession);

    private protected override (Id.SYSTEM_TEXT Title, Id.SYSTEM_TEXT Text) Opening
        => (Id.SYSTEM_TEXT.EVENT_MID_OPEN_EX_TITLE, Id.SYSTEM_TEXT.EVENT_MID_OPEN_EX_MSG);

    protected override bool TapOwn()
    {
        if (!ae_[Main.ReinforcedButton].Tap)
        {
            return false;
        }
        Go(Home.SubScene.MidEventStrength);
        return true;
    }
}
