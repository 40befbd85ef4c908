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
        Tap(visit, 600, 110);
        visit.Host.Step(5);
        visit.Shoot("languages");
        Tap(visit, -900, 0);
        Tap(visit, 300, -460);
        game.StepUntil(static () => UserData.UserID is { Length: > 0 }, "while the account is made");
        Jump(game, visit, "BattleCheck", 660, -130);
        Tap(visit, 240, -470);
        game.StepUntil(static () => LiveGame.Fight is { Rules.Phase: BattleRules.PHASE.MAIN }, "on the way into a match");
        visit.Shoot("match");
        Qx.SceneManager.LoadScene(DebugScenes.MENU);
        game.StepUntilScene(DebugScenes.MENU);
        Jump(game, visit, "NovelTest", -220, -220);
    }

    private static void Tap(Visit visit, float x, float y) => visit.Host.Tap(x * DebugCanvas.SpreadX, y * DebugCanvas.SpreadY);

    private static void Jump(LiveGame game, Visit visit, string scene, float x, float y)
    {
        game.Settle();
        Tap(visit, x, y);
        game.StepUntilScene(scene);
        game.Settle();
        visit.Shoot(scene);
    }
}
