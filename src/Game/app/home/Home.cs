using Engine;
using QxUtil;

/// <summary>
/// The hub from which every screen outside battle is reached. It owns all of them and the panels around them, and shows one screen at a time.
/// Screens ask the current scene for another one or to go back; whoever returns to the hub sets <see cref="StartSubScene"/> first.
/// </summary>
public sealed partial class Home : GameBaseScene
{
    private static readonly List<SubScene> sub_history_ = [];     // outlives the scene; the latest one is last

    private readonly Dictionary<SubScene, SceneInfo> sub_scene_ = [];
    private readonly List<UIBaseInOut> open_ = [];      // the panels, by what was last asked of them

    private UIFooter ui_footer_ = null!;
    private UIBg ui_bg_ = null!;
    private UIStatusGacha ui_gacha_status_ = null!;
    private UIStatus ui_status_ = null!;
    private UIBanner ui_banner_ = null!;
    private UIBaseInOut ui_now_ = null!;
    private State state_ = State.Start;
    private SubScene now_;
    private bool init_;
    private bool is_back_;
    private bool s_update_dialog_;

    /// <summary>The screens. Their names also stand in the master data.</summary>
    public enum SubScene
    {
        None, Information, Home, Card, CardDetail, CardDetailUnlock, CardStrength, SealDetail, SealStrength, Story, StoryMain, StoryTips, StoryEvent,
        StoryChara, Quest, StageSelect, AreaSelect, StageDetail, SupportSelect, CollectQuest, PvpTop, PvpHistory, PvpRanking, PvpRankingPast,
        PvpComfirm, PvpTeamSetting, Gacha, GachaResult, Menu, PurchaseInfo, Mission, MissionEvent, Present, Shop, ShopExchange, ShopEvent,
        LoginBonus, Profile, HomeCardSelect, SupportSetting, SupportMainSelect, SupportSubSelect, UserTitle, Follow, Team, TeamMainSelect,
        TeamSubSelect, Campaign, Item, EventList, EarlyEventTop, EarlyEventQuest, EarlyEventExchange, EarlyEventLineup, MidEventTop, MidEventQuest,
        MidEventStrength, TreasureTop, TreasureLeaderSelect, TreasureActive, TreasureResult, TowerTop, TowerClearParty, TowerDetail,
        TowerTeamMainSelect, Club, ClubSearch, ClubCreate, ClubMember, ClubRequest, ClubGift, Config, Kinomaru, KinomaruPossibility,
    }

    /// <summary>The bar at the top of a screen.</summary>
    public enum StatusBar
    {
        None,
        Normal,
        Gacha,
        Event,
    }

    private enum State
    {
        None,       // a window or a request is awaited
        Start,
        Load,
        BgWait,
        FadeIn,
        Main,
        Transition,
    }

    /// <summary>The screen to begin with when the hub is loaded; None is the information that leads to the home screen.</summary>
    public static SubScene StartSubScene { get; set; }

    /// <summary>The screen left by the latest change.</summary>
    public static SubScene LastSubScene { get; private set; }

    /// <summary>The panels take taps. Off during changes of screen and while a screen shows a window of its own.</summary>
    public static bool HomeEnable { get; set; }

    /// <summary>Screens that nobody has opened yet are loaded while the player does nothing. Off for who doesn't want to wait for them, as most tests.</summary>
    public static bool LoadsAhead { get; set; } = true;

    public static UIBanner? BanneInstance => Current?.ui_banner_;

    private static Home? Current => Qx.SceneManager.BaseScene as Home;

    /// <summary>The screen that is shown; None outside the hub.</summary>
    public static SubScene GetCurrentSubScene() => Current?.now_ ?? SubScene.None;

    public static void HistoryClear() => sub_history_.Clear();

    /// <summary>From where the player came to the quest that he just left for its battle; None if it was no quest.</summary>
    public static SubScene BeforeQuest => sub_history_ is [.., var screen, SubScene.StageDetail] ? screen : SubScene.None;

    /// <summary>The next account begins at the top.</summary>
    public static void Restart()
    {
        StartSubScene = SubScene.None;
        HistoryClear();
    }

    /// <summary>The player picked another home card.</summary>
    public static void CardChange() => Current?.ui_bg_.ChangeHomeCard();

    /// <summary>The home card was touched, and says this.</summary>
    public static void CardReply(Sound.Player? voice) => Current?.ui_bg_.Reply(voice);

    public static void ChangeCurrency(int gacha_id) => Current?.ui_gacha_status_.ChangeCurrency(gacha_id);

    /// <summary>How a held button speeds up, 0..1 to 0..1.</summary>
    public static Func<float, float> GetAccelCurve() => static time => time;

    public override void ChangeSubScene(int param1, int param2)
    {
        var target = QuestPlace.Redirect((SubScene)param1);
        if (!sub_scene_.TryGetValue(target, out var info) || (target == now_ && info.Root == target))
        {
            return;
        }
        if (!is_back_ && target != now_ && sub_scene_[now_].IsHistory)
        {
            Record(target);
        }
        (LastSubScene, now_) = (now_, target);
        ui_footer_.SelectBtn(info.Root, false);
        ShowPanels(info, open: false);
        ui_bg_.Change(target);
        HomeEnable = false;
        state_ = State.Transition;
        ui_now_.Close(OnOutEnd);
    }

