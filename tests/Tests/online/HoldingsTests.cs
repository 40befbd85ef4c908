using Network;
using Server;

namespace Tests.Online;

/// <summary>What players get, pay and wait for.</summary>
public sealed class HoldingsTests() : ServerTest(debug: true)
{
    [Fact]
    public async Task A_purchase_that_is_sent_again_is_paid_once()
    {
        var before = await device_.All();
        var send = new ApiBuyItem.SendData { shop_id = 6, count = 3 };        // ink for coins, without a limit
        var first = await device_.Send<ApiBuyItem.ResultData>(ApiBuyItem.method, send);
        var again = await device_.Send<ApiBuyItem.ResultData>(ApiBuyItem.method, send, again: true);
        var after = await device_.All();

        Assert.Equal(first.reduce!.items![0].quantity, again.reduce!.items![0].quantity);
        Assert.NotNull(first.receive!.stamina);     // without it the client forgets its reminder
        Assert.Equal((Held(before, 1) - 7500, Held(before, 301) + 15), (Held(after, 1), Held(after, 301)));
    }

    /// <summary>An update has removed a card that fights in the party, an item, a pass, a quest and a hunt that runs. Their owner comes in as ever, and gets them back with their rows.</summary>
    [Fact]
    public async Task What_the_tables_let_go_of_keeps_nobody_out()
    {
        const int GONE = 999_999;
        var before = await device_.All();
        var (card, item) = (before.cards!.Single(card => card.uid == before.teams![0].slots![0].card_uid), before.items![0]);
        FullBox.Change(server_.Server, device_.Key, account =>
        {
            account.cards.Find(held => held.uid == card.uid)!.card_id = account.items.Find(held => held.uid == item.uid)!.item_id = GONE;
            account.subscriptions.Add(new() { subscription_id = GONE, day = 30, finish_at = "2026-06-06 04:00:00" });
            account.quests.Add(new() { id = GONE, achievement = 3 });
            account.hunt = new() { course = new() { treasure_hunt_id = GONE, card_results = [] } };
        });
        FullBox.Add(server_.Server, device_.Key, Id.ITEM_TYPES.ITEM, GONE, 1);
        for (var day = 0; day < 2; day++)
        {
            server_.Now = server_.Now.AddDays(day);
            Assert.Null((await device_.Login()).treasure_hunt);
        }
        var without = await device_.All();
        Assert.Equal((before.cards!.Length - 1, before.items.Length - 1, 0), (without.cards!.Length, without.items!.Length, without.subscs!.Length));
        Assert.Equal(before.teams![0].slots!.Skip(1).Select(static slot => slot.card_uid), without.teams![0].slots!.Select(static slot => slot.card_uid));
        Assert.DoesNotContain(without.presents!, static present => present.item!.iid == GONE);
        Assert.Equal("", await Code(ApiReceiveAreaRewards.method, new ApiReceiveAreaRewards.SendData { area_difficulty_id = Tables.QuestAreaDifficulty.Values[0].id }));

        // while its hunt is gone the player begins another one, which ends first
        FullBox.Change(server_.Server, device_.Key, account =>
        {
            (account.attic!.cards[0].card_id, account.attic.items[0].item_id, account.attic.hunts[0].course.treasure_hunt_id) = (card.card_id, item.item_id, 1);
            (account.attic.hunt, account.attic.hunts) = (account.attic.hunts[0], []);      // as older accounts have it
            account.hunt = new() { course = new() { treasure_hunt_id = 2, card_results = [] } };
        });
        Assert.Equal(2, (await device_.Login()).treasure_hunt!.treasure_hunt_id);
        FullBox.Change(server_.Server, device_.Key, static account => account.hunt = null);
        Assert.Equal(1, (await device_.Login()).treasure_hunt!.treasure_hunt_id);
        var after = await device_.All();
        Assert.Equal((card.uid, item.uid), (after.cards![^1].uid, after.items![^1].uid));
    }

