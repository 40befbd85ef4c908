using Network;
using Tests;

namespace Tour.Pages;

/// <summary>What makes a card shine: its pieces and where they come from.</summary>
internal sealed class StarsPage : Page
{
    private const int THREAD = 341;
    private const int BLOSSOM = 431;

    public override string Name => "stars";

    public override int Order => 5;

    public override void Run(Visit visit)
    {
        using var game = new LiveGame(visit.Host, visit.Content, visit.English, debug: true);
        game.EnterHome(Home.SubScene.Item);
        game.Settle();
        game.Win(1100101);
        game.Await(static done => CallApi.ApiGetOpenedQuest(false, done));
        ShowPlaces(visit, game, THREAD, 12, "places");
        ShowPlaces(visit, game, 411, 0, "places-event");
        ShowPlaces(visit, game, 1, 0, "places-none");
        ShowExchange(visit, game);
    }

    private static void ShowExchange(Visit visit, LiveGame game)
    {
        UserData.Item.SetData(game.Ask(new DebugApiItemChange(BLOSSOM, 1234)).Result.item);
        _ = new DialogPieceExchange(1001, null, null);
        game.Settle();
        game.Tap("DialgoFragConvert", "SliderBarArea1");
        game.Settle();
        visit.Shoot("pieces");
        game.TapUntil("DialgoFragConvert", "CancelButton", static () => !Popup.System.Active);
    }

    private static void ShowPlaces(Visit visit, LiveGame game, int item, int needed, string name)
    {
        _ = new DialogItemShortcutDialog(MasterData.Items[item], null, null, needed);
        game.Settle();
        visit.Shoot(name);
        game.TapUntil("DialogItem", "Button", static () => !Popup.System.Active);
    }
}
