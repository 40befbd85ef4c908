using Network;
using Tests;

namespace Tour.Pages;

/// <summary>The road from the icon to the home screen: a new player with everything on the way, then the second start of the same player.</summary>
internal sealed class StartPage : GamePage
{
    public override string Name => "start";

    public override int Order => 2;

    protected override void Play()
    {
        game_.StepUntilScene("Terms");
        game_.Host.Step(90);
        visit_.Shoot("logo-publisher");
        game_.Host.Step(210);
        visit_.Shoot("logo-maker");
        game_.StepUntilScene("Title");
        Shoot("title-new");

        game_.Host.Tap(0, -200);
        game_.StepUntil(static () => MasterData.Ready);
        Shoot("terms");
        game_.Tap("SysWindow_Terms", "Button2");
        game_.StepUntil(static () => !WebViewWindow.Instance!.Done && !Network.Icon.Active);
        Shoot("terms-page");
        game_.Tap("WebViewTitle", "BackButton");
        game_.Settle();
        game_.Tap("SysWindow_Terms", "CheckBox");
        visit_.Shoot("terms-agreed");
        game_.Tap("SysWindow_Terms", "Button3");

        Window("prologue-question");
        game_.Answer(1);
        game_.StepUntil(static () => Qx.SceneManager.BaseScene is TutorialAdv { Player.IsWaitingForTap: true });
        visit_.Shoot("prologue");
        game_.Tap("AdvUIRight", "MenuBtn");
        game_.Host.Step(40);
        game_.Tap("AdvUIRight", "SkipButton");
        Window("prologue-skip");
        game_.Answer(1);
        game_.StepUntilScene("Tutorial");
        game_.Answer(0);     // neither the battle
        game_.Answer(0);     // nor the story behind it
        Window("download-question");
        game_.Answer(1);
        game_.StepUntilScene("UserCreate");
        Shoot("choice");
        Tap("UserSetting", "SignUpButton", "name");
        game_.Tap("SignUp", "RandomButton");
        game_.Host.Step(5);
        visit_.Shoot("name-random");
        game_.Tap("SignUp", "YesButton");
        Window("name-confirm");
        game_.Answer(1);
        game_.StepUntilScene("Home");
        Shoot("home");

        game_.Launch("first");
        SkipLogos(game_);
        visit_.Shoot("title-known");
        game_.Host.Tap(0, -200);
        game_.StepUntilScene("Home");        // before the same draw: the player left without the first binding
        Shoot("home-again");
        Bind();

        game_.Launch("first");
        SkipLogos(game_);
        game_.Server.Faults.Next(ResultCode.RESTART);
        game_.Host.Tap(0, -200);
        Window("sent-back");
        game_.Answer(0);
        game_.StepUntilScene("Terms");
        SkipLogos(game_);
        Shoot("title-after-restart");
        game_.Host.Tap(0, -200);
        game_.StepUntilScene("Home");

        ShowDialogs();
    }

    /// <summary>The first ten cards, and who greets the player from then on.</summary>
    private void Bind()
    {
        game_.CloseAll();
        game_.Tap("GachaTop", "Button1");
        game_.StepUntilScene("Gacha");
        game_.StepUntil(static () => !Loader.System.Loading);
        using (var sheet = visit_.Sheet("first-draw", columns: 10))
        {
            for (var second = 2; LiveGame.Scene == "Gacha" && second < 80; second++)
            {
                for (var tenth = 0; tenth < 10; tenth++)
                {
                    game_.Host.Step(6);
                    game_.StepUntil(static () => !Loader.System.Loading);      // pictures come sooner than the film runs
                }
                visit_.Shoot(sheet, second.ToString());
                if (second % 4 == 0)
                {
                    game_.Host.Tap(0, -200);
                }
            }
        }
        game_.FinishDraw();
        game_.Host.Step(60);
        visit_.Shoot("first-ten");
        Window("first-ten-told");
        game_.CloseAll();
        game_.TapUntil("GachaResult", "HomeButton", static () => Home.GetCurrentSubScene() != Home.SubScene.GachaResult);
        game_.StepUntil(() =>
        {
            game_.CloseAll();
            return Home.GetCurrentSubScene() == Home.SubScene.Home;
        });
        Shoot("greeted");
    }

    internal static void SkipLogos(LiveGame game)
    {
        game.StepUntilScene("Terms");
        game.StepUntil(() =>
        {
            game.Host.Tap(0, 0);
            return LiveGame.Scene == "Title";
        });
        game.Settle();
    }

    /// <summary>What later screens ask and explain with.</summary>
    private void ShowDialogs()
    {
        game_.Settle();
        Popup.System.Cancel();      // the notices of the first day
        Qx.Touch.Enable = true;
        _ = new DialogInput1(visit_.English ? "Change Name" : "名前の変更", visit_.English ? "Up to 10 characters" : "10文字まで入力できます", UserData.Name!, 10, static _ => { }, null);
        Shoot("input-line");
        game_.Tap("DialogInput1", "Button2");
        game_.Settle();
        _ = new DialogInput3(visit_.English ? "Comment" : "コメント", visit_.English ? "Up to 45 characters" : "45文字まで入力できます",
            visit_.English ? "New in the travelling archive. Nice to meet you!" : "旅する書庫の新しい綴り手です。よろしくお願いします。", 45, static _ => { }, null);
        Shoot("input-comment");
        game_.Tap("DialogInput3", "Button2");
        game_.Settle();
        var explained = MasterData.Tutorial.Keys.OrderByDescending(static id => MasterData.TutorialPage.GetPages(id).Length).First();
        _ = new TutorialDialogFlow((Id.TUTORIAL_ID)explained, null);
        Shoot("explanation");
        game_.Tap("Tutorial", "ArrowR");
        Tap("Tutorial", "ArrowR", "explanation-end");
    }
}
