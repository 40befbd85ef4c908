using static BattleMotionManager;
using static BattleUnitEffectManager;
using static Id.EFFICACY_TYPE;

/// <summary>Something that a unit can do. It finds its targets and rolls its hits when it begins; then the hits land one by one.</summary>
public abstract class BattleAction
{
    public const int ACT_NUM = 3;       // effects of an action

    private readonly int[] hit_count_act_ = new int[ACT_NUM];
    private readonly BattleActionTarget[] targets_;
    private readonly Strike[] strikes_;

    protected BattleAction(BattleUnit unit, BattleUnitActionData? data = null)
    {
        (MainUnit, ActData) = (unit, data ?? new BattleUnitActionData());
        targets_ = [new(unit, this), new(unit, this), new(unit, this)];
        strikes_ = new Strike[ActData.EffectList.Length];
    }

    /// <summary>A blow between its motion and its target.</summary>
    private struct Strike
    {
        public bool IsWaiting;      // for its attack effect to begin
        public bool IsFlying;
        public float Time;
    }

    public BattleUnit MainUnit { get; }

    /// <summary>The unit has the action and may use it.</summary>
    public bool Enable { get; private set; }

    public abstract Id.ACTION Type { get; }

    public string Name { get; protected init; } = "";

    public Id.ATTRIBUTE Attribute { get; protected init; } = Id.ATTRIBUTE.UNDEFINE;

    public bool IsRunning { get; private set; }

    /// <summary>Effects, sounds and blows that belong to it.</summary>
    public BattleUnitActionData ActData { get; }

    /// <summary>The main effect and two more.</summary>
    public IReadOnlyList<BattleActionTarget> Targets => targets_;

    protected BattleRules Battle => MainUnit.Battle;

    private bool IsSpecial => Type == Id.ACTION.SPECIAL;

    internal virtual void StartWave()
    {
        Array.Clear(strikes_);
        foreach (var target in targets_)
        {
            target.StartWave();
        }
    }

    internal virtual void ActStart()
    {
        if (!Enable)
        {
            return;
        }
        Array.Clear(hit_count_act_);
        Array.Clear(strikes_);
        MainUnit.SpecialCount += IsSpecial ? 1 : 0;
        IsRunning = true;
        MainUnit.AddSp(Battle.Constants.RecoverSpByActStart);
        foreach (var target in targets_)
        {
            target.SearchTarget();
            target.CalcEff();
        }
        if (Type != Id.ACTION.PASSIVE)
        {
            Battle.Events.ActStarted?.Invoke(this);
        }
    }

    internal abstract void Update();

    internal virtual void Stop()
    {
        if (!IsRunning)
        {
            return;
        }
        for (var i = 0; i < strikes_.Length; i++)
        {
            if (ActData.EffectList[i].EffectType == BattleEffectType.Normal)
            {
                strikes_[i] = default;
            }
        }
        ActEnd(interrupted: true);
    }

    /// <summary>Blows on their way. They land even when the action has ended meanwhile.</summary>
    internal void UpdateStrikes()
    {
        for (var i = 0; i < strikes_.Length; i++)
        {
            ref var strike = ref strikes_[i];
            if (!strike.IsWaiting && !strike.IsFlying)
            {
                continue;
            }
            var data = ActData.EffectList[i];
            strike.Time += Battle.Timer.WaveStep;
            if (strike.IsWaiting && strike.Time > data.DelayTime)
            {
                strike = new Strike { IsFlying = data.AtkEffect.Name.Length == 0 || targets_[0].Count > 0 };        // without a target none arrives: the motion's end lands the rest
                Battle.Events.StrikeStarted?.Invoke(this, i);
            }
            if (strike.IsFlying && (data.AtkEffect.Name.Length == 0 || strike.Time > data.HitTime))
            {
                strike = default;
                Battle.Events.StrikeHit?.Invoke(this, i);
                OnHit();
            }
        }
    }

    /// <summary>Uses up to three effects; without a first one, or one that finds nobody, the unit lacks the action.</summary>
    protected void SetEffects(int times, BattleUnit.ActionData data, int max_lv, int eff1, int eff2 = 0, int eff3 = 0)
    {
        if (eff1 > 0)
        {
            targets_[0].Init(eff1, data.Lv, max_lv, times, null);
            targets_[1].Init(eff2, data.Lv, max_lv, 1, targets_[0]);
            targets_[2].Init(eff3, data.Lv, max_lv, 1, targets_[0]);
            Enable = targets_[0].Searcher != null;
        }
    }

