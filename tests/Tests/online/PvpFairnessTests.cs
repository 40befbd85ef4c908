using Content.Master;
using Network;
using Server;

namespace Tests.Online;

/// <summary>Real battles of real accounts against whomever the server offers them.</summary>
public sealed class PvpFairnessTests
{
    private const int SETTLED = 10;     // matches after which the server knows somebody
    private const int MATCHES = 40;
    private const int A_DAY = 5;
    private const int PLAYERS = 3;      // one alone may be lucky

    private static readonly Lazy<Practice> ground_ = new(static () => new Practice());

    /// <summary>Half of the matches on offer are won, whoever one is, and hardly any is lost to the clock.</summary>
    [Theory]
    [InlineData(5, 0)]      // where matches open
    [InlineData(12, SETTLED)]
    [InlineData(40, SETTLED)]
    [InlineData(0, SETTLED)]        // a grown account
    public async Task Everybody_wins_half_of_the_matches(int level, int settled)
    {
        int fought = 0, won = 0, late = 0;
        for (var player = 0; player < PLAYERS; player++)
        {
            var season = await Play(level, settled, new Random(level + player * 1000));
            (fought, won, late) = (fought + season.Fought, won + season.Won, late + season.Late);
        }
        Assert.True(won * 100 / fought is >= 40 and <= 60 && late * 12 <= fought, $"{won} of {fought} won, {late} lost to the clock");
    }

    private static async Task<(int Fought, int Won, int Late)> Play(int level, int settled, Random random)
    {
        await using var server = await TestServer.Start(random: random);
        var device = await server.Player();
        if (level == 0)
        {
            GrownAccount.Make(server.Server, device.Key, guided: true);
        }
        FullBox.Change(server.Server, device.Key, account =>
        {
            account.cards.ForEach(card => card.lv = level == 0 ? card.lv : level);
            var best = account.cards.OrderByDescending(static card => card.lv).Take(TeamData.MAX_SLOT);
            account.pvp_teams = [new() { slots = [.. best.Select(static (card, slot) => new Api.CommonTeamSlotData { card_uid = card.uid, slot = slot })] }];
        });
        var own = new Api.CommonResultPvpEnemyData { user = new() { team = Profiles.Team(server.Server.Players.FindByKey(device.Key)!, is_defense: false) } };

        int fought = 0, won = 0, late = 0;
        for (var match = 0; match < MATCHES; match++)
        {
            server.Now = match % A_DAY == 0 ? server.Now.AddDays(1) : server.Now.AddMinutes(6);
            var offers = (await device.Send<ApiGetPvpDatas.ResultData>(ApiGetPvpDatas.method, new ApiGetPvpDatas.SendData())).enemy!;
            var battles = new BattleRules[offers.Length];
            Engine.Crew.Work(offers.Length, i => battles[i] = Practice.Play(ground_.Value.Duel(match * 10 + i, (Id.TIME)(1 + match % 3), own, offers[i])));
            if (match >= settled)
            {
                fought += battles.Length;
                won += battles.Count(static battle => battle.Phase == BattleRules.PHASE.FINISH);
                late += battles.Count(static battle => battle.Timer.TimeUp);
            }
            var choice = random.Next(offers.Length);
            var log = (await device.Send<ApiPvpStart.ResultData>(ApiPvpStart.method, new ApiPvpStart.SendData { rank = offers[choice].rank })).log_id;
            var result = battles[choice].Phase == BattleRules.PHASE.FINISH ? ApiBattleFinish.BattleResult.WIN : ApiBattleFinish.BattleResult.LOSE;
            await device.Send<ApiPvpFinish.ResultData>(ApiPvpFinish.method, new ApiPvpFinish.SendData { log_id = log, battle_result = result });
        }
        return (fought, won, late);
    }
}
