/*
 * Keeps a unit's effects in a fixed ring of slots and offers their totals as properties for the
 * rest of the battle to read. Set, both Clear methods and Update change slots and then call
 * Recompute, which rebuilds the totals, the working_ flags and the limits count_ and end_ from
 * nothing. Update ages the buffs and frees those whose time is up; a passive manager skips this,
 * so its effects stay until they are cleared or overwritten.
 */
using static Id.EFFICACY_TYPE;

/// <summary>
/// The lasting effects on a unit and what they add up to. Each unit has two: what actions give runs out, what passive skills give stays for the
/// wave.
/// </summary>
public sealed class BattleBuffManager
{
    /// <summary>
    /// Set goes round the ring without looking for a free slot, so the 65th buff stored replaces
    /// the first, even if that one still runs.
    /// </summary>
    private const int MAX_BUFF = 64;

    /// <summary>
    /// The highest value of the enum plus one, so that each kind from 0 up has its place in
    /// working_.
    /// </summary>
    private static readonly int kinds_ = Enum.GetValues<Id.EFFICACY_TYPE>().Max(static kind => (int)kind) + 1;

    private readonly BattleUnit unit_;
    private readonly bool[] working_ = new bool[kinds_];
    private readonly BattleBuff[] buffs_ = new BattleBuff[MAX_BUFF];        // in a ring
    /// <summary>
    /// The slot that Set writes next; freeing slots does not move it back.
    /// </summary>
    private int idx_;
    private int count_;
    private int end_;       // nothing works from here on

    internal BattleBuffManager(BattleUnit unit, bool passive)
    {
        (unit_, IsPassive) = (unit, passive);
        // A zeroed struct would count as running, since a free slot is marked by -1 and not by 0.
        Array.Fill(buffs_, Free);
    }

    public bool IsPassive { get; }

    /// <summary>Kinds of debuffs that work now.</summary>
    public int WorkingDebuffCount { get; private set; }

    // --- sums; what lowers counts below 0 ---

    public int MaxHp { get; private set; }

    public int Attack { get; private set; }

    public int Defence { get; private set; }

    public int SkillAttack { get; private set; }        // of passive skills only: buffs strengthen all attacks alike

    public int SkillDefence { get; private set; }

    public int CriticalScale { get; private set; }       // whole multiples of the damage; of passive skills the chance in percent

    public int SkillCriticalScale { get; private set; }

    /// <summary>
    /// SKILL_RATE_DOWN lowers this and Skill2Up together.
    /// </summary>
    public int Skill1Up { get; private set; }

    public int Skill2Up { get; private set; }

    public int Poison { get; private set; }

    /// <summary>
    /// How many run, not the sum of their powers; the same holds for Confusion, Panic,
    /// SkillInhibition and Barrier.
    /// </summary>
    public int Paralysis { get; private set; }

    public int Confusion { get; private set; }

    public int Panic { get; private set; }

    public int Provocation { get; private set; }

    public int Faint { get; private set; }

    public int KnockBack { get; private set; }

    public int Dark { get; private set; }

    public int Burn { get; private set; }

    public int SkillInhibition { get; private set; }

    public int Counter { get; private set; }

    public int Regeneration { get; private set; }

    public int Barrier { get; private set; }

    public int ResistDebuff { get; private set; }

    public int ResistPoison { get; private set; }

    public int ResistParalysis { get; private set; }

    public int ResistConfusion { get; private set; }

    public int ResistPanic { get; private set; }

    public int ResistFaint { get; private set; }

    public int ResistDark { get; private set; }

    public int ResistBurn { get; private set; }

    public int ResistSkillInhibition { get; private set; }

    public int ResistKnockBack { get; private set; }

    public int ResistHit { get; private set; }

    public int ResistSlash { get; private set; }

    /// <summary>
    /// Fed by RUSH_UP and RUSH_DOWN.
    /// </summary>
    public int ResistThrust { get; private set; }

    public int ResistSpecial { get; private set; }

    private static BattleBuff Free => new() { Efficacy = UNDEFINE };

    /// <summary>
    /// The ranges go by the order of the enum: a kind inserted between two ends becomes a debuff,
    /// which ClearDebuff may then take away.
    /// </summary>
    public static bool IsDebuff(Id.EFFICACY_TYPE kind) => kind
        is HP_DOWN or (>= ATTACK_DOWN and <= PANIC) or (>= FAINT and <= BURN) or SKILL_INHIBITION or (>= POISON_DOWN and <= SKILL_INHIBITION_DOWN);

    /// <summary>What a kind takes away instead of lasting itself.</summary>
    public static Id.EFFICACY_TYPE Cancelled(Id.EFFICACY_TYPE kind) => kind switch
    {
        HEAL_REMOVE => REGENERATION,
        POISON_HEAL => POISON,
        PARALYSIS_HEAL => PARALYSIS,
        CONFUSION_HEAL => CONFUSION,
        PANIC_HEAL => PANIC,
        PROVOCATION_HEAL => PROVOCATION,
        FAINT_HEAL => FAINT,
        DARK_HEAL => DARK,
        BURN_HEAL => BURN,
        SKILL_INHIBITION_HEAL => SKILL_INHIBITION,
        _ => UNDEFINE,
    };