    public override void Back()
    {
        var target = SubScene.Home;
        if (sub_history_.Count > 0)
        {
            is_back_ = true;
            target = (SubScene)GetBack(true);
        }
        ChangeSubScene((int)target, 0);
        is_back_ = false;
    }

    public override int GetBack(bool delete)
    {
        var latest = sub_history_[^1];
        if (delete)
        {
            sub_history_.RemoveAt(sub_history_.Count - 1);
        }
        return (int)latest;
    }

    protected override void Start()
    {
        HomeEnable = false;
        ui_footer_ = new UIFooter();
        ui_bg_ = new UIBg();
        ui_gacha_status_ = new UIStatusGacha();
        ui_status_ = new UIStatus();
        ui_banner_ = new UIBanner();
        AddScreens();
        Host.Paused += OnPaused;
    }

    protected override void Destroyed()
    {
        Host.Paused -= OnPaused;
        ui_footer_?.Delete();
        ui_bg_?.Delete();
        ui_gacha_status_?.Delete();
        ui_status_?.Delete();
        ui_banner_?.Delete();
        foreach (var info in sub_scene_.Values)
        {
            info.UI.Delete();
        }
        sub_scene_.Clear();
        LastSubScene = SubScene.None;
    }

    protected override void UpdateScene()
    {
        switch (state_)
        {
            case State.Start:
                Begin();
                state_ = State.Load;
                break;
            case State.Load when !Loader.System.Loading && !Network.System.Active:
                OpenPanels();
                state_ = State.BgWait;
                break;
            case State.BgWait when !ui_bg_.IsChanging:
                HomeEnable = true;
                ui_now_.Open(null);
                LoaderScreen.In(LoaderScreen.Mode.None);
                state_ = State.FadeIn;
                break;
            case State.FadeIn when !LoaderScreen.IsBusy:
                state_ = State.Main;
                break;
            case State.Main when GameUtil.NowTime >= UserData.DateUpdateTime && !Popup.System.Active:
                TellNewDay();       // the window has stood open over night
                break;
            case State.Main:
                Preload();
                if (now_ == SubScene.Home)
                {
                    ShowNews();
                }
                break;
        }
    }

    protected override void DispScene()
    {
        if (!init_)
        {
            return;
        }
        ui_bg_.UpdateMain();
        ui_gacha_status_.UpdateMain();
        ui_footer_.UpdateMain();
        ui_status_.UpdateMain();
        ui_banner_.UpdateMain();
        ui_now_.UpdateMain();
        ui_bg_.Disp();
        ui_now_.Disp();
        using var layer = Qx.Graphic.On(Qx.Layer.TOP);
        ui_footer_.Disp();
        ui_status_.Disp();
        ui_gacha_status_.Disp();
        ui_banner_.Disp();
    }

    private static void TrimHistory(SubScene target)
    {
        var index = sub_history_.IndexOf(target);
        if (index >= 0)
        {
            sub_history_.RemoveRange(index, sub_history_.Count - index);
        }
    }

    private void Begin()
    {
        now_ = StartSubScene == SubScene.None ? SubScene.Information : StartSubScene;
        if (now_ == SubScene.GachaResult)
        {
            foreach (var card in UserData.GachaResult.Card.TakeWhile(static card => !card.IsEmpty))
            {
                Loader.Atlas.LoadAsync(MasterData.Card[card.CardId].gacha);
            }
        }
        now_ = QuestPlace.Redirect(now_);
        StartSubScene = SubScene.None;
        var info = sub_scene_[now_];
        ui_now_ = info.UI;
        TrimHistory(now_);
        if (now_ is SubScene.AreaSelect or SubScene.StageSelect or SubScene.CollectQuest or SubScene.EarlyEventQuest or SubScene.MidEventQuest)
        {
            TrimHistory(SubScene.StageDetail);      // from a list one doesn't go back into a quest
        }
        if (!PlayMusic(now_, info.Root) && info.Root == SubScene.None)
        {
            MasterData.SceneBgm.BgmPlay(Node.Name, "");
        }
        if (UserData.Club.IsUpdate)
        {
            CallApi.ApiUserClubData();
        }
        ui_footer_.Load();
        ui_bg_.Load();
        ui_gacha_status_.Load();
        ui_status_.Load();
        ui_banner_.Load();
        if (!ui_now_.IsLoadRequest)
        {
            ui_now_.Load();
        }
    }

    private void OpenPanels()
    {
        var info = sub_scene_[now_];
        ui_banner_.BannerCurve = static time => 1 - (1 - time) * (1 - time) * (1 - time);
        ui_banner_.Init();
        ui_footer_.SelectBtn(info.Root, false);
        ShowPanels(info, open: true);
        ui_bg_.Open();
        ui_bg_.Change(now_);
        init_ = true;
    }