    /// <summary>Missions pay for some flags: those need the deed.</summary>
    [Fact]
    public async Task Nobody_is_paid_for_what_they_only_claim()
    {
        var claim = new ApiFlagComplete.SendData { flag_id = (int)Id.FLAGS.TUTORIAL_MISSION_PROFILE };
        var (code, _) = await device_.Try<ApiFlagComplete.ResultData>(ApiFlagComplete.method, claim);
        Assert.Equal("FLAG", code);

        await device_.Send<ApiUserTextChange.ResultData>(ApiUserTextChange.method, new ApiUserTextChange.SendData { text = "Hello!" });
        await device_.Send<ApiFlagComplete.ResultData>(ApiFlagComplete.method, claim);
        Assert.Contains(claim.flag_id, (await device_.Send<ApiFlagList.ResultData>(ApiFlagList.method, new ApiFlagList.SendData())).flag_ids!);
    }

    /// <summary>A server that was silent for a while finds a request and its repetition waiting side by side.</summary>
    [Fact]
    public async Task A_purchase_whose_copies_cross_is_paid_once()
    {
        const int TIMES = 100;
        await device_.Send<DebugApiItemChange.ResultData>(DebugApiItemChange.method, new DebugApiItemChange.SendData { item_id = 1, quantity = 2500 * TIMES });
        var before = await device_.All();
        var send = new ApiBuyItem.SendData { shop_id = 6, count = 1 };
        for (var i = 0; i < TIMES; i++)
        {
            var first = device_.Send<ApiBuyItem.ResultData>(ApiBuyItem.method, send);
            var again = device_.Send<ApiBuyItem.ResultData>(ApiBuyItem.method, send, again: true);
            Assert.Equal((await first).receive!.items![0].quantity, (await again).receive!.items![0].quantity);
        }
        var after = await device_.All();

        Assert.Equal((0, Held(before, 301) + 5 * TIMES), (Held(after, 1), Held(after, 301)));
    }

    /// <summary>Whoever writes a controller leaves it all to the receipt.</summary>
    [Fact]
    public void A_receipt_finds_the_right_place_for_everything()
    {
        var (server, tables) = (server_.Server, server_.Server.Rules.Tables);
        var uid = server.Players.All().First(static player => player.is_neighbour).uid;
        var card = tables.Card.Values.First(row => server.Players.FindByKey(device_.Key)!.cards.TrueForAll(card => card.card_id != row.id));
        server.Store.Transact(() =>
        {
            var call = new Call(server, device_.Key, device_.Session);
            var (receipt, friend) = (call.Receipt(), call.Player(uid));
            receipt.Give((int)Id.ITEM_TYPES.CARD, card.id, 3);
            receipt.Give((int)Id.ITEM_TYPES.ITEM, 102, 99_999);      // no room for so many
            call.Receipt(friend).Give((int)Id.ITEM_TYPES.ITEM, 102, 2);
            call.Receipt(friend).Send((int)Id.ITEM_TYPES.CREDIT, 1, 500, "Thanks");
            var data = receipt.Data;
            Assert.Equal((card.id, 2 * card.duplicate_quantity), (data.cards!.Single().card_id, data.items!.Single(item => item.item_id == card.duplicate_item_id).add));
            Assert.Equal(99_999, data.add_present!.Single().qty);
            return true;
        });
        var (own, theirs) = (server.Players.FindByKey(device_.Key)!, server.Players.Find(uid)!);
        Assert.Contains(own.presents, static present => present.item!.qty == 99_999);
        Assert.Equal((2, "Thanks"), (theirs.items.Single(static item => item.item_id == 102).quantity, theirs.presents.Single().txt));
    }

    /// <summary>Prices and limits come from the master data, whatever the client believes.</summary>
    [Theory]
    [InlineData(32, 3, "")]
    [InlineData(32, 4, "LIMIT")]
    [InlineData(32, -1, "LIMIT")]
    [InlineData(3, 1, "SHORT")]
    [InlineData(45, 1, "SHORT")]
    [InlineData(24, 1, "CLUB")]         // a gift needs somebody to give it to
    [InlineData(9999, 1, "SHOP")]
    public async Task A_shop_sells_within_its_rules(int shop_id, int count, string code)
        => Assert.Equal(code, (await device_.Try<ApiBuyItem.ResultData>(ApiBuyItem.method, new ApiBuyItem.SendData { shop_id = shop_id, count = count })).Code);