    protected void Disable() => Enable = false;

    /// <summary>The motion came to the blow of this number.</summary>
    protected void StartStrike(int number)
    {
        if (strikes_.Length == 0)
        {
            OnHit();
        }
        else if (number < strikes_.Length)
        {
            strikes_[number] = new Strike { IsWaiting = true };
        }
    }

    protected void OnHit()
    {
        Act(0);
        if (strikes_.Length == 0 || hit_count_act_[0] >= targets_[0].ActTimes)
        {
            Act(1);
            Act(2);
        }
    }

    /// <summary>Lands one hit of an effect, on all its targets.</summary>
    protected void Act(int idx)
    {
        var slot = targets_[idx];
        if (hit_count_act_[idx] >= slot.ActTimes)
        {
            return;
        }
        var hit = hit_count_act_[idx]++;
        for (var i = 0; i < slot.Count; i++)
        {
            ref readonly var efficacy = ref slot.GetRoll(i, hit);
            if (efficacy.Hit)
            {
                GiveEfficacy(slot.Searcher!.Targets[i], slot.EffType, efficacy, slot.EffAbsorb);
            }
        }
    }

    /// <summary>Lands whatever has not landed yet.</summary>
    protected void CheckNonHit()
    {
        for (var idx = 0; idx < ACT_NUM; idx++)
        {
            while (hit_count_act_[idx] < targets_[idx].ActTimes)
            {
                Act(idx);
            }
        }
    }

    protected void ActEnd(bool interrupted = false)
    {
        IsRunning = false;
        if (Type == Id.ACTION.PASSIVE)
        {
            return;
        }
        MainUnit.AddSp(Battle.Constants.RecoverSpByActEnd);
        MainUnit.Rest(MOTION.ATTACK);
        MainUnit.Rest(MOTION.SKILL1);
        MainUnit.Rest(MOTION.SKILL2);
        Battle.Events.ActEnded?.Invoke(this, interrupted);
    }

    private void GiveEfficacy(BattleUnit target, Id.EFFICACY_TYPE kind, in BattleActionTarget.Efficacy efficacy, float absorb)
    {
        switch (kind)
        {
            case ATTACK:
                Hit(target, efficacy.Power, efficacy.Critical, absorb);
                return;
            case HEAL:
                target.Heal(efficacy.Power, effect: true);
                target.Speak(BattleVoice.RECOVER);
                return;
            case LG_UP:
                target.AddSp(efficacy.Power);
                return;
        }
        if (!BattleBuffManager.IsDebuff(kind))
        {
            target.Speak(BattleVoice.RECOVER);
        }
        if (Shown(kind) is { } effect)
        {
            target.Play(effect);
        }
        (Type == Id.ACTION.PASSIVE ? target.PassiveBuffMgr : target.ActiveBuffMgr).Set(kind, efficacy.Power, efficacy.Time);
        Battle.Events.Buffed?.Invoke(target, kind);
    }

    private static EFFECT? Shown(Id.EFFICACY_TYPE kind) => kind switch
    {
        PARALYSIS => EFFECT.PARALYSIS,
        CONFUSION => EFFECT.CONFUSION,
        PANIC => EFFECT.PANIC,
        DARK => EFFECT.DARK,
        BURN => EFFECT.BURN,
        _ => null,
    };

    private void Hit(BattleUnit target, int power, bool critical, float absorb)
    {
        if (!Battle.IsDecided)
        {
            MainUnit.TotalDamage = (int)Math.Min((long)MainUnit.TotalDamage + power, int.MaxValue);
        }
        var was_dead = target.IsDead;
        if (target.ActiveBuffMgr.Barrier >= 1)
        {
            (power, critical) = (0, false);
        }
        target.Damage(power, critical);
        if (absorb > 0)
        {
            MainUnit.Heal(Math.Max(1, (int)(power * absorb / 100)), effect: false);
        }
        if (target.ActiveBuffMgr.Counter > 0)
        {
            MainUnit.Play(EFFECT.COUNTER);
            MainUnit.Damage((int)Math.Clamp((long)target.ActiveBuffMgr.Counter * power / 100, 1, int.MaxValue), critical);
        }
        if (target.IsDead && !was_dead && !IsSpecial)
        {
            MainUnit.GiveSide(Battle.Constants.RecoverSpByKillOwn, Battle.Constants.RecoverSpByKillOther);
        }
    }
}