    /// <summary>Loads the other screens one by one while the player does nothing, so that they open at once.</summary>
    private void Preload()
    {
        if (!LoadsAhead || Loader.System.Loading || Popup.System.Active || Qx.Touch.Push(0))
        {
            return;
        }
        foreach (var info in sub_scene_.Values)
        {
            if (!info.UI.IsLoadRequest)
            {
                info.UI.Load();
                return;
            }
        }
    }

    private void ShowNews()
    {
        if (UserData.Notice.Purchase && PurchaseService.Current is { IsReady: true } store)
        {
            UserData.Notice.Purchase = false;
            Hold();
            store.Restore(Release);
        }
        else if (UserData.Notice.Normal)
        {
            UserData.Notice.Normal = false;
            Hold();
            _ = new DialogWebView(MasterData.TextSystem[Id.SYSTEM_TEXT.URL_CAPTION_INFO], MasterData.TextSystem[Id.SYSTEM_TEXT.URL_INFORMATION], () =>
            {
                CallApi.ApiUnreadInfoCount(((UIHomeTop)sub_scene_[SubScene.Home].UI).UpdateBadge);
                Release();
            });
        }
        else if (UserData.Notice.Treasure)
        {
            UserData.Notice.Treasure = false;
            Hold();
            Popup.TwoWindow.Create(
                MasterData.TextSystem[Id.SYSTEM_TEXT.TREASURE_HOME_DIALOG_TITLE], MasterData.TextSystem[Id.SYSTEM_TEXT.TREASURE_HOME_DIALOG_MSG],
                MasterData.TextSystem[Id.SYSTEM_TEXT.TREASURE_HOME_DIALOG_NO], MasterData.TextSystem[Id.SYSTEM_TEXT.TREASURE_HOME_DIALOG_YES], Release, () =>
                {
                    HomeEnable = true;
                    this.ChangeSubScene((int)SubScene.TreasureActive, -1);
                }, "");
        }
        else if (UserData.IsStoreReview && !UserData.Flags[Id.FLAGS.STORE_REVIEW])
        {
            UserData.IsStoreReview = false;
            state_ = State.None;
            UserData.Flags.Complete((int)Id.FLAGS.STORE_REVIEW, () => GameUtil.StoreReviewDialog(() => state_ = State.Main));
        }
    }

    private void Hold() => (state_, HomeEnable) = (State.None, false);

    private void Release() => (state_, HomeEnable) = (State.Main, true);

    private void Record(SubScene target)
    {
        if (now_ == SubScene.Home)
        {
            sub_history_.Clear();
        }
        if (sub_history_.Contains(target))
        {
            TrimHistory(target);
        }
        else
        {
            sub_history_.Add(now_);
        }
    }

    private void OnOutEnd()
    {
        var info = sub_scene_[now_];
        PlayMusic(now_, info.Root);
        ShowPanels(info, open: true);
        ui_footer_.UpdateBadge();
        ui_now_ = info.UI;
        if (UserData.Club.IsUpdate || now_ is SubScene.Club or SubScene.ClubMember or SubScene.ClubRequest or SubScene.ClubGift)
        {
            CallApi.ApiUserClubData(Open, Open);        // the player has founded, joined or left one; others change it at any time
        }
        else
        {
            Open();
        }

        void Open() => ui_now_.Open(Release);
    }

    private bool PlayMusic(SubScene screen, SubScene root)
        => MasterData.SceneBgm.BgmPlay(Node.Name, screen.ToString())
            || (root != SubScene.None && MasterData.SceneBgm.BgmPlay(Node.Name, root.ToString()));

    /// <summary>Opens the panels that a screen wants, or closes those that it doesn't want.</summary>
    private void ShowPanels(in SceneInfo info, bool open)
    {
        Show(ui_footer_, info.Footer, open);
        Show(ui_gacha_status_, info.Bar == StatusBar.Gacha, open);
        Show(ui_status_, info.Bar == StatusBar.Normal, open);
    }

    private void Show(UIBaseInOut panel, bool wanted, bool open)
    {
        if (wanted != open || open_.Contains(panel) == wanted)
        {
            return;
        }
        if (wanted)
        {
            open_.Add(panel);
            panel.Open(null);
        }
        else
        {
            open_.Remove(panel);
            panel.Close(null);
        }
    }

    private void OnPaused(bool paused)
    {
        if (paused && GameUtil.NowTime >= UserData.DateUpdateTime)
        {
            TellNewDay();
        }
    }

    /// <summary>All that counts by the day is old now. What the player has begun ends first: a draw that is paid is shown, and the next time at home tells it.</summary>
    private void TellNewDay()
    {
        if (Network.System.Active || IsLeaving || (s_update_dialog_ && Popup.System.Active))        // a window that is gone was cancelled together with all others
        {
            return;
        }
        s_update_dialog_ = true;
        Popup.OkWindow.Create(UserText.Get(Id.USER_TEXT.ERROR_CAPTION), UserText.Get(Id.USER_TEXT.WEB_DATE_CHANGE_ERROR_TEXT), static () =>
        {
            Popup.System.Cancel();      // nobody shall answer a question of yesterday
            Qx.SceneManager.BaseScene.ChangeScene("Restart");
        });
    }
}
