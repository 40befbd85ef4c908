using System.Globalization;
using Content;
using QxUtil;

namespace Tests.Hub;

/// <summary>A month of an ordinary player, from its first day on, through everything that the game has.</summary>
[Collection("Host")]
public sealed class MonthTests : RoadTest
{
    private const int DAYS = 31;        // as many as the month that the description was measured in
    private const int SEED = 1;         // of every lot and battle: what passes once passes always
    private const int NEWCOMERS = 5;

    private static readonly DateTime FIRST = new(2026, 5, 1);
    private static readonly Habits HABITS = Habits.ALL[0];
    private static readonly string[] PROMISES = File.ReadAllLines(Path.Combine(Repository.Root, "docs", "world.md"));

    /// <summary>Each evening the game knows what the server keeps, and at the end of a day, a week and the month the player is as far as the world's description says.</summary>
    [Fact]
    public void A_month_brings_what_the_world_promises()
    {
        game_.Fix(SEED);
        game_.Welcome(FIRST.AddHours(HABITS.Visits[0]));
        var regular = new Regular(game_, HABITS, SEED);
        for (var day = 1; day <= DAYS; day++)
        {
            foreach (var hour in HABITS.Visits)
            {
                game_.Wait(FIRST.AddDays(day - 1).AddHours(hour) - GameUtil.NowTime);
                regular.Visit(day, is_last: hour == HABITS.Visits[^1]);
            }
            if (day is 1 or DAYS)
            {
                LookAround();
            }
            var difference = Comparison.Tell(game_.Server, Kept);
            Assert.True(difference == "", $"Day {day}: {difference}");
            if (Promise($"evening {day}") is { } reached)
            {
                Check($"level on day {day}", reached[2], UserData.Player.Lv);
                Check($"power on day {day}", reached[3], Regular.Power);
                Check($"shrine on day {day}", reached[9], UserData.Kinomaru.Lv);
                Check($"tower on day {day}", reached[10], Regular.Floors);
            }
        }
        var earned = Promise("1")!;
        Check("gems", earned[3], regular.Earned(0));
        Check("coins", earned[4], regular.Earned(1));
        Check("duel medals", earned[5], regular.Earned(402));
        Check("needles", earned[6], regular.Earned(403));
        Check("pennies", earned[7], regular.Earned(401));
        Assert.True(regular is { Hunts: > 50, Requests: > 50, Tales: > 30, Gifts: > 50 }, $"{regular.Hunts} hunts, {regular.Requests} requests, {regular.Tales} tales, {regular.Gifts} gifts");

        regular.Pay();
        Assert.True(UserData.Player.PayCurrency > 0);
    }

    /// <summary>Whoever fights with the suggested power, and grows what can be grown, ends the first evening behind the first great foe.</summary>
    [Fact]
    public void The_first_area_is_won_by_whoever_follows_the_advice()
    {
        game_.Fix(SEED);
        for (var seed = SEED; seed < SEED + NEWCOMERS; seed++)
        {
            game_.Welcome(FIRST.AddHours(HABITS.Visits[^1]));
            var newcomer = new Regular(game_, HABITS, seed);
            newcomer.Visit(1, is_last: true);
            var first = MasterData.Quest.Values.Where(static quest => quest is { area: 1, difficulty: Id.DIFFICULTY_TYPE.NORMAL }).ToList();
            Assert.All(first, quest => Assert.True(UserData.Quest.IsClear(quest.id) && newcomer.Tries[quest.id] <= 2, $"Newcomer {seed}, {quest.mission_title}: {newcomer.Tries.GetValueOrDefault(quest.id)} tries, power {Regular.Power} of {quest.battle_point}"));
        }
    }

    /// <summary>No screen is a dead end, whether the player is new or has come far.</summary>
    private void LookAround()
    {
        game_.EnterHome();
        LookAtBoards();
        foreach (var door in HubPlayer.DOORS)
        {
            game_.CloseAll();       // guides, and what has opened since
            game_.StepUntil(static () => Home.HomeEnable, $"before {door}");
            Qx.SceneManager.BaseScene.ChangeSubScene((int)HubPlayer.Behind(door), -1);
            game_.Settle();
        }
        game_.CloseAll();
        game_.Leave();
    }

    private static string[]? Promise(string what)
        => Array.Find(PROMISES, line => line.StartsWith($"| {what} | {HABITS.Name} |", StringComparison.Ordinal))?.Split('|', StringSplitOptions.TrimEntries)[1..];

    /// <summary>Luck, gifts and the missions of festivals make it a little less or more.</summary>
    private static void Check(string what, string promised, long reached)
    {
        var number = int.Parse(promised, NumberStyles.AllowThousands, CultureInfo.InvariantCulture);
        Assert.True(reached >= (0.85 * number) - 1 && reached <= (1.3 * number) + 1, $"{what}: {promised} are promised, {reached} came");
    }
}
