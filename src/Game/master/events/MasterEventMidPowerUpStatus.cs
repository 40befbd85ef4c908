using System.Globalization;
using QxUtil;

/// <summary>What each level of a power-up gives.</summary>
public sealed class MasterEventMidPowerUpStatus : MasterBase<MasterEventMidPowerUpStatus.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id, power_up, lv, hp, atk, skill_atk, def, skill_def;
        public float critical;    // added to both critical multipliers
        public float rare_drop;    // percent

        public int MasterId => id;

        internal int FirstWhole => hp > 0 ? hp : atk > 0 ? atk : skill_atk > 0 ? skill_atk : def > 0 ? def : skill_def;
    }

    /// <summary>What a level adds to a statistic of the event's cards.</summary>
    public float GetStatus(int powerup_id, int lv, CardStatus stat)
    {
        var row = lv == 0 ? null : Find(powerup_id, lv);
        return row == null ? 0 : stat switch
        {
            CardStatus.Hp => row.hp,
            CardStatus.Atk => row.atk,
            CardStatus.SkillAtk => row.skill_atk,
            CardStatus.Def => row.def,
            CardStatus.SkillDef => row.skill_def,
            CardStatus.NormalCriticalScale or CardStatus.SkillCriticalScale => row.critical,
            _ => 0,
        };
    }

    /// <summary>What a level adds to the chance of rare drops, in percent.</summary>
    public float GetRareDrop(int powerup_id, int lv) => Find(powerup_id, lv)?.rare_drop ?? 0;

    /// <summary>What a level gives, as text. Level 0 is written like the levels that follow it.</summary>
    public string PowerUpStat(int powerup_id, int lv)
    {
        if (lv == 0)
        {
            return First(powerup_id, static (row, power_up) => row.power_up == power_up) switch
            {
                { rare_drop: > 0 } => "0%",
                { critical: > 0 } => 0f.ToPercent(true),
                _ => "0",
            };
        }
        return Find(powerup_id, lv) switch
        {
            { FirstWhole: > 0 } row => row.FirstWhole.ToString(CultureInfo.InvariantCulture),
            { critical: > 0 } row => row.critical.ToPercent(true),
            { rare_drop: > 0 } row => GameUtil.Text(Id.SYSTEM_TEXT.COMMON_PERCENT, row.rare_drop),
            _ => "0",
        };
    }

    private Items? Find(int powerup_id, int lv) =>
        First((powerup_id, lv), static (row, key) => row.power_up == key.powerup_id && row.lv == key.lv);
}
