/// <summary>One thing that goes on in a unit, beside the others.</summary>
public abstract class BattleProc(BattleUnit unit)
{
    /// <summary>It is busy.</summary>
    public abstract bool Running { get; }

    /// <summary>While it is, the unit can begin nothing else.</summary>
    public virtual bool LockProc => Running;

    protected BattleUnit MainUnit => unit;

    protected BattleRules Battle => unit.Battle;

    /// <summary>Seconds of one step; none while a special move is shown.</summary>
    protected float Seconds => unit.Battle.Timer.WaveStep;

    internal abstract void Update();

    internal virtual void StartWave()
    {
    }

    internal virtual void End()
    {
    }

    /// <summary>Ends what can be interrupted.</summary>
    internal virtual void Stop()
    {
    }
}
