/// <summary>The statuses that the shrine raises.</summary>
public abstract class KinomaruStatus
{
    public float hp, attack, defence, skill_atk, skill_def;
    public float poison, paralysis, confusion, panic, provocation, faint, knockback, dark, burn, skill_inhibition;

    /// <summary>A status by its place in <see cref="MasterKinomaruStatusUp.COLUMN"/>, 0 for any other.</summary>
    public float Get(int index) => index switch
    {
        0 => hp,
        1 => attack,
        2 => defence,
        3 => skill_atk,
        4 => skill_def,
        5 => poison,
        6 => paralysis,
        7 => confusion,
        8 => panic,
        9 => provocation,
        10 => faint,
        11 => knockback,
        12 => dark,
        13 => burn,
        14 => skill_inhibition,
        _ => 0,
    };
}
