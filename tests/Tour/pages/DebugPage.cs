using Tests;

namespace Tour.Pages;

/// <summary>The developers' scenes.</summary>
internal sealed class DebugPage : Page
{
    public override string Name => "debug";

    public override int Order => 900;

    public override void Run(Visit visit)
    {
        using var game = new LiveGame(visit.Host, visit.Content, visit.English);
        DebugScenes.Enable();
        game.StepUntilScene(DebugScenes.MENU);
        game.Settle();
        visit.Shoot("menu");
        visit.Host.Tap(600, 110);
        visit.Host.Step(5);
        visit.Shoot("languages");
        visit.Host.Tap(-900, 0);
        visit.Host.Tap(300, -460);
        game.StepUntil(static () => UserData.UserID is { Length: > 0 }, "while the account is made");
        Jump(game, visit, "BattleCheck", 660, -130);
        visit.Host.Tap(240, -470);
        game.StepUntil(static () => LiveGame.Fight is { Rules.Phase: BattleRules.PHASE.MAIN }, "on the way into a match");
        visit.Shoot("match");
        Qx.SceneManager.LoadScene(DebugScenes.MENU);
        game.StepUntilScene(DebugScenes.MENU);
        Jump(game, visit, "NovelTest", -220, -220);
    }

    private static void Jump(LiveGame game, Visit visit, string scene, float x, float y)
    {
        game.Settle();
        visit.Host.Tap(x, y);
        game.StepUntilScene(scene);
        game.Settle();
        visit.Shoot(scene);
    }
}
