using Engine;
using Tests;

namespace Tour;

/// <summary>A battle on stage without gauges, wave after wave to its end.</summary>
internal sealed class Fight : IDisposable
{
    private readonly TestHost host_;

    public Fight(TestHost host, BattleRules rules)
    {
        (host_, Rules, Stage) = (host, rules, new BattleStage(rules));
        Stage.Load();
        TestHost.Await(() => Stage.Ready, 60);
        Stage.Init();
        host.OnDraw = Play;
    }

    public BattleRules Rules { get; }

    public BattleStage Stage { get; }

    /// <summary>Only the place goes on.</summary>
    public bool Waits { get; set; }

    public void Dispose()
    {
        host_.OnDraw = null;
        Clock.TimeScale = 1;
        Stage.Delete();
    }

    private void Play()
    {
        if (Waits)
        {
            Stage.Bg.Update();
            return;
        }
        if (Rules.Phase is BattleRules.PHASE.NONE or BattleRules.PHASE.WAVE_END)
        {
            Rules.StartWave();
            Stage.StartWave();
        }
        if (Rules.Phase == BattleRules.PHASE.FINISH && !Stage.Finish.IsActive)
        {
            Stage.Finish.Start(Stage.LastFallen, BattleTimer.SPEED.X1_0);
        }
        Clock.TimeScale = Rules.Timer.EngineTimeScale;
        Rules.Advance(Clock.DeltaTime);
        Stage.Update();
    }
}
