using Engine;

namespace Tour.Pages;

/// <summary>One player, two devices: a password on the old one, its number on the new one, and what the old one says after that.</summary>
internal sealed class TransferPage : GamePage
{
    private const string PASSWORD = "asanagi7";

    public override string Name => "transfer";

    protected override void Play()
    {
        game_.EnterHome();

        ToTitle("first");
        game_.Tap("TitleUpper", "TakeOverButton");
        game_.StepUntil(static () => StartUp.Ready);
        Shoot("password");
        game_.Type("Output", "Password1", PASSWORD);
        game_.Tap("Output", "YesButton");
        Window("not-the-same");
        game_.Answer(0);
        game_.Type("Output", "Password2", PASSWORD);
        Shoot("typed");
        game_.Tap("Output", "YesButton");
        Window("id");
        game_.Answer(0);
        Shoot("title-with-id");
        var code = UserData.InheritId!;

        ToTitle("second");
        game_.Host.Tap(0, -200);
        game_.StepUntil(static () => MasterData.Ready);
        game_.Settle();
        game_.Tap("SysWindow_Terms", "CheckBox");
        game_.Tap("SysWindow_Terms", "Button3");
        for (var part = 0; part < 3; part++)
        {
            game_.Answer(0);     // stories and battle can wait
        }
        game_.Answer(1);
        game_.StepUntilScene("UserCreate");
        game_.Settle();
        game_.Tap("UserSetting", "TakeOverButton");
        game_.Settle();
        game_.Type("TakeOver", "UserId", code);
        game_.Tap("TakeOver", "Password");
        game_.Settle();
        Input.SendText("wrong");
        game_.Host.Step(10);
        visit_.Shoot("text-entry");
        game_.Answer(1);
        Shoot("form");
        game_.Tap("TakeOver", "YesButton");
        Window("nobody");
        game_.Answer(0);
        game_.Settle();
        game_.Type("TakeOver", "Password", "\b\b\b\b\b" + PASSWORD);
        game_.Tap("TakeOver", "YesButton");
        Window("confirm");
        game_.Answer(1);
        game_.StepUntilScene("Home");

        ToTitle("first");
        game_.Host.Tap(0, -200);
        game_.Answer(1);     // nothing was downloaded there yet
        game_.StepUntil(static () => Network.System.Error);
        Shoot("signed-out");

        void ToTitle(string device)
        {
            game_.Launch(device);
            StartPage.SkipLogos(game_);
        }
    }
}
