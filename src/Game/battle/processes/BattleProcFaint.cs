using static BattleUnitEffectManager;

/// <summary>Gathers the power of staggering hits over the whole battle; with enough of it the unit faints, each time for a higher price.</summary>
public sealed class BattleProcFaint(BattleUnit unit) : BattleProc(unit)
{
    private const int PRICE = 500;

    private bool running_;

    public override bool Running => running_;

    public int Value { get; private set; }

    /// <summary>How often it fainted.</summary>
    public int Count { get; private set; }

    /// <summary>Seconds since it fainted.</summary>
    public float NowTime { get; private set; }

    internal override void Update()
    {
        if (running_)
        {
            NowTime += Seconds;
            if (NowTime > Battle.Constants.FaintTime)
            {
                MainUnit.ActiveBuffMgr.Clear(Id.EFFICACY_TYPE.FAINT);
                End();
            }
        }
        else if (!MainUnit.IsDead && MainUnit.ActiveBuffMgr.Faint >= 1)
        {
            Value += MainUnit.ActiveBuffMgr.Faint;
            MainUnit.ActiveBuffMgr.Clear(Id.EFFICACY_TYPE.FAINT);
            if (Value >= PRICE * (Count + 1))
            {
                (running_, NowTime, Value) = (true, 0, 0);
                Count++;
                MainUnit.ProcMgr.Stop();
                MainUnit.Play(EFFECT.FAINT);
            }
        }
    }

    /// <summary>The next wave finds it on its feet.</summary>
    internal override void End()
    {
        if (running_)
        {
            running_ = false;
            MainUnit.Stop(EFFECT.FAINT);
        }
    }
}
