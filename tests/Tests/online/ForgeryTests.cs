using System.Reflection;
using System.Text.Json;
using Network;
using Server;

namespace Tests.Online;

/// <summary>Somebody sends whatever comes to mind: their own ids and others', in any order, in any number.</summary>
public sealed class ForgeryTests
{
    private static readonly JsonSerializerOptions FIELDS = new() { IncludeFields = true };

    private static readonly long[] WILD = [0, -1, 7, 100, 4711, int.MaxValue, int.MinValue, long.MaxValue];

    private static readonly string?[] TEXTS = [null, "", "Ink", "Desk", "2001-02-03", "{\"Allies\":5}", new('x', 300_000)];

    private static readonly string[] SPARED = [ApiGetProjectUrl.method, ApiCreate.method, ApiLogin.method, ApiUserTransfer.method];

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public async Task Nothing_that_anybody_sends_breaks_the_server(int seed)
    {
        var random = new Random(seed);
        await using var server = await TestServer.Start(debug: true);
        var device = await server.Player();
        GrownAccount.Make(server.Server, device.Key, guided: false);
        await device.Send<DebugApiAllItemChange.ResultData>(DebugApiAllItemChange.method, new DebugApiAllItemChange.SendData { quantity = 900 });
        await device.Send<DebugApiChangeCurrency.ResultData>(DebugApiChangeCurrency.method, new DebugApiChangeCurrency.SendData { free = 5000, pay = 500 });
        var requests = typeof(Api).Assembly.GetTypes().Where(static type => type.IsSubclassOf(typeof(Api)) && !type.IsAbstract && !type.Name.StartsWith("DebugApi", StringComparison.Ordinal))
            .Select(static type => (Path: (string)type.GetField("method", BindingFlags.Public | BindingFlags.Static)!.GetRawConstantValue()!, Send: type.GetNestedType("SendData")!))
            .Where(static request => !SPARED.Contains(request.Path)).ToArray();
        var ids = Ids(server.Server, Kept());
        var done = new HashSet<string>();
        for (var i = 0; i < 3000; i++)
        {
            if (i % 200 == 0)
            {
                server.Now = server.Now.AddHours(random.Next(30));
                await device.Login();
            }
            ids = i % 10 == 0 ? Ids(server.Server, Kept()) : ids;
            var (path, type) = requests[random.Next(requests.Length)];
            var send = Make(type, random, ids);
            var before = Text(Kept());
            var (code, _) = await device.Try<ApiMissionList.ResultData>(path, send);
            var after = Text(Kept());
            var wish = $"{path} {JsonSerializer.Serialize(send, type, FIELDS)}";
            Assert.NotEqual(("SERVER", wish), (code, wish));
            if (code != "")
            {
                Assert.Equal((wish, before), (wish, after));
                continue;
            }
            done.Add(path);
            await device.Try<ApiMissionList.ResultData>(path, send, again: true);
            Assert.Equal((wish, after), (wish, Text(Kept())));
            var account = Kept();
            Assert.True(account is { free_currency: >= 0, pay_currency: >= 0, stamina: >= 0 } && account.items.TrueForAll(static item => item.quantity >= 0), wish);
        }
        Assert.True(done.Count > requests.Length / 2, $"Only {done.Count} of {requests.Length} kinds ever succeeded");

        Account Kept() => server.Server.Players.FindByKey(device.Key)!;
    }

    private static string Text(Account account) => JsonSerializer.Serialize(account, FIELDS);

