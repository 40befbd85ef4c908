using static BattleMotionManager;

/// <summary>Throws the unit back once for each such hit; it walks back by itself.</summary>
public sealed class BattleProcKnockBack(BattleUnit unit) : BattleProc(unit)
{
    private const float START_TIME = 0.2f;
    private const float MOVE_TIME = 0.1f;
    private const float WAIT_TIME = 0.5f;
    private const float WAY = 100;      // field units

    private STATE state_;
    private float start_, target_, time_;

    private enum STATE
    {
        IDLE,
        START,
        KNOCK_BACK,
        WAIT,
        RETURN,
    }

    public override bool Running => state_ != STATE.IDLE;

    public override bool LockProc => state_ is STATE.START or STATE.KNOCK_BACK or STATE.WAIT;

    internal override void Update()
    {
        time_ += Seconds;
        switch (state_)
        {
            case STATE.IDLE when !MainUnit.IsDead && MainUnit.ActiveBuffMgr.KnockBack >= 1:
                (start_, time_) = (MainUnit.X, 0);
                target_ = start_ + Battle.Constants.FieldScale * WAY * (MainUnit.IsEnemy ? 1 : -1);
                MainUnit.ProcMgr.Stop();
                MainUnit.MotionMgr.Set(MOTION.DAMAGE);
                state_ = STATE.START;
                break;
            case STATE.START when time_ >= START_TIME:
                time_ -= START_TIME;
                state_ = STATE.KNOCK_BACK;
                break;
            case STATE.KNOCK_BACK:
                MainUnit.X = start_ + MathF.Min(time_ / MOVE_TIME, 1) * (target_ - start_);
                Battle.UnitMgr.UpdatePositionData();
                if (time_ >= MOVE_TIME)
                {
                    time_ -= MOVE_TIME;
                    state_ = STATE.WAIT;
                }
                break;
            case STATE.WAIT when time_ > WAIT_TIME:
                MainUnit.Rest(MOTION.DAMAGE);
                state_ = STATE.RETURN;
                break;
            // The move process has its own idea of the place: small shifts of the front don't count.
            case STATE.RETURN when MainUnit.ProcMgr.Move is { Running: false, IsThere: true }:
                MainUnit.ActiveBuffMgr.Clear(Id.EFFICACY_TYPE.KNOCKBACK);
                state_ = STATE.IDLE;
                break;
        }
    }

    internal override void StartWave() => state_ = STATE.IDLE;      // it stands in another place now
}
