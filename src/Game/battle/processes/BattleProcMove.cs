using static BattleMotionManager;
using static BattleUnitEffectManager;

/// <summary>Runs to the unit's place behind the front.</summary>
public sealed class BattleProcMove(BattleUnit unit) : BattleProc(unit)
{
    private const float MOVE_RANGE = 1;     // smaller shifts of the front are not worth a step
    private const float THERE = 0.001f;

    private bool running_;

    public override bool Running => running_;

    /// <summary>A second; below 0 for enemies, who come from the right.</summary>
    public float MoveSpeed { get; } = unit.Battle.Constants.UnitMoveSpeed * (unit.IsEnemy ? -1 : 1);

    /// <summary>Where it runs or stands.</summary>
    public float Target { get; private set; }

    public bool IsThere => MathF.Abs(Target - MainUnit.X) <= THERE;

    public float CalcTargetPos() => MainUnit.IsEnemy
        ? Battle.UnitMgr.EnemyPositionData.PositionLine + MainUnit.Placement
        : Battle.UnitMgr.AllyPositionData.PositionLine - MainUnit.Placement;

    internal override void Update()
    {
        if (running_)
        {
            FindTarget();
            Step();
        }
        else if (!MainUnit.IsDead && !Battle.UnitMgr.IsFinish)
        {
            FindTarget();
            if (!IsThere && MainUnit.ActiveBuffMgr.Paralysis < 1 && MainUnit.ProcMgr.IsIdle)
            {
                running_ = true;
                MainUnit.MotionMgr.Set(MOTION.RUN);
                MainUnit.Play(EFFECT.MOVE);
            }
        }
    }

    internal override void Stop()
    {
        if (running_)
        {
            running_ = false;
            MainUnit.Stop(EFFECT.MOVE);
        }
    }

    internal override void End() => Stop();

    private void FindTarget()
    {
        if (Battle.UnitMgr.IsFinish)
        {
            Target = MainUnit.X;
        }
        else if (CalcTargetPos() is var target && MathF.Abs(target - MainUnit.X) > MOVE_RANGE)
        {
            Target = target;
        }
    }

    private void Step()
    {
        var (way, step) = (Target - MainUnit.X, MathF.Abs(MoveSpeed) * Seconds);
        if (MathF.Abs(way) > step)
        {
            MainUnit.X += MathF.CopySign(step, way);
            return;
        }
        MainUnit.X = Target;
        MainUnit.FirstMove = false;
        Stop();
        MainUnit.MotionMgr.Set(MOTION.IDLE_START);
    }
}
