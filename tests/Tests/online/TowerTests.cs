using Network;

namespace Tests.Online;

/// <summary>Floors of a tower, and what cards carry from one to the next.</summary>
public sealed class TowerTests() : ServerTest(debug: true)
{
    private const int EVENT = 701;
    private const int FIRST = 1701101;
    private const int SECOND = 1701102;

    private long[] cards_ = [];

    public override async Task InitializeAsync()
    {
        await base.InitializeAsync();
        cards_ = [.. (await device_.All()).cards!.Select(static card => card.uid)];
    }

    [Fact]
    public async Task Cards_carry_along_what_they_suffered_and_the_fallen_stay_behind()
    {
        Assert.Equal("TEAM", await Code(ApiTowerBattleStart.method, Begin(FIRST)));        // nobody chosen
        await SetTeam(0, 1, 2);
        Assert.Equal("TEAM", await Code(ApiTowerBattleStart.method, Begin(FIRST)));        // too young for the tower
        GrowUp();
        Assert.Equal("QUEST", await Code(ApiTowerBattleStart.method, Begin(SECOND)));
        Assert.Equal("QUEST", await Code(ApiTowerBattleStart.method, Begin(1100101)));

        var log = await Start(FIRST);
        Assert.Equal("BATTLE", await Code(ApiBattleFinish.method, new ApiBattleFinish.SendData { log_id = log, battle_result = ApiBattleFinish.BattleResult.WIN, achievement = 3 }));
        var end = End(log, 2, State(0, 50, 70), State(1, 999, 0, is_dead: true), State(2, -7, 400), State(5, 1, 1));
        var result = await device_.Send<ApiBattleFinish.ResultData>(ApiTowerBattleFinish.method, end);
        Assert.Equal(result.player!.exp, (await device_.Send<ApiBattleFinish.ResultData>(ApiTowerBattleFinish.method, end, again: true)).player!.exp);
        Assert.Equal("BATTLE", await Code(ApiTowerBattleFinish.method, end));

        var all = await device_.All();
        Assert.Equal([(cards_[0], 50, 70, false), (cards_[1], 999, 0, true), (cards_[2], 0, 100, false)], all.tower_cards!.Select(static card => (card.card_uid, card.damage, card.charge, card.is_dead)));
        Assert.Equal([cards_[0], cards_[2]], all.tower_teams!.Single().slots!.Select(static slot => slot.card_uid));
        Assert.Contains(all.quests!, static quest => quest is { id: FIRST, achievement: 2, clear_count: 1 });
        await SetTeam(0, 1);
        Assert.Equal("TEAM", await Code(ApiTowerBattleStart.method, Begin(SECOND)));

        await SetTeam(0, 2);
        await device_.Send<ApiBattleFinish.ResultData>(ApiTowerBattleFinish.method, new ApiTowerBattleFinish.SendData { log_id = await Start(SECOND), battle_result = ApiBattleFinish.BattleResult.LOSE });
        Assert.All((await device_.All()).tower_cards!, static card => Assert.True(card.is_dead));
    }

    [Fact]
    public async Task The_last_battle_may_outlast_the_tower()
    {
        GrowUp();
        await SetTeam(0, 1);
        var log = await Start(FIRST);
        server_.Now = server_.Now.AddDays(60);
        await device_.Login();
        Assert.Equal("", await Code(ApiTowerBattleFinish.method, End(log, 3, State(0, 50, 70), State(1, 999, 0, is_dead: true))));
        await SetTeam(0);       // the client saves the party without the fallen before it shows the result
        Assert.Equal("QUEST", await Code(ApiTowerBattleStart.method, Begin(SECOND)));
    }

    [Fact]
    public async Task A_floor_admits_whom_its_rule_names()
    {
        GrowUp();
        var times = Tables.Card;
        var all = (await device_.All()).cards!;
        int Of(Id.TIME time) => Array.FindIndex(all, card => times[card.card_id].time == time);
        foreach (var floor in new[] { FIRST, SECOND })
        {
            await SetTeam(0);
            await device_.Send<ApiBattleFinish.ResultData>(ApiTowerBattleFinish.method, End(await Start(floor), 3));
        }
        await SetTeam(Of(Id.TIME.DAYTIME), Of(Id.TIME.EVENING));
        Assert.Equal("TEAM", await Code(ApiTowerBattleStart.method, Begin(1701103)));
        await SetTeam(Of(Id.TIME.DAYTIME), Of(Id.TIME.NIGHT));
        Assert.Equal("", await Code(ApiTowerBattleStart.method, Begin(1701103)));
    }

