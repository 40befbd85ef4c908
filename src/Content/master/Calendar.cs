namespace Content.Master;

/// <summary>
/// What comes again: lines of days that repeat by months or weeks. A line shows the round that runs, or of which something else is still open,
/// and then the next one.
/// </summary>
public sealed class Calendar(Source source)
{
    private const string WEEKS = "weeks";

    private static readonly Lazy<Calendar> ours_ = new(static () => new Calendar(Source.Read(Repository.Source("master/rows"))));

    private readonly IReadOnlyList<Line> lines_ = source["Calendar"];

    /// <summary>That of our rows.</summary>
    public static Calendar Ours => ours_.Value;

    /// <summary>From the first to the last day.</summary>
    public readonly record struct Round(DateOnly First, DateOnly Last);

    /// <summary>The rounds that a game day sees, by the id of their schedules.</summary>
    public IEnumerable<(Line Line, Round Round)> On(DateOnly day) => lines_.Select(line => (line, Find(line, day)));

    /// <summary>Whether a schedule of the calendar runs on a day; null when it has none of that id.</summary>
    public bool? Runs(int schedule, DateOnly day)
        => lines_.FirstOrDefault(line => line.Int("id") == schedule) is not { } line ? null : Find(line, day) is var round && round.First <= day && day <= round.Last;

    private static Round Find(Line line, DateOnly day)
    {
        var (first, last, until) = (line.Int("first"), line.Int("last"), line.Int("until"));
        if (line["months"] == WEEKS)
        {
            var monday = day.AddDays(-((int)day.DayOfWeek + 6) % 7);
            monday = day.DayNumber - monday.DayNumber < until ? monday : monday.AddDays(7);
            return new(monday.AddDays(first - 1), monday.AddDays(last - 1));
        }
        var months = line.Ints("months");
        var month = new DateOnly(day.Year, day.Month, 1);
        while ((months.Length > 0 && !months.Contains(month.Month)) || Day(month, until) < day)
        {
            month = month.AddMonths(1);
        }
        return new(Day(month, first), Day(month, last));
    }

    // Short months end early.
    private static DateOnly Day(DateOnly month, int day) => month.AddDays(Math.Min(day, DateTime.DaysInMonth(month.Year, month.Month)) - 1);
}
