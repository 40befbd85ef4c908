using System.Diagnostics;

namespace Tests;

/// <summary>
/// Somebody who taps around in the home hub without a plan, the same way for the same seed, and plays whatever it leads to. In between, on a quiet screen, a footer tab is tapped
/// that must lead to its screen, or one of the places is visited to which blind taps hardly find.
/// </summary>
public sealed class HubPlayer(LiveGame game, int seed)
{
    private const int CALM = 10;
    private const int PATIENCE = 600;       // frames within which a tab must have had its effect
    private const int PATIENCE_SECONDS = 60;        // within which some screen must have come to rest: workers need real time

    private static readonly (string Layer, Home.SubScene Screen)[] TABS =
    [
        ("HomeButton", Home.SubScene.Home), ("CharaButton", Home.SubScene.Card), ("StoryButton", Home.SubScene.Story),
        ("QuestButton", Home.SubScene.Quest), ("GachaButton", Home.SubScene.Gacha), ("ShopButton", Home.SubScene.Shop),
    ];

    private static readonly HashSet<Home.SubScene> WITHOUT_TABS =
    [
        Home.SubScene.Information, Home.SubScene.LoginBonus, Home.SubScene.StageDetail, Home.SubScene.SupportSelect, Home.SubScene.GachaResult, Home.SubScene.Team,
        Home.SubScene.TeamMainSelect, Home.SubScene.TeamSubSelect, Home.SubScene.SupportSetting, Home.SubScene.SupportMainSelect, Home.SubScene.SupportSubSelect,
        Home.SubScene.PvpHistory, Home.SubScene.PvpRankingPast, Home.SubScene.PvpComfirm, Home.SubScene.PvpTeamSetting, Home.SubScene.TreasureActive,
        Home.SubScene.TreasureResult, Home.SubScene.TowerClearParty, Home.SubScene.TowerDetail, Home.SubScene.TowerTeamMainSelect,
    ];

    /// <summary>Screens to which buttons lead from the tabs' own; what lies behind them is found by taps.</summary>
    public static readonly Home.SubScene[] DOORS =
    [
        Home.SubScene.Mission, Home.SubScene.Present, Home.SubScene.Item, Home.SubScene.Profile, Home.SubScene.Follow, Home.SubScene.Menu, Home.SubScene.Config,
        Home.SubScene.Campaign, Home.SubScene.Team, Home.SubScene.SupportSetting, Home.SubScene.HomeCardSelect, Home.SubScene.UserTitle, Home.SubScene.Kinomaru,
        Home.SubScene.KinomaruPossibility, Home.SubScene.Club, Home.SubScene.ClubGift, Home.SubScene.ClubMember, Home.SubScene.EventList, Home.SubScene.CollectQuest,
        Home.SubScene.AreaSelect, Home.SubScene.PvpTop, Home.SubScene.PvpRanking, Home.SubScene.PvpHistory, Home.SubScene.TreasureTop, Home.SubScene.TowerTop,
        Home.SubScene.ShopExchange, Home.SubScene.PurchaseInfo, Home.SubScene.StoryMain, Home.SubScene.StoryChara, Home.SubScene.StoryTips,
    ];

    private static readonly (float X, float Y) BACK = (-856, 478);      // where every screen has its button

    private readonly Random random_ = new(seed);
    private readonly Stopwatch restless_ = Stopwatch.StartNew();

    public int Taps { get; private set; }

    /// <summary>Taps on tabs and doors that led nowhere, in words.</summary>
    public List<string> Lost { get; } = [];

    public HashSet<Home.SubScene> Seen { get; } = [];

    /// <summary>Where a door leads today: clubs and hunts have another room for those who are in one.</summary>
    public static Home.SubScene Behind(Home.SubScene door) => door switch
    {
        Home.SubScene.Club or Home.SubScene.ClubGift or Home.SubScene.ClubMember when !UserData.Club.Belong => Home.SubScene.ClubSearch,
        Home.SubScene.TreasureTop when UserData.Treasure.HuntData != null => Home.SubScene.TreasureActive,
        _ => door,
    };

    public void Play(int frames)
    {
        for (var end = Engine.Clock.FrameCount + frames; Engine.Clock.FrameCount < end;)
        {
            PlayOn();
            for (var i = random_.Next(12); i >= 0; i--)
            {
                if (random_.Next(2) == 0)
                {
                    TapSomewhere();
                }
                else
                {
                    TapButton();
                }
                Seen.Add(Home.GetCurrentSubScene());
            }
            if (random_.Next(3) == 0)
            {
                Visit();
            }
            else
            {
                TapTab();
            }
        }
        PlayOn();
    }

    /// <summary>Back to the hub, through whatever a tap led to.</summary>
    private void PlayOn()
    {
        for (var i = 0; LiveGame.Scene == "Gacha" && i < PATIENCE; i++)
        {
            game.Host.Tap(0, -200);     // to the end of a draw
            game.Host.Step(10);
        }
        if (LiveGame.Scene != "Home")
        {
            new NewPlayer(game).Play(static () => LiveGame.Scene == "Home" && Home.HomeEnable);
        }
    }

