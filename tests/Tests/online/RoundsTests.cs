using System.Globalization;
using System.Text.Json.Nodes;
using Network;
using Server;

namespace Tests.Online;

/// <summary>Events come again under the same ids, and everybody begins anew.</summary>
public sealed class RoundsTests : IDisposable
{
    private const int KITES = 611;
    private const int QUEST = 1611101;      // of its first
    private const int MISSION = 1201;       // counts wins there
    private const int BALLOON = 411;
    private const int MAIN = 1100101;
    private const int SEASON = 202705;      // of duels

    private static readonly DateTime FIRST = new(2027, 3, 5, 12, 0, 0), SECOND = new(2027, 5, 5, 12, 0, 0);

    private readonly string folder_ = Scratch.Folder();

    public void Dispose() => Directory.Delete(folder_, recursive: true);

    [Fact]
    public async Task A_new_round_of_an_event_begins_anew()
    {
        var file = Path.Combine(folder_, "server.db");
        string key;
        await using (var server = await TestServer.Start(debug: true, file, FIRST))
        {
            var device = await server.Player();
            key = device.Key;
            await device.Send<DebugApiItemChange.ResultData>(DebugApiItemChange.method, new DebugApiItemChange.SendData { item_id = BALLOON, quantity = 500 });
            await device.Send<ApiEarlySheetExchange.ResultData>(ApiEarlySheetExchange.method, new ApiEarlySheetExchange.SendData { event_id = KITES, exchange_nums = [1, 2] });
            Assert.Equal(3, (await Win(device, MAIN)).achievement!.Length);
            Assert.Equal(3, (await Win(device, QUEST)).achievement!.Length);
            Assert.Empty((await Win(device, QUEST)).achievement!);
            Assert.Equal((2, 2, 1), await State(device));
        }
        // on the next day the data is made again: it is still the same round
        await using (var server = await TestServer.Start(debug: true, file, FIRST.AddDays(1)))
        {
            Assert.Equal((2, 2, 1), await State(await Login(server, key)));
        }
        await using (var server = await TestServer.Start(debug: true, file, SECOND))
        {
            var device = await Login(server, key);
            Assert.Equal((0, 0, 1), await State(device));
            Assert.Equal(3, (await Win(device, QUEST)).achievement!.Length);
            Assert.Equal((0, 1, 1), await State(device));
        }
        await using (var server = await TestServer.Start(debug: true, file, SECOND.AddMonths(2)))
        {
            Assert.Equal((0, 0, 1), await State(await Login(server, key)));
        }
        // the clock was wrong twice, and is put right
        await using (var server = await TestServer.Start(debug: true, file, FIRST.AddDays(1)))
        {
            Assert.Equal((2, 2, 1), await State(await Login(server, key)));
        }
        // what was done by the wrong clock isn't paid again when its day comes
        await using (var server = await TestServer.Start(debug: true, file, SECOND))
        {
            Assert.Equal((0, 1, 1), await State(await Login(server, key)));
        }
        await using (var server = await TestServer.Start(debug: true, file, SECOND.AddMonths(2)))
        {
            Assert.Equal((0, 0, 1), await State(await Login(server, key)));
        }
    }

    /// <summary>Each date is noted as the round that it falls into, and what was done there, also by the wrong dates, stays with it.</summary>
    [Theory]
    [InlineData("2027-03-05", "2027-05-05", "2027-07-05")]
    [InlineData("2027-03-05", "2027-07-05", "2027-05-05")]
    [InlineData("2027-03-05", "2026-11-05", "2090-07-05", "2027-07-05", "2028-03-05")]
    [InlineData("2027-04-20", "2090-05-05")]        // between two festivals
    [InlineData("2027-02-20", "2027-07-05")]
    [InlineData("2027-03-05", "9990-07-05")]
    public async Task Wrong_dates_in_a_row_leave_every_festival_as_it_was(string right, params string[] wrong)
    {
        string? key = null;
        var wins = new Dictionary<string, int>();
        foreach (var date in (string[])[right, .. wrong, right, "2027-05-05", .. wrong, "2027-07-05"])
        {
            await using var server = await TestServer.Start(debug: true, Path.Combine(folder_, "server.db"), Noon(date));
            var device = key == null ? await server.Player() : await Login(server, key);
            key = device.Key;
            if (!server.Server.Rules.Tables.EventSchedule[2].IsActive)
            {
                continue;
            }
            var won = wins.GetValueOrDefault(date);
            Assert.Equal((date, won), (date, (await State(device)).Wins));
            Assert.Equal(won == 0 ? 3 : 0, (await Win(device, QUEST)).achievement!.Length);
            wins[date] = won + 1;
        }
    }

