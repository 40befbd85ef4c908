using Tests;

namespace Tour.Pages;

/// <summary>A quest of three waves with a great foe at its end, played to the results and home; a menu and a defeat on the way.</summary>
internal sealed class QuestPage : GamePage
{
    private const int QUEST = 1100105;
    private const int LEVEL = 9;                    // a little more than it needs
    private const int LONGEST = 60 * 60 * 5;        // frames

    public override string Name => "battle";

    public override int Order => 4;

    private static Battle Fight => LiveGame.Fight!;

    protected override void Play()
    {
        game_.EnterBattle(QUEST, LEVEL);
        visit_.Series("place", 4, 22);
        Until(static () => Fight.Rules.Steps > 0);
        visit_.Series("start", 8, 12);
        Until(static () => Fight.Rules.Phase == BattleRules.PHASE.MAIN);
        visit_.Host.Step(60);
        visit_.Series("fight", 6, 20);
        ShootMenu();
        Fight.Rules.SetAuto(true);
        Until(static () => Fight.Rules.Phase != BattleRules.PHASE.MAIN || Fight.Rules.UnitMgr.Boss != null);
        visit_.Series("wave", 6, 10);
        Until(static () => Fight.Rules is { UnitMgr.Boss: not null, Phase: BattleRules.PHASE.MOVE_IN or BattleRules.PHASE.MAIN });
        visit_.Host.Step(16);
        visit_.Series("foe", 8, 12);
        Until(static () => Fight.Rules.Special.DirectingAct || Fight.Rules.IsDecided);
        visit_.Series("special", 6, 15);
        Until(static () => Fight.Rules.UnitMgr.Boss!.IsTragedy || Fight.Rules.IsDecided);
        visit_.Series("tragedy", 8, 24);
        Until(static () => Fight.Rules.IsDecided);
        visit_.Series("finish", 6, 20);
        if (Fight.Rules.Phase == BattleRules.PHASE.FINISH)
        {
            ShootResult();
        }
        while (LiveGame.Scene == "Battle")
        {
            game_.StepUntil(static () => LiveGame.Scene != "Battle" || Popup.System.Top is Popup.OneWindow);
            if (Popup.System.Top is Popup.OneWindow)
            {
                visit_.Host.Step(40);
                visit_.Shoot("story");
                game_.Answer(0);
            }
        }
        Shoot("after");
    }

    private void ShootMenu()
    {
        game_.Tap("BattleUIRight", "ButtonMenu");
        visit_.Host.Step(40);
        visit_.Shoot("menu");
        game_.Tap("BattleMenu", "Button2");
        visit_.Host.Step(60);
        visit_.Shoot("options");
        game_.Tap("BattleMenuOption", "CloseButton");
        visit_.Host.Step(60);
        game_.Tap("BattleMenu", "Button1");
        visit_.Host.Step(30);
    }

    private void ShootResult()
    {
        game_.StepUntil(static () => !Network.System.Active && !Loader.System.Loading);
        visit_.Host.Step(6);
        visit_.Series("victory", 12, 12);
        game_.StepUntil(static () => !Loader.System.Loading);
        visit_.Host.Step(120);
        while (Popup.System.Active)
        {
            visit_.Host.Step(60);
            visit_.Host.Tap(0, 0);
            if (Popup.System.Top is Popup.OneWindow)
            {
                game_.Answer(0);
            }
        }
        visit_.Host.Step(60);
        visit_.Shoot("result");
        game_.TapUntil("ResultWin1Button1", "ReportButton", static () => Popup.System.Active);
        game_.Settle();
        visit_.Host.Step(60);
        visit_.Shoot("report");
        game_.TapUntil("ResultWinDamageReport", "CloseButton", static () => !Popup.System.Active);
        Tap("ResultWin1Button2", "NextButton", "items");
        game_.TapUntil("ResultWin2Button", "NextButton", static () => Popup.System.Active || LoaderScreen.IsBusy || LiveGame.Scene != "Battle");
    }

    private void Until(Func<bool> holds)
    {
        for (var frame = 0; !holds(); frame++)
        {
            if (frame > LONGEST)
            {
                throw new TimeoutException("The battle stands still");
            }
            visit_.Host.Step();
            if (Loader.System.Loading || Network.System.Active)
            {
                Thread.Sleep(1);
            }
        }
    }
}
