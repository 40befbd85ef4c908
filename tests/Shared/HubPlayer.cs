namespace Tests;

/// <summary>
/// Somebody who taps around in the home hub without a plan, the same way for the same seed, and plays whatever it leads to. In between, on a quiet screen, a footer tab is tapped
/// that must lead to its screen.
/// </summary>
public sealed class HubPlayer(LiveGame game, int seed)
{
    private const int CALM = 10;
    private const int PATIENCE = 600;       // frames within which a tab must have had its effect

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

    private readonly Random random_ = new(seed);

    public int Taps { get; private set; }

    /// <summary>Taps on tabs that led nowhere.</summary>
    public int Lost { get; private set; }

    public void Play(int frames)
    {
        for (var end = Engine.Clock.FrameCount + frames; Engine.Clock.FrameCount < end;)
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
            for (var i = random_.Next(12); i >= 0; i--)
            {
                TapSomewhere();
            }
            TapTab();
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

    private void TapTab()
    {
        for (var tries = 0; Popup.System.Active && LiveGame.Scene == "Home"; tries++)
        {
            if (tries == PATIENCE)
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
        if (calm < CALM)
        {
            return;     // a screen without tabs
        }
        var (layer, screen) = TABS[random_.Next(TABS.Length)];
        game.Tap("HomeFooter", layer);
        Taps++;
        for (var wait = 0; Home.GetCurrentSubScene() != screen; wait++)
        {
            if (wait == PATIENCE)
            {
                Lost++;
                return;
            }
            game.Host.Step();
        }
    }

    private static bool IsQuiet => LiveGame.Scene == "Home" && !LoaderScreen.IsBusy && Home.HomeEnable && !WITHOUT_TABS.Contains(Home.GetCurrentSubScene()) && !Popup.System.Active && !Network.System.Active && !Loader.System.Loading;
}
