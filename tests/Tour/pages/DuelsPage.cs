using Tests;

namespace Tour.Pages;

/// <summary>Matches against other players and floors of the tower: won, lost, and what their results say.</summary>
internal sealed class DuelsPage : Page
{
    private const int FLOOR = 1701101;

    private Visit visit_ = null!;

    public override string Name => "duels";

    public override int Order => 5;

    public override void Run(Visit visit)
    {
        visit_ = visit;
        ShowMatch();
        ShowDefeat();
        ShowTower();
    }

    private void ShowMatch()
    {
        using var game = new LiveGame(visit_.Host, visit_.Content, visit_.English);
        game.EnterDuel(practice: false, level: 20);
        visit_.Series("start", 8, 15);
        game.StepUntil(static () => LiveGame.Fight!.Rules.Phase == BattleRules.PHASE.MAIN);
        visit_.Host.Step(60);
        visit_.Series("fight", 4, 30);
        game.Tap("BattleUIRight", "ButtonMenu");
        visit_.Host.Step(40);
        visit_.Shoot("menu");
        ShootRetire(game, "give-up");
        game.Tap("BattleMenu", "Button1");
        visit_.Host.Step(40);
        End(game, BattleRules.PHASE.FINISH);
        game.StepUntil(static () => !Network.System.Active && !Loader.System.Loading);
        visit_.Series("victory", 10, 14);
        visit_.Host.Step(90);
        visit_.Shoot("result");
        game.TapUntil("PvPResultButton1", "ReportButton", static () => Popup.System.Active);
        game.Settle();
        visit_.Host.Step(60);
        visit_.Shoot("report");
        game.TapUntil("ResultWinDamageReport", "CloseButton", static () => !Popup.System.Active);
        game.TapUntil("PvPResultButton2", "NextButton", static () => LoaderScreen.IsBusy || LiveGame.Scene != "BattlePvp");
        game.StepUntilScene("Home");
        game.Settle();
        visit_.Shoot("after");
    }

    private void ShowDefeat()
    {
        using var game = new LiveGame(visit_.Host, visit_.Content, visit_.English);
        game.EnterDuel(practice: true, level: 1);
        End(game, BattleRules.PHASE.LOSE);
        game.StepUntilScene("ResultLose");
        game.Settle();
        visit_.Shoot("defeat");
    }

    private void ShowTower()
    {
        using var game = new LiveGame(visit_.Host, visit_.Content, visit_.English);
        game.EnterTower(FLOOR, practice: false, level: 50);
        LiveGame.Fight!.Rules.SetAuto(true);
        game.StepUntil(static () => LiveGame.Fight!.Rules.Phase == BattleRules.PHASE.MAIN);
        visit_.Host.Step(60);
        visit_.Shoot("tower");
        game.Tap("BattleUIRight", "ButtonMenu");
        visit_.Host.Step(40);
        ShootRetire(game, "tower-give-up");
        game.Tap("BattleMenu", "Button1");
        visit_.Host.Step(40);
        End(game, BattleRules.PHASE.FINISH);
        for (var i = 0; i < 4; i++)
        {
            visit_.Host.Step(100);
            game.StepUntil(static () => !Network.System.Active && !Loader.System.Loading);
        }
        visit_.Shoot("tower-result");
    }

    /// <summary>From the open menu and back to it.</summary>
    private void ShootRetire(LiveGame game, string name)
    {
        game.Tap("BattleMenu", "Button3");
        game.StepUntil(static () => Popup.System.Active && !Loader.System.Loading);
        visit_.Host.Step(60);
        visit_.Shoot(name);
        game.Answer(0);
        visit_.Host.Step(60);
    }

    private static void End(LiveGame game, BattleRules.PHASE expected)
    {
        game.StepUntil(static () => LiveGame.Fight!.Rules.IsDecided, "towards the end");
        if (LiveGame.Fight!.Rules.Phase != expected)
        {
            throw new InvalidOperationException($"It ended with {LiveGame.Fight.Rules.Phase}");
        }
    }
}