    /// <summary>
    /// As uint the -1 of UNDEFINE becomes 4294967295, so one comparison guards both ends of the
    /// array.
    /// </summary>
    public bool IsWorking(Id.EFFICACY_TYPE kind) => (uint)kind < working_.Length && working_[(int)kind];

    internal void Set(Id.EFFICACY_TYPE kind, int power, float time)
    {
        // A cure is not stored, and its power and time play no part: it frees all slots of the
        // kind it cancels and ends there.
        if (Cancelled(kind) is var cancelled and not UNDEFINE)
        {
            Clear(cancelled);
            return;
        }
        // Power is the number of kinds to remove. Each round lowers WorkingDebuffCount through
        // Recompute, so a power of 3 with two kinds working stops after two.
        for (var i = 0; kind == DEBUFF_UNLOCK && i < power && WorkingDebuffCount > 0; i++)
        {
            ClearDebuff();
        }
        // Buffs of one kind are not merged: ATTACK_UP of 10 and 20 add up to 30, and each runs out
        // by its own time, counted from 0.
        buffs_[idx_] = new BattleBuff { Efficacy = Stored(kind), Power = power, MaxTime = time };
        idx_ = (idx_ + 1) % MAX_BUFF;
        Recompute();
    }

    internal void Clear()
    {
        // With nothing running the sums are 0 already, and the unit need not be asked to check its
        // HP.
        if (count_ > 0)
        {
            Array.Fill(buffs_, Free);
            Recompute();
        }
    }

    /// <summary>
    /// Takes the kind as stored: outside passive skills SKILL_ATK_UP lies in the ring as ATTACK_UP
    /// and is not found under its own name.
    /// </summary>
    internal void Clear(Id.EFFICACY_TYPE kind)
    {
        if (IsWorking(kind))
        {
            for (var i = 0; i < buffs_.Length; i++)
            {
                if (buffs_[i].Efficacy == kind)
                {
                    buffs_[i] = Free;
                }
            }
            Recompute();
        }
    }

    internal void Update()
    {
        if (IsPassive || count_ == 0)
        {
            return;
        }
        var (seconds, is_over) = (unit_.Battle.Timer.WaveStep, false);
        // Slots from end_ on are free. Recompute has to wait until after the loop, as it moves
        // end_.
        for (var i = 0; i < end_; i++)
        {
            ref var buff = ref buffs_[i];
            // Tested before the time is added: a buff of 1 second at steps of 0.5 reaches 1 in the
            // second update and goes in the third.
            if (buff.Running && buff.NowTime >= buff.MaxTime)
            {
                buff = Free;
                is_over = true;
            }
            buff.NowTime += seconds;
        }
        if (is_over)
        {
            Recompute();
        }
    }

    /// <summary>A buff strengthens all attacks alike; a passive skill does what the card's screen says.</summary>
    private Id.EFFICACY_TYPE Stored(Id.EFFICACY_TYPE kind) => kind switch
    {
        SKILL_ATK_UP when !IsPassive => ATTACK_UP,
        SKILL_ATK_DOWN when !IsPassive => ATTACK_DOWN,
        SKILL_DEF_UP when !IsPassive => DEFENCE_UP,
        SKILL_DEF_DOWN when !IsPassive => DEFENCE_DOWN,
        _ => kind,
    };

    /// <summary>All of one kind that chance picks.</summary>
    private void ClearDebuff()
    {
        // Draws among kinds, not buffs, so five burns are as likely to go as one faint. The caller
        // sees to it that at least one debuff works.
        var left = unit_.Battle.Random.Get(WorkingDebuffCount);
        for (var kind = 0; kind < working_.Length; kind++)
        {
            // The order of the tests lets left count down on working debuffs alone: a draw of 1
            // passes the first of them and clears the second.
            if (working_[kind] && IsDebuff((Id.EFFICACY_TYPE)kind) && left-- == 0)
            {
                Clear((Id.EFFICACY_TYPE)kind);
                return;
            }
        }
    }

