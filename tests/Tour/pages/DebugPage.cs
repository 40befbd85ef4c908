using Tests;

namespace Tour.Pages;

/// <summary>The developers' scenes.</summary>
internal sealed class DebugPage : GamePage
{
    public override string Name => "debug";

    public override int Order => 900;

    protected override void Play()
    {
        DebugScenes.Enable();
        game_.StepUntilScene(DebugScenes.MENU);
        Shoot("menu");
        Tap(600, 110);
        visit_.Host.Step(5);
        visit_.Shoot("languages");
        Tap(-900, 0);
        Tap(300, -460);
        game_.StepUntil(static () => UserData.UserID is { Length: > 0 }, "while the account is made");
        Jump("BattleCheck", 660, -130);
        Tap(240, -470);
        game_.StepUntil(static () => LiveGame.Fight is { Rules.Phase: BattleRules.PHASE.MAIN }, "on the way into a match");
        visit_.Shoot("match");
        Qx.SceneManager.LoadScene(DebugScenes.MENU);
        game_.StepUntilScene(DebugScenes.MENU);
        Jump("NovelTest", -220, -220);
    }

    private void Tap(float x, float y) => visit_.Host.Tap(x * DebugCanvas.SpreadX, y * DebugCanvas.SpreadY);

    private void Jump(string scene, float x, float y)
    {
        game_.Settle();
        Tap(x, y);
        game_.StepUntilScene(scene);
        Shoot(scene);
    }
}