    private void TapSomewhere()
    {
        var (x, y) = (random_.Next(-960, 960), random_.Next(-540, 540));
        game.Host.Touch(Engine.TouchPhase.BEGAN, x, y);
        game.Host.Step(random_.Next(1, 8));
        if (random_.Next(4) == 0)
        {
            x += random_.Next(-300, 300);
            game.Host.Touch(Engine.TouchPhase.MOVED, x, y);
            game.Host.Step(2);
        }
        game.Host.Touch(Engine.TouchPhase.ENDED, x, y);
        game.Host.Step(random_.Next(2, 90));
        Taps++;
    }

    /// <summary>Something that can be touched: a button, an entry of a list, an answer.</summary>
    private void TapButton()
    {
        if (Popup.System.Active)
        {
            game.WayOut.Touch(agree: random_.Next(2) == 0);
        }
        else if (LiveGame.Scene == "Home" && FindTargets() is { Length: > 0 } targets)
        {
            var (x, y) = targets[random_.Next(targets.Length)];
            game.Host.Tap(x, y);
        }
        game.Host.Step(random_.Next(2, 90));
        Taps++;
    }

    private static (float X, float Y)[] FindTargets()
    {
        var screens = WayOut.Parts<Dictionary<Home.SubScene, Home.SceneInfo>>(Qx.SceneManager.BaseScene!).Single();
        if (!screens.TryGetValue(Home.GetCurrentSubScene(), out var info))
        {
            return [];
        }
        var buttons = WayOut.Parts<Qx.AePlayer>(info.UI).Where(static player => player is { Ready: true, Active: true })
            .SelectMany(static player => Enumerable.Range(0, player.Length).Select(i => player[i])).Where(static layer => layer is Qx.AeLayerButton { Active: true, Visible: true, W: > 0 });
        var entries = WayOut.Parts<QxUtil.AeScrollView>(info.UI).Where(static list => list.Visible).SelectMany(static list => list.ElmList).Select(static entry => entry.AeElement).OfType<QxUtil.AeScrollElement>();
        return [.. buttons.Select(static layer => (layer.X + layer.W / 2, layer.Y + layer.H / 2)), .. entries.Select(static entry => (entry.X, entry.Y))];
    }

    private void TapTab()
    {
        if (!Settle())
        {
            return;
        }
        var (layer, screen) = TABS[random_.Next(TABS.Length)];
        game.Tap("HomeFooter", layer);
        Taps++;
        Await(screen);
    }

    private void Visit()
    {
        if (Settle())
        {
            var screen = Behind(DOORS[random_.Next(DOORS.Length)]);
            ((GameBaseScene)Qx.SceneManager.BaseScene!).ChangeSubScene((int)screen, -1);
            Await(screen);
        }
    }

    private void Await(Home.SubScene screen)
    {
        var from = Home.GetCurrentSubScene();
        for (var wait = 0; Home.GetCurrentSubScene() != screen; wait++)
        {
            if (wait == PATIENCE)
            {
                Lost.Add($"From {from} to {screen}: {LiveGame.Scene} {Home.GetCurrentSubScene()} {Popup.System.Top} {LiveGame.Message}");
                return;
            }
            game.Host.Step();
        }
    }

    /// <summary>Closes what is open and leaves what has no tabs.</summary>
    /// <returns>A quiet screen with tabs.</returns>
    private bool Settle()
    {
        for (var tries = 0; Popup.System.Active && LiveGame.Scene == "Home"; tries++)
        {
            if (tries >= PATIENCE && restless_.Elapsed.TotalSeconds > PATIENCE_SECONDS)
            {
                throw new InvalidOperationException($"{Popup.System.Top} can't be closed on {Home.GetCurrentSubScene()}: {LiveGame.Message}");
            }
            game.WayOut.Touch();
            game.Host.Step(20);
            Thread.Yield();
        }
        var calm = 0;       // a page that closes asks the server a moment later, and requests take no touches
        for (var wait = 0; calm < CALM && LiveGame.Scene == "Home" && wait < PATIENCE; wait++)
        {
            game.Host.Step();
            Thread.Yield();
            calm = IsQuiet ? calm + 1 : 0;
        }
        if (calm == CALM || LiveGame.Scene != "Home")
        {
            restless_.Restart();
        }
        else if (restless_.Elapsed.TotalSeconds > PATIENCE_SECONDS)
        {
            throw new InvalidOperationException($"{Home.GetCurrentSubScene()} is stuck; before: {string.Join(", ", Lost)}");
        }
        if (calm == CALM && WITHOUT_TABS.Contains(Home.GetCurrentSubScene()))
        {
            game.Host.Tap(BACK.X, BACK.Y);
            return false;
        }
        return calm == CALM;
    }

    private static bool IsQuiet => LiveGame.Scene == "Home" && !LoaderScreen.IsBusy && Home.HomeEnable && !Popup.System.Active && !Network.System.Active && !Loader.System.Loading;
}
