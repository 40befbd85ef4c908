using static BattleMotionManager;
using static BattleUnitEffectManager;

/// <summary>Freezes the unit as it was hit. Its turns pass meanwhile: see the action process.</summary>
public sealed class BattleProcParalysis(BattleUnit unit) : BattleProc(unit)
{
    private bool running_;

    public override bool Running => running_;

    public override bool LockProc => false;

    internal override void Update()
    {
        var is_paralysed = MainUnit.ActiveBuffMgr.Paralysis > 0;
        if (running_ && !is_paralysed)
        {
            running_ = false;
            MainUnit.Rest(MOTION.DAMAGE);
        }
        else if (!running_ && is_paralysed && !MainUnit.IsDead)
        {
            running_ = true;
            MainUnit.Play(EFFECT.PARALYSIS);
            MainUnit.ProcMgr.Stop();
            MainUnit.MotionMgr.Set(MOTION.DAMAGE);
        }
    }
}
