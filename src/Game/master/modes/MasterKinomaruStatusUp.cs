/// <summary>What clearing a shrine mission raises.</summary>
public sealed class MasterKinomaruStatusUp : MasterBase<MasterKinomaruStatusUp.Items>
{
    /// <summary>
    /// Equals the length of COLUMN and the number of places that KinomaruStatus.Get knows; the
    /// three must change together.
    /// </summary>
    public const int STATUS_NUM = 15;

    /// <summary>The keys by which the server names the statuses.</summary>
    public static readonly string[] COLUMN =
    [
        "hp", "attack", "defence", "skill_atk", "skill_def",
        "poison", "paralysis", "confusion", "panic", "provocation", "faint", "knockback", "dark", "burn", "skill_inhibition",
    ];

    private const int RESISTANCES = 5;      // place of the first one

    public sealed class Items : KinomaruStatus, IMasterItem
    {
        public int id;

        public int MasterId => id;
    }

    /// <summary>
    /// An unknown name has the place -1, for which Get returns 0.
    /// </summary>
    public float GetStatus(int stats, string stats_name) => this[stats].Get(Array.IndexOf(COLUMN, stats_name));

    /// <summary>
    /// Two runs of consecutive text ids follow the order of COLUMN, so reordering either side gives
    /// wrong names. "defence" at place 2 takes COM_HP + 2, "burn" at 13 takes COM_POISON_RES + 8.
    /// </summary>
    public string GetStatusText(string stats_name) => Array.IndexOf(COLUMN, stats_name) switch
    {
        < 0 => "",
        < RESISTANCES and var stat => Tables.TextSystem[Id.SYSTEM_TEXT.COM_HP + stat],
        var stat => Tables.TextSystem[Id.SYSTEM_TEXT.COM_POISON_RES + stat - RESISTANCES],
    };
}
