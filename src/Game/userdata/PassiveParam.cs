/*
 * Sums the effects of passive skills into one set of bonus totals. Both CalcParameter overloads
 * reset the totals and then send each skill through AddSkill, AddEffect and Add, which turn an
 * effect id into a table row, scale it to the skill's level and book it on the matching total. The
 * totals therefore describe only the latest call, and the holder has to call again when a skill or
 * its level changes. SealData keeps such an object for its one skill and adds the totals to the
 * seal's own values.
 */
using static Id.EFFICACY_TYPE;

/// <summary>What passive skills add to the statistics shown outside battle.</summary>
public sealed class PassiveParam
{
    public int Hp { get; private set; }

    public int Attack { get; private set; }

    public int SkillAttack { get; private set; }

    public int Defence { get; private set; }

    public int SkillDefence { get; private set; }

    public int ResistHit { get; private set; }

    public int ResistSlash { get; private set; }

    public int ResistThrust { get; private set; }

    public int ResistSpecial { get; private set; }

    public int CriticalPer { get; private set; }

    public int SkillCriticalPer { get; private set; }

    // no effect changes the next two and the drain and avoidance below yet

    public int CriticalScale { get; private set; }

    public int SkillCriticalScale { get; private set; }

    /// <summary>
    /// SKILL_RATE_DOWN lowers this and Skill2Up together, so either can fall below 0.
    /// </summary>
    public int Skill1Up { get; private set; }

    public int Skill2Up { get; private set; }

    public int HpDrain { get; private set; }

    public int EvationRate { get; private set; }

    public int ResistPoison { get; private set; }

    public int ResistParalysis { get; private set; }

    public int ResistConfusion { get; private set; }

    public int ResistPanic { get; private set; }

    /// <summary>
    /// Has no effect type of its own in Add; it moves only with the effects that change all
    /// conditions at once.
    /// </summary>
    public int ResistProvocation { get; private set; }

    public int ResistFaint { get; private set; }

    public int ResistDark { get; private set; }

    public int ResistBurn { get; private set; }

    public int ResistSkillInhibition { get; private set; }

    public int ResistKnockBack { get; private set; }

    /// <summary>
    /// Only the dictionary's values count, not its keys. An empty dictionary leaves every total at
    /// 0.
    /// </summary>
    public void CalcParameter(Dictionary<int, CardSkillData> skills)
    {
        Clear();
        foreach (var skill in skills.Values)
        {
            AddSkill(skill);
        }
    }

    /// <summary>
    /// Replaces the totals with those of this one skill; it does not add to an earlier result.
    /// </summary>
    public void CalcParameter(ISkillData skill)
    {
        Clear();
        AddSkill(skill);
    }

    private void AddSkill(ISkillData skill)
    {
        // A skill whose master row is missing or is another kind of action is passed over and adds
        // nothing.
        if (skill.SkillMd is MasterActionPassive.Items passive)
        {
            AddEffect(passive.Tables, passive.eff1, skill.Lv);
            AddEffect(passive.Tables, passive.eff2, skill.Lv);
            AddEffect(passive.Tables, passive.eff3, skill.Lv);
        }
    }

    private void AddEffect(MasterTables tables, int efficacy_id, int lv)
    {
        // An id of 0 or less marks an unused effect place, so the table is not asked for it.
        if (efficacy_id > 0)
        {
            var row = tables.ActionEfficacy[efficacy_id];
            Add(row.eff, row.GetPower_OutGameStatus(lv, tables.SkillLvMax));
        }
    }

    private void Clear()
    {
        // Add only accumulates, so without this reset a second calculation of a skill worth 50 Hp
        // would show 100. A new total has to be reset here too.
        Hp = Attack = SkillAttack = Defence = SkillDefence = 0;
        ResistHit = ResistSlash = ResistThrust = ResistSpecial = 0;
        CriticalPer = SkillCriticalPer = CriticalScale = SkillCriticalScale = 0;
        Skill1Up = Skill2Up = HpDrain = EvationRate = 0;
        ResistPoison = ResistParalysis = ResistConfusion = ResistPanic = ResistProvocation = 0;
        ResistFaint = ResistDark = ResistBurn = ResistSkillInhibition = ResistKnockBack = 0;
    }

