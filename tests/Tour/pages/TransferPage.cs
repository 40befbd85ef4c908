using Engine;
using Tests;

namespace Tour.Pages;

/// <summary>One player, two devices: a password on the old one, its number on the new one, and what the old one says after that.</summary>
internal sealed class TransferPage : Page
{
    private const string PASSWORD = "asanagi7";

    public override string Name => "transfer";

    public override void Run(Visit visit)
    {
        using var game = new LiveGame(visit.Host, visit.Content, visit.English);
        game.EnterHome();

        ToTitle("first");
        game.Tap("TitleUpper", "TakeOverButton");
        game.StepUntil(static () => StartUp.Ready);
        Shoot("password");
        game.Type("Output", "Password1", PASSWORD);
        game.Tap("Output", "YesButton");
        game.StepUntil(static () => Popup.System.Active);
        Shoot("not-the-same");
        game.Answer(0);
        game.Type("Output", "Password2", PASSWORD);
        Shoot("typed");
        game.Tap("Output", "YesButton");
        game.StepUntil(static () => Popup.System.Active);
        Shoot("id");
        game.Answer(0);
        Shoot("title-with-id");
        var code = UserData.InheritId!;

        ToTitle("second");
        game.Host.Tap(0, -200);
        game.StepUntil(static () => MasterData.Ready);
        game.Settle();
        game.Tap("SysWindow_Terms", "CheckBox");
        game.Tap("SysWindow_Terms", "Button3");
        for (var part = 0; part < 3; part++)
        {
            game.Answer(0);     // stories and battle can wait
        }
        game.Answer(1);
        game.StepUntilScene("UserCreate");
        game.Settle();
        game.Tap("UserSetting", "TakeOverButton");
        game.Settle();
        game.Type("TakeOver", "UserId", code);
        game.Tap("TakeOver", "Password");
        game.Settle();
        Input.SendText("wrong");
        game.Host.Step(10);
        visit.Shoot("text-entry");
        game.Answer(1);
        Shoot("form");
        game.Tap("TakeOver", "YesButton");
        game.StepUntil(static () => Popup.System.Active);
        Shoot("nobody");
        game.Answer(0);
        game.Settle();
        game.Type("TakeOver", "Password", "\b\b\b\b\b" + PASSWORD);
        game.Tap("TakeOver", "YesButton");
        game.StepUntil(static () => Popup.System.Active);
        Shoot("confirm");
        game.Answer(1);
        game.StepUntilScene("Home");

        ToTitle("first");
        game.Host.Tap(0, -200);
        game.Answer(1);     // nothing was downloaded there yet
        game.StepUntil(static () => Network.System.Error);
        Shoot("signed-out");

        void ToTitle(string device)
        {
            game.Launch(device);
            StartPage.SkipLogos(game);
        }

        void Shoot(string picture) => visit.Shoot(game, picture);
    }
}
