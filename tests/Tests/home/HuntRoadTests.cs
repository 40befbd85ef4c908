using QxUtil;
using Server;
using static Home.SubScene;

namespace Tests.Hub;

/// <summary>Treasure hunts by taps, in stepped time. At each end the game must hold what the server gave.</summary>
[Collection("Host")]
public sealed class HuntRoadTests : RoadTest
{
    public HuntRoadTests() : base(Home.SubScene.Menu)
    {
        game_.GrowUp(guided: true);
        HuntGround.Open(game_.Server, UserData.UserID!);
        game_.Wait(0);
        (UserData.Treasure.IsUpdate, UserData.Quest.IsUpdate) = (true, true);
        game_.Await(static done => CallApi.ApiGetOpenedQuest(false, done));
    }

    private static TreasureData Treasure => UserData.Treasure;

    [Fact]
    public void A_hunt_is_chosen_led_watched_and_unloaded()
    {
        var needles = UserData.Item.GetQuantity(403);
        SetOff(HuntGround.FERRY);
        Assert.Equal(Kept.hunt!.course.log_id, Treasure.HuntData!.log_id);
        game_.Settle();
        Pass(11);
        host_.Step(600);        // the party goes on to the second scene
        game_.TapUntil("TreasureHuntBottom", "GetButton", static () => Popup.System.Active);
        game_.Settle();
        Assert.Equal(Kept.hunt.course.card_results![0].items!.Length, ScrollList.Get<AeScrollView>("GetItemList", "CanvasFit").ElmList.Count);
        game_.TapUntil("TreasureItem", "OkButton", static () => !Popup.System.Active);
        Assert.Equal((TreasureActive, Kept.hunt.course.log_id), (Home.GetCurrentSubScene(), Treasure.HuntData.log_id));

        Pass(30);
        Unload();
        Assert.Equal(needles + 20, UserData.Item.GetQuantity(403));
        Open(Home.SubScene.Quest);
        Open(TreasureTop);      // where the next one waits
        Assert.Equal(TreasureTop, Home.GetCurrentSubScene());
    }

    /// <summary>Too weak for the first step: it ends there, with nothing but the way back.</summary>
    [Fact]
    public void A_hunt_may_fail()
    {
        game_.Change(account => account.cards = account.cards.ConvertAll(card => Growth.NewCard(game_.Server.Rules, card.uid, card.card_id, 1, 1, 0)));
        game_.Wait(0);
        SetOff(HuntGround.STAR);
        Assert.False(Treasure.HuntData!.card_results![^1].is_clear);
        game_.Settle();
        Pass(400);
        Unload();
        Assert.Null(Kept.hunt);
    }

    [Theory]
    [InlineData(12, 1)]     // the second of its steps is on when the player comes back
    [InlineData(90, 4)]     // it is long over
    public void A_hunt_goes_on_while_the_game_is_closed(int minutes, int passed)
    {
        SetOff(HuntGround.FERRY);
        var log = Treasure.HuntData!.log_id;
        Pass(minutes);
        game_.Launch();
        game_.EnterHome(Home.SubScene.Menu, again: true);
        Assert.Equal((log, passed, passed == 4), (Treasure.HuntData!.log_id, Treasure.HuntData.card_results!.Count(static step => GameUtil.ToDateTime(step.finish_at) <= GameUtil.NowTime), UserData.Notice.Treasure));
        game_.Open(TreasureActive);
        if (passed == 4)
        {
            Unload();
        }
    }

    [Fact]
    public void A_hunt_can_be_cut_short()
    {
        game_.Change(static account => account.free_currency = 100);
        game_.Wait(0);
        SetOff(HuntGround.FERRY);
        game_.Settle();
        game_.TapUntil("TreasureHuntBottom", "SkipButton", static () => Popup.System.Active);
        game_.TapUntil("DialogOutgo1", "Button1", static () => !Popup.System.Active);       // thinks better of it
        Assert.NotNull(Kept.hunt);
        game_.StepUntil(() =>
        {
            game_.Tap("TreasureHuntBottom", "SkipButton");
            game_.Tap("DialogOutgo1", "Button2");
            return Kept.hunt == null;
        });
        Unload();
        Assert.Equal((90, 1), (UserData.Player.Currency, UserData.Player.TreasurePayCount));
    }

    /// <summary>The way from the shelf to the boat, with the first three of those who hang there.</summary>
    private void SetOff(int hunt)
    {
        Open(TreasureTop);
        var index = ScrollList.Get<AeScrollView>("TreasureStageList", "CanvasFit").ElmList.Index().First(entry => entry.Item.MdId == hunt).Index;
        game_.TapEntry("TreasureStageList", index);
        Assert.Equal(hunt, Treasure.SelectStageId);
        game_.TapUntil("TreasureTop", "NextButton", static () => Home.GetCurrentSubScene() == TreasureLeaderSelect);
        game_.Arrive(TreasureLeaderSelect);
        host_.Step(200);        // those who have come are presented first
        game_.Tap("TreasureSelect", "StartButton");      // nobody leads yet
        host_.Step(30);
        Assert.Null(Kept.hunt);
        foreach (var leader in new[] { 1, 4, 7 })
        {
            game_.Tap("TreasureSelect", $"LeaderCard{leader}");
        }
        game_.TapUntil("TreasureSelect", "StartButton", () => Kept.hunt != null);
        Assert.Equal(3, Kept.hunt!.course.leaders!.Length);
        game_.Arrive(TreasureActive);
    }

    private void Unload()
    {
        game_.StepUntil(static () => Home.GetCurrentSubScene() == TreasureResult, "for the end of the hunt");
        game_.TapUntil("TreasureResultButton", "NextButton", static () => Home.GetCurrentSubScene() == TreasureTop);
        game_.Arrive(TreasureTop);
        game_.Settle();
        Assert.Equal((null, null), (Treasure.HuntData, Kept.hunt));
    }

    private void Pass(int minutes) => game_.Pass(TimeSpan.FromMinutes(minutes));
}
