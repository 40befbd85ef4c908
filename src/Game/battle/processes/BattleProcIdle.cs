using static BattleMotionManager.MOTION;

/// <summary>Whoever waits long says something now and then.</summary>
public sealed class BattleProcIdle(BattleUnit unit) : BattleProc(unit)
{
    private const float VOICE_INTERVAL_TIME = 10;
    private const int VOICE_ACTIVE_RATE = 20;       // percent
    private const float PINCH_MAX = 0.33f;

    private float time_;

    public override bool Running => MainUnit.MotionMgr.Motion is IDLE_START or IDLE_LOOP;

    public override bool LockProc => MainUnit.MotionMgr.Motion == IDLE_START;

    // What is only heard has a chance of its own: the battle's generator is for what counts.
    internal override void StartWave() => time_ = Random.Shared.NextSingle() * VOICE_INTERVAL_TIME / 2;

    internal override void Update()
    {
        if (!Running)
        {
            return;
        }
        time_ += Seconds;
        if (time_ > VOICE_INTERVAL_TIME)
        {
            time_ = 0;
            if (Random.Shared.Next(100) <= VOICE_ACTIVE_RATE)
            {
                MainUnit.Speak((float)MainUnit.NowHp / MainUnit.MaxHp < PINCH_MAX ? BattleVoice.WAIT_PINCH : BattleVoice.WAIT_NORMAL);
            }
        }
    }
}
