using static Home.SubScene;

namespace Tests.Hub;

/// <summary>Roads through the screens of the monthly events, by taps.</summary>
[Collection("Host")]
public sealed class EventRoadTests() : RoadTest(Menu)
{
    private const int KITES = 611;
    private const int FIREFLIES = 621;      // follows the kites, whose board is still open
    private const int BALLOON = 411;
    private const int COST = 20;            // balloons for a panel
    private const int DEW = 414;

    [Fact]
    public void An_event_leads_from_its_banner_to_its_quests_and_its_story_is_offered_once()
    {
        Open(EventList);
        game_.TapEntry("EventQuestList", 0);
        game_.Arrive(EarlyEventTop);
        var story = MasterData.NovelStories.GetStoryIdByEvent(UserData.Event.EarlyEventId);
        Assert.Contains(MasterData.NovelStories[story].name, game_.Answer(0), StringComparison.Ordinal);
        game_.Settle();
        game_.CloseAll();       // the guide

        Open(EarlyEventTop);
        Assert.False(Popup.System.Active);
        game_.TapUntil("EventMonthly1", "QuestButton", static () => Home.GetCurrentSubScene() == EarlyEventQuest);
        game_.Arrive(EarlyEventQuest);
        game_.Settle();
        var last = QxUtil.ScrollList.Get<QxUtil.AeScrollView>("EventEarlyQuestList", "CanvasFit").ElmList.Count - 1;
        game_.TapEntry("EventEarlyQuestList", last);        // the first quest, the only open one: the list has gone to it
        game_.Arrive(StageDetail);
        Assert.Equal((1611101, EarlyEventQuest), (UserData.Quest.QuestId, Home.StartSubScene));
    }

    [Fact]
    public void After_an_event_its_quests_are_closed_and_its_board_is_not()
    {
        game_.Wait(days: 5);
        UserData.Event.EarlyEventId = KITES;
        Open(EarlyEventTop);
        game_.CloseAll();
        game_.Tap("EventMonthly1", "QuestButton");
        game_.Tap("EventMonthly1", "BossButton");
        game_.Settle();
        Assert.Equal(EarlyEventTop, Home.GetCurrentSubScene());

        game_.TapUntil("EventMonthly1", "ExchangeButton", static () => Home.GetCurrentSubScene() == EarlyEventExchange);
    }

    [Fact]
    public void Bosses_that_appear_are_announced_by_their_own_event()
    {
        game_.Win(1611101);
        game_.Win(1611102);
        game_.Win(1611103);
        UserData.Event.MidEventId = FIREFLIES;
        Open(MidEventQuest);
        Assert.False(Popup.System.Active);

        UserData.Event.EarlyEventId = KITES;
        Open(EarlyEventQuest);
        Assert.True(Popup.System.Active);
        game_.CloseAll();
        game_.Tap("EventMonthlyQuest1", "BossButton");
        game_.Settle();
        Assert.True(UserData.Event.EarlyIsBoss);
        Assert.False(Popup.System.Active);
    }

    [Fact]
    public void Lots_are_turned_under_a_finger_and_a_finished_set_makes_way_for_the_next()
    {
        const int held = COST * 102;
        Hold(BALLOON, held);
        UserData.Event.EarlyEventId = KITES;
        Open(EarlyEventExchange);
        var (x, y) = TestHost.Find("EventExchange", "ItemIcon10");      // the first of the second row
        host_.Touch(Engine.TouchPhase.BEGAN, x, y);
        for (var end = x + 120; x < end; x += 10)
        {
            host_.Step();
            host_.Touch(Engine.TouchPhase.MOVED, x, y);
        }
        host_.Step(2);
        host_.Touch(Engine.TouchPhase.ENDED, x, y);
        host_.Step(2);
        game_.Settle();
        Assert.Equal([5, 6], UserData.Event.EventEarly[KITES].GetRewardList(0).Where(static cell => cell.IsOpen).Select(static cell => cell.Num));
        Assert.Equal(held - 2 * COST, UserData.Item.GetQuantity(BALLOON));
        game_.CloseAll();

        for (var sheet = 1; sheet <= 4; sheet++)
        {
            game_.Tap("EventExchange", $"SheetButton{sheet}");
            game_.Tap("EventExchange", "AllRcvButton");
            game_.StepUntil(static () => Popup.System.Active);
            game_.CloseAll();       // "no" to an early leave; after the last lot the next set comes by itself
        }
        Assert.Equal((2, 2 * COST), (UserData.Event.EventEarly[KITES].DispSetNo, UserData.Item.GetQuantity(BALLOON)));

        game_.Tap("EventExchange", "NextSetButton");
        game_.Settle();
        Assert.False(Popup.System.Active);      // nothing found yet
    }

    [Fact]
    public void Power_ups_work_in_the_battles_of_their_event_only()
    {
        game_.Wait(days: 5);
        Hold(DEW, 5 + 8);
        UserData.Event.MidEventId = FIREFLIES;
        UserData.Quest.QuestId = 1621101;
        var card = UserData.Card.GetByCardId(UserData.Player.HomeCard)!;
        var (attack, hp) = (card.Atk, card.Hp);
        Open(MidEventStrength);
        foreach (var button in (string[])["StrengthenButton1", "StrengthenButton2", "StrengthenButton2"])       // the third can't be paid
        {
            game_.Tap("EventReinforced", button);
            game_.Settle();
        }
        Assert.Equal((attack + 20, hp + 300, 0), (card.Atk, card.Hp, UserData.Item.GetQuantity(DEW)));

        UserData.Quest.QuestId = 1100101;
        Assert.Equal((attack, hp), (card.Atk, card.Hp));
    }

    [Fact]
    public void Tabs_lead_on_wherever_the_hub_began()
    {
        game_.Tap("HomeFooter", "QuestButton");
        game_.Arrive(Quest);
    }

    private void Hold(int item, int quantity) => UserData.Item.SetData(game_.Ask(new Network.DebugApiItemChange(item, quantity)).Result.item);
}
