using Tests;

namespace Tour.Pages;

/// <summary>A new player's first battle: what the guide says, and what she speaks of.</summary>
internal sealed class LessonsPage : Page
{
    public override string Name => "lessons";

    public override int Order => 3;

    public override void Run(Visit visit)
    {
        using var game = new LiveGame(visit.Host, visit.Content, visit.English);
        game.EnterTutorialBattle();
        for (var lesson = 1; LiveGame.Fight is { Rules.IsDecided: false } fight;)
        {
            game.Host.Step(10);
            game.StepUntil(static () => !Loader.System.Loading);
            if (Popup.System.Active)
            {
                game.Settle();
                visit.Shoot($"{lesson++}");
                game.CloseAll();
            }
            else if (fight.Rules is { Timer.IsPause: true, Special.DirectingMain: false } && fight.Rules.UnitMgr.Allies[0].IsEnableSpecial)
            {
                game.Host.Step(60);
                visit.Shoot($"{lesson++}");
                game.TapUntil("BattleUICenter", "UnitIcon1", () => !fight.Rules.Timer.IsPause);
            }
        }
    }
}
