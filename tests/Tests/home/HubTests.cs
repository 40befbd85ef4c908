using Engine;
using QxUtil;
using static Home.SubScene;

namespace Tests.Hub;

/// <summary>The home hub of a player who has just logged in, with the real content.</summary>
[Collection("Host")]
public sealed class HubTests : RoadTest
{
    public HubTests() : base(Home.SubScene.Home)
    {
        LeaveStory();
        game_.StepUntil(static () => !UserData.Notice.Normal);      // the first login of the day opens the notices
        game_.Settle();
        game_.TapUntil("WebViewTitle", "BackButton", static () => !Popup.System.Active);
        game_.Settle();
    }

    [Fact]
    public void The_way_back_forgets_detours()
    {
        Go(Quest, StageSelect, StageDetail);
        Back(StageSelect);
        Go(StageDetail, Quest);         // returns to a place on the way: what came after it is forgotten
        Back(Home.SubScene.Home);

        Go(Quest, TreasureTop, TreasureLeaderSelect);
        Back(Quest);        // the hunt's own steps are never gone back to

        Go(Card, CardDetail, CardDetail);       // shown anew, recorded once
        Back(Card);

        game_.Tap("HomeFooter", "StoryButton");
        Arrive(Story);
        Back(Home.SubScene.Home);       // a tab begins afresh
    }

    [Fact]
    public void Panels_follow_the_screen()
    {
        Go(StageDetail);
        game_.Tap("HomeFooter", "StoryButton");     // there are no tabs here
        host_.Step(60);
        Assert.Equal(StageDetail, Home.GetCurrentSubScene());

        Go(Campaign);
        game_.Tap("HomeFooter", "ShopButton");
        Arrive(Shop);
    }

    /// <summary>The banner that is shown is the one that a tap runs, whatever happened to the row before.</summary>
    [Fact]
    public void Banners_survive_slow_frames_and_shorter_rows()
    {
        var banner = Home.BanneInstance!;
        var all = banner.BannerData;
        banner.Reload(false);
        banner.Slide(1);        // to the last one
        host_.Step(1, seconds: 2);
        host_.Step(2);
        Assert.Equal(banner.BannerArea.W * (all.Length - 1), banner.PosX, 0.5);

        banner.Slide(1);
        host_.Step(3);
        banner.Reload(true);
        Assert.True(banner.BannerData.Length < all.Length && banner.PosX == 0);
        host_.Step(30);
        Assert.Equal(0, banner.UpdatePage());
        game_.Tap("HomeUILeft", "BannerArea");
        Arrive(Enum.Parse<Home.SubScene>(MasterData.HomeBanner[banner.BannerData[0]].value));
    }

    [Fact]
    public void Swipes_and_arrows_turn_the_banner_and_a_short_pull_does_not()
    {
        var banner = Home.BanneInstance!;
        banner.Slide(-1);       // its time begins anew, or it would move on by itself meanwhile
        banner.Reload(false);
        Assert.Equal(0, Pull(-110, 15));
        Assert.Equal(1, Pull(-200, 20));
        Assert.Equal(2, Pull(-90, 2));      // short but fast
        Assert.Equal(1, Pull(300, 20));
        Assert.Equal(2, Press("BannerArrowL"));
        Assert.Equal(1, Press("BannerArrowR"));

        int Press(string arrow)
        {
            game_.Tap("HomeUILeft", arrow);
            host_.Step(30);
            return banner.UpdatePage();
        }

        int Pull(float way, int frames)
        {
            var (x, y) = (banner.BannerArea.X + banner.BannerArea.W / 2, banner.BannerArea.Y + 90);
            host_.Touch(TouchPhase.BEGAN, x, y);
            host_.Step(2);
            for (var i = 1; i <= frames; i++)
            {
                host_.Touch(TouchPhase.MOVED, x + way * i / frames, y);
                host_.Step();
            }
            host_.Touch(TouchPhase.ENDED, x + way, y);
            host_.Step(30);
            return banner.UpdatePage();
        }
    }

    [Fact]
    public void The_chosen_card_comes_home()
    {
        var old = UserData.Player.HomeCard;
        Go(HomeCardSelect);
        host_.Step(30);
        game_.StepUntil(() =>
        {
            host_.Tap(-560 + 224, 238);     // the second card
            return UserData.Player.HomeCard != old;
        });
        Arrive(Home.SubScene.Home);

        CallApi.Login();
        game_.StepUntil(static () => !Network.System.Active);
        Assert.NotEqual(old, UserData.Player.HomeCard);     // the server knows it too
    }

