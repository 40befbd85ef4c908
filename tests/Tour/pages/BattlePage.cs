using Content.Master;
using Engine;
using Tests;

namespace Tour.Pages;

/// <summary>
/// A quest of several waves with a boss as it is seen without gauges: the run in, one blow in twelve moments, a special move, the sky while the boss
/// gathers itself, the last blow.
/// </summary>
internal sealed class BattlePage : Page
{
    private const int MOMENTS = 12;
    private const float LONGEST = 300;      // seconds

    private Visit visit_ = null!;
    private BattleRules battle_ = null!;
    private BattleStage stage_ = null!;
    private bool waits_;

    public override string Name => "stage";

    public override int Order => 60;

    public override void Run(Visit visit)
    {
        visit_ = visit;
        PlayerWorld.Enter();
        battle_ = new Practice().Start(new Random(5), 1100105, 12);
        stage_ = new BattleStage(battle_);
        stage_.Load();
        TestHost.Await(() => stage_.Ready, 60);
        stage_.Init();
        visit.Host.OnDraw = Play;
        try
        {
            visit.Host.Step(70);
            Series("enter", 4, 15);
            waits_ = true;
            ShowPlaces();
            stage_.Bg.StartWave(battle_.Wave.Bg);
            waits_ = false;
            Until("blow", () => Exists(BattleMotionManager.MOTION.ATTACK), 3);
            Until("skill", () => Exists(BattleMotionManager.MOTION.SKILL1), 5);
            Until("special", () => battle_.Special.DirectingMain, 20);
            Until("boss", () => battle_.Wave.Wave == battle_.Config.MaxWave && battle_.Phase == BattleRules.PHASE.MAIN, 10);
            Until("tragedy", () => battle_.UnitMgr.Boss?.IsTragedy == true, 20);
            Until("finish", () => battle_.IsDecided, 6);
        }
        finally
        {
            visit.Host.OnDraw = null;
            stage_.Delete();
        }
    }

    private void Play()
    {
        if (waits_)
        {
            stage_.Bg.Update();
            return;
        }
        if (battle_.Phase is BattleRules.PHASE.NONE or BattleRules.PHASE.WAVE_END)
        {
            battle_.StartWave();
            stage_.StartWave();
        }
        if (battle_.Phase == BattleRules.PHASE.FINISH && !stage_.Finish.IsActive)
        {
            stage_.Finish.Start(stage_.Find(battle_.UnitMgr.LastEnemy!), BattleTimer.SPEED.X1_0);
        }
        Clock.TimeScale = battle_.Timer.EngineTimeScale;
        battle_.Advance(Clock.DeltaTime);
        stage_.Update();
    }

    private bool Exists(BattleMotionManager.MOTION motion) => battle_.UnitMgr.Allies.Any(unit => unit.MotionMgr.Motion == motion);

    private void Until(string name, Func<bool> holds, int frames)
    {
        visit_.Host.StepUntil(() => holds() || battle_.IsDecided, LONGEST);
        if (holds())
        {
            Series(name, MOMENTS, frames);
        }
    }

    /// <summary>The same party wherever one can fight.</summary>
    private void ShowPlaces()
    {
        foreach (var id in MasterData.QuestWave.Values.Select(static wave => wave.bg).Distinct())
        {
            stage_.Bg.Load(id);
            TestHost.Await(() => stage_.Bg.Ready);
            stage_.Bg.StartWave(id);
            visit_.Host.Step(60);
            visit_.Shoot($"place-{(int)id}");
        }
    }

    private void Series(string name, int count, int frames)
    {
        for (var i = 0; i < count; i++)
        {
            visit_.Shoot($"{name}-{i:00}");
            visit_.Host.Step(frames - 1);
        }
    }
}
