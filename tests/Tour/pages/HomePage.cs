using Tests;

namespace Tour.Pages;

/// <summary>The home screen and all that it leads to: every tab, the menu, campaigns, the choice of the home card, a notice.</summary>
internal sealed class HomePage : Page
{
    public override string Name => "home";

    public override int Order => 3;

    public override void Run(Visit visit)
    {
        using var game = new LiveGame(visit.Host, visit.Content, visit.English);
        game.EnterHome();
        UserData.Notice.Normal = true;      // as after the first login of a day
        game.StepUntil(static () => Popup.System.Active);
        game.Settle();
        visit.Shoot("notice");
        game.TapUntil("WebViewTitle", "BackButton", static () => !Popup.System.Active);
        ShootHours(visit, game);

        UserData.Flags.SetData([(int)Id.FLAGS.TUTORIAL_GACHA]);       // a first draw would hold the screen
        foreach (var tab in (string[])["Chara", "Story", "Quest", "Gacha", "Shop"])
        {
            Go(game, "HomeFooter", tab + "Button");
            visit.Shoot("tab-" + tab.ToLowerInvariant());
        }
        Go(game, "HomeFooter", "HomeButton");
        Go(game, "HomeUIRight", "MenuButton");
        visit.Shoot("menu");
        game.TapUntil("Menu", "HelpButton", static () => Popup.System.Active);
        game.Settle();
        visit.Shoot("help");
        game.TapUntil("WebViewTitle", "BackButton", static () => !Popup.System.Active);
        Go(game, "MenuTitle", "BackButton");
        Go(game, "HomeUILeft", "BadgeArea1");
        visit.Shoot("campaigns");
        Go(game, "CampaignTitle", "BackButton");
        Open(game, Home.SubScene.HomeCardSelect);
        visit.Shoot("card-select");
        game.Tap("FormMainSlot", "SortButton1");
        game.StepUntil(static () => Popup.System.Active);
        game.Settle();
        visit.Shoot("card-sort");
        game.TapUntil("FormDialogSortMain", "CancelButton", static () => !Popup.System.Active);
        _ = new TutorialDialog(Id.TUTORIAL_ID.TUTORIAL_TOWER, null);
        game.StepUntil(static () => Popup.System.Active);
        game.Settle();
        visit.Shoot("guide");
    }

    /// <summary>The same screen by day, at dusk and at night, with a home card of that sky.</summary>
    private static void ShootHours(Visit visit, LiveGame game)
    {
        foreach (var (name, hour, card) in ((string, int, int)[])[("day", 10, 1002), ("evening", 17, 6001), ("night", 21, 13002)])
        {
            GameUtil.UpdateNowTime(GameUtil.NowTime.Date.AddHours(hour));
            UserData.Player.HomeCard = MasterData.Card.ContainsKey(card) ? card : UserData.Player.HomeCard;
            Home.CardChange();
            Open(game, Home.SubScene.Menu);
            Open(game, Home.SubScene.Home);
            game.Host.Step(60);
            visit.Shoot("top-" + name);
            for (var touch = 1; touch <= 2; touch++)
            {
                game.Host.Tap(-60, 80);
                visit.Strip($"touch-{name}{touch}", 120, 6, columns: 5);
            }
        }

        // a card of five stars glitters
        UserData.Card.SetData([new Network.Api.CommonCardResultData { uid = long.MaxValue, card_id = 12003, lv = 50, rank = 5, trust = 1 }]);
        UserData.Player.HomeCard = 12003;
        Home.CardChange();
        Open(game, Home.SubScene.Menu);
        Open(game, Home.SubScene.Home);
        for (var moment = 1; moment <= 3; moment++)
        {
            game.Host.Step(60);
            visit.Shoot("top-five-stars" + moment);
        }
    }

    private static void Open(LiveGame game, Home.SubScene screen)
    {
        game.Open(screen);
        game.Settle();
    }

    private static void Go(LiveGame game, string animation, string layer)
    {
        var from = Home.GetCurrentSubScene();
        game.TapUntil(animation, layer, () => Home.GetCurrentSubScene() != from);
        game.StepUntil(static () => Home.HomeEnable);
        game.Settle();
    }
}
