using Network;
using static Home.SubScene;

namespace Tour.Pages;

/// <summary>What a login brings: the first day as it moves, then later days, pages and kinds of boards.</summary>
internal sealed class LoginBonusPage() : GamePage(debug: true)
{
    public override string Name => "login-bonus";

    protected override void Play()
    {
        game_.EnterHome();
        game_.Settle();
        game_.TapUntil("WebViewTitle", "BackButton", static () => !Popup.System.Active);

        Open((1, 1), (2, 1));
        for (var i = 1; i <= 8; i++)
        {
            visit_.Film($"welcome-{i}");
            visit_.Host.Step(9);
        }
        Window("welcome-presents");
        game_.CloseAll();
        visit_.Shoot("welcome-done");
        visit_.Host.Tap(0, -300);
        visit_.Host.Step(30);
        game_.Settle();
        game_.CloseAll();
        visit_.Shoot("daily-first");

        Open((2, 10));
        for (var i = 1; i <= 10; i++)
        {
            visit_.Film($"daily-{i}");
            visit_.Host.Step(9);
        }
        Look("welcome-5", (1, 5));
        Look("return-2", (5, 2));
        Look("kites-3", (3, 3));
        Look("fireflies-1", (7, 1));
        Look("lanterns-5", (8, 5));
        Look("maples-2", (9, 2));
        Look("bookmarks-9", (6, 9));
        Look("bookmarks-16", (6, 16));
        Look("skies", (4, 1));
        Open();
        Window("none");
    }

    private void Look(string name, (int Id, int Day) bonus)
    {
        Open(bonus);
        game_.StepUntil(static () => Popup.System.Active);
        game_.CloseAll();
        visit_.Shoot(name);
    }

    private void Open(params (int Id, int Day)[] bonuses)
    {
        game_.Open(Home.SubScene.Home);
        UserData.LoginBonus.SetData([.. bonuses.Select(static bonus => new ApiLogin.ResultLoginBonusData { login_bonus_id = bonus.Id, day = bonus.Day, is_disp = true })]);
        game_.Open(LoginBonus);
        game_.StepUntil(static () => !Loader.System.Loading);
    }
}
