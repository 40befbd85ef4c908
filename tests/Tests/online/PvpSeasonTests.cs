using Engine;
using Network;
using Server;

namespace Tests.Online;

/// <summary>A whole season of many players: whatever they do to each other, the sums agree.</summary>
public sealed class PvpSeasonTests : IAsyncLifetime
{
    private const int PLAYERS = 50, DAYS = 3, MATCHES = 5;
    private const int SEASON = 202605;
    private const int LAST = 99999;
    private const int MEDAL = 402;

    private TestServer server_ = null!;

    public async Task InitializeAsync() => server_ = await TestServer.Start();

    public async Task DisposeAsync() => await server_.DisposeAsync();

    [Fact]
    public async Task Fifty_players_fight_through_a_season()
    {
        var random = new Random(7);
        var players = new List<Rival>();
        for (var i = 0; i < PLAYERS; i++)
        {
            var device = await server_.Player();
            players.Add(new(device, server_.Server.Players.FindByKey(device.Key)!.uid));
        }
        for (var round = 0; round < DAYS * MATCHES; round++)
        {
            server_.Now = server_.Now.AddMinutes(6);
            if (round > 0 && round % MATCHES == 0)
            {
                server_.Now = server_.Now.AddDays(1);
            }
            foreach (var player in players)
            {
                await Fight(player, players, random.Next(3) > 0);
            }
        }
        var ladder = server_.Server.Store.Transact(() => server_.Server.Store.Get<Ladder>("ladder", $"{SEASON}")!);
        var held = ladder.ranks.Values.Where(static rank => rank < LAST).ToArray();
        Assert.Equal(held.Distinct(), held);        // one to a rank
        Assert.Contains(players, static player => player.Attacks > 0);

        server_.Now = server_.Now.AddMonths(1);
        foreach (var player in players)
        {
            await player.Device.Login();
            var open = await Open(player);
            Assert.Equal((SEASON, ladder.ranks.GetValueOrDefault(player.Uid, LAST)), (open.last_season!.pvp_id, open.last_season.ranking));
            Assert.InRange(open.last_season.season_best, 1, open.last_season.ranking);
            Assert.Equal((LAST, MATCHES, 2), (open.pvp_data!.rank, open.pvp_data.remaining_count, open.rewards!.add_present!.Length));
            Assert.Equal((player.Medals, player.Attacks), ((await player.Device.All()).items!.Single(static item => item.item_id == MEDAL).quantity, player.Told));
        }
    }

    private static async Task Fight(Rival player, List<Rival> players, bool is_won)
    {
        var open = await Open(player);
        var enemy = open.enemy!.MinBy(static enemy => enemy.rank)!;        // the boldest: at the top they meet each other
        var start = new ApiPvpStart.SendData { rank = enemy.rank, battle_datas = Json.ToText(new PvpBattleDatas { Enemy = enemy }) };
        var log = (await player.Device.Send<ApiPvpStart.ResultData>(ApiPvpStart.method, start)).log_id;
        var end = new ApiPvpFinish.SendData { log_id = log, battle_result = is_won ? ApiBattleFinish.BattleResult.WIN : ApiBattleFinish.BattleResult.LOSE, damage_report = "" };
        var result = await player.Device.Send<ApiPvpFinish.ResultData>(ApiPvpFinish.method, end);
        Assert.Equal(is_won ? Math.Min(enemy.rank, open.pvp_data!.rank) : open.pvp_data!.rank, result.rank);
        player.Medals += result.result_rewards!.Single().qty;
        if (players.Find(other => !enemy.is_npc && other.Uid == enemy.user!.id) is { } attacked)
        {
            attacked.Attacks++;
        }
    }

    private static async Task<ApiGetPvpDatas.ResultData> Open(Rival player)
    {
        var open = await player.Device.Send<ApiGetPvpDatas.ResultData>(ApiGetPvpDatas.method, new ApiGetPvpDatas.SendData());
        player.Told += open.defense_count;
        return open;
    }

    private sealed class Rival(Device device, long uid)
    {
        public Device Device => device;

        public long Uid => uid;

        public int Medals { get; set; }

        /// <summary>Suffered, and those that the player was told of.</summary>
        public int Attacks { get; set; }

        public int Told { get; set; }
    }
}
