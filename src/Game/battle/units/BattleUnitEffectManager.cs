/// <summary>Shows the states of a unit.</summary>
public sealed partial class BattleUnitEffectManager
{
    public enum EFFECT
    {
        MOVE,
        DOWN,
        HEAL,
        REGENERATION,
        HEAL_DEBUFF,
        POISON,
        PARALYSIS,
        CONFUSION,
        PANIC,
        PROVOCATION,
        FAINT,
        KNOCKBACK,
        DARK,
        BURN,
        SKILLINHIBITION,
        LGUP,
        EVATION,
        COUNTER,
        MAX,
    }
}