    [Fact]
    public async Task Presents_stay_in_the_box_while_there_is_no_room()
    {
        var box = (await device_.All()).presents!;
        await device_.Send<DebugApiItemChange.ResultData>(DebugApiItemChange.method, new DebugApiItemChange.SendData { item_id = 102, quantity = 9999 });
        var full = box.Where(static present => present.item!.iid == 102).Select(static present => (long)present.uid).ToArray();

        var taken = await device_.Send<ApiPresentReceiveMulti.ResultData>(ApiPresentReceiveMulti.method, new ApiPresentReceiveMulti.SendData { box_uids = [.. box.Select(static present => (long)present.uid)] });
        var after = await device_.All();

        Assert.Equal(full, taken.overflow_uids);
        Assert.Equal(full.Length, after.present_count);
        Assert.Equal(box.Length - full.Length, (await device_.Send<ApiPresentHistory.ResultData>(ApiPresentHistory.method, new ApiPresentHistory.SendData())).presents!.Length);
    }

    [Fact]
    public async Task Stamina_comes_back_with_time_and_is_sold_at_rising_prices()
    {
        server_.Now = server_.Now.AddDays(15);
        await device_.Login();
        await device_.Send<DebugApiChangeStamina.ResultData>(DebugApiChangeStamina.method, new DebugApiChangeStamina.SendData { stamina = 10 });
        server_.Now = server_.Now.AddMinutes(26);
        var login = await device_.Login();
        Assert.Equal((15, Rules.Text(server_.Now.AddMinutes(4))), (login.stamina!.stamina, login.stamina.recover));

        var prices = new List<int>();
        var gems = login.currency!.free;
        for (var i = 0; i < 3; i++)
        {
            var result = await device_.Send<ApiStaminaRecover.ResultData>(ApiStaminaRecover.method, new ApiStaminaRecover.SendData { item_uid = -1, count = 1 });
            prices.Add(gems - result.currency!.free);
            gems = result.currency.free;
            Assert.Equal((115 + 100 * i, i + 1), (result.stamina!.stamina, result.stamina.recover_count));
        }
        Assert.Equal([5, 10, 15], prices);      // half price while the tea house celebrates
    }

    [Fact]
    public async Task A_login_bonus_is_given_once_a_day()
    {
        var count = (await device_.All()).present_count;
        Assert.DoesNotContain((await device_.Login()).login_bonus!, static bonus => bonus.is_disp);
        Assert.Equal(count, (await device_.All()).present_count);

        server_.Now = server_.Now.Date.AddDays(1).AddHours(3);      // the game day begins at four
        Assert.DoesNotContain((await device_.Login()).login_bonus!, static bonus => bonus.is_disp);
        server_.Now = server_.Now.AddHours(2);
        Assert.Contains((await device_.Login()).login_bonus!, static bonus => bonus is { is_disp: true, day: 2 });
    }

    [Fact]
    public async Task A_daily_mission_pays_once_and_begins_anew()
    {
        const int GOOD_MORNING = 101;
        var reward = new ApiGetMissionReward.SendData { mission_id = GOOD_MORNING };
        Assert.Single((await device_.Send<ApiGetMissionReward.ResultData>(ApiGetMissionReward.method, reward)).reward!.items!);
        Assert.Equal("MISSION", (await device_.Try<ApiGetMissionReward.ResultData>(ApiGetMissionReward.method, reward)).Code);

        server_.Now = server_.Now.AddDays(1);
        Assert.Equal("MISSION", (await device_.Try<ApiGetMissionReward.ResultData>(ApiGetMissionReward.method, reward)).Code);
        await device_.Login();
        await device_.Send<ApiGetMissionReward.ResultData>(ApiGetMissionReward.method, reward);
    }