    [Fact]
    public void Stamina_is_refilled_for_gems()
    {
        var (stamina, gems) = (UserData.Player.Stamina, UserData.Player.Currency);
        game_.TapUntil("HomeHeader", "StaPlusButton", static () => Popup.System.Active);
        game_.TapUntil("DialogOutgo1", "Button1", static () => !Popup.System.Active);
        host_.Step(5);
        Assert.Equal(gems, UserData.Player.Currency);

        game_.TapUntil("HomeHeader", "StaPlusButton", static () => Popup.System.Active);
        game_.TapUntil("DialogOutgo1", "Button2", static () => Popup.System.Top is Popup.OneWindow);
        game_.Answer(0);
        Assert.Equal(stamina + MasterData.Constants[Id.CONSTANTS.CURRENCY_STAMINA_RECOVER], UserData.Player.Stamina);
        Assert.True(UserData.Player.Currency < gems);

        game_.Tap("HomeHeader", "CashPlusButton");      // the bar takes taps again
        game_.Answer(1);
        Arrive(ShopExchange);
    }

    [Fact]
    public void Who_drew_a_rare_card_is_asked_for_a_review()
    {
        UserData.IsStoreReview = true;
        Assert.Equal(MasterData.TextSystem[Id.SYSTEM_TEXT.STORE_REVIEW_DIALOG_MSG], game_.Answer(0));
        Assert.Equal((false, true), (UserData.IsStoreReview, UserData.Flags[Id.FLAGS.STORE_REVIEW]));
    }

    /// <summary>Notices, what the login brought, then the home screen.</summary>
    [Fact]
    public void News_come_before_the_home_screen()
    {
        UserData.Notice.ImportantIds = [1, 2];
        Assert.True(UserData.LoginBonus.On);
        Qx.SceneManager.BaseScene.ChangeSubScene((int)Information, -1);
        for (var left = 1; left >= 0; left--)
        {
            game_.StepUntil(() => UserData.Notice.ImportantIds.Count == left && Popup.System.Active);
            game_.Settle();
            game_.TapUntil("WebViewTitle", "BackButton", () => !Popup.System.Active || UserData.Notice.ImportantIds.Count < left);
        }
        Arrive(LoginBonus);
        game_.StepUntil(() =>
        {
            game_.CloseAll();
            game_.Host.Tap(0, -300);
            return Home.GetCurrentSubScene() == Home.SubScene.Home;
        });
        Assert.False(UserData.LoginBonus.On);
    }

    /// <summary>A new day has begun while the player was away, or with the game in front of them: one window, then everything starts afresh.</summary>
    [Theory]
    [InlineData(true, false)]
    [InlineData(false, false)]
    [InlineData(true, true)]        // the time to prepare for a match was up as well, and its end drops all windows
    public void The_next_day_restarts_the_game(bool is_away, bool is_dropped)
    {
        GameUtil.UpdateNowTime(UserData.DateUpdateTime.AddHours(-1));       // however late it is where this runs,
        Popup.System.Cancel();      // and whatever else there is to tell
        Host.SendPause(true);
        Assert.False(Popup.System.Active);
        GameUtil.UpdateNowTime(UserData.DateUpdateTime.AddMinutes(1));
        if (is_away)
        {
            Host.SendPause(true);
            Host.SendPause(true);
        }
        if (is_dropped)
        {
            Popup.System.Cancel();
        }
        game_.Answer(0);
        game_.StepUntil(static () => LiveGame.Scene != "Home");
        Assert.False(Popup.System.Active);
    }

    /// <summary>Somebody swaps figures faster than they load.</summary>
    [Fact]
    public void A_figure_given_back_while_it_loads_stays_away()
    {
        var id = MasterData.Card.GetIndex(3).battle_spine;
        var spine = SpinePool.Get<SpineObject>(id);
        Assert.False(spine.Ready);
        SpinePool.Release(spine);
        game_.StepUntil(() => spine.Ready);
        Assert.False(spine.GameObj!.ActiveSelf);

        Assert.Same(spine, SpinePool.Get<SpineObject>(id));
        Assert.True(spine.GameObj.ActiveSelf);
        Assert.NotSame(spine, SpinePool.Get<SpineObject>(id));
        foreach (var motion in Enum.GetNames<SpineTimeline.ANIM>()[1..^1])
        {
            Assert.True(spine.CheckExist(motion), motion);
        }
    }

    [Fact]
    public void Random_taps_break_nothing()
    {
        var player = new HubPlayer(game_, seed: 3);
        player.Play(3 * 60 * 60);
        Assert.Empty(player.Lost);
    }

    private static void Go(params ReadOnlySpan<Home.SubScene> screens)
    {
        foreach (var screen in screens)
        {
            Qx.SceneManager.BaseScene.ChangeSubScene((int)screen, -1);
            Arrive(screen);
        }
    }

    private static void Back(Home.SubScene expected)
    {
        Qx.SceneManager.BaseScene.Back();
        Arrive(expected);
    }

    private static void Arrive(Home.SubScene screen)
    {
        OnlineGame.StepUntil(() => Home.HomeEnable && Home.GetCurrentSubScene() == screen);
        OnlineGame.StepUntil(static () => !Network.System.Active);
    }
}
