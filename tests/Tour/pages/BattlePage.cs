using Content.Master;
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

    public override string Name => "stage";

    public override int Order => 60;

    public override void Run(Visit visit)
    {
        visit_ = visit;
        PlayerWorld.Enter();
        battle_ = new Practice().Start(new Random(5), 1100105, 12);
        using var fight = new Fight(visit.Host, battle_);
        visit.Host.Step(70);
        visit_.Series("enter", 4, 15);
        fight.Waits = true;
        ShowPlaces(fight.Stage.Bg);
        fight.Stage.Bg.StartWave(battle_.Wave.Bg);
        fight.Waits = false;
        Until("blow", () => Exists(BattleMotionManager.MOTION.ATTACK), 3);
        Until("skill", () => Exists(BattleMotionManager.MOTION.SKILL1), 5);
        Until("special", () => battle_.Special.DirectingMain, 20);
        Until("boss", () => battle_.Wave.Wave == battle_.Config.MaxWave && battle_.Phase == BattleRules.PHASE.MAIN, 10);
        Until("tragedy", () => battle_.UnitMgr.Boss?.IsTragedy == true, 20);
        Until("finish", () => battle_.IsDecided, 6);
    }

    private bool Exists(BattleMotionManager.MOTION motion) => battle_.UnitMgr.Allies.Any(unit => unit.MotionMgr.Motion == motion);

    private void Until(string name, Func<bool> holds, int frames)
    {
        visit_.Host.StepUntil(() => holds() || battle_.IsDecided, LONGEST);
        if (holds())
        {
            visit_.Series(name, MOMENTS, frames);
        }
    }

    /// <summary>The same party wherever one can fight.</summary>
    private void ShowPlaces(BattleBg bg)
    {
        foreach (var id in MasterData.QuestWave.Values.Select(static wave => wave.bg).Distinct())
        {
            bg.Load(id);
            TestHost.Await(() => bg.Ready);
            bg.StartWave(id);
            visit_.Host.Step(60);
            visit_.Shoot($"place-{(int)id}");
        }
    }
}
