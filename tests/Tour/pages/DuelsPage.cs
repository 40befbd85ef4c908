using Tests;

namespace Tour.Pages;

/// <summary>Matches against other players and floors of the tower: won, lost, and what their results say.</summary>
internal sealed class DuelsPage : GamePage
{
    private const int FLOOR = 1701101;

    public override string Name => "duels";

    public override int Order => 5;

    protected override void Play()
    {
        ShowMatch();
        game_.Launch("second");
        ShowDefeat();
        game_.Launch("third");
        ShowTower();
    }

    private void ShowMatch()
    {
        game_.EnterDuel(practice: false, level: 20);
        visit_.Series("start", 8, 15);
        game_.StepUntil(static () => LiveGame.Fight!.Rules.Phase == BattleRules.PHASE.MAIN);
        visit_.Host.Step(60);
        visit_.Series("fight", 4, 30);
        game_.Tap("BattleUIRight", "ButtonMenu");
        visit_.Host.Step(40);
        visit_.Shoot("menu");
        ShootRetire("give-up");
        game_.Tap("BattleMenu", "Button1");
        visit_.Host.Step(40);
        End(BattleRules.PHASE.FINISH);
        game_.StepUntil(static () => !Network.System.Active && !Loader.System.Loading);
        visit_.Series("victory", 10, 14);
        visit_.Host.Step(90);
        visit_.Shoot("result");
        game_.TapUntil("PvPResultButton1", "ReportButton", static () => Popup.System.Active);
        game_.Settle();
        visit_.Host.Step(60);
        visit_.Shoot("report");
        game_.TapUntil("ResultWinDamageReport", "CloseButton", static () => !Popup.System.Active);
        game_.TapUntil("PvPResultButton2", "NextButton", static () => LoaderScreen.IsBusy || LiveGame.Scene != "BattlePvp");
        game_.StepUntilScene("Home");
        Shoot("after");
    }

    private void ShowDefeat()
    {
        game_.EnterDuel(practice: true, level: 1);
        End(BattleRules.PHASE.LOSE);
        game_.StepUntilScene("ResultLose");
        Shoot("defeat");
    }

    private void ShowTower()
    {
        game_.EnterTower(FLOOR, practice: false, level: 50);
        LiveGame.Fight!.Rules.SetAuto(true);
        game_.StepUntil(static () => LiveGame.Fight!.Rules.Phase == BattleRules.PHASE.MAIN);
        visit_.Host.Step(60);
        visit_.Shoot("tower");
        game_.Tap("BattleUIRight", "ButtonMenu");
        visit_.Host.Step(40);
        ShootRetire("tower-give-up");
        game_.Tap("BattleMenu", "Button1");
        visit_.Host.Step(40);
        End(BattleRules.PHASE.FINISH);
        for (var i = 0; i < 4; i++)
        {
            visit_.Host.Step(100);
            game_.StepUntil(static () => !Network.System.Active && !Loader.System.Loading);
        }
        visit_.Shoot("tower-result");
    }

    /// <summary>From the open menu and back to it.</summary>
    private void ShootRetire(string name)
    {
        game_.Tap("BattleMenu", "Button3");
        game_.StepUntil(static () => Popup.System.Active && !Loader.System.Loading);
        visit_.Host.Step(60);
        visit_.Shoot(name);
        game_.Answer(0);
        visit_.Host.Step(60);
    }

    private void End(BattleRules.PHASE expected)
    {
        game_.StepUntil(static () => LiveGame.Fight!.Rules.IsDecided, "towards the end");
        if (LiveGame.Fight!.Rules.Phase != expected)
        {
            throw new InvalidOperationException($"It ended with {LiveGame.Fight.Rules.Phase}");
        }
    }
}
