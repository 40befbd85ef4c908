using Network;

namespace Tests.Online;

/// <summary>Treasure hunts as the server keeps them: drawn once, collected once.</summary>
public sealed class HuntTests : ServerTest
{
    private const int NEEDLE = 403;

    private long[] cards_ = [];

    public override async Task InitializeAsync()
    {
        await base.InitializeAsync();
        cards_ = [.. (await device_.All()).cards!.Select(static card => card.uid)];
    }

    [Fact]
    public async Task The_course_is_drawn_at_the_start_and_nothing_that_the_client_says_changes_it()
    {
        HuntGround.Open(server_.Server, device_.Key);
        foreach (var (hunt, leaders, code) in new (int, long[]?, string)[]
        {
            (99, [cards_[0]], "HUNT"), (HuntGround.FERRY, null, "LEADER"), (HuntGround.FERRY, cards_[..4], "LEADER"),
            (HuntGround.FERRY, [cards_[0], cards_[0]], "LEADER"), (HuntGround.FERRY, [cards_[0], 1], "LEADER"),
        })
        {
            Assert.Equal(code, await Code(ApiTreasureHuntStart.method, Send(hunt, leaders)));
        }

        var course = await Start(HuntGround.STAR, int.MaxValue);        // the client claims to be strong
        Assert.True(course.search + course.explore + course.combat < 100_000);
        Assert.False(Assert.Single(course.card_results!).is_clear);     // 25,000 to find the way are beyond a beginner
        Assert.Equal("HUNT", await Code(ApiTreasureHuntStart.method, Send(HuntGround.CORNER, [cards_[0]])));
        Assert.Equal(course.log_id, (await device_.Login()).treasure_hunt!.log_id);

        var finish = new ApiTreasureHuntFinish.SendData { log_id = course.log_id };
        server_.Now = server_.Now.AddMinutes(59);
        Assert.Equal("TIME", await Code(ApiTreasureHuntFinish.method, finish));
        server_.Now = server_.Now.AddMinutes(1);
        var result = await device_.Send<ApiTreasureHuntFinish.ResultData>(ApiTreasureHuntFinish.method, finish);
        Assert.Equal((0, 0, 0), (result.clear!.Length, result.rare!.Length, result.drop!.Length));
        Assert.Equal("HUNT", await Code(ApiTreasureHuntFinish.method, finish));
        Assert.Null((await device_.Login()).treasure_hunt);
    }

    /// <summary>Along the way and at its end lies exactly what the hunt promises; the next one opens with success.</summary>
    [Fact]
    public async Task What_was_found_is_given_once_and_the_next_hunt_opens()
    {
        HuntGround.Open(server_.Server, device_.Key);
        Change(static account =>
        {
            account.cards.ForEach(static card => card.lv = 60);
            account.hunts.Clear();
            account.hunts[HuntGround.CORNER] = ApiGetTreasureHuntList.TreasureHuntState.COMPLETED;
        });
        Assert.Equal("HUNT", await Code(ApiTreasureHuntStart.method, Send(2, [cards_[0]])));

        var course = await Start(HuntGround.FERRY);
        Assert.Equal([true, true, true, true], course.card_results!.Select(static step => step.is_clear));
        Assert.Equal([10, 20, 35, 40], course.card_results!.Select(step => (int)(Server.Rules.Time(step.finish_at) - server_.Now).TotalMinutes));
        Assert.True(course.search - course.card_results![0].search == 5000 && course.combat - course.card_results[3].combat == 5000);
        server_.Now = server_.Now.AddMinutes(40);
        var finish = new ApiTreasureHuntFinish.SendData { log_id = course.log_id };
        var result = await device_.Send<ApiTreasureHuntFinish.ResultData>(ApiTreasureHuntFinish.method, finish);
        await device_.Send<ApiTreasureHuntFinish.ResultData>(ApiTreasureHuntFinish.method, finish, again: true);       // the answer was lost
        Assert.Equal(20, result.clear!.Concat(result.drop!).Where(static item => item.iid == NEEDLE).Sum(static item => item.qty));
        Assert.Equal(course.card_results.SelectMany(static step => step.items!).Sum(static item => item.qty), result.rare!.Concat(result.drop!).Sum(static item => item.qty));
        Assert.Equal(20, (await device_.All()).items!.Single(static item => item.item_id == NEEDLE).quantity);
        Assert.Equal("", await Code(ApiTreasureHuntStart.method, Send(2, [cards_[0]])));
    }

    /// <summary>One of each kind is enough, whoever the lottery brought besides.</summary>
    [Theory]
    [InlineData(HuntGround.CORNER)]
    [InlineData(HuntGround.SLEEP)]
    public async Task The_cards_that_everybody_begins_with_complete_the_first_hunts(int hunt)
    {
        HuntGround.Open(server_.Server, device_.Key);
        Change(static account => account.cards.RemoveAll(static card => card.card_id is not (1001 or 3002 or 5003)));
        cards_ = [.. (await device_.All()).cards!.Select(static card => card.uid)];

        Assert.Equal(3, cards_.Length);
        Assert.All((await Start(hunt)).card_results!, static step => Assert.True(step.is_clear));
    }

    [Fact]
    public async Task Three_hunts_a_day_can_be_cut_short()
    {
        HuntGround.Open(server_.Server, device_.Key);
        Change(static account => account.free_currency = 100);
        foreach (var (gems, code) in new[] { (90, ""), (70, ""), (30, ""), (30, "LIMIT") })
        {
            var course = await Start(HuntGround.CORNER);
            var (refusal, result) = await device_.Try<ApiTreasureHuntShortcut.ResultData>(ApiTreasureHuntShortcut.method, new ApiTreasureHuntShortcut.SendData { log_id = course.log_id, item_uid = -1 });
            Assert.Equal((code, gems), (refusal, result?.currency!.free ?? gems));
        }
        Assert.Equal(3, (await device_.Login()).treasure_shortcut_count);
        server_.Now = server_.Now.AddDays(1);
        Assert.Equal(0, (await device_.Login()).treasure_shortcut_count);
    }

    private static ApiTreasureHuntStart.SendData Send(int hunt, long[]? leaders, int power = 0)
        => new() { treasure_hunt_id = hunt, leader_uids = leaders, search = power, explore = power, combat = power };

    private async Task<Api.CommonResultTreasureHuntData> Start(int hunt, int power = 0)
        => (await device_.Send<ApiTreasureHuntStart.ResultData>(ApiTreasureHuntStart.method, Send(hunt, cards_[..3], power))).start_data!;

    private void Change(Action<Server.Account> change) => FullBox.Change(server_.Server, device_.Key, change);
}
