using Tests;

namespace Tour.Pages;

/// <summary>The skills of a card: what raises them, and the news of one that was learned.</summary>
internal sealed class SkillsPage : Page
{
    public override string Name => "skills";

    public override int Order => 42;

    public override void Run(Visit visit)
    {
        using var game = new LiveGame(visit.Host, visit.Content, visit.English);
        game.EnterHome(Home.SubScene.Menu);
        game.CloseAll();
        game.GrowUp();
        _ = new DialogSkillGet(UserData.Card.Values.First(), 1, null);
        game.Settle();
        visit.Shoot("learned");
    }
}
