using System.Globalization;

// Stands in for the game's clock and texts until they are here; whoever lands them deletes this file.
public static partial class GameUtil
{
    public static DateTime NowTime => DateTime.Now;

    public static int LvMax => MasterData.Constants[Id.CONSTANTS.STATUS_LV_MAX_BASE];

    public static int LvMaxSkill => MasterData.Constants[Id.CONSTANTS.SKILL_LV_MAX_BASE];

    public static DateTime ToDateTime(string? text)
        => DateTime.TryParseExact(text, "yyyy-M-d H:m:s", CultureInfo.InvariantCulture, DateTimeStyles.None, out var time) ? time : DateTime.MinValue;

    public static DayOfWeek GetDayOfWeek(DateTime date) => date > Boundary(date) ? date.DayOfWeek : PreviousDay(date.DayOfWeek);

    public static string TermText(DateTime date, int type) => type switch
    {
        0 => date.ToString(MasterData.TextSystem[Id.SYSTEM_TEXT.COM_TERM_TEXT1], CultureInfo.InvariantCulture),
        1 => date.ToString(MasterData.TextSystem[Id.SYSTEM_TEXT.COM_TERM_TEXT2], CultureInfo.InvariantCulture),
        2 => date.ToString(MasterData.TextSystem[Id.SYSTEM_TEXT.COM_TERM_TEXT3], CultureInfo.InvariantCulture),
        _ => "",
    };

    public static string Text(Id.SYSTEM_TEXT id, params ReadOnlySpan<object?> values)
        => string.Format(CultureInfo.InvariantCulture, MasterData.TextSystem[id], values);

    private static DateTime Boundary(DateTime time) => time.Date.AddHours(MasterData.Constants[Id.CONSTANTS.DAY_START_TIME]);

    private static DayOfWeek PreviousDay(DayOfWeek day) => day == DayOfWeek.Sunday ? DayOfWeek.Saturday : day - 1;

    public static string GetDifficulty(Id.DIFFICULTY_TYPE type) => MasterData.TextSystem[Id.SYSTEM_TEXT.NORMAL + (int)type];

    public static string GetTimeText(Id.TIME time) => MasterData.TextSystem[Id.SYSTEM_TEXT.COM_DAY + (int)time - 1];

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

    private static readonly MasterActionEfficacy.Items NO_EFFECT = new();
}

public static class SaveLoad
{
    public const int JAPANESE = 22;

    public static SaveData Data { get; } = new();

    public sealed class SaveData
    {
        public int Language = JAPANESE;
    }
}
