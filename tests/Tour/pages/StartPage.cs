using Tests;

namespace Tour.Pages;

/// <summary>The road from the icon to the home screen: a new player with everything on the way, then the second start of the same player.</summary>
internal sealed class StartPage : Page
{
    public override string Name => "start";

    public override int Order => 2;

    public override void Run(Visit visit)
    {
        using var game = new LiveGame(visit.Host, visit.Content, visit.English);

        game.StepUntilScene("Terms");
        game.Host.Step(90);
        visit.Shoot("logo-publisher");
        game.Host.Step(210);
        visit.Shoot("logo-maker");
        game.StepUntilScene("Title");
        game.Settle();
        visit.Shoot("title-new");

        game.Host.Tap(0, -200);
        game.StepUntil(static () => MasterData.Ready);
        game.Settle();
        visit.Shoot("terms");
        game.Tap("SysWindow_Terms", "Button2");
        game.StepUntil(static () => !WebViewWindow.Instance!.Done && !Network.Icon.Active);
        game.Settle();
        visit.Shoot("terms-page");
        game.Tap("WebViewTitle", "BackButton");
        game.Settle();
        game.Tap("SysWindow_Terms", "CheckBox");
        visit.Shoot("terms-agreed");
        game.Tap("SysWindow_Terms", "Button3");

        game.StepUntilScene("Tutorial");
        game.StepUntil(static () => Popup.System.Active);
        game.Settle();
        visit.Shoot("tutorial");
        game.Answer(1);
        game.StepUntilScene("TutorialAdv");
        game.Host.Step(20);
        visit.Shoot("story");
        game.StepUntilScene("Tutorial");
        game.Answer(0);
        game.Answer(0);
        game.StepUntil(static () => Popup.System.Active);
        game.Settle();
        visit.Shoot("download-question");
        game.Answer(1);
        game.StepUntilScene("UserCreate");
        game.Settle();
        visit.Shoot("choice");
        game.Tap("UserSetting", "SignUpButton");
        game.Settle();
        visit.Shoot("name");
        game.Tap("SignUp", "RandomButton");
        game.Host.Step(5);
        visit.Shoot("name-random");
        game.Tap("SignUp", "YesButton");
        game.StepUntil(static () => Popup.System.Active);
        game.Settle();
        visit.Shoot("name-confirm");
        game.Answer(1);
        game.StepUntilScene("Home");
        game.Settle();
        visit.Shoot("home");

        game.Launch("first");
        game.StepUntilScene("Terms");
        game.Host.Tap(0, 0);
        game.StepUntilScene("Title");
        game.Settle();
        visit.Shoot("title-known");
        game.Tap("TitleUpper", "TakeOverButton");
        game.StepUntil(static () => StartUp.Ready);
        game.Host.Step(90);
        visit.Shoot("transfer-password");
        game.Type("Output", "Password1", "asanagi7");
        game.Type("Output", "Password2", "asanagi7");
        visit.Shoot("transfer-typed");
        game.Tap("Output", "YesButton");
        game.StepUntil(static () => Popup.System.Active);
        game.Settle();
        visit.Shoot("transfer-code");
        game.Answer(0);
        game.Host.Step(10);
        game.Host.Tap(0, -200);
        game.StepUntilScene("Home");
        game.Settle();
        visit.Shoot("home-again");

        game.Launch("second");
        game.StepUntilScene("Terms");
        game.Host.Tap(0, 0);
    }
}
