/// <summary>The statistics of a card with its sub slots, whoever it belongs to.</summary>
public abstract class SlotBase : HoldDataBase
{
    /// <summary>None in an empty slot.</summary>
    public abstract CardData? Main { get; }

    /// <summary>
    /// SubCombatPower is what the occupant is worth in a sub slot, not its CombatPower as a main
    /// card.
    /// </summary>
    public virtual int CombatPower => (Main?.CombatPower ?? 0) + SumSubs(static sub => sub.SubCombatPower);

    /// <summary>
    /// An empty main slot adds 0 but does not cancel the sub slots. With 1000 on the main card and
    /// subs of 50, none and 30, the result is 1080. Nothing is cached, so each read reflects the
    /// present occupants.
    /// </summary>
    public int Hp => (Main?.Hp ?? 0) + SumSubs(static sub => sub.Hp);

    public int Atk => (Main?.Atk ?? 0) + SumSubs(static sub => sub.Atk);

    public int Def => (Main?.Def ?? 0) + SumSubs(static sub => sub.Def);

    public int SkillAtk => (Main?.SkillAtk ?? 0) + SumSubs(static sub => sub.SkillAtk);

    public int SkillDef => (Main?.SkillDef ?? 0) + SumSubs(static sub => sub.SkillDef);

    public int ResistHit => (Main?.ResistHit ?? 0) + SumSubs(static sub => sub.ResistHit);

    public int ResistSlash => (Main?.ResistSlash ?? 0) + SumSubs(static sub => sub.ResistSlash);

    public int ResistThrust => (Main?.ResistThrust ?? 0) + SumSubs(static sub => sub.ResistThrust);

    public int ResistSpecial => (Main?.ResistSpecial ?? 0) + SumSubs(static sub => sub.ResistSpecial);

    // the main card's alone

    public float Skill1Up => Main?.Skill1Up ?? 0;

    /// <summary>
    /// SubSlotBase has no counterpart to these rates, so a sub slot could only count here after
    /// gaining one there.
    /// </summary>
    public float Skill2Up => Main?.Skill2Up ?? 0;

    public float Critical => Main?.Critical ?? 0;

    public float SkillCritical => Main?.SkillCritical ?? 0;

    public float CriticalScale => Main?.CriticalScale ?? 0;

    public float SkillCriticalScale => Main?.SkillCriticalScale ?? 0;

    public float ResistPoison => Main?.ResistPoison ?? 0;

    public float ResistParalysis => Main?.ResistParalysis ?? 0;

    public float ResistConfusion => Main?.ResistConfusion ?? 0;

    public float ResistPanic => Main?.ResistPanic ?? 0;

    public float ResistProvacation => Main?.ResistProvacation ?? 0;

    public float ResistFaint => Main?.ResistFaint ?? 0;

    public float ResistKnockback => Main?.ResistKnockback ?? 0;

    public float ResistDark => Main?.ResistDark ?? 0;

    public float ResistBurn => Main?.ResistBurn ?? 0;

    public float ResistSkillInhibition => Main?.ResistSkillInhibition ?? 0;

    /// <summary>
    /// An entry may be null, which means the same as a sub slot without an occupant: both add 0.
    /// </summary>
    protected abstract IReadOnlyList<SubSlotBase?> SubSlots { get; }

    /// <summary>
    /// The selector runs only for entries that exist, so it may use its argument without a null
    /// check. The static lambdas passed in capture nothing, which lets one delegate serve repeated
    /// reads.
    /// </summary>
    private int SumSubs(Func<SubSlotBase, int> value)
    {
        var sum = 0;
        for (var i = 0; i < SubSlots.Count; i++)
        {
            sum += SubSlots[i] is { } sub ? value(sub) : 0;
        }
        return sum;
    }
}
