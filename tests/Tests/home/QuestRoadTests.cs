using static Home.SubScene;

namespace Tests.Hub;

/// <summary>Roads through the quest screens, by taps, and what the server has at their end.</summary>
[Collection("Host")]
public sealed class QuestRoadTests : RoadTest
{
    private const int FIRST = 1100101;      // the first area's first quest; it has five
    private const int LAST = 1100105;
    private const int INK_MILL = 1201101;       // three times a day

    public QuestRoadTests() : base(Menu) => LeaveStory();

    [Fact]
    public void A_won_area_opens_the_next_one_and_pays_its_stars_once()
    {
        for (var quest = FIRST; quest <= LAST; quest++)
        {
            game_.Win(quest);
        }
        Open(Quest);
        game_.CloseAll();     // what else has opened
        game_.TapUntil("QuestTop", "MainButton", static () => Home.GetCurrentSubScene() == AreaSelect);     // the new area is shown before the stages
        game_.StepUntil(static () => Popup.System.Active, "for the celebration");
        game_.CloseAll();
        Assert.Equal(-1, UserData.Flags.AreaTriggerCheck());

        game_.StepUntil(() => TapEntry("MainAreaList", 8, StageSelect));
        game_.Settle();
        var presents = Kept.presents.Count;
        game_.TapUntil("QuestMainUpper", "AchiveArea", static () => Popup.System.Active);       // its middle is the second reward
        game_.CloseAll();
        game_.Tap("QuestMainUpper", "AchiveArea");
        host_.Step(60);
        Assert.False(Popup.System.Active);
        Assert.Equal(presents + 1, Kept.presents.Count);
    }

    [Theory]
    [InlineData(AreaSelect, "QuestChapterTitle", StageSelect, Quest, StageSelect)]
    [InlineData(StageSelect, "QuestMainTitle", Item, Item)]         // by what falls there; the player then chose the quests
    public void Back_from_where_a_battle_ends_leads_out_of_the_quest(Home.SubScene end, string title, Home.SubScene back, params Home.SubScene[] way)
    {
        UserData.Quest.QuestId = LAST;
        foreach (var screen in (Home.SubScene[])[.. way, StageDetail, SupportSelect])
        {
            game_.Open(screen);
        }
        Home.StartSubScene = end;
        Qx.SceneManager.LoadScene("Home");
        game_.Arrive(end);
        game_.Settle();
        game_.Tap(title, "BackButton");
        game_.Arrive(back);
    }

    [Fact]
    public void Mastered_quests_are_skipped_as_often_as_chosen()
    {
        game_.Win(FIRST);
        UserData.Quest.QuestId = FIRST;
        Open(StageDetail);
        var pens = UserData.Item.GetQuantity(201);
        game_.Tap("QuestDitailBottom", "PlusButton");
        game_.Tap("QuestDitailBottom", "PlusButton");
        game_.TapUntil("QuestDitailBottom", "SkipButton", static () => Popup.System.Active);
        game_.TapUntil("DialogOutgo2", "Button2", static () => Popup.System.Top is DialogSkipResult);
        game_.CloseAll();

        Assert.Equal(4, Kept.quests.Single(quest => quest.id == FIRST).clear_count);
        Assert.Equal(pens - 3, UserData.Item.GetQuantity(201));
        Assert.Equal(UserData.Team.Current.UID, Kept.last_team);        // whom rivals meet
        game_.TapUntil("QuestDitailBottom", "BattleButton", static () => Home.GetCurrentSubScene() == SupportSelect);       // the count is back at one
    }

    [Theory]
    [InlineData(Kinomaru, true)]        // asked for it
    [InlineData(ShopExchange, true)]    // sold what the way costs
    [InlineData(AreaSelect, false)]
    public void What_the_player_came_for_is_counted_until_he_comes_for_another_quest(Home.SubScene before, bool is_kept)
    {
        Open(before);
        QuestPlace.Choose(MasterData.Quest[INK_MILL]);
        UserData.Quest.LapItem = (301, 5);
        Open(StageDetail);
        Assert.Equal(is_kept ? (301, 5) : (-1, -1), UserData.Quest.LapItem);
    }

    [Fact]
    public void Who_goes_and_who_helps_are_told_to_a_finger_that_stays()
    {
        game_.GrowUp();
        UserData.Team.Current.Slot[0].Sub[0].Set(UserData.Seal.Values.First().UID, Network.Api.TeamSubType.SEAL);
        UserData.Quest.QuestId = FIRST;
        Open(StageDetail);
        foreach (var (part, dialog) in new[] { ("MainSlot", typeof(DialogCardDetail)), ("SubSlot1", typeof(DialogSubSlotDetail)) })
        {
            var ((x, y), (dx, dy)) = (TestHost.Find("QuestDitail", "Unit5"), TestHost.Find("QuestUnit", part));
            host_.Tap(x + dx, y + dy, 90);
            game_.StepUntil(() => Popup.System.Top?.GetType() == dialog, $"for what is in {part}");
            game_.CloseAll();
        }
    }

    [Fact]
    public void Plays_that_are_used_up_come_back_for_gems()
    {
        for (var play = 0; play < 3; play++)
        {
            game_.Win(INK_MILL);
        }
        UserData.Quest.QuestId = INK_MILL;
        Open(StageDetail);
        var gems = UserData.Player.Currency;
        game_.TapUntil("QuestDitailBottom", "ReCharengeButton", static () => Popup.System.Active);
        game_.TapUntil("DialogOutgo1", "Button2", static () => Popup.System.Top is Popup.OneWindow);
        game_.Answer(0);

        Assert.Equal(3, UserData.Quest.GetRemainCount(1, INK_MILL));
        Assert.Equal(gems - MasterData.QuestLimit[1].recover_currency, UserData.Player.Currency);
        game_.TapUntil("QuestDitailBottom", "BattleButton", static () => Home.GetCurrentSubScene() == SupportSelect);
    }

    /// <summary>The player has meanwhile looked at other places, and the quest may have been found by what falls there.</summary>
    [Theory]
    [InlineData(FIRST, StageSelect, 1, -1, false)]
    [InlineData(INK_MILL, CollectQuest, 3, -1, false)]
    [InlineData(1611101, EarlyEventQuest, 3, 611, false)]
    [InlineData(1612101, EarlyEventQuest, 3, 611, true)]
    [InlineData(1621101, MidEventQuest, 3, -1, false)]
    public void A_battle_leads_back_to_where_the_quest_stands(int quest, Home.SubScene list, int area, int event_id, bool is_boss)
    {
        QuestPlace.Choose(MasterData.Quest[quest]);
        UserData.Quest.NowAreaId = 3;
        (UserData.Event.EarlyEventId, UserData.Event.MidEventId, UserData.Event.EarlyIsBoss, UICollectQuest.SelectCollect) = (-1, -1, !is_boss, -1);
        QuestPlace.ReturnToQuest();
        Assert.Equal(StageDetail, Home.StartSubScene);
        QuestPlace.ReturnToList();

        Assert.Equal((list, area, event_id), (Home.StartSubScene, UserData.Quest.NowAreaId, UserData.Event.EarlyEventId));
        Assert.Equal(is_boss, event_id > 0 && UserData.Event.EarlyIsBoss);
        Open(list);
        Assert.Equal(list, Home.GetCurrentSubScene());
    }

    private bool TapEntry(string list, int index, Home.SubScene target)
    {
        if (Home.GetCurrentSubScene() != target)
        {
            game_.TapEntry(list, index);
        }
        return Home.GetCurrentSubScene() == target;
    }
}