    // PERF: only when something changed; most steps change nothing.
    private void Recompute()
    {
        // Sums are built anew, never corrected; a new one must be zeroed here, or it grows with
        // each call.
        MaxHp = Attack = Defence = SkillAttack = SkillDefence = CriticalScale = SkillCriticalScale = Skill1Up = Skill2Up = 0;
        Poison = Paralysis = Confusion = Panic = Provocation = Faint = KnockBack = Dark = Burn = SkillInhibition = 0;
        Counter = Regeneration = Barrier = ResistHit = ResistSlash = ResistThrust = ResistSpecial = 0;
        ResistDebuff = ResistPoison = ResistParalysis = ResistConfusion = ResistPanic = ResistFaint = 0;
        ResistDark = ResistBurn = ResistSkillInhibition = ResistKnockBack = 0;
        WorkingDebuffCount = count_ = end_ = 0;
        Array.Clear(working_);
        // Goes over the whole ring, since end_ is only being found here and Set may just have
        // written behind it.
        for (var i = 0; i < buffs_.Length; i++)
        {
            ref readonly var buff = ref buffs_[i];
            if (buff.Running)
            {
                (count_, end_) = (count_ + 1, i + 1);
                // Three burns are one working debuff, though all three powers go into Burn.
                if (!working_[(int)buff.Efficacy])
                {
                    working_[(int)buff.Efficacy] = true;
                    WorkingDebuffCount += IsDebuff(buff.Efficacy) ? 1 : 0;
                }
                Add(buff.Efficacy, buff.Power);
            }
        }
        if (!IsPassive)     // those act one after the other at a wave's start: only their sum counts
        {
            unit_.CheckOverMaxHp();
        }
    }

    private void Add(Id.EFFICACY_TYPE kind, int power)
    {
        // Kinds without a case add to no sum; IsWorking still reports them.
        switch (kind)
        {
            case HP_UP: MaxHp += power; break;
            case HP_DOWN: MaxHp -= power; break;
            case CRITICAL_UP: CriticalScale += power; break;
            case SKILL_CRITICAL_UP: SkillCriticalScale += power; break;
            case BARRIER: Barrier++; break;
            case ATTACK_UP: Attack += power; break;
            case ATTACK_DOWN: Attack -= power; break;
            // Reached in the passive manager alone, as Stored turns it into ATTACK_UP elsewhere;
            // the same goes for SKILL_ATK_DOWN, SKILL_DEF_UP and SKILL_DEF_DOWN.
            case SKILL_ATK_UP: SkillAttack += power; break;
            case SKILL_ATK_DOWN: SkillAttack -= power; break;
            case DEFENCE_UP: Defence += power; break;
            case DEFENCE_DOWN: Defence -= power; break;
            case SKILL_DEF_UP: SkillDefence += power; break;
            case SKILL_DEF_DOWN: SkillDefence -= power; break;
            case SKILL_RATE_DOWN: Skill1Up -= power; Skill2Up -= power; break;
            case SKILL1_UP: Skill1Up += power; break;
            case SKILL2_UP: Skill2Up += power; break;
            case POISON: Poison += power; break;
            case PARALYSIS: Paralysis++; break;
            case CONFUSION: Confusion++; break;
            case PANIC: Panic++; break;
            case PROVOCATION: Provocation += power; break;
            case FAINT: Faint += power; break;
            case KNOCKBACK: KnockBack += power; break;
            case DARK: Dark += power; break;
            case BURN: Burn += power; break;
            case SKILL_INHIBITION: SkillInhibition++; break;
            case COUNTER: Counter += power; break;
            case REGENERATION: Regeneration += power; break;
            case POISON_UP: ResistPoison += power; break;
            case POISON_DOWN: ResistPoison -= power; break;
            case PARALYSIS_UP: ResistParalysis += power; break;
            case PARALYSIS_DOWN: ResistParalysis -= power; break;
            case CONFUSION_UP: ResistConfusion += power; break;
            case CONFUSION_DOWN: ResistConfusion -= power; break;
            case PANIC_UP: ResistPanic += power; break;
            case PANIC_DOWN: ResistPanic -= power; break;
            case FAINT_UP: ResistFaint += power; break;
            case FAINT_DOWN: ResistFaint -= power; break;
            case DARK_UP: ResistDark += power; break;
            case DARK_DOWN: ResistDark -= power; break;
            case BURN_UP: ResistBurn += power; break;
            case BURN_DOWN: ResistBurn -= power; break;
            case SKILL_INHIBITION_UP: ResistSkillInhibition += power; break;
            case SKILL_INHIBITION_DOWN: ResistSkillInhibition -= power; break;
            case KNOCKBACK_UP: ResistKnockBack += power; break;
            case KNOCKBACK_DOWN: ResistKnockBack -= power; break;
            case HIT_UP: ResistHit += power; break;
            case HIT_DOWN: ResistHit -= power; break;
            case SLASH_UP: ResistSlash += power; break;
            case SLASH_DOWN: ResistSlash -= power; break;
            case RUSH_UP: ResistThrust += power; break;
            case RUSH_DOWN: ResistThrust -= power; break;
            case SPECIAL_UP: ResistSpecial += power; break;
            case SPECIAL_DOWN: ResistSpecial -= power; break;
            case ABNOMAL_CONDITION_RESISTANCE_UP: ResistDebuff += power; break;
            case ABNOMAL_CONDITION_RESISTANCE_DOWN: ResistDebuff -= power; break;
        }
    }
}
