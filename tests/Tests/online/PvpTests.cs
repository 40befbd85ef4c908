using Engine;
using Network;
using Server;

namespace Tests.Online;

/// <summary>Ranked matches: who may, what they change, and what both sides hear of it.</summary>
public sealed class PvpTests() : ServerTest(debug: true)
{
    private const int MEDAL = 402;
    private const int LAST = 99999;
    private const int RANK = 777;       // of an opponent

    [Fact]
    public async Task A_win_takes_the_opponents_rank_and_pays_once()
    {
        var open = await Open(device_);
        Assert.Equal((3, LAST, 5, 202605), (open.enemy!.Length, open.pvp_data!.rank, open.pvp_data.remaining_count, open.pvp_id));
        Assert.All(open.enemy, static enemy => Assert.InRange(enemy.rank, LAST / 2, LAST - 1));
        Assert.Equal("OPPONENT", await Code(device_, ApiPvpStart.method, new ApiPvpStart.SendData { rank = 1 }));

        var enemy = open.enemy[1];
        var log = await Start(device_, enemy);
        Assert.Equal("LIMIT", await Code(device_, ApiPvpStart.method, new ApiPvpStart.SendData { rank = enemy.rank }));       // there is a wait after each
        var end = End(log, ApiBattleFinish.BattleResult.WIN);
        var other = await server_.Player();
        Assert.Equal("BATTLE", await Code(other, ApiPvpFinish.method, end));
        var result = await device_.Send<ApiPvpFinish.ResultData>(ApiPvpFinish.method, end);
        var again = await device_.Send<ApiPvpFinish.ResultData>(ApiPvpFinish.method, end, again: true);
        Assert.Equal("BATTLE", await Code(device_, ApiPvpFinish.method, end));

        Assert.Equal((enemy.rank, enemy.rank), (result.rank, again.rank));
        Assert.Equal((MEDAL, 30), (result.result_rewards!.Single().iid, result.result_rewards!.Single().qty));
        Assert.Equal(30, (await device_.All()).items!.Single(static item => item.item_id == MEDAL).quantity);
        var standing = (await Open(device_)).pvp_data!;
        Assert.Equal((enemy.rank, enemy.rank, enemy.rank, 4), (standing.rank, standing.season_best, standing.best, standing.remaining_count));
        var logs = await device_.Send<ApiGetPvpLogs.ResultData>(ApiGetPvpLogs.method, new ApiGetPvpLogs.SendData());
        var entry = logs.offense!.Single();
        Assert.Equal((ApiBattleFinish.BattleResult.WIN, enemy.rank, "report"), (entry.battle_result, Json.FromText<PvpBattleDatas>(entry.battle_datas!).Enemy!.rank, entry.damage_report));
    }

    [Fact]
    public async Task Without_a_party_no_match_begins_and_none_is_spent()
    {
        var enemy = (await Open(device_)).enemy![0];
        Change(device_, static account => account.pvp_teams = [new() { slots = [] }]);
        Assert.Equal("TEAM", await Code(device_, ApiPvpStart.method, new ApiPvpStart.SendData { rank = enemy.rank }));
        Assert.Equal(5, (await Open(device_)).pvp_data!.remaining_count);
    }

    [Fact]
    public async Task Matches_and_the_wait_between_them_can_be_bought()
    {
        Assert.Equal("LIMIT", await Code(device_, ApiResetCoolTime.method, new ApiResetCoolTime.SendData()));
        await device_.Send<DebugApiChangeCurrency.ResultData>(DebugApiChangeCurrency.method, new DebugApiChangeCurrency.SendData { free = 1000 });
        var gems = (await device_.Login()).currency!.free;
        for (var i = 0; i < 5; i++)
        {
            var open = await Open(device_);
            await device_.Send<ApiPvpFinish.ResultData>(ApiPvpFinish.method, End(await Start(device_, open.enemy![0]), ApiBattleFinish.BattleResult.LOSE));
            var rest = await device_.Send<ApiResetCoolTime.ResultData>(ApiResetCoolTime.method, new ApiResetCoolTime.SendData());
            Assert.Equal((gems -= 10, true, LAST, 4 - i), (rest.currency!.free, rest.pvp_data!.reset_cool_time, rest.pvp_data.rank, rest.pvp_data.remaining_count));
        }
        Assert.Equal("LIMIT", await Code(device_, ApiPvpStart.method, new ApiPvpStart.SendData { rank = (await Open(device_)).enemy![0].rank }));
        var more = await device_.Send<ApiRecoverPvpLimit.ResultData>(ApiRecoverPvpLimit.method, new ApiRecoverPvpLimit.SendData());
        Assert.Equal((gems - 50, 5), (more.currency!.free, more.pvp_data!.remaining_count));
        await Start(device_, (await Open(device_)).enemy![0]);
        server_.Now = server_.Now.AddDays(1);
        Assert.Equal(5, (await Open(device_)).pvp_data!.remaining_count);
    }

