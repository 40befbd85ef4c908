using Network;
using Tests;
using static Home.SubScene;

namespace Tour.Pages;

/// <summary>What a login brings: the first day as it moves, then later days, pages and kinds of boards.</summary>
internal sealed class LoginBonusPage : Page
{
    public override string Name => "login-bonus";

    public override void Run(Visit visit)
    {
        using var game = new LiveGame(visit.Host, visit.Content, visit.English, debug: true);
        game.EnterHome();
        game.Settle();
        game.TapUntil("WebViewTitle", "BackButton", static () => !Popup.System.Active);

        Open(game, (1, 1), (2, 1));
        for (var i = 1; i <= 8; i++)
        {
            visit.Film($"welcome-{i}");
            visit.Host.Step(9);
        }
        game.StepUntil(static () => Popup.System.Active);
        game.Settle();
        visit.Shoot("welcome-presents");
        game.CloseAll();
        visit.Shoot("welcome-done");
        visit.Host.Tap(0, -300);
        visit.Host.Step(30);
        game.Settle();
        game.CloseAll();
        visit.Shoot("daily-first");

        Open(game, (2, 10));
        for (var i = 1; i <= 10; i++)
        {
            visit.Film($"daily-{i}");
            visit.Host.Step(9);
        }
        Look(visit, game, "welcome-5", (1, 5));
        Look(visit, game, "return-2", (5, 2));
        Look(visit, game, "kites-3", (3, 3));
        Look(visit, game, "fireflies-1", (7, 1));
        Look(visit, game, "lanterns-5", (8, 5));
        Look(visit, game, "maples-2", (9, 2));
        Look(visit, game, "bookmarks-9", (6, 9));
        Look(visit, game, "bookmarks-16", (6, 16));
        Look(visit, game, "skies", (4, 1));
        Open(game);
        game.StepUntil(static () => Popup.System.Active);
        game.Settle();
        visit.Shoot("none");
    }

    private static void Look(Visit visit, LiveGame game, string name, (int Id, int Day) bonus)
    {
        Open(game, bonus);
        game.StepUntil(static () => Popup.System.Active);
        game.CloseAll();
        visit.Shoot(name);
    }

    private static void Open(LiveGame game, params (int Id, int Day)[] bonuses)
    {
        game.Open(Home.SubScene.Home);
        UserData.LoginBonus.SetData([.. bonuses.Select(static bonus => new ApiLogin.ResultLoginBonusData { login_bonus_id = bonus.Id, day = bonus.Day, is_disp = true })]);
        game.Open(LoginBonus);
        game.StepUntil(static () => !Loader.System.Loading);
    }
}
