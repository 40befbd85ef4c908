using Network;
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

        game.StepUntil(static () => Popup.System.Active);
        game.Settle();
        visit.Shoot("prologue-question");
        game.Answer(1);
        game.StepUntil(static () => Qx.SceneManager.BaseScene is TutorialAdv { Player.IsWaitingForTap: true });
        visit.Shoot("prologue");
        game.Tap("AdvUIRight", "MenuBtn");
        game.Host.Step(40);
        game.Tap("AdvUIRight", "SkipButton");
        game.StepUntil(static () => Popup.System.Active);
        game.Settle();
        visit.Shoot("prologue-skip");
        game.Answer(1);
        game.StepUntilScene("Tutorial");
        game.Answer(0);     // neither the battle
        game.Answer(0);     // nor the story behind it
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
        SkipLogos(game);
        visit.Shoot("title-known");
        game.Host.Tap(0, -200);
        game.StepUntilScene("Home");        // before the same draw: the player left without the first binding
        game.Settle();
        visit.Shoot("home-again");
        Bind(visit, game);

        game.Launch("first");
        SkipLogos(game);
        game.Server.Faults.Next(ResultCode.RESTART);
        game.Host.Tap(0, -200);
        game.StepUntil(static () => Popup.System.Active);
        game.Settle();
        visit.Shoot("sent-back");
        game.Answer(0);
        game.StepUntilScene("Terms");
        SkipLogos(game);
        game.Settle();
        visit.Shoot("title-after-restart");
        game.Host.Tap(0, -200);
        game.StepUntilScene("Home");

        ShowDialogs(visit, game);
    }

    /// <summary>The first ten cards, and who greets the player from then on.</summary>
    private static void Bind(Visit visit, LiveGame game)
    {
        game.CloseAll();
        game.Tap("GachaTop", "Button1");
        game.StepUntilScene("Gacha");
        game.StepUntil(static () => !Loader.System.Loading);
        using (var sheet = visit.Sheet("first-draw", columns: 10))
        {
            for (var second = 2; LiveGame.Scene == "Gacha" && second < 80; second++)
            {
                for (var tenth = 0; tenth < 10; tenth++)
                {
                    game.Host.Step(6);
                    game.StepUntil(static () => !Loader.System.Loading);      // pictures come sooner than the film runs
                }
                visit.Shoot(sheet, second.ToString());
                if (second % 4 == 0)
                {
                    game.Host.Tap(0, -200);
                }
            }
        }
        game.FinishDraw();
        game.Host.Step(60);
        visit.Shoot("first-ten");
        game.StepUntil(static () => Popup.System.Active);
        game.Settle();
        visit.Shoot("first-ten-told");
        game.CloseAll();
        game.TapUntil("GachaResult", "HomeButton", static () => Home.GetCurrentSubScene() != Home.SubScene.GachaResult);
        game.StepUntil(() =>
        {
            game.CloseAll();
            return Home.GetCurrentSubScene() == Home.SubScene.Home;
        });
        game.Settle();
        visit.Shoot("greeted");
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
    private static void ShowDialogs(Visit visit, LiveGame game)
    {
        game.Settle();
        Popup.System.Cancel();      // the notices of the first day
        Qx.Touch.Enable = true;
        _ = new DialogInput1(visit.English ? "Change Name" : "名前の変更", visit.English ? "Up to 10 characters" : "10文字まで入力できます", UserData.Name!, 10, static _ => { }, null);
        game.Settle();
        visit.Shoot("input-line");
        game.Tap("DialogInput1", "Button2");
        game.Settle();
        _ = new DialogInput3(visit.English ? "Comment" : "コメント", visit.English ? "Up to 45 characters" : "45文字まで入力できます",
            visit.English ? "New in the travelling archive. Nice to meet you!" : "旅する書庫の新しい綴り手です。よろしくお願いします。", 45, static _ => { }, null);
        game.Settle();
        visit.Shoot("input-comment");
        game.Tap("DialogInput3", "Button2");
        game.Settle();
        var explained = MasterData.Tutorial.Keys.OrderByDescending(static id => MasterData.TutorialPage.GetPages(id).Length).First();
        _ = new TutorialDialogFlow((Id.TUTORIAL_ID)explained, null);
        game.Settle();
        visit.Shoot("explanation");
        game.Tap("Tutorial", "ArrowR");
        game.Tap("Tutorial", "ArrowR");
        game.Settle();
        visit.Shoot("explanation-end");
    }
}