    /// <summary>The one who was beaten changes places, hears of it, and reads the report from the other side.</summary>
    [Fact]
    public async Task Players_meet_each_other()
    {
        var other = await server_.Player("Ayame");
        await Open(device_);
        await Open(other);
        Place((other, RANK));
        var top = await device_.Send<ApiGetTopRanking.ResultData>(ApiGetTopRanking.method, new ApiGetTopRanking.SendData());
        Assert.Equal(100, top.ranking!.Length);

        var log = await Start(device_, new() { rank = RANK, user = new() { name = "Somebody else" } });
        Change(other, static account => account.pvp_teams = [new() { is_defense = true, slots = [new() { card_uid = account.cards[5].uid }] }]);      // too late
        var report = Json.ToText(new DamageReporotDataList { Allies = [new() { Id = 1001, Damage = 9 }, new() { Id = 1002, Damage = 1_000_000 }], Enemies = [new() { Id = 1101, Type = DamageReporotData.eType.ENEMY }] });
        await device_.Send<ApiPvpFinish.ResultData>(ApiPvpFinish.method, new ApiPvpFinish.SendData { log_id = log, battle_result = ApiBattleFinish.BattleResult.WIN, damage_report = report });

        var logs = await other.Send<ApiGetPvpLogs.ResultData>(ApiGetPvpLogs.method, new ApiGetPvpLogs.SendData());
        var attack = logs.defense!.Single();
        var seen = Json.FromText<DamageReporotDataList>(attack.damage_report!);
        Assert.Equal((ApiBattleFinish.BattleResult.LOSE, "Tsuzuri", 0, 9), (attack.battle_result, attack.name, seen.Allies.Count, seen.Enemies.Single().Damage));
        Assert.Equal(5, Json.FromText<PvpBattleDatas>(attack.battle_datas!).Enemy!.user!.team!.Length);
        var told = Json.FromText<PvpBattleDatas>((await device_.Send<ApiGetPvpLogs.ResultData>(ApiGetPvpLogs.method, new ApiGetPvpLogs.SendData())).offense!.Single().battle_datas!).Enemy!.user!;
        Assert.Equal(("Ayame", 5), (told.name, told.team!.Length));       // as the server saw them when it began
        var news = await Open(other);
        Assert.Equal((1, LAST), (news.defense_count, news.pvp_data!.rank));
        Assert.Equal(0, (await Open(other)).defense_count);
        Assert.Equal(RANK, (await Open(device_)).pvp_data!.rank);
    }

    /// <summary>While one fights for a rank, somebody else takes it.</summary>
    [Theory]
    [InlineData(true, 5000)]        // from a player, who falls to this one
    [InlineData(false, LAST)]       // from the computer
    public async Task Only_the_beaten_give_way(bool is_player, int rank)
    {
        var (loser, third) = (await server_.Player(), await server_.Player());
        await Open(device_);
        await Open(loser);
        await Open(third);
        Place((loser, is_player ? RANK : 5000));
        var log = await Start(device_, new() { rank = RANK });
        Place((loser, 5000), (third, RANK));

        var result = await device_.Send<ApiPvpFinish.ResultData>(ApiPvpFinish.method, End(log, ApiBattleFinish.BattleResult.WIN));
        Assert.Equal((rank, RANK, is_player ? LAST : 5000), (result.rank, (await Open(third)).pvp_data!.rank, (await Open(loser)).pvp_data!.rank));
    }

    [Fact]
    public async Task Who_was_attacked_often_is_left_alone_for_the_day()
    {
        var other = await server_.Player();
        await Open(device_);
        await Open(other);
        Place((other, 2), (device_, 1));
        Change(device_, static account => account.cards.ForEach(static card => card.lv = 99));     // fit to meet the best
        Change(other, account => account.pvp.defenses = server_.Server.Rules[Id.CONSTANTS.PVP_DEFENSE_DAY_LIMIT]);
        Assert.False(await IsOffered());
        server_.Now = server_.Now.AddDays(1);       // the other does not log in
        Assert.True(await IsOffered());

        async Task<bool> IsOffered()
        {
            for (var i = 0; i < 800; i++)
            {
                if ((await Open(device_)).enemy!.Any(static enemy => enemy.rank == 2))
                {
                    return true;
                }
            }
            return false;
        }
    }

