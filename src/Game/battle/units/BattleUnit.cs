using static BattleMotionManager;

/// <summary>One fighter: its statistics, gauges and place, and whatever happens to it.</summary>
public abstract class BattleUnit
{
    public const int MAX_SP = 100;
    public const float DEFAULT_WIDTH = 2;

    private bool damaged_;

    protected BattleUnit(BattleRules battle, int form_idx, bool enemy, Id.Prefab figure)
    {
        (Battle, IsEnemy, IdSpine, Data) = (battle, enemy, figure, battle.Times.Unit(figure));
        FormIdx = form_idx;
        MotionMgr = new BattleMotionManager(this, Data);
        ActiveBuffMgr = new BattleBuffManager(this, passive: false);
        PassiveBuffMgr = new BattleBuffManager(this, passive: true);
    }

    public enum TYPE
    {
        ALLY,       // a card, on whatever side
        ENEMY,
    }

    public enum STATE
    {
        NONE,
        ACTION,
        INVALIDATION,       // fallen and gone
    }

    /// <summary>An action with its level; an id of 0 or below is none.</summary>
    public readonly record struct ActionData(int Id, float Lv, int MaxLv);

    /// <summary>What a fighter is before anything changes it.</summary>
    protected internal sealed class Status
    {
        public int Hp, Atk, Def, SkillAtk, SkillDef;
        public int ResistHit, ResistSlash, ResistThrust, ResistSpecial;
        public float Skill1Up, Skill2Up, CriticalRate, SkillCriticalRate, CriticalScale, SkillCriticalScale;
        public float ResistPoison, ResistParalysis, ResistConfusion, ResistPanic, ResistProvacation;
        public float ResistFaint, ResistKnockBack, ResistDark, ResistBurn, ResistSkillInhibition;
        public int Damage, Sp;      // from an earlier battle
    }

    public BattleRules Battle { get; }

    public string Name { get; protected init; } = "";

    public abstract TYPE Type { get; }

    public virtual bool IsBoss => false;

    /// <summary>A boss gathers itself: hits wear its gauge down instead of its HP.</summary>
    public virtual bool IsTragedy => false;

    public bool IsEnemy { get; }

    public float Lv { get; protected init; }

    /// <summary>Where the curve of its attack ends.</summary>
    public int MaxLv { get; protected init; }

    public Id.Prefab IdSpine { get; }

    public Id.Atlas IdIcon { get; protected init; }

    public Id.TIME TimeType { get; protected init; }

    /// <summary>Movements and blows of its figure.</summary>
    public BattleUnitData Data { get; }

    public ActionData DataAttack { get; protected init; }

    public ActionData DataSpecial { get; protected init; }

    public IReadOnlyList<ActionData> DataSkill { get; protected init; } = [];

    public IReadOnlyList<ActionData> DataPassive { get; protected init; } = [];

    // --- place ---

    /// <summary>Behind the front of its side, in world units.</summary>
    public float Placement { get; internal set; }

    public int FormIdx { get; internal set; }

    /// <summary>Where it stands along the field: allies on the left.</summary>
    public float X { get; internal set; }

    public float SpineWidth { get; protected init; } = DEFAULT_WIDTH;

    // --- state ---

    public STATE State { get; private set; }

    public int NowHp { get; protected set; }

    public int NowSp { get; private set; }

    public bool IsDead => NowHp < 1;

    /// <summary>What it takes along into its next battle: the next start counts from the same maximum.</summary>
    public int CarriedDamage => Math.Max(0, DefaultMaxHp - NowHp);

    /// <summary>Special moves in this battle.</summary>
    public int SpecialCount { get; internal set; }

    /// <summary>Of its hits in this wave.</summary>
    public int TotalDamage { get; internal set; }

    /// <summary>The player asks for its special move.</summary>
    public bool TapSpecial { get; internal set; }

    /// <summary>It has not come to its place since the wave began.</summary>
    public bool FirstMove { get; internal set; }

    /// <summary>Hit during the step before.</summary>
    public bool Damaged { get; private set; }

    /// <summary>It lets go of what it carried, in this step.</summary>
    public bool ItemDropped { get; private set; }

    public BattleMotionManager MotionMgr { get; }

    public BattleProcManager ProcMgr { get; private set; } = null!;     // Init

    public BattleBuffManager ActiveBuffMgr { get; }

    public BattleBuffManager PassiveBuffMgr { get; }

    // --- statistics with the passive skills; the formulas add the buffs ---

    public int DefaultMaxHp => Math.Max(1, Base.Hp + PassiveBuffMgr.MaxHp);

