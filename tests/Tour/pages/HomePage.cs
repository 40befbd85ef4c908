namespace Tour.Pages;

/// <summary>The home screen and all that it leads to: every tab, the menu, campaigns, the choice of the home card, a notice.</summary>
internal sealed class HomePage : GamePage
{
    public override string Name => "home";

    public override int Order => 3;

    protected override void Play()
    {
        game_.EnterHome();
        UserData.Notice.Normal = true;      // as after the first login of a day
        Window("notice");
        game_.TapUntil("WebViewTitle", "BackButton", static () => !Popup.System.Active);
        ShootHours();

        UserData.Flags.SetData([(int)Id.FLAGS.TUTORIAL_GACHA]);       // a first draw would hold the screen
        foreach (var tab in (string[])["Chara", "Story", "Quest", "Gacha", "Shop"])
        {
            Go("HomeFooter", tab + "Button");
            visit_.Shoot("tab-" + tab.ToLowerInvariant());
        }
        Go("HomeFooter", "HomeButton");
        Go("HomeUIRight", "MenuButton");
        visit_.Shoot("menu");
        Window("Menu", "HelpButton", "help");
        game_.TapUntil("WebViewTitle", "BackButton", static () => !Popup.System.Active);
        Go("MenuTitle", "BackButton");
        Go("HomeUILeft", "BadgeArea1");
        visit_.Shoot("campaigns");
        Go("CampaignTitle", "BackButton");
        Open(Home.SubScene.HomeCardSelect);
        visit_.Shoot("card-select");
        game_.Tap("FormMainSlot", "SortButton1");
        Window("card-sort");
        game_.TapUntil("FormDialogSortMain", "CancelButton", static () => !Popup.System.Active);
        _ = new TutorialDialog(Id.TUTORIAL_ID.TUTORIAL_TOWER, null);
        Window("guide");
    }

    /// <summary>The same screen by day, at dusk and at night, with a home card of that sky.</summary>
    private void ShootHours()
    {
        foreach (var (name, hour, card) in ((string, int, int)[])[("day", 10, 1002), ("evening", 17, 6001), ("night", 21, 13002)])
        {
            GameUtil.UpdateNowTime(GameUtil.NowTime.Date.AddHours(hour));
            UserData.Player.HomeCard = MasterData.Card.ContainsKey(card) ? card : UserData.Player.HomeCard;
            Home.CardChange();
            Open(Home.SubScene.Menu);
            Open(Home.SubScene.Home);
            game_.Host.Step(60);
            visit_.Shoot("top-" + name);
            for (var touch = 1; touch <= 2; touch++)
            {
                game_.Host.Tap(-60, 80);
                visit_.Strip($"touch-{name}{touch}", 120, 6, columns: 5);
            }
        }

        // a card of five stars glitters
        UserData.Card.SetData([new Network.Api.CommonCardResultData { uid = long.MaxValue, card_id = 12003, lv = 50, rank = 5, trust = 1 }]);
        UserData.Player.HomeCard = 12003;
        Home.CardChange();
        Open(Home.SubScene.Menu);
        Open(Home.SubScene.Home);
        for (var moment = 1; moment <= 3; moment++)
        {
            game_.Host.Step(60);
            visit_.Shoot("top-five-stars" + moment);
        }
    }
}
