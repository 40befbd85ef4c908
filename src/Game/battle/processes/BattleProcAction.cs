/// <summary>Decides what the unit does: a skill by chance or else its attack at every turn, its special move when the gauge is full and it is asked.</summary>
public sealed class BattleProcAction : BattleProc
{
    private readonly BattleActionAttack attack_;
    private readonly BattleActionSkill[] skills_;
    private readonly BattleActionPassive[] passives_;
    private float wait_action_time_;
    private float rest_;        // seconds until it may show its special move again
    private bool next_special_;
    private int paralysis_act_count_;       // turns lost to this paralysis

    internal BattleProcAction(BattleUnit unit)
        : base(unit)
    {
        attack_ = new BattleActionAttack(unit);
        skills_ = [.. unit.DataSkill.Select((_, idx) => new BattleActionSkill(unit, idx))];
        passives_ = [.. unit.DataPassive.Select((_, idx) => new BattleActionPassive(unit, idx))];
        Special = unit is BattleUnitBoss boss ? new BattleActionTragedy(boss) : new BattleActionSpecial(unit);
    }

    /// <summary>What it does now; null between two turns.</summary>
    public BattleAction? NowAction { get; private set; }

    public Id.ACTION NowActionId => NowAction?.Type ?? Id.ACTION.UNDEFINE;

    public BattleActionSpecial Special { get; }

    /// <summary>Only of a boss.</summary>
    public BattleActionTragedy? Tragedy => Special as BattleActionTragedy;

    public override bool Running => NowAction != null;

    /// <summary>
    /// Two special moves of a unit lie a turn apart. The battle's time stands still meanwhile, so units that fill each other's gauges would else
    /// go on for ever.
    /// </summary>
    internal bool IsRested => rest_ <= 0;

    /// <summary>Fainted, numb or thrown: it cannot begin its special move. A boss gathers itself all the same, everybody waits for it.</summary>
    internal bool IsHeld => Tragedy == null && (MainUnit.ActiveBuffMgr.Paralysis > 0 || MainUnit.ProcMgr.Faint.Running || MainUnit.ProcMgr.KnockBack.LockProc);

    /// <summary>Nobody is left to strike, or the time is up: the fight stops while the server hears of it.</summary>
    private bool IsOver => Battle.IsDecided || IsDeadAllOpp;

    private bool IsDeadAllOpp => MainUnit.IsEnemy ? Battle.UnitMgr.IsDeadAllAlly : Battle.UnitMgr.IsDeadAllEnemy;

    internal override void StartWave()
    {
        Stop();
        var interval = Battle.Constants.ActionInterval;
        wait_action_time_ = interval * (1 - MainUnit.FormIdx % 5 / 5f);
        if (MainUnit.IsEnemy == Battle.UnitMgr.PreemptiveAttackAlly)
        {
            wait_action_time_ -= interval / 5;
        }
        (paralysis_act_count_, rest_) = (0, 0);
        foreach (var passive in passives_)
        {
            passive.StartWave();
        }
        attack_.StartWave();
        foreach (var skill in skills_)
        {
            skill.StartWave();
        }
        Special.StartWave();
    }

    /// <summary>What was thrown flies on, whatever becomes of the unit.</summary>
    internal void UpdateStrikes()
    {
        attack_.UpdateStrikes();
        foreach (var skill in skills_)
        {
            skill.UpdateStrikes();
        }
    }