    [Fact]
    public async Task A_season_ends_with_thanks_for_those_who_fought()
    {
        var idle = await server_.Player();
        await Open(idle);
        var enemy = (await Open(device_)).enemy![^1];
        await device_.Send<ApiPvpFinish.ResultData>(ApiPvpFinish.method, End(await Start(device_, enemy), ApiBattleFinish.BattleResult.WIN));
        server_.Now = server_.Now.AddMonths(1);
        await device_.Login();
        var open = await Open(device_);

        Assert.Equal((202606, 202605, enemy.rank, enemy.rank), (open.pvp_id, open.last_season!.pvp_id, open.last_season.ranking, open.last_season.season_best));
        Assert.Equal((LAST, 0, enemy.rank), (open.pvp_data!.rank, open.pvp_data.season_best, open.pvp_data.best));
        Assert.Equal([27, MEDAL], open.rewards!.add_present!.Select(static present => present.iid));
        await device_.Login();
        Assert.Equal(202605, (await Open(device_)).last_season?.pvp_id);        // the game was closed before it could show that
        Assert.Null((await Open(device_)).last_season);
        await device_.Login();
        Assert.Null((await Open(device_)).last_season);
        Assert.Null((await Open(idle)).last_season);
        var past = await device_.Send<ApiGetOldRankings.ResultData>(ApiGetOldRankings.method, new ApiGetOldRankings.SendData());
        Assert.Equal((1, enemy.rank), (past.count, past.ranks!.Single().rank));
    }

    [Fact]
    public async Task Practice_is_free_and_only_remembered()
    {
        await Open(device_);
        var best = (await device_.Send<ApiGetTopRanking.ResultData>(ApiGetTopRanking.method, new ApiGetTopRanking.SendData())).ranking!.First(static enemy => enemy.is_npc);
        var end = new ApiMockPvpFinish.SendData { enemy_id = best.npc!.npc_id, is_npc = true, battle_result = ApiBattleFinish.BattleResult.WIN, battle_datas = "{}", damage_report = "" };
        await device_.Send<ApiMockPvpFinish.ResultData>(ApiMockPvpFinish.method, end);
        Assert.Equal("OPPONENT", await Code(device_, ApiMockPvpFinish.method, new ApiMockPvpFinish.SendData { enemy_id = 4711, battle_result = ApiBattleFinish.BattleResult.WIN }));
        var logs = await device_.Send<ApiGetPvpLogs.ResultData>(ApiGetPvpLogs.method, new ApiGetPvpLogs.SendData());
        Assert.Equal((1, 0), (logs.mock!.Length, logs.offense!.Length));
        Assert.Equal((LAST, 5), ((await Open(device_)).pvp_data!.rank, (await Open(device_)).pvp_data!.remaining_count));

        server_.Server.Store.Transact(() =>
        {
            var log = server_.Server.Store.All<MatchLog>("matches").Single(static log => log.mock.Count == 1);
            log.mock.AddRange(((string[])["""{"Enemy":{"is_npc":true,"npc":{"npc_id":999}}}""", """{"Enemy":{"user":{"team":[{"card":{"card_id":999}}]}}}"""])
                .Select(enemy => new MatchLog.Entry { time = server_.Now, data = new() { battle_datas = enemy } }));
            return true;
        });
        logs = await device_.Send<ApiGetPvpLogs.ResultData>(ApiGetPvpLogs.method, new ApiGetPvpLogs.SendData());
        Assert.Single(logs.mock!);      // the tables have let go of the others

        // the client keeps its list for a while: the opponent is no longer among the best, and the season is over
        var other = (await server_.Player()).Key;
        server_.Now = server_.Now.AddDays(90);
        await device_.Login();
        Assert.Equal("", await Code(device_, ApiMockPvpFinish.method, new ApiMockPvpFinish.SendData { enemy_id = server_.Server.Players.FindByKey(other)!.uid, battle_result = ApiBattleFinish.BattleResult.LOSE }));
    }

    /// <summary>The season's ladder; whoever stands at <see cref="RANK"/> is on offer.</summary>
    private void Place(params (Device Player, int Rank)[] places)
    {
        var ladder = new Ladder { ranks = places.ToDictionary(place => server_.Server.Players.FindByKey(place.Player.Key)!.uid, static place => place.Rank) };
        server_.Server.Store.Transact(() =>
        {
            server_.Server.Store.Put("ladder", "202605", ladder);
            return true;
        });
        Change(device_, account => account.pvp.offers = new() { [RANK] = ladder.HolderOf(RANK) });
    }

    private void Change(Device device, Action<Account> change) => FullBox.Change(server_.Server, device.Key, change);

    private static Task<ApiGetPvpDatas.ResultData> Open(Device device) => device.Send<ApiGetPvpDatas.ResultData>(ApiGetPvpDatas.method, new ApiGetPvpDatas.SendData());

    private static async Task<long> Start(Device device, Api.CommonResultPvpEnemyData enemy)
        => (await device.Send<ApiPvpStart.ResultData>(ApiPvpStart.method, new ApiPvpStart.SendData { rank = enemy.rank, battle_datas = Json.ToText(new PvpBattleDatas { Enemy = enemy }), random_seed = 5 })).log_id;

    private static ApiPvpFinish.SendData End(long log_id, ApiBattleFinish.BattleResult result) => new() { log_id = log_id, battle_result = result, damage_report = "report" };
}
