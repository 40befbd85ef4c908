using static Id.EFFICACY_TYPE;

/// <summary>One effect of an action: whom it finds, and what it rolls for each of them.</summary>
public sealed class BattleActionTarget(BattleUnit unit, BattleAction action)
{
    private const int MOST_MISSES = 90;     // percent, however blind the one or quick the other

    private MasterActionEfficacy.Items? data_;
    private Efficacy[] rolls_ = [];     // one a hit, target by target
    private int power_;
    private float time_, hit_rate_;

    /// <summary>What one hit does to one target.</summary>
    public struct Efficacy
    {
        public int Power;
        public float Time;
        public bool Critical;
        public bool Hit;
    }

    /// <summary>It works in this wave.</summary>
    public bool Active { get; private set; } = true;

    /// <summary>Its own, or that of the action's main effect.</summary>
    public BattleTargetSearch? Searcher { get; private set; }

    public Id.EFFICACY_TYPE EffType => data_?.eff ?? UNDEFINE;

    /// <summary>Percent of the damage that heal the one who strikes.</summary>
    public float EffAbsorb { get; private set; }

    /// <summary>Hits of one use.</summary>
    public int ActTimes { get; private set; } = 1;

    /// <summary>How many it rolled for; they are the first of the searcher's targets.</summary>
    public int Count { get; private set; }

    private BattleRules Battle => unit.Battle;

    /// <param name="main">Whose targets it takes when it names none itself.</param>
    internal void Init(int efficacy, float lv, int max_lv, int times, BattleActionTarget? main)
    {
        if (efficacy <= 0)
        {
            return;
        }
        data_ = Battle.Tables.ActionEfficacy[efficacy];
        ActTimes = times;
        rolls_ = new Efficacy[BattleUnitManager.MAX_ENEMY_NUM * 2 * times];
        power_ = BattleCalc.CalcParam(data_.power_min, data_.power_max, max_lv, lv);
        time_ = BattleCalc.CalcParam((float)data_.time_min, data_.time_max, max_lv, lv);
        hit_rate_ = BattleCalc.CalcParam((float)data_.hit_rate_min, data_.hit_rate_max, max_lv, lv);
        EffAbsorb = BattleCalc.CalcParam(data_.absorb_min, data_.absorb_max, max_lv, lv);
        Searcher = data_.target >= 0 ? BattleTargetSearch.Create(data_, unit) : main?.Searcher;
    }

    internal void StartWave()
    {
        Count = 0;
        Active = data_ == null || data_.activate_type == Id.ACTIVATE_TYPE.UNDEFINE || IsActivated(data_);
    }

    internal void SearchTarget()
    {
        if (data_ is { target: >= 0 } && Searcher != null)
        {
            if (Active)
            {
                Searcher.SearchTarget();
            }
            else
            {
                Searcher.Clear();
            }
        }
    }

    internal void CalcEff()
    {
        Count = 0;
        if (data_ == null || data_.eff == UNDEFINE || Searcher == null || !Active)
        {
            return;
        }
        var found = Searcher.Targets;
        for (; Count < found.Count; Count++)
        {
            for (var hit = 0; hit < ActTimes; hit++)
            {
                rolls_[Count * ActTimes + hit] = Roll(found[Count]);
            }
        }
    }

    internal ref readonly Efficacy GetRoll(int target, int hit) => ref rolls_[target * ActTimes + hit];

    /// <summary>The order of the draws is part of the rules, and so are those whose result nobody uses.</summary>
    private Efficacy Roll(BattleUnit target)
    {
        var random = Battle.Random;
        var critical_rate = action.Type == Id.ACTION.ATTACK ? unit.CriticalRate : unit.SkillCriticalRate;
        var efficacy = new Efficacy { Time = time_, Critical = critical_rate * 100 > random.Get(10000) };
        var is_accurate = true;
        if (!target.ActiveBuffMgr.IsWorking(PARALYSIS))
        {
            is_accurate = random.Get(100) >= Math.Min(MOST_MISSES, unit.ActiveBuffMgr.Dark);
            random.Get(100);        // evasion: nothing raises it yet
        }
        if (EffType == ATTACK)
        {
            efficacy.Power = BattleCalc.CalcDamage(power_, unit, target, action.Attribute, action.Type, efficacy.Critical);
            efficacy.Hit = is_accurate;
        }
        else
        {
            efficacy.Power = power_;
            efficacy.Hit = (hit_rate_ - Resistance(target)) * 100 > random.Get(10000);
        }
        if (ActTimes > 1)
        {
            efficacy.Power = Math.Max(1, efficacy.Power / ActTimes);
        }
        return efficacy;
    }

    /// <summary>Percent points that the target takes off an ailment's chance.</summary>
    private float Resistance(BattleUnit target)
    {
        var buffs = target.ActiveBuffMgr;
        return EffType switch
        {
            POISON => target.ResistPoison + buffs.ResistPoison,
            PARALYSIS => target.ResistParalysis + buffs.ResistParalysis,
            CONFUSION => target.ResistConfusion + buffs.ResistConfusion,
            PANIC => target.ResistPanic + buffs.ResistPanic,
            FAINT => target.ResistFaint + buffs.ResistFaint,
            KNOCKBACK => target.ResistKnockBack + buffs.ResistKnockBack,
            DARK => target.ResistDark + buffs.ResistDark,
            BURN => target.ResistBurn + buffs.ResistBurn,
            SKILL_INHIBITION => target.ResistSkillInhibition + buffs.ResistSkillInhibition,
            _ => 0,
        };
    }

    /// <summary>Some effects wait for somebody, or for a time of day. Each side has its own allies and foes.</summary>
    private bool IsActivated(MasterActionEfficacy.Items data)
    {
        const int OWN = 1, ALLIES = 2, ENEMIES = 3;
        if (data is { activate_type: Id.ACTIVATE_TYPE.TIME, activate_prm1: ENEMIES })
        {
            return (int)Battle.Wave.Time == data.activate_prm2;
        }
        return data.activate_prm1 switch
        {
            OWN => IsMatch(unit, data),
            ALLIES => (unit.IsEnemy ? Battle.UnitMgr.Enemies : Battle.UnitMgr.Allies).Any(other => IsMatch(other, data)),
            ENEMIES => (unit.IsEnemy ? Battle.UnitMgr.Allies : Battle.UnitMgr.Enemies).Any(other => IsMatch(other, data)),
            _ => false,
        };
    }

    private static bool IsMatch(BattleUnit unit, MasterActionEfficacy.Items data) => data.activate_type switch
    {
        Id.ACTIVATE_TYPE.CHARA => unit is BattleUnitCard card && card.CharaId == data.activate_prm2,
        Id.ACTIVATE_TYPE.CARD => unit is BattleUnitCard card && card.CardId == data.activate_prm2,
        Id.ACTIVATE_TYPE.TIME => (int)unit.TimeType == data.activate_prm2,
        _ => false,
    };
}
