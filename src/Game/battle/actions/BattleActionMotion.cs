using static BattleMotionManager;

/// <summary>An action that is one motion of the figure, with a blow for each of its strikes. What has not landed when it ends lands then.</summary>
public abstract class BattleActionMotion(BattleUnit unit, BattleUnitActionData data, MOTION motion, BattleVoice voice) : BattleAction(unit, data)
{
    private bool is_waiting_;
    private int strike_;        // the next one

    protected int Times => Math.Max(1, ActData.EffectList.Length);

    internal override void Update()
    {
        if (!IsRunning)
        {
            return;
        }
        if (!is_waiting_)
        {
            MainUnit.Speak(voice);
            if (!MainUnit.MotionMgr.Set(motion))
            {
                OnHit();
                ActEnd();
                return;
            }
            (is_waiting_, strike_) = (true, 0);
        }
        var is_over = MainUnit.MotionMgr.Motion != motion || MainUnit.MotionMgr.IsEnd;
        for (; strike_ < ActData.Strikes.Length && (is_over || MainUnit.MotionMgr.Time >= ActData.Strikes[strike_]); strike_++)
        {
            StartStrike(strike_);
        }
        if (is_over)
        {
            is_waiting_ = false;
            CheckNonHit();
            ActEnd();
        }
    }

    internal override void Stop()
    {
        is_waiting_ = false;
        base.Stop();
    }
}

/// <summary>What a unit does when it does nothing else.</summary>
public sealed class BattleActionAttack : BattleActionMotion
{
    internal BattleActionAttack(BattleUnit unit)
        : base(unit, unit.Data.Attack, MOTION.ATTACK, BattleVoice.ATTACK)
    {
        if (unit.DataAttack.Id > 0)
        {
            var row = Battle.Tables.ActionAttack[unit.DataAttack.Id];
            (Name, Attribute) = (row.name, row.Attribute);
            SetEffects(Times, unit.DataAttack, unit.MaxLv, row.eff1);
        }
    }

    public override Id.ACTION Type => Id.ACTION.ATTACK;
}

/// <summary>One of two skills, which fire by chance.</summary>
public sealed class BattleActionSkill : BattleActionMotion
{
    internal BattleActionSkill(BattleUnit unit, int idx)
        : base(unit, idx == 0 ? unit.Data.Skill1 : unit.Data.Skill2, idx == 0 ? MOTION.SKILL1 : MOTION.SKILL2, idx == 0 ? BattleVoice.SKILL1 : BattleVoice.SKILL2)
    {
        var data = unit.DataSkill[idx];
        if (data.Id > 0)
        {
            var row = Battle.Tables.ActionSkill[data.Id];
            (Name, Attribute) = (row.name, row.attribute);
            ActivateRate = (int)(BattleCalc.CalcParam(row.activation_rate_min, row.activation_rate_max, data.MaxLv, data.Lv) + 0.01f);
            SetEffects(Times, data, data.MaxLv, row.eff1, row.eff2, row.eff3);
        }
    }

    public override Id.ACTION Type => Id.ACTION.SKILL;

    /// <summary>Percent of the turns.</summary>
    public int ActivateRate { get; }
}
