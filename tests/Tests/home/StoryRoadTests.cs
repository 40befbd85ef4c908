using static Home.SubScene;

namespace Tests.Hub;

/// <summary>Roads through the lists of stories, by taps.</summary>
[Collection("Host")]
public sealed class StoryRoadTests() : RoadTest(Story)
{
    private const int TALE = 300001, NEXT_TALE = 300002;     // opened by levels
    private const int KITES = 611;


    [Fact]
    public void A_story_is_read_from_its_list_pays_and_leads_back_there()
    {
        game_.GrowUp();     // people tell their stories to those whom they trust
        Enter("CharaButton", StoryChara);
        TapEntry("StoryCharaList");
        var story = Entry("StoryCharaList").MdId;
        var record = UserData.Story[story];
        Assert.True(record.IsUnRead);
        TapEntry("StoryCharaList");
        Assert.Contains(record.Md.name, game_.Answer(0), StringComparison.Ordinal);      // not now
        host_.Step(10);
        Assert.Equal("Home", LiveGame.Scene);

        Type? last_window = null;
        TapEntry("StoryCharaList");
        game_.Answer(1);
        game_.StepUntilScene("Novel");
        game_.StepUntil(() =>
        {
            if (Qx.SceneManager.BaseScene is Novel { Player.IsWaitingForTap: true })
            {
                host_.Tap(0, 0);
            }
            else if (LiveGame.Scene == "Novel" && Popup.System.Active)
            {
                last_window = Popup.System.Top!.GetType();
                game_.WayOut.Touch();
            }
            return LiveGame.Scene == "Home";
        });
        game_.Arrive(StoryChara);
        game_.Settle();

        Assert.Equal((story, false), (Entry("StoryCharaList").MdId, UserData.Story[story].IsUnRead));
        Assert.Equal((10, typeof(DialogPresentSend)), (Kept.presents.Find(present => present.txt == record.Md.name)!.item!.qty, last_window));
        game_.Tap("StoryCharaTitle", "BackButton");     // to the people,
        game_.Settle();
        Assert.True(Entry("StoryCharaList").IsChapter);
        game_.TapUntil("StoryCharaTitle", "BackButton", static () => Home.GetCurrentSubScene() == Story);       // then to the shelf

        // the switch stays as it was left
        Enter("CharaButton", StoryChara);
        var unread = List("StoryCharaList").ElmList.Count(static person => UserData.Story.GetUnReadCount(((StoryListElement)person).MdId) > 0);
        Assert.InRange(unread, 1, Count("StoryCharaList") - 1);
        game_.Tap("StoryChara", "UnreadButton");
        game_.Settle();
        Assert.Equal(unread, Count("StoryCharaList"));
        game_.Open(Story);
        Enter("CharaButton", StoryChara);
        Assert.Equal(unread, Count("StoryCharaList"));
    }

    [Fact]
    public void What_a_level_opened_stays_open()
    {
        Assert.False(UserData.Story.ContainsKey(TALE));
        game_.Change(static account => account.level = MasterData.NovelStories[TALE].cond_param1);
        game_.Await(static done => CallApi.Login(done));
        Assert.Equal((true, false), (UserData.Story[TALE].IsUnRead, UserData.Story.ContainsKey(NEXT_TALE)));

        Enter("TipsButton", StoryTips);
        Assert.Equal((1, TALE), (Count("StoryTipsList"), Entry("StoryTipsList").MdId));
    }

    [Fact]
    public void An_event_and_its_stories_lead_to_each_other()
    {
        UserData.Event.EarlyEventId = KITES;
        game_.Open(EarlyEventTop);
        game_.CloseAll();
        game_.TapUntil("EventMonthly1", "StoryButton", static () => Home.GetCurrentSubScene() == StoryEvent);
        game_.Arrive(StoryEvent);
        game_.Settle();
        Assert.Equal(KITES, MasterData.NovelChapters[MasterData.NovelStories[Entry("StoryEventList").MdId].chapter].param1);

        // its chapters lie behind it; who comes by another way finds what they first came for
        game_.Tap("StoryChapterTitle", "BackButton");
        game_.Settle();
        Assert.True(Entry("StoryEventList").IsChapter);
        game_.Open(Menu);
        game_.Open(StoryEvent);
        game_.Settle();
        Assert.False(Entry("StoryEventList").IsChapter);

        UserData.Event.EarlyEventId = 0;
        game_.TapUntil("StoryMain", "EventButton", static () => Home.GetCurrentSubScene() == EarlyEventTop);
        Assert.Equal(KITES, UserData.Event.EarlyEventId);
    }

    private static QxUtil.AeScrollView List(string name) => QxUtil.ScrollList.Get<QxUtil.AeScrollView>(name, "CanvasFit");

    private static StoryListElement Entry(string list) => (StoryListElement)List(list).ElmList[0];

    private static int Count(string list) => List(list).ElmList.Count;

    private void TapEntry(string list)
    {
        game_.TapEntry(list, 0);
        game_.Settle();
    }

    private void Enter(string volume, Home.SubScene list)
    {
        game_.TapUntil("StoryTop", volume, () => Home.GetCurrentSubScene() == list);
        game_.Arrive(list);
        game_.Settle();
    }
}
