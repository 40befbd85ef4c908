using Content;
using static Home.SubScene;

namespace Tests.Hub;

/// <summary>Roads through the screens of the monthly events, by taps.</summary>
[Collection("Host")]
public sealed class EventRoadTests : IDisposable
{
    private const int FIREFLIES = 621;
    private const int LANTERNS = 631;       // over, its board is still open

    private static readonly Lazy<string> content_ = new(static () => ContentMaker.Make());

    private readonly TestHost host_ = TestHost.Open(320, 180);
    private readonly LiveGame game_;

    public EventRoadTests()
    {
        game_ = new LiveGame(host_, content_.Value, english: false);
        game_.EnterHome(Menu);
        game_.Settle();
    }

    public void Dispose()
    {
        game_.Dispose();
        host_.Dispose();
    }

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
        UserData.Event.EarlyEventId = LANTERNS;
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
        UserData.Event.MidEventId = FIREFLIES;
        Open(MidEventQuest);
        Assert.False(Popup.System.Active);

        UserData.Event.EarlyEventId = 611;
        Open(EarlyEventQuest);
        Assert.True(Popup.System.Active);
        game_.CloseAll();
        game_.Tap("EventMonthlyQuest1", "BossButton");
        game_.Settle();
        Assert.True(UserData.Event.EarlyIsBoss);
        Assert.False(Popup.System.Active);
    }

    private void Open(Home.SubScene screen)
    {
        game_.Open(screen);
        game_.Settle();
    }
}
