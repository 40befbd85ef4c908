/// <summary>
/// All that goes on in a unit at the same time: twelve small processes that run in a fixed order, so that a death is seen before a step and a step
/// before the next blow.
/// </summary>
public sealed class BattleProcManager
{
    private readonly BattleProc[] procs_;

    internal BattleProcManager(BattleUnit unit)
    {
        (Dead, Damage, Move, Action, Faint, KnockBack) = (new(unit), new(unit), new(unit), new(unit), new(unit), new(unit));
        procs_ =
        [
            new BattleProcIdle(unit), Dead, Damage, Move, Action, new BattleProcPoison(unit), new BattleProcParalysis(unit), Faint,
            new BattleProcStartWave(unit), new BattleProcRegeneration(unit), new BattleProcBurn(unit), KnockBack,
        ];
    }

    public BattleProcDead Dead { get; }

    public BattleProcDamage Damage { get; }

    public BattleProcMove Move { get; }

    public BattleProcAction Action { get; }

    public BattleProcFaint Faint { get; }

    public BattleProcKnockBack KnockBack { get; }

    /// <summary>Nothing keeps the unit from beginning something new.</summary>
    public bool IsIdle
    {
        get
        {
            foreach (var proc in procs_)
            {
                if (proc.LockProc)
                {
                    return false;
                }
            }
            return true;
        }
    }

    internal void StartWave()
    {
        foreach (var proc in procs_)
        {
            proc.StartWave();
        }
    }

    internal void End()
    {
        foreach (var proc in procs_)
        {
            proc.End();
        }
    }

    internal void Update()
    {
        foreach (var proc in procs_)
        {
            proc.Update();
        }
    }

    /// <summary>Whatever the unit was doing ends.</summary>
    internal void Stop(BattleProc? but = null)
    {
        foreach (var proc in procs_)
        {
            if (proc != but)
            {
                proc.Stop();
            }
        }
    }
}