    /// <summary>Accounts once kept a single other round of each schedule, by its id, and no starts.</summary>
    /// <param name="last">Where the clock went then; the account is stored at the end.</param>
    /// <param name="dates">When it is opened again.</param>
    [Theory]
    [InlineData("2027-05-05", "2027-05-05", "2027-07-05", "2027-03-05", "2027-05-05")]
    [InlineData("2090-05-05", "2027-07-05", "2027-03-05", "2090-05-05")]
    [InlineData("2027-05-05 2027-04-20", "2027-05-05", "2027-07-05", "2027-05-05")]      // what the wrong clock's festival gave isn't given again
    [InlineData("2090-05-05 2027-04-20", "2027-05-05", "2027-07-05", "2090-05-05")]
    public async Task A_festival_of_an_older_account_goes_on(string last, params string[] dates)
    {
        var file = Path.Combine(folder_, "server.db");
        string? key = null;
        foreach (var date in (string[])["2027-03-05", .. last.Split(' ')])
        {
            await using var server = await TestServer.Start(debug: true, file, Noon(date));
            var device = key == null ? await server.Player() : await Login(server, key);
            key = device.Key;
            if (server.Server.Rules.Tables.EventSchedule[2].IsActive)
            {
                await Win(device, QUEST);
            }
            if (date == last.Split(' ')[^1])
            {
                MakeOlder(server, key);
            }
        }
        foreach (var date in dates)
        {
            await using var server = await TestServer.Start(debug: true, file, Noon(date));
            var wins = (await State(await Login(server, key!))).Wins;
            Assert.Equal((date, last.Contains(date, StringComparison.Ordinal) || date == "2027-03-05" ? 1 : 0), (date, wins));
        }
    }

    /// <summary>Its missions can still be collected.</summary>
    [Fact]
    public async Task A_festival_that_ended_on_the_last_day_of_an_older_account_is_not_forgotten()
    {
        var file = Path.Combine(folder_, "server.db");
        string? key = null;
        foreach (var date in (string[])["2027-03-10", "2027-03-11", "2027-03-12"])
        {
            await using var server = await TestServer.Start(debug: true, file, Noon(date));
            var device = key == null ? await server.Player() : await Login(server, key);
            if (key == null)
            {
                await Win(device, QUEST);
            }
            key = device.Key;
            Assert.Equal(QUEST, server.Server.Players.FindByKey(key)!.quests.Single().id);
            MakeOlder(server, key);
        }
    }

    /// <summary>The game stays open over the end of months; each morning leads to the title, and from there into the new day.</summary>
    [Fact]
    public async Task A_server_that_runs_on_knows_the_months_to_come()
    {
        await using var server = await TestServer.Start(day: FIRST);
        var device = await server.Player();
        server.Now = SECOND;
        Assert.False(server.Server.Rules.Tables.EventSchedule.ContainsKey(SEASON));
        await device.Send<ApiCheckVersion.ResultData>(ApiCheckVersion.method, new ApiCheckVersion.SendData());
        Assert.True(server.Server.Rules.Tables.EventSchedule[SEASON].IsActive);
        await device.Login();
    }

    /// <summary>The player makes room and goes on.</summary>
    [Fact]
    public async Task A_full_disk_at_the_turn_of_the_day_is_told()
    {
        await using var server = await TestServer.Start(day: FIRST);
        var device = await server.Player();
        var file = Directory.GetFiles(server.Folder, MasterDataFile.NAME, SearchOption.AllDirectories).Single();
        File.Delete(file);
        File.CreateSymbolicLink(file, "/dev/full");
        server.Now = SECOND;
        var (code, _) = await device.Try<ApiCheckVersion.ResultData>(ApiCheckVersion.method, new ApiCheckVersion.SendData());
        Assert.Equal(("DISK", new Engine.Trouble(Engine.TroubleKind.FULL, server.Folder).Message), (code, device.Words));

        File.Delete(file);
        await device.Send<ApiCheckVersion.ResultData>(ApiCheckVersion.method, new ApiCheckVersion.SendData());
    }

    private static void MakeOlder(TestServer server, string key)
    {
        var store = server.Server.Store;
        store.Transact(() =>
        {
            var uid = store.Get<string>(Players.KEY, Players.HashOf(key))!;
            var account = store.Get<JsonObject>(Account.KIND, uid)!;
            Assert.True(account.Remove("round_starts"));
            Assert.True(account.Remove("other_rounds", out var others));
            account["past_rounds"] = new JsonObject(others!.AsArray().GroupBy(static round => round!["schedule"]!.ToString()).Select(static rounds => KeyValuePair.Create(rounds.Key, rounds.Last()?.DeepClone())));
            store.Put(Account.KIND, uid, account);
            return true;
        });
    }

    private static DateTime Noon(string date) => DateTime.Parse(date, CultureInfo.InvariantCulture).AddHours(12);

    private static async Task<Device> Login(TestServer server, string key)
    {
        var device = new Device(server) { Key = key };
        await device.Login();
        return device;
    }

    private static async Task<ApiBattleFinish.ResultData> Win(Device device, int quest)
    {
        var team = (await device.All()).teams!.Single(static team => team.num == 0).uid;
        var battle = await device.Send<ApiBattleStart.ResultData>(ApiBattleStart.method, new ApiBattleStart.SendData { team_uid = team, quest_id = quest });
        return await device.Send<ApiBattleFinish.ResultData>(ApiBattleFinish.method,
            new ApiBattleFinish.SendData { log_id = battle.log_id, battle_result = ApiBattleFinish.BattleResult.WIN, achievement = 3 });
    }

    // Open cells, wins that the event's mission counted, and the wins in the main quest, which is no event.
    private static async Task<(int Cells, int Wins, int Main)> State(Device device)
    {
        var sheets = (await device.Send<ApiGetEarlySheets.ResultData>(ApiGetEarlySheets.method, new ApiGetEarlySheets.SendData())).sheets!.Single(static sheets => sheets.eid == KITES);
        var all = await device.All();
        return (sheets.datas!.Count(static cell => cell.item != null), all.missions!.Single(static mission => mission.mission_id == MISSION).count,
            all.quests!.Single(static quest => quest.id == MAIN).clear_count);
    }
}