    /// <summary>
    /// Powers of the DOWN effects are subtracted, and nothing is clamped: HP_UP 30 with HP_DOWN 50
    /// leaves Hp at -20. An effect type without a case changes nothing.
    /// </summary>
    private void Add(Id.EFFICACY_TYPE eff_type, int value)
    {
        switch (eff_type)
        {
            case HP_UP: Hp += value; break;
            case HP_DOWN: Hp -= value; break;
            case CRITICAL_UP: CriticalPer += value; break;
            case SKILL_CRITICAL_UP: SkillCriticalPer += value; break;
            case ATTACK_UP: Attack += value; break;
            case ATTACK_DOWN: Attack -= value; break;
            case SKILL_ATK_UP: SkillAttack += value; break;
            case SKILL_ATK_DOWN: SkillAttack -= value; break;
            case DEFENCE_UP: Defence += value; break;
            case DEFENCE_DOWN: Defence -= value; break;
            case SKILL_DEF_UP: SkillDefence += value; break;
            case SKILL_DEF_DOWN: SkillDefence -= value; break;
            case SKILL_RATE_DOWN: Skill1Up -= value; Skill2Up -= value; break;
            case SKILL1_UP: Skill1Up += value; break;
            case SKILL2_UP: Skill2Up += value; break;
            case POISON_UP: ResistPoison += value; break;
            case POISON_DOWN: ResistPoison -= value; break;
            case PARALYSIS_UP: ResistParalysis += value; break;
            case PARALYSIS_DOWN: ResistParalysis -= value; break;
            case CONFUSION_UP: ResistConfusion += value; break;
            case CONFUSION_DOWN: ResistConfusion -= value; break;
            case PANIC_UP: ResistPanic += value; break;
            case PANIC_DOWN: ResistPanic -= value; break;
            case FAINT_UP: ResistFaint += value; break;
            case FAINT_DOWN: ResistFaint -= value; break;
            case DARK_UP: ResistDark += value; break;
            case DARK_DOWN: ResistDark -= value; break;
            case BURN_UP: ResistBurn += value; break;
            case BURN_DOWN: ResistBurn -= value; break;
            case SKILL_INHIBITION_UP: ResistSkillInhibition += value; break;
            case SKILL_INHIBITION_DOWN: ResistSkillInhibition -= value; break;
            case KNOCKBACK_UP: ResistKnockBack += value; break;
            case KNOCKBACK_DOWN: ResistKnockBack -= value; break;
            case HIT_UP: ResistHit += value; break;
            case HIT_DOWN: ResistHit -= value; break;
            case SLASH_UP: ResistSlash += value; break;
            case SLASH_DOWN: ResistSlash -= value; break;
            // The RUSH effects are the ones that feed the thrust resistance.
            case RUSH_UP: ResistThrust += value; break;
            case RUSH_DOWN: ResistThrust -= value; break;
            case SPECIAL_UP: ResistSpecial += value; break;
            case SPECIAL_DOWN: ResistSpecial -= value; break;
            case ABNOMAL_CONDITION_RESISTANCE_UP: AddConditions(value); break;
            // The sign is turned here so that one method serves both directions: a power of 10
            // takes 10 from each condition.
            case ABNOMAL_CONDITION_RESISTANCE_DOWN: AddConditions(-value); break;
        }
    }

    /// <summary>
    /// Covers the ten conditions but not the hit, slash, thrust and special resistances, which have
    /// their own effects. A condition added to the class belongs here as well.
    /// </summary>
    private void AddConditions(int value)
    {
        ResistPoison += value;
        ResistParalysis += value;
        ResistConfusion += value;
        ResistPanic += value;
        ResistProvocation += value;
        ResistFaint += value;
        ResistDark += value;
        ResistBurn += value;
        ResistSkillInhibition += value;
        ResistKnockBack += value;
    }
}
