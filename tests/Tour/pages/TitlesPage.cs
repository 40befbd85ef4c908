namespace Tour.Pages;

/// <summary>The three tags from which a title is made, and the tray under them.</summary>
internal sealed class TitlesPage : Page
{
    public override string Name => "titles";

    public override void Run(Visit visit)
    {
        using var game = new Tests.LiveGame(visit.Host, visit.Content, visit.English);
        game.EnterHome(Home.SubScene.Menu);
        game.GrowUp(guided: true);
        game.Open(Home.SubScene.UserTitle);
        Shoot("tray");
        game.TapEntry("UserTitleList", 1);
        Shoot("chosen");
        game.Tap("Name", "NamePlateB");
        game.Settle();
        game.TapEntry("UserTitleList", 1);
        Shoot("joint");
        game.Tap("Name", "NamePlateA2");
        game.Settle();
        game.TapEntry("UserTitleList", UserData.Title.Values.Count(static title => title.IsHave && title.Md.type == Id.TITLE_TYPES.TEXT) + 1);
        Shoot("still-to-earn");
        game.Tap("Name", "SortButton");
        Shoot("sort");

        void Shoot(string picture) => visit.Shoot(game, picture);
    }
}
