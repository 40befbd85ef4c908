using System.Collections.Frozen;
using System.Globalization;

namespace Server;

/// <summary>
/// The master data as the server reads it: the same file that clients download. Only the fields of its rows: their properties ask the
/// client's tables, which may live in the same process.
/// </summary>
public sealed class Rules
{
    public const string TIME_FORMAT = "yyyy-MM-dd HH:mm:ss";

    private readonly FrozenDictionary<int, int> constants_;
    private readonly FrozenDictionary<int, Schedule> schedules_;

    public Rules(string content_folder)
    {
        var folder = Path.Combine(content_folder, "MasterData");
        var newest = Directory.Exists(folder)
            ? Directory.EnumerateFiles(folder, MasterDataFile.NAME, SearchOption.AllDirectories).MaxBy(File.GetLastWriteTimeUtc)
            : null;
        Version = newest == null ? "" : Path.GetFileName(Path.GetDirectoryName(newest))!;
        Data = newest == null ? new MasterData.MasterDatas() : MasterDataFile.Read(File.ReadAllBytes(newest), is_plain: false);

        constants_ = Data.Constants.ToFrozenDictionary(static row => row.id, static row => row.value);
        schedules_ = Data.EventSchedule.ToFrozenDictionary(static row => row.id, static row => new Schedule(Time(row.start_at), Time(row.finish_at), row.day_of_week));
        Cards = Index(Data.Card);
        Seals = Index(Data.Seal);
        Items = Index(Data.Items);
        Quests = Index(Data.Quest);
        Areas = Index(Data.QuestArea);
        Stories = Index(Data.NovelStories);
        Chapters = Index(Data.NovelChapters);
        Missions = Index(Data.Mission);
        MissionTabs = Index(Data.MissionTab);
        Shops = Index(Data.Shop);
        ShopTabs = Index(Data.ShopTab);
        ShrineMissions = Index(Data.MissionKinomaru);
        CardSkills = Data.CardSkill.ToLookup(static row => row.card_id);
        SealSkills = Data.SealSkill.ToLookup(static row => row.seal_id);
    }

    private readonly record struct Schedule(DateTime Start, DateTime Finish, int Weekdays);

    public string Version { get; }

    public MasterData.MasterDatas Data { get; }

    public FrozenDictionary<int, MasterCard.Items> Cards { get; }

    public FrozenDictionary<int, MasterSeal.Items> Seals { get; }

    public FrozenDictionary<int, MasterItems.Items> Items { get; }

    public FrozenDictionary<int, MasterQuest.Items> Quests { get; }

    public FrozenDictionary<int, MasterQuestArea.Items> Areas { get; }

    public FrozenDictionary<int, MasterNovelStories.Items> Stories { get; }

    public FrozenDictionary<int, MasterNovelChapters.Items> Chapters { get; }

    public FrozenDictionary<int, MasterMission.Items> Missions { get; }

    public FrozenDictionary<int, MasterMissionTab.Items> MissionTabs { get; }

    public FrozenDictionary<int, MasterShop.Items> Shops { get; }

    public FrozenDictionary<int, MasterShopTab.Items> ShopTabs { get; }

    public FrozenDictionary<int, MasterMissionKinomaru.Items> ShrineMissions { get; }

    public ILookup<int, MasterCardSkill.Items> CardSkills { get; }

    public ILookup<int, MasterSealSkill.Items> SealSkills { get; }

    public int this[Id.CONSTANTS constant]
        => constants_.TryGetValue((int)constant, out var value) ? value : throw new KeyNotFoundException($"The master data has no constant {constant}");

    /// <summary>A time as it travels.</summary>
    public static string Text(DateTime time) => time.ToString(TIME_FORMAT, CultureInfo.InvariantCulture);

    public static DateTime Time(string? text)
        => DateTime.TryParseExact(text, "yyyy-M-d H:m:s", CultureInfo.InvariantCulture, DateTimeStyles.None, out var time) ? time : default;

    /// <summary>The row for a player's level; levels above the curve get its end.</summary>
    public MasterExpPlayer.Items Level(int level) => Data.ExpPlayer[Math.Clamp(level, 1, Data.ExpPlayer.Length) - 1];

    /// <summary>The game day of a time: it begins some hours after midnight.</summary>
    public DateOnly Day(DateTime time) => DateOnly.FromDateTime(time.AddHours(-this[Id.CONSTANTS.DAY_START_TIME]));

    public DateTime StartOf(DateOnly day) => day.ToDateTime(new TimeOnly(this[Id.CONSTANTS.DAY_START_TIME], 0));

    public DateOnly WeekOf(DateOnly day) => day.AddDays(-(((int)day.DayOfWeek - this[Id.CONSTANTS.WEEK_START_DAY] + 7) % 7));

    public DateOnly MonthOf(DateOnly day)
    {
        var start = new DateOnly(day.Year, day.Month, this[Id.CONSTANTS.MONTH_START_DAY]);
        return start > day ? start.AddMonths(-1) : start;
    }

    /// <summary>Whether a schedule runs that must exist.</summary>
    public bool IsRunning(int schedule_id, DateTime now)
        => schedules_.TryGetValue(schedule_id, out var schedule) && schedule.Start < now && now < schedule.Finish
            && (schedule.Weekdays <= 0 || (schedule.Weekdays >> (int)Day(now).DayOfWeek & 1) != 0);

    /// <summary>Whether what names a schedule is on: 0 is always.</summary>
    public bool IsOn(int schedule_id, DateTime now) => schedule_id == 0 || IsRunning(schedule_id, now);

    public DateTime? FinishOf(int schedule_id) => schedules_.TryGetValue(schedule_id, out var schedule) ? schedule.Finish : null;

    /// <summary>The factor of the first running campaign of a kind that has no targets.</summary>
    public float Campaign(Id.CAMPAIGN_TYPES type, DateTime now)
        => Array.Find(Data.Campaign, row => row.type == type && IsRunning(row.schedule_id, now))?.mag ?? 1;

    /// <summary>Plays a day under a quest limit; the first running campaign that names the limit multiplies them.</summary>
    public int PlaysADay(MasterQuestLimit.Items limit, DateTime now)
    {
        var campaign = Array.Find(Data.Campaign, row => row.type == Id.CAMPAIGN_TYPES.QUEST_CNT && IsRunning(row.schedule_id, now)
            && Array.Exists(Data.CampaignTarget, target => target.campaign_id == row.id && target.param1 == limit.id));
        return (int)(limit.day_limit * (campaign?.mag ?? 1));
    }

    private static FrozenDictionary<int, T> Index<T>(T[] rows)
        where T : IMasterItem
        => rows.ToFrozenDictionary(static row => row.MasterId);
}
