/// <summary>What a card or a seal adds from a sub slot; nothing while the slot is empty.</summary>
public abstract class SubSlotBase
{
    public abstract ISubSlot? Instance { get; }

    public int SubCombatPower => Instance?.SubCombatPower ?? 0;

    public int Hp => Instance?.SubHp ?? 0;

    public int Atk => Instance?.SubAtk ?? 0;

    public int Def => Instance?.SubDef ?? 0;

    public int SkillAtk => Instance?.SubSkillAtk ?? 0;

    public int SkillDef => Instance?.SubSkillDef ?? 0;

    public int ResistHit => Instance?.SubResistHit ?? 0;

    public int ResistSlash => Instance?.SubResistSlash ?? 0;

    public int ResistThrust => Instance?.SubResistThrust ?? 0;

    public int ResistSpecial => Instance?.SubResistSpecial ?? 0;
}
