using Content;
using Tests;

namespace Bench.Benchmarks;

/// <summary>
/// Three months of players who never pay, by the real game and server: how far they are on some days, and on how many days of each week they met something that they
/// had not seen before. Takes some minutes; each day is told as it ends.
/// </summary>
internal sealed class Months : Benchmark
{
    private const int LAST = 92;
    private const int SEED = 1;         // two runs differ by what was changed between them
    private const int WEEK = 7;

    private static readonly int[] REPORTED = [2, 8, 15, 30, 61, LAST];
    private static readonly DateTime FIRST = new(2026, 5, 1);

    private static readonly (string Name, Func<Regular, int> Value, string Unit)[] FIGURES =
    [
        ("level", static _ => UserData.Player.Lv, ""),
        ("power", static _ => Regular.Power, "of the party"),
        ("cards", static _ => UserData.Card.Count, "owned"),
        ("ssr", static _ => UserData.Card.Values.Count(static card => card.Rarity == 3), "cards"),
        ("seals", static _ => UserData.Team.Current.Slot.Sum(static slot => slot.Sub.Count(static sub => sub.Instance is SealData)), "in sub slots"),
        ("coins", static _ => UserData.Item.GetQuantity(1), "in the evening"),
        ("normal", static _ => Won(Id.DIFFICULTY_TYPE.NORMAL), "quests of 45"),
        ("hard", static _ => Won(Id.DIFFICULTY_TYPE.HARD), "quests of 45"),
        ("very_hard", static _ => Won(Id.DIFFICULTY_TYPE.VERY_HARD), "quests of 45"),
        ("lost", static player => player.Tries.Sum(static pair => pair.Value - (UserData.Quest.IsClear(pair.Key) ? 1 : 0)), "battles"),
        ("tower", static _ => Regular.Floors, "floors"),
        ("board", static _ => UserData.Event.EventEarly.Values.Select(static board => board.DispSetNo).DefaultIfEmpty().Max(), "set of the festival"),
        ("shrine", static _ => UserData.Kinomaru.Lv, "level"),
    ];

    /// <summary>All that came in so far, spent or not.</summary>
    private static readonly (string Name, Func<Regular, long> Value)[] EARNED =
    [
        ("drawn", static player => player.Drawn),
        ("gems", static player => player.Earned(0)),
        ("coins", static player => player.Earned(1)),
        ("medals", static player => player.Earned(402)),
        ("needles", static player => player.Earned(403)),
        ("pennies", static player => player.Earned(401)),
    ];

    public override IReadOnlyList<string> Names { get; } = [.. Habits.ALL.Select(static habits => $"months.{habits.Name}")];

    public override IEnumerable<Figure> Run() => Habits.ALL.SelectMany(Live);

    private static IEnumerable<Figure> Live(Habits habits)
    {
        var content = ContentMaker.Make();
        void Renew(DateTime month) => PlayDay.Write(PlayDay.Content(content, english: true), english: true, month);      // what comes in it
        Renew(FIRST);
        using var host = TestHost.Open(64, 36);
        using var game = new LiveGame(host, content, english: true);
        game.Fix(SEED);
        game.Welcome(FIRST.AddHours(habits.Visits[0]));
        var (regular, known, fresh) = (new Regular(game, habits, SEED), new HashSet<string>(), 0);
        var before = new long[EARNED.Length];       // this month
        for (var day = 1; day <= LAST; day++)
        {
            var date = FIRST.AddDays(day - 1);
            foreach (var hour in habits.Visits)
            {
                game.Wait(date.AddHours(hour) - GameUtil.NowTime);
                if (date.Day == 1 && day > 1 && hour == habits.Visits[0])
                {
                    game.Relaunch(null, () => Renew(date));
                    game.EnterHome(again: true);
                    game.Leave();
                }
                regular.Visit(day, is_last: hour == habits.Visits[^1]);
            }
            var news = Met().Where(known.Add).ToList();
            fresh += news.Count > 0 ? 1 : 0;
            Console.Error.WriteLine($"{date:yyyy-MM-dd} {string.Join(' ', FIGURES.Select(figure => $"{figure.Name} {figure.Value(regular)}"))} new: {string.Join(", ", news.CountBy(static one => one[..one.IndexOf(' ')]))}");
            if (day % WEEK == 0)
            {
                yield return new Figure($"months.{habits.Name}.week{day / WEEK}.new", fresh, "days with something new");
                fresh = 0;
            }
            if (date.AddDays(1).Day == 1)
            {
                foreach (var (i, (name, value)) in EARNED.Index())
                {
                    yield return new Figure($"months.{habits.Name}.month{date.Month - FIRST.Month + 1}.{name}", value(regular) - before[i], "in the month");
                    before[i] = value(regular);
                }
            }
            if (REPORTED.Contains(day))
            {
                foreach (var (name, value, unit) in FIGURES)
                {
                    yield return new Figure($"months.{habits.Name}.day{day}.{name}", value(regular), unit);
                }
            }
        }
    }

    private static int Won(Id.DIFFICULTY_TYPE difficulty)
        => MasterData.Quest.Values.Count(quest => quest.difficulty == difficulty && MasterData.QuestArea[quest.area].type == Id.QUEST_TYPE.MAIN && UserData.Quest.IsClear(quest.id));

    /// <summary>Whatever one meets only once.</summary>
    private static IEnumerable<string> Met() =>
    [
        .. MasterData.Quest.Keys.Where(UserData.Quest.IsClear).Select(static id => $"quest {id}"),
        .. UserData.Story.Values.Where(static story => story.IsRcvd).Select(static story => $"story {story.MdId}"),
        .. UserData.Card.Values.Select(static card => $"card {card.CardId}"),
        .. UserData.Title.Values.Where(static title => title.IsHave).Select(static title => $"title {title.Id}"),
        .. UserData.Mission.Values.Where(static mission => mission.IsRcvd && mission.TabMd.type == (int)Id.MISSION_TYPE.ACHIVE).Select(static mission => $"record {mission.Id}"),
    ];
}