    internal override void Update()
    {
        if (Battle.UnitMgr.IsFirstMove || MainUnit.ProcMgr.Move.Running || MainUnit.IsDead)
        {
            return;
        }
        if (Battle.Special.DirectingMain && NowAction != Special)
        {
            Tragedy?.UpdateTragedy();
            next_special_ = false;
            return;
        }
        rest_ -= Seconds;
        if (next_special_ && !IsHeld && !IsOver && (Tragedy != null || !Battle.Special.DirectingTragedy))     // it may have begun since the request
        {
            rest_ = Battle.Constants.ActionInterval;
            MainUnit.ProcMgr.Stop(but: this);
            Stop();
            Special.ActStart();
            NowAction = Special;
            MainUnit.ResetSp();
        }
        next_special_ = IsStartSpecial();
        if (NowAction == null && MainUnit.ProcMgr.IsIdle && !IsOver)
        {
            WaitForTurn();
        }
        if (NowAction != null)
        {
            wait_action_time_ += Seconds;       // the time of an action counts for the next turn, from its first step on
            if (!NowAction.IsRunning)
            {
                NowAction = null;
            }
        }
        Tragedy?.UpdateTragedy();
        NowAction?.Update();
    }

    /// <summary>A boss that gathers itself is not to be stopped, or its tragedy would never end.</summary>
    internal override void Stop()
    {
        if (NowAction is BattleActionTragedy && !MainUnit.IsDead)
        {
            return;
        }
        NowAction?.Stop();
        NowAction = null;
        next_special_ = false;
        if (MainUnit.IsDead)
        {
            Tragedy?.End();
        }
    }

    private void WaitForTurn()
    {
        var (interval, buffs) = (Battle.Constants.ActionInterval, MainUnit.ActiveBuffMgr);
        if (wait_action_time_ < interval)
        {
            wait_action_time_ += Seconds;
        }
        if (buffs.Paralysis < 1)
        {
            if (paralysis_act_count_ > 0)
            {
                (wait_action_time_, paralysis_act_count_) = (interval, 0);
            }
            if (wait_action_time_ >= interval)
            {
                wait_action_time_ -= interval;
                TakeAction();
            }
        }
        else if (wait_action_time_ >= interval)
        {
            wait_action_time_ -= interval;
            if (paralysis_act_count_++ > 0 && Battle.Random.Get(100) < Battle.Constants.RecoverParalysisRate)
            {
                buffs.Clear(Id.EFFICACY_TYPE.PARALYSIS);
            }
        }
    }

    private void TakeAction()
    {
        var (buffs, random) = (MainUnit.ActiveBuffMgr, Battle.Random);
        if (buffs.Panic > 0 && random.Get(100) > Battle.Constants.RecoverPanicRate)
        {
            buffs.Clear(Id.EFFICACY_TYPE.PANIC);
        }
        BattleAction action = ChooseSkill(random.Get(10000) / 100f) ?? (BattleAction)attack_;
        if (buffs.SkillInhibition > 0)
        {
            action = attack_;
            if (random.Get(100) > Battle.Constants.RecoverSkillInhibitionRate)
            {
                buffs.Clear(Id.EFFICACY_TYPE.SKILL_INHIBITION);
            }
        }
        NowAction = action.Enable ? action : attack_;
        NowAction.ActStart();
    }

    /// <summary>The chances are slices of one wheel of 100.</summary>
    private BattleActionSkill? ChooseSkill(float roll)
    {
        var buffs = MainUnit.ActiveBuffMgr;
        for (var i = 0; i < skills_.Length; i++)
        {
            var chance = skills_[i].ActivateRate + (i == 0 ? buffs.Skill1Up + MainUnit.Skill1Up : buffs.Skill2Up + MainUnit.Skill2Up);
            if (roll < chance)
            {
                return skills_[i];
            }
            roll -= chance;
        }
        return null;
    }

    /// <summary>Whether the special move begins with the next step.</summary>
    private bool IsStartSpecial()
    {
        if (NowAction == Special || IsOver)
        {
            return false;
        }
        if (Tragedy != null)
        {
            return Tragedy.TragedyState == BattleActionTragedy.TRAGEDY_STATE.CUTIN;
        }
        return Special.Enable && MainUnit.IsEnableSpecial && !Battle.Special.DirectingTragedy && (MainUnit.IsEnemy || MainUnit.TapSpecial || Battle.Config.Auto);
    }
}