    [Fact]
    public async Task Lent_cards_earn_by_the_hour_up_to_a_day()
    {
        server_.Now = server_.Now.AddHours(2).AddMinutes(50);
        var first = await Collect();
        server_.Now = server_.Now.AddDays(3);
        var second = await Collect();

        Assert.Equal((3 * 200, 3 * 2400), (first.reward!.items![0].add, second.reward!.items![0].add));
        Assert.Empty((await Collect()).slots!);

        Task<ApiReceiveAllSupportReward.ResultData> Collect()
            => device_.Send<ApiReceiveAllSupportReward.ResultData>(ApiReceiveAllSupportReward.method, new ApiReceiveAllSupportReward.SendData());
    }

    [Fact]
    public async Task A_story_that_is_read_again_gives_nothing()
    {
        var send = new ApiStoryComplete.SendData { story_id = 100001 };       // the prologue, which tells nothing
        Assert.Equal(10, (await device_.Send<ApiStoryComplete.ResultData>(ApiStoryComplete.method, send)).reward!.currency!.add!.free);
        Assert.Null((await device_.Send<ApiStoryComplete.ResultData>(ApiStoryComplete.method, send)).reward);
        Assert.Equal("STORY", (await device_.Try<ApiStoryComplete.ResultData>(ApiStoryComplete.method, new ApiStoryComplete.SendData { story_id = 103002 })).Code);
    }

    /// <summary>It took no trust once: who has the cards from then may still read.</summary>
    [Theory]
    [InlineData(1, true, false)]
    [InlineData(2, true, true)]
    [InlineData(1, false, true)]
    public async Task People_tell_their_stories_to_those_they_trust(int trust, bool is_new, bool is_told)
    {
        FullBox.Change(server_.Server, device_.Key, account =>
        {
            account.cards.ForEach(card => card.trust = trust);
            account.wins_trust = is_new;
        });
        await device_.All();
        var story = Tables.NovelStories.Values.First(static row => row.cond == (int)Id.STORY_CONDITION.CHARA_RELIABILITY).id;
        var all = await device_.All();

        Assert.Equal((is_told, is_told), (all.story_ids!.Contains(story), all.story_datas!.Any(held => held.id == story)));
    }

    /// <summary>The game opens these in a browser, and says there who asks.</summary>
    [Theory]
    [InlineData("help/index")]
    [InlineData("help/update")]
    [InlineData("help/review")]
    [InlineData("help/contact")]
    [InlineData("help/contact?name=a%EF%BF%BE%01")]     // no page can hold these letters
    public async Task Anybody_may_read_the_public_pages(string path)
    {
        var page = await server_.Page(path + "?user_name=<b>");
        Assert.Contains("<h1>", page);
        Assert.DoesNotContain("<b>", page);
    }

    [Fact]
    public async Task Notices_count_as_read_once_their_player_has_seen_them()
    {
        var login = await device_.Login();
        Assert.NotEmpty(login.important_info!);
        Assert.Null(await server_.Page("info/index?user=&session="));
        Assert.Null(await server_.Page($"info/index?user={device_.Key}&session=guessed"));

        var identity = $"?user={device_.Key}&session={device_.Session}";
        Assert.Contains("Welcome to Mitsuzora", await server_.Page($"info/page/{login.important_info![0]}{identity}"));
        Assert.Equal(login.no_read_info!.Length - 1, await Unread());
        Assert.Matches("(?s)<h2>[0-9]+ [A-Z][a-z]+</h2>.*, until [0-9]+ [A-Z]", await server_.Page("info/index" + identity));       // what is on today
        Assert.Equal(0, await Unread());

        async Task<int> Unread() => (await device_.Send<ApiUnreadInfoCount.ResultData>(ApiUnreadInfoCount.method, new ApiUnreadInfoCount.SendData())).count;
    }

    private static int Held(ApiGetAllList.ResultData all, int item) => all.items!.FirstOrDefault(held => held.item_id == item)?.quantity ?? 0;
}
