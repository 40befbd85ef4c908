using System.Globalization;
using Engine;
using QxUtil;

/// <summary>The game's clock and day, and what every screen asks about dates and numbers.</summary>
public static partial class GameUtil
{
    private static double s_start_time = Clock.RealTime;
    private static DateTime s_server_time = DateTime.Now;
    private static DateTime s_server_reload_time_;

    /// <summary>Server time; the device's own until the first login.</summary>
    public static DateTime NowTime => s_server_time.AddMilliseconds(Math.Round((Clock.RealTime - s_start_time) * 1000));

    /// <summary>When the next game day begins.</summary>
    public static DateTime DateUpdateTime => NextBoundary(NowTime);

    /// <summary>Level at which the statistics of cards and seals end their curves.</summary>
    public static int LvMax => MasterData.Tables.LvMax;

    /// <summary>The same for the effects of skills.</summary>
    public static int LvMaxSkill => MasterData.Tables.SkillLvMax;

    /// <summary>The player tapped anywhere on the screen.</summary>
    public static bool DisplayTap => Qx.Touch.CheckTap(0, 0, 1920, 1080, 0);

    public static bool DisplayDrag => Qx.Touch.CheckDrag(0, 0, 1920, 1080, 0);

    public static void UpdateNowTime(DateTime time)
    {
        s_server_time = time;
        s_start_time = Clock.RealTime;
    }

    public static void SetServerReloadTime(DateTime time) => s_server_reload_time_ = time;

    /// <summary>Reads a date of the server or the master data; zeros, nothing and anything else are "no date", the smallest one.</summary>
    public static DateTime ToDateTime(string? text)
        => DateTime.TryParseExact(text, "yyyy-M-d H:m:s", CultureInfo.InvariantCulture, DateTimeStyles.None, out var time) ? time : DateTime.MinValue;

    /// <summary>A game day has begun since <paramref name="last_time"/>.</summary>
    public static bool CheckDayOnce(DateTime last_time) => NowTime > NextBoundary(last_time);

    /// <summary>Weekday of the game day: before its first hour is over it is still yesterday.</summary>
    public static DayOfWeek GetDayOfWeek(DateTime date) => MasterData.Tables.GetDayOfWeek(date);

    /// <summary>The next full hour after <paramref name="time"/> has passed.</summary>
    public static bool CheckHour(DateTime time) => NowTime > time.Date.AddHours(time.Hour + 1);

    public static bool IsMidNight(DateTime dt) => dt.Hour <= 6;

    public static string GetRemainTime(TimeSpan span) => span switch
    {
        { Days: not 0 } => Text(Id.SYSTEM_TEXT.COMMON_REMAIN_DAY, span.Days),
        { Hours: not 0 } => Text(Id.SYSTEM_TEXT.COMMON_REMAIN_HOUR, span.Hours),
        _ => Text(Id.SYSTEM_TEXT.COMMON_REMAIN_MINUTE, span.Minutes == 0 ? 1 : span.Minutes),
    };

    /// <summary>A dash for somebody who never logged in.</summary>
    public static string GetLoginDateText(string login_date)
        => ToDateTime(login_date) is var date && date == DateTime.MinValue ? "-" : GetLoginDateText(NowTime - date);

    public static string GetLoginDateText(TimeSpan span)
    {
        var minutes = span.Minutes == 0 ? 1 : span.Minutes;
        return span switch
        {
            { Days: >= 1 } => Text(Id.SYSTEM_TEXT.COM_LOGIN_TIME_DAY, span.Days),
            { Hours: <= 0 } when minutes < 2 => MasterData.TextSystem[Id.SYSTEM_TEXT.COM_LOGIN_JUST],
            { Days: not 0 } => Text(Id.SYSTEM_TEXT.COM_LOGIN_TIME_DAY, span.Days),
            { Hours: not 0 } => Text(Id.SYSTEM_TEXT.COM_LOGIN_TIME_HOUR, span.Hours),
            _ => Text(Id.SYSTEM_TEXT.COM_LOGIN_TIME_MINUTES, minutes),
        };
    }

    /// <summary>A date in one of the three patterns that the texts give.</summary>
    public static string TermText(DateTime date, int type) => type switch
    {
        0 => date.ToString(MasterData.TextSystem[Id.SYSTEM_TEXT.COM_TERM_TEXT1], CultureInfo.InvariantCulture),
        1 => date.ToString(MasterData.TextSystem[Id.SYSTEM_TEXT.COM_TERM_TEXT2], CultureInfo.InvariantCulture),
        2 => date.ToString(MasterData.TextSystem[Id.SYSTEM_TEXT.COM_TERM_TEXT3], CultureInfo.InvariantCulture),
        _ => "",
    };

    public static string TextRed(string str) => Text(Id.SYSTEM_TEXT.COM_POSITIVE_COL, str);

    /// <summary>What is held or asked for, red while it does not suffice.</summary>
    public static string Amount(int count, bool is_short) => is_short ? TextRed(count.ToComma()) : count.ToComma();

    public static string GetCharacterLimitText(string text, int limit) => text.Length > limit ? string.Concat(text.AsSpan(0, limit - 1), "…") : text;

    /// <summary>The part of a statistic that a card lends from a sub slot.</summary>
    public static int SubCalc(int param) => MasterData.Tables.SubCalc(param);

    public static float SubCalc(float param) => MasterData.Tables.SubCalc(param);

    public static int PercentCalc(int src, int percent) => (int)MathF.Floor(src * percent * 0.01f + src);

    /// <summary>A system text with its places filled; numbers look the same on every device.</summary>
    public static string Text(Id.SYSTEM_TEXT id, params ReadOnlySpan<object?> values)
        => string.Format(CultureInfo.InvariantCulture, MasterData.TextSystem[id], values);

    /// <summary>The same for a text that ships with the program.</summary>
    public static string Text(Id.USER_TEXT id, params ReadOnlySpan<object?> values) => string.Format(CultureInfo.InvariantCulture, UserText.Get(id), values);

    private static DateTime NextBoundary(DateTime time)
    {
        var boundary = MasterData.Tables.DayStart(time);
        return time > boundary ? boundary.AddDays(1) : boundary;
    }

    /// <summary>A countdown that reports its text whenever the seconds change. In its last hour it tells them, too, unless minutes are enough.</summary>
    public sealed class RemainTime(DateTime finish, Action<string> on_change, bool to_the_second = true)
    {
        private int last_sec_ = -1;

        private TimeSpan Rest => finish > NowTime ? finish - NowTime : TimeSpan.Zero;

        public void Update()
        {
            var rest = Rest;
            if ((int)rest.TotalSeconds != last_sec_)
            {
                last_sec_ = (int)rest.TotalSeconds;
                on_change(GetText(rest));
            }
        }

        /// <summary>Reports it all the same: another cell shows it now.</summary>
        public void Tell() => on_change(GetText(Rest));

        public string GetText(TimeSpan span)
        {
            if (!to_the_second || span.Days != 0 || span.Hours != 0)
            {
                return GetRemainTime(span);
            }
            var rest = Rest;
            return Text(Id.SYSTEM_TEXT.COM_REMAIN_MINUTE_SEC, rest.Minutes, rest.Seconds);
        }
    }
}
