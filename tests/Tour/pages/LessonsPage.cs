using Tests;

namespace Tour.Pages;

/// <summary>A new player's first battle: what the guide says, and what she speaks of.</summary>
internal sealed class LessonsPage : GamePage
{
    public override string Name => "lessons";

    public override int Order => 3;

    protected override void Play()
    {
        game_.EnterTutorialBattle();
        for (var lesson = 1; LiveGame.Fight is { Rules.IsDecided: false } fight;)
        {
            game_.Host.Step(10);
            game_.StepUntil(static () => !Loader.System.Loading);
            if (Popup.System.Active)
            {
                Shoot($"{lesson++}");
                game_.CloseAll();
            }
            else if (fight.Rules is { Timer.IsPause: true, Special.DirectingMain: false } && fight.Rules.UnitMgr.Allies[0].IsEnableSpecial)
            {
                game_.Host.Step(60);
                visit_.Shoot($"{lesson++}");
                game_.TapUntil("BattleUICenter", "UnitIcon1", () => !fight.Rules.Timer.IsPause);
            }
        }
    }
}
