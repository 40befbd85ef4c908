using System.Globalization;

namespace Server;

/// <summary>The game's rules as the server asks them: tables of its own, built from the file that clients download, and the game's days.</summary>
public sealed class Rules
{
    public const string TIME_FORMAT = "yyyy-MM-dd HH:mm:ss";

    public Rules(string content_folder, Func<DateTime> clock, bool is_japanese, Random random)
    {
        Random = random;
        var folder = Path.Combine(content_folder, "MasterData");
        var newest = Directory.Exists(folder)
            ? Directory.EnumerateFiles(folder, MasterDataFile.NAME, SearchOption.AllDirectories).MaxBy(File.GetLastWriteTimeUtc)
            : null;
        var resources = new DirectoryInfo(Path.Combine(content_folder, "Resource"));
        ResourceVersion = resources.Exists ? resources.EnumerateDirectories().MaxBy(static version => version.LastWriteTimeUtc)?.Name ?? "" : "";
        Version = newest == null ? "" : Path.GetFileName(Path.GetDirectoryName(newest))!;
        var datas = newest == null ? new MasterData.MasterDatas() : MasterDataFile.Read(File.ReadAllBytes(newest), is_plain: false);
        Tables = new MasterTables(datas, clock, is_japanese);
    }

    /// <summary>Of the master data.</summary>
    public string Version { get; }

    /// <summary>Of the assets.</summary>
    public string ResourceVersion { get; }

    /// <summary>The same finders and formulas that the client asks; never its own <see cref="MasterData"/>.</summary>
    public MasterTables Tables { get; }

    /// <summary>Draws every lot.</summary>
    public Random Random { get; }

    public int this[Id.CONSTANTS constant] => Tables.Constants[constant];

    /// <summary>What the server itself says: reasons of presents and refusals. Its words stand in the table of texts.</summary>
    public string Say(Id.SYSTEM_TEXT words, params ReadOnlySpan<object?> values) => string.Format(CultureInfo.InvariantCulture, Tables.TextSystem[words], values);

    /// <summary>One of the things that a random item may be.</summary>
    public MasterRandomItemTable.Items DrawItem(int random_item) => Draw.One(Tables.RandomItemTable.Values.Where(row => row.random_item_id == random_item), static row => row.weight, Random);

    /// <summary>One of several is chosen now: what is shown is what will be given.</summary>
    public Network.Api.CommonRewardItemResultData Reward(int type, int id, int quantity)
    {
        if (type != (int)Id.ITEM_TYPES.RANDOM_ITEM)
        {
            return new() { type = type, iid = id, qty = quantity };
        }
        var row = DrawItem(id);
        return new() { type = row.item_type_id, iid = row.item_id, qty = row.quantity * quantity };
    }

    /// <summary>A time as it travels.</summary>
    public static string Text(DateTime time) => time.ToString(TIME_FORMAT, CultureInfo.InvariantCulture);

    public static DateTime Time(string? text) => GameUtil.ToDateTime(text);

    /// <summary>The game day of a time: it begins some hours after midnight.</summary>
    public DateOnly Day(DateTime time) => DateOnly.FromDateTime(time.AddHours(-this[Id.CONSTANTS.DAY_START_TIME]));

    public DateTime StartOf(DateOnly day) => Tables.DayStart(day.ToDateTime(default));

    public DateOnly WeekOf(DateOnly day) => day.AddDays(-(((int)day.DayOfWeek - this[Id.CONSTANTS.WEEK_START_DAY] + 7) % 7));

    public DateOnly MonthOf(DateOnly day)
    {
        var start = new DateOnly(day.Year, day.Month, this[Id.CONSTANTS.MONTH_START_DAY]);
        return start > day ? start.AddMonths(-1) : start;
    }
}
