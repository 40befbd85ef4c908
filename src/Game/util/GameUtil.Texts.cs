using System.Globalization;

/// <content>Names of statuses and the texts of skills.</content>
public static partial class GameUtil
{
    private static readonly MasterActionEfficacy.Items NO_EFFECT = new();

    private static readonly Id.SYSTEM_TEXT[] STATUS_NAME =
    [
        Id.SYSTEM_TEXT.COM_COMBAT_POWER, Id.SYSTEM_TEXT.COM_HP, Id.SYSTEM_TEXT.COM_ATK, Id.SYSTEM_TEXT.COM_SKILL_ATK, Id.SYSTEM_TEXT.COM_DEF,
        Id.SYSTEM_TEXT.COM_SKILL_DEF, Id.SYSTEM_TEXT.COM_RES_HIT, Id.SYSTEM_TEXT.COM_RES_SLASH, Id.SYSTEM_TEXT.COM_RES_THUR, Id.SYSTEM_TEXT.COM_RES_SPE,
        Id.SYSTEM_TEXT.COM_CRT, Id.SYSTEM_TEXT.COM_S_CRT, Id.SYSTEM_TEXT.COM_LG_UP, Id.SYSTEM_TEXT.COM_LG_REDUCE, Id.SYSTEM_TEXT.COM_CRT_SCALE,
        Id.SYSTEM_TEXT.COM_S_CRT_SCALE, Id.SYSTEM_TEXT.COM_SKILL1_UP, Id.SYSTEM_TEXT.COM_SKILL2_UP, Id.SYSTEM_TEXT.COM_HP_DRAIN, Id.SYSTEM_TEXT.COM_AVOID,
        Id.SYSTEM_TEXT.COM_POISON_RES, Id.SYSTEM_TEXT.COM_PARALYSIS_RES, Id.SYSTEM_TEXT.COM_CONFUSION_RES, Id.SYSTEM_TEXT.COM_PANIC_RES,
        Id.SYSTEM_TEXT.COM_PROVACATION_RES, Id.SYSTEM_TEXT.COM_FAINT_RES, Id.SYSTEM_TEXT.COM_KNOCKBACK_RES, Id.SYSTEM_TEXT.COM_DARM_RES,
        Id.SYSTEM_TEXT.COM_BURN_RES, Id.SYSTEM_TEXT.COM_SKILL_INHIBITION_RES,
    ];

    public static string GetStatusName(CardStatus stats)
        => stats is >= 0 and < CardStatus.Max ? MasterData.TextSystem[STATUS_NAME[(int)stats]] : "";

    public static string GetDifficulty(Id.DIFFICULTY_TYPE type) => MasterData.TextSystem[Id.SYSTEM_TEXT.NORMAL + (int)type];

    public static string GetTimeText(Id.TIME time) => MasterData.TextSystem[Id.SYSTEM_TEXT.COM_DAY + (int)time - 1];

    /// <summary>Fills a skill's description with the numbers of its effects at a level. An effect that the skill lacks (id 0 or below) reads 0.</summary>
    public static string GetSkillText(string text, int lv, int lv_max, int skill_id1, int skill_id2, int skill_id3)
    {
        ReadOnlySpan<int> effects = [skill_id1, skill_id2, skill_id3];
        var values = new object[12];
        for (var i = 0; i < effects.Length; i++)
        {
            var row = effects[i] > 0 ? MasterData.ActionEfficacy[effects[i]] : NO_EFFECT;
            values[i * 3] = BattleCalc.CalcParam(row.power_min, row.power_max, lv_max, lv);
            values[i * 3 + 1] = BattleCalc.CalcParam(row.time_min, row.time_max, lv_max, lv);
            values[i * 3 + 2] = BattleCalc.CalcParam(row.hit_rate_min, row.hit_rate_max, lv_max, lv);
            values[9 + i] = BattleCalc.CalcParam(row.absorb_min, row.absorb_max, lv_max, lv).ToString("0.#", CultureInfo.InvariantCulture);
        }
        return string.Format(CultureInfo.InvariantCulture, text, values);
    }
}
