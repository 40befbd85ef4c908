using Tests;

namespace Tour.Pages;

/// <summary>A quest of three waves with a great foe at its end, from its start to the results.</summary>
internal sealed class QuestPage : Page
{
    private const int QUEST = 1100105;

    public override string Name => "battle";

    public override int Order => 4;

    public override void Run(Visit visit)
    {
        using var game = new LiveGame(visit.Host, visit.Content, visit.English);
        game.EnterBattle(QUEST);
        visit.Shoot("place");
        for (var i = 0; i < 40 && LiveGame.Scene == "Battle"; i++)
        {
            visit.Host.Step(90);
            game.StepUntil(static () => !Loader.System.Loading && !Network.System.Active);
            visit.Shoot($"{i:00}");
        }
    }
}