    public int MaxHp => Math.Max(1, DefaultMaxHp + ActiveBuffMgr.MaxHp);

    public int Attack => Math.Max(1, Base.Atk + PassiveBuffMgr.Attack);

    public int Defence => Math.Max(1, Base.Def + PassiveBuffMgr.Defence);

    public int SkillAttack => Math.Max(1, Base.SkillAtk + PassiveBuffMgr.SkillAttack);

    public int SkillDefence => Math.Max(1, Base.SkillDef + PassiveBuffMgr.SkillDefence);

    public float Skill1Up => MathF.Max(0, Base.Skill1Up + PassiveBuffMgr.Skill1Up);

    public float Skill2Up => MathF.Max(0, Base.Skill2Up + PassiveBuffMgr.Skill2Up);

    public float CriticalRate => MathF.Max(0, Base.CriticalRate + PassiveBuffMgr.CriticalScale);

    public float SkillCriticalRate => MathF.Max(0, Base.SkillCriticalRate + PassiveBuffMgr.SkillCriticalScale);

    public float CriticalScale => MathF.Max(0, Base.CriticalScale);

    public float SkillCriticalScale => MathF.Max(0, Base.SkillCriticalScale);

    public int ResistHit => Math.Max(0, Base.ResistHit + PassiveBuffMgr.ResistHit);

    public int ResistSlash => Math.Max(0, Base.ResistSlash + PassiveBuffMgr.ResistSlash);

    public int ResistThrust => Math.Max(0, Base.ResistThrust + PassiveBuffMgr.ResistThrust);

    public int ResistSpecial => Math.Max(0, Base.ResistSpecial + PassiveBuffMgr.ResistSpecial);

    public float ResistDebuff => Math.Max(0, PassiveBuffMgr.ResistDebuff);

    public float ResistPoison => Resist(Base.ResistPoison, PassiveBuffMgr.ResistPoison);

    public float ResistParalysis => Resist(Base.ResistParalysis, PassiveBuffMgr.ResistParalysis);

    public float ResistConfusion => Resist(Base.ResistConfusion, PassiveBuffMgr.ResistConfusion);

    public float ResistPanic => Resist(Base.ResistPanic, PassiveBuffMgr.ResistPanic);

    public float ResistProvacation => Resist(Base.ResistProvacation, 0);

    public float ResistFaint => Resist(Base.ResistFaint, PassiveBuffMgr.ResistFaint);

    public float ResistKnockBack => Resist(Base.ResistKnockBack, PassiveBuffMgr.ResistKnockBack);

    public float ResistDark => Resist(Base.ResistDark, PassiveBuffMgr.ResistDark);

    public float ResistBurn => Resist(Base.ResistBurn, PassiveBuffMgr.ResistBurn);

    public float ResistSkillInhibition => Resist(Base.ResistSkillInhibition, PassiveBuffMgr.ResistSkillInhibition);

    /// <summary>The gauge is full and nothing stands against using it.</summary>
    public bool IsEnableSpecial => NowSp == MAX_SP && !Battle.UnitMgr.IsFirstMove && ProcMgr.Action is { IsRested: true, IsHeld: false };

    protected Status Base { get; init; } = new();

    private IReadOnlyList<BattleUnit> Side => IsEnemy ? Battle.UnitMgr.Enemies : Battle.UnitMgr.Allies;

    /// <summary>Against attacks of a kind, with all buffs.</summary>
    public int GetResist(Id.ATTRIBUTE attribute) => attribute switch
    {
        Id.ATTRIBUTE.SLASH => ResistSlash + ActiveBuffMgr.ResistSlash,
        Id.ATTRIBUTE.PIERCING => ResistThrust + ActiveBuffMgr.ResistThrust,
        Id.ATTRIBUTE.SWING => ResistHit + ActiveBuffMgr.ResistHit,
        Id.ATTRIBUTE.EX => ResistSpecial + ActiveBuffMgr.ResistSpecial,
        _ => 0,
    };

    public int GetCombatPower() => BattleCalc.CalcCombatPower(
        DefaultMaxHp, Attack, SkillAttack, Defence, SkillDefence,
        CriticalRate, SkillCriticalRate, CriticalScale, SkillCriticalScale,
        ResistHit, ResistSlash, ResistThrust, ResistSpecial,
        0, 0, 0, 0, 0, 0, 0, 0, 0,
        DataSpecial.Lv, LvOf(DataSkill, 0), LvOf(DataSkill, 1), LvOf(DataPassive, 0), LvOf(DataPassive, 1));

