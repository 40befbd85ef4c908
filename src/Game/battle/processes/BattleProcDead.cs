using static BattleMotionManager;
using static BattleUnitEffectManager;

/// <summary>Lets the unit fall, fade and leave the battle.</summary>
public sealed class BattleProcDead(BattleUnit unit) : BattleProc(unit)
{
    private const float ERASE_TIME = 0.5f;
    private const float EFFECT_WAIT_TIME = 1.5f;

    private STATE state_;
    private float erase_time_;

    private enum STATE
    {
        IDLE,
        DEAD,
        ERASE,
        END,
    }

    public override bool Running => state_ != STATE.IDLE;

    /// <summary>How much of the figure is still to be seen.</summary>
    public float Alpha => state_ switch
    {
        STATE.ERASE => MathF.Max(0, 1 - erase_time_ / ERASE_TIME),
        STATE.END => 0,
        _ => 1,
    };

    internal override void Update()
    {
        switch (state_)
        {
            case STATE.IDLE when MainUnit.IsDead:
                MainUnit.ProcMgr.Stop();
                MainUnit.MotionMgr.Set(MOTION.DOWN);
                MainUnit.Speak(BattleVoice.DOWN);
                MainUnit.ItemDrop();
                Battle.Events.Fell?.Invoke(MainUnit);
                state_ = STATE.DEAD;
                break;
            case STATE.DEAD when MainUnit.MotionMgr.IsEnd:
                MainUnit.Play(EFFECT.DOWN);
                erase_time_ = 0;
                state_ = STATE.ERASE;
                break;
            case STATE.ERASE when !Battle.Special.DirectingAct:
                erase_time_ += Seconds;
                if (erase_time_ > EFFECT_WAIT_TIME)
                {
                    MainUnit.Invalidation();
                    MainUnit.Stop(EFFECT.DOWN, clear: true);
                    state_ = STATE.END;
                }
                break;
        }
    }
}