    [Fact]
    public async Task Cards_recover_once_a_day_for_free()
    {
        GrowUp();
        await SetTeam(0, 1);
        await device_.Send<ApiBattleFinish.ResultData>(ApiTowerBattleFinish.method, new ApiTowerBattleFinish.SendData { log_id = await Start(FIRST), battle_result = ApiBattleFinish.BattleResult.LOSE });
        await device_.Send<DebugApiChangeCurrency.ResultData>(DebugApiChangeCurrency.method, new DebugApiChangeCurrency.SendData { free = 500 });
        foreach (var (days, gems) in new[] { (0, 500), (0, 400), (1, 400), (0, 300) })
        {
            server_.Now = server_.Now.AddDays(days);
            var result = await device_.Send<ApiTowerCardRecover.ResultData>(ApiTowerCardRecover.method, new ApiTowerCardRecover.SendData { event_id = EVENT });
            Assert.Equal((gems, 2, false), (result.currency!.free, result.cards!.Length, result.cards.Any(static card => card.is_dead)));
            Assert.Equal(result.tower!.time, (await device_.All()).towers!.Single().time);
        }
        await SetTeam(0, 1);
        Assert.Equal("", await Code(ApiTowerBattleStart.method, Begin(FIRST)));
    }

    [Fact]
    public async Task Others_see_the_party_that_cleared_a_floor()
    {
        GrowUp();
        await SetTeam(3, 4);
        await device_.Send<ApiBattleFinish.ResultData>(ApiTowerBattleFinish.method, End(await Start(FIRST), 3, State(3, 10, 0, is_dead: true)));
        var other = await server_.Player("Ayame");
        var clear = new ApiTowerClearTeams.SendData { quest_id = FIRST };
        var teams = (await other.Send<ApiTowerClearTeams.ResultData>(ApiTowerClearTeams.method, clear)).teams!;
        Assert.Equal(("Tsuzuri", 2), (teams[0].name, teams[0].team!.Length));
        Assert.All(teams, static team => Assert.All(team.team!, static slot => Assert.NotNull(slot.card)));
        Assert.DoesNotContain((await device_.Send<ApiTowerClearTeams.ResultData>(ApiTowerClearTeams.method, clear)).teams!, static team => team.name == "Tsuzuri");

        // whom the floor doesn't admit has not cleared it either
        var late = (await other.Send<ApiTowerClearTeams.ResultData>(ApiTowerClearTeams.method, new ApiTowerClearTeams.SendData { quest_id = 1701108 })).teams!;
        Assert.NotEmpty(late);
        Assert.All(late.SelectMany(static team => team.team!), slot => Assert.Equal((true, false), (slot.card!.lv >= 30, Tables.Card[slot.card.card_id].time == Id.TIME.DAYTIME)));
    }

    private static ApiTowerBattleStart.SendData Begin(int quest) => new() { quest_id = quest, event_id = EVENT };

    private static ApiTowerBattleFinish.SendData End(long log_id, int stars, params Api.CommonTowerCardData[] cards)
        => new() { log_id = log_id, battle_result = ApiBattleFinish.BattleResult.WIN, achievement = stars, card_datas = cards };

    private async Task<long> Start(int quest) => (await device_.Send<ApiBattleStart.ResultData>(ApiTowerBattleStart.method, Begin(quest))).log_id;

    private Api.CommonTowerCardData State(int card, int damage, int charge, bool is_dead = false)
        => new() { event_id = EVENT, card_uid = cards_[card], damage = damage, charge = charge, is_dead = is_dead };

    private Task SetTeam(params int[] cards) => device_.Send<ApiTowerTeamEdit.ResultData>(ApiTowerTeamEdit.method, new ApiTowerTeamEdit.SendData
    {
        event_id = EVENT,
        slot_datas = [.. cards.Select((card, slot) => new Api.CommonTowerTeamSlotData { card_uid = cards_[card], slot = slot, battle_num = 1, subs = [] })],
    });

    private void GrowUp() => FullBox.Change(server_.Server, device_.Key, static account => account.cards.ForEach(static card => card.lv = 30));
}