    /// <summary>What a field of that name may honestly hold.</summary>
    private static Func<string, long[]> Ids(GameServer server, Account account)
    {
        var tables = server.Rules.Tables;
        var club = Club.Find(server.Store, account.club_id);
        var players = server.Players.All().Select(static player => player.uid).Concat(club?.members.Select(static member => member.uid) ?? []).Concat(club?.applications.Keys.ToArray() ?? []);
        long[] events = [.. tables.Event.Keys], cards = [.. account.cards.Select(static card => card.uid)], quests = [.. tables.Quest.Values.Where(static row => row.before_stage1 < 1).Select(static row => (long)row.id)];
        var pools = new Dictionary<string, IEnumerable<long>>
        {
            ["card_uid"] = cards,
            ["card_id"] = tables.Card.Keys.Select(static id => (long)id),
            ["uid"] = account.seals.Select(static seal => seal.uid).Concat(cards),
            ["seal_uid"] = account.seals.Select(static seal => seal.uid),
            ["material_uids"] = account.seals.Select(static seal => seal.uid),
            ["team_uid"] = account.teams.Take(2).Select(static team => team.uid),
            ["team_num"] = [1, 2, 3],       // the first stays fit to fight
            ["support_uid"] = [0],
            ["item_uid"] = account.items.Select(static item => item.uid).Append(-1),
            ["item_id"] = account.items.Select(static item => (long)item.item_id),
            ["id"] = account.items.Select(static item => (long)item.item_id),
            ["box_uids"] = account.presents.Select(static present => (long)present.uid),
            ["skill_id"] = account.cards.SelectMany(static card => card.skills ?? []).Concat(account.seals.SelectMany(static seal => seal.skills ?? [])).Select(static skill => (long)skill.skill_id),
            ["user_id"] = players,
            ["follow_user_id"] = players,
            ["enemy_id"] = players.Concat(tables.Enemy.Keys.Select(static id => (long)id)),
            ["club_id"] = Club.All(server.Store).Select(static club => club.info.id),
            ["post_id"] = club?.posts.Select(static post => post.data.id) ?? [],
            ["gift_uid"] = club?.gifts.Select(static gift => gift.uid) ?? [],
            ["quest_id"] = quests,
            ["log_id"] = [account.battle?.log_id ?? 0, account.pvp.match?.log_id ?? 0, account.hunt?.course.log_id ?? 0],
            ["leader_uids"] = cards,
            ["rank"] = account.pvp.offers.Keys.Select(static rank => (long)rank),
            ["event_id"] = events,
            ["exchange_nums"] = Enumerable.Range(0, 100).Select(static num => (long)num),
            ["power_up_id"] = tables.EventMidPowerUp.Keys.Select(static id => (long)id),
            ["shop_id"] = tables.Shop.Keys.Select(static id => (long)id),
            ["shop_tab_id"] = tables.ShopTab.Keys.Select(static id => (long)id),
            ["gacha_id"] = tables.Gacha.Keys.Select(static id => (long)id),
            ["button_id"] = tables.GachaBtn.Keys.Select(static id => (long)id),
            ["exchange_id"] = tables.GachaExchange.Keys.Select(static id => (long)id),
            ["story_id"] = tables.NovelStories.Keys.Select(static id => (long)id),
            ["mission_id"] = tables.Mission.Keys.Select(static id => (long)id).Concat(account.shrine_missions.Select(static mission => (long)mission.mission_id)),
            ["area_difficulty_id"] = tables.QuestAreaDifficulty.Values.Select(static row => (long)row.id),
            ["treasure_hunt_id"] = tables.TreasureHunt.Keys.Select(static id => (long)id),
            ["flag_id"] = tables.Flags.Keys.Select(static id => (long)id),
            ["stamp_id"] = tables.Stamp.Keys.Select(static id => (long)id),
        };
        var known = pools.ToDictionary(static pool => pool.Key, static pool => pool.Value.ToArray());
        return name => known.TryGetValue(name, out var pool) && pool.Length > 0 ? pool : name.StartsWith("title_id", StringComparison.Ordinal) ? [0, .. account.titles.Select(static title => (long)title.title_id)] : [0, 1, 2, 3, 4, 5];
    }

    private static object? Value(string name, Type type, Random random, Func<string, long[]> ids)
    {
        var pool = random.Next(10) == 0 ? WILD : ids(name);
        var id = pool[random.Next(pool.Length)];
        return type switch
        {
            _ when type == typeof(int) => unchecked((int)id),
            _ when type == typeof(long) => id,
            _ when type == typeof(bool) => random.Next(2) == 0,
            _ when type == typeof(string) => TEXTS[random.Next(TEXTS.Length)],
            { IsEnum: true } => Enum.ToObject(type, random.Next(-1, 4)),
            { IsArray: true } => random.Next(20) == 0 ? null : Fill(name, Array.CreateInstance(type.GetElementType()!, random.Next(4)), random, ids),
            _ => random.Next(20) == 0 ? null : Make(type, random, ids),
        };
    }

    private static Array Fill(string name, Array array, Random random, Func<string, long[]> ids)
    {
        for (var i = 0; i < array.Length; i++)
        {
            array.SetValue(Value(name, array.GetType().GetElementType()!, random, ids), i);
        }
        return array;
    }

    private static object Make(Type type, Random random, Func<string, long[]> ids)
    {
        var made = Activator.CreateInstance(type)!;
        foreach (var field in type.GetFields(BindingFlags.Public | BindingFlags.Instance))
        {
            field.SetValue(made, Value(field.Name, field.FieldType, random, ids));
        }
        return made;
    }
}
