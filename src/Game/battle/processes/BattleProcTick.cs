using static BattleUnitEffectManager;

/// <summary>Does something again and again while the unit has the power for it, the first time at once.</summary>
public abstract class BattleProcTick(BattleUnit unit, float interval) : BattleProc(unit)
{
    private bool running_;
    private float time_;

    public override bool Running => running_;

    public override bool LockProc => false;

    protected abstract int Power { get; }

    internal override void Update()
    {
        if (Power < 1 || MainUnit.IsDead)
        {
            running_ = false;
        }
        else if (!running_)
        {
            (running_, time_) = (true, interval);
            Begin();
        }
        else if ((time_ += Seconds) > interval)
        {
            time_ -= interval;
            Tick(Power);
        }
    }

    protected abstract void Tick(int power);

    protected virtual void Begin()
    {
    }
}

public sealed class BattleProcPoison(BattleUnit unit) : BattleProcTick(unit, unit.Battle.Constants.PoisonIntervalTime)
{
    protected override int Power => MainUnit.ActiveBuffMgr.Poison;

    protected override void Begin() => MainUnit.Play(EFFECT.POISON);

    protected override void Tick(int power) => MainUnit.Damage(power, critical: false);
}

public sealed class BattleProcBurn(BattleUnit unit) : BattleProcTick(unit, unit.Battle.Constants.BurnIntervalTime)
{
    protected override int Power => MainUnit.ActiveBuffMgr.Burn;

    protected override void Tick(int power) => MainUnit.Damage(power, critical: false);
}

public sealed class BattleProcRegeneration(BattleUnit unit) : BattleProcTick(unit, unit.Battle.Constants.RegeneIntervalTime)
{
    protected override int Power => MainUnit.ActiveBuffMgr.Regeneration + MainUnit.PassiveBuffMgr.Regeneration;

    protected override void Tick(int power) => MainUnit.Heal(power, effect: true);
}