    /// <summary>Once, when all units stand in the manager's lists.</summary>
    internal void Init()
    {
        ProcMgr = new BattleProcManager(this);
        NowSp = Math.Clamp(Base.Sp, 0, MAX_SP);
        NowHp = Math.Max(DefaultMaxHp - Base.Damage, 1);
        State = STATE.ACTION;
    }

    internal void ClearBuffs()
    {
        ActiveBuffMgr.Clear();
        PassiveBuffMgr.Clear();
    }

    /// <summary>Puts a living unit behind its place, so that it runs in.</summary>
    internal void Place()
    {
        FirstMove = true;
        TotalDamage = 0;
        if (!IsDead)
        {
            X = ProcMgr.Move.CalcTargetPos() - (Battle.Wave.Wave == 1 ? 3 : 1) * ProcMgr.Move.MoveSpeed;
        }
    }

    /// <summary>After all passive skills of the wave's start: a unit begins its first wave with all the HP that they give.</summary>
    internal void SettleHp(bool fill)
    {
        if (fill)
        {
            NowHp = Math.Max(DefaultMaxHp - Base.Damage, 1);
        }
        CheckOverMaxHp();
    }

    internal void Update()
    {
        (Damaged, damaged_, ItemDropped) = (damaged_, false, false);
        ProcMgr.Action.UpdateStrikes();
        if (State == STATE.ACTION)
        {
            MotionMgr.Update();
            ProcMgr.Update();
            ActiveBuffMgr.Update();
        }
        TapSpecial = false;
    }

    /// <summary>The points are final.</summary>
    internal virtual void Damage(int damage, bool critical)
    {
        if (!IsDead && !Battle.IsDecided)
        {
            TakeDamage(damage);
        }
        Battle.Events.Damaged?.Invoke(this, damage, critical);
    }

    private void TakeDamage(int damage)
    {
        var constants = Battle.Constants;
        if (ActiveBuffMgr.Confusion > 0 && Battle.Random.Get(100) < constants.RecoverConfusionRate)
        {
            ActiveBuffMgr.Clear(Id.EFFICACY_TYPE.CONFUSION);
        }
        damaged_ = true;
        NowHp -= Math.Min(damage, NowHp);
        if (IsDead)
        {
            GiveSide(0, constants.RecoverSpByDownOther);
            Battle.UnitMgr.OnDead();
        }
        GiveSide(constants.RecoverSpByDamageOwn, constants.RecoverSpByDamageOther);
    }

    internal void Heal(int heal, bool effect)
    {
        if (IsDead || Battle.IsDecided)
        {
            return;
        }
        NowHp = (int)Math.Min((long)NowHp + heal, MaxHp);
        Battle.Events.Healed?.Invoke(this, heal, effect);
    }

    /// <summary>Nothing for the fallen, for those without a special move and for those in panic.</summary>
    internal void AddSp(int sp)
    {
        if (!IsDead && !Battle.IsDecided && ProcMgr.Action.Special.Enable && ActiveBuffMgr.Panic < 1)
        {
            NowSp = Math.Min(NowSp + sp, MAX_SP);
        }
    }

    /// <summary>A maximum that falls takes the HP above it along.</summary>
    internal void CheckOverMaxHp() => NowHp = Math.Min(NowHp, MaxHp);

    internal void ResetSp() => NowSp = 0;

    /// <summary>For itself, and for everybody else on its side.</summary>
    internal void GiveSide(int own, int other)
    {
        var side = Side;
        for (var i = 0; i < side.Count; i++)
        {
            side[i].AddSp(side[i] == this ? own : other);
        }
    }

    internal void ItemDrop() => ItemDropped = true;

    internal void Invalidation() => State = STATE.INVALIDATION;

    /// <summary>A tower that is lost takes everybody who went in.</summary>
    internal void Fell() => NowHp = 0;

    internal void Speak(BattleVoice voice) => Battle.Events.Spoken?.Invoke(this, voice);

    internal void Play(BattleUnitEffectManager.EFFECT effect) => Battle.Events.EffectPlayed?.Invoke(this, effect);

    internal void Stop(BattleUnitEffectManager.EFFECT effect, bool clear = false) => Battle.Events.EffectStopped?.Invoke(this, effect, clear);

    /// <summary>Back to rest from a motion that has nothing more to show.</summary>
    internal void Rest(MOTION from)
    {
        if (MotionMgr.Motion == from)
        {
            MotionMgr.Set(MOTION.IDLE_LOOP);
        }
    }

    private static float LvOf(IReadOnlyList<ActionData> actions, int idx) => idx < actions.Count ? actions[idx].Lv : 0;

    private float Resist(float own, int passive) => MathF.Max(0, ResistDebuff + own + passive);
}
