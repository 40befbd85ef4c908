using static BattleMotionManager;

/// <summary>Whoever is hit flashes red; whoever has nothing better to do flinches.</summary>
public sealed class BattleProcDamage(BattleUnit unit) : BattleProc(unit)
{
    private const float RED_TIME = 1 / 15f;

    private bool running_;
    private float time_;

    public override bool Running => running_;

    internal override void Update()
    {
        if (running_)
        {
            if (time_ > RED_TIME)
            {
                Stop();
            }
            time_ += Seconds;
        }
        else if (!MainUnit.IsDead && MainUnit.Damaged && Battle.Timer.TimeScaleType == BattleTimer.TIMESCALE_TYPE.NORMAL)
        {
            if (MainUnit.ProcMgr.IsIdle)
            {
                MainUnit.Speak(BattleVoice.DAMAGE);
                MainUnit.MotionMgr.Set(MOTION.DAMAGE);
            }
            (running_, time_) = (true, 0);
        }
    }

    internal override void Stop()
    {
        if (running_)
        {
            running_ = false;
            MainUnit.Rest(MOTION.DAMAGE);
        }
    }
}
