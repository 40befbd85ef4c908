using System.Reflection;
using Network;

namespace Tests.Online;

public sealed class AccountTests : IAsyncLifetime
{
    private TestServer server_ = null!;

    public async Task InitializeAsync() => server_ = await TestServer.Start();

    public async Task DisposeAsync() => await server_.DisposeAsync();

    [Fact]
    public async Task A_new_player_has_all_that_a_journey_needs()
    {
        var device = await server_.Player();
        var all = await device.All();

        Assert.Equal(5, all.teams!.Single(static team => team.num == 0).slots!.Length);
        Assert.Equal(10, all.teams!.Length);
        Assert.Contains(all.quests!, static quest => quest.state == ApiGetOpenedQuest.QuestState.IS_NEW);
        Assert.NotEmpty(all.presents!);
        Assert.Contains(all.missions!, static mission => mission.count > 0);
        var uids = all.cards!.Select(static card => card.uid).Concat(all.seals!.Select(static seal => seal.uid)).Concat(all.items!.Select(static item => item.uid)).ToList();
        Assert.True(uids.Min() > 0);
        Assert.Equal(uids.Count, uids.Distinct().Count());
    }

    /// <summary>Few come along from the prologue; then ten people come whom nobody knows yet, the last one golden, and the best of them join the party.</summary>
    [Fact]
    public async Task The_first_binding_brings_ten_new_cards_and_fills_the_party()
    {
        const int FIRST = 9001, BUTTON = 21;
        for (var i = 0; i < 20; i++)
        {
            var device = new Device(server_);
            await device.Create("Tsuzuri");
            var starters = (await device.All()).cards!.Select(static card => card.card_id).ToList();
            var draw = await device.Send<ApiGachaLottery.ResultData>(ApiGachaLottery.method, new ApiGachaLottery.SendData { gacha_id = FIRST, button_id = BUTTON, currency_num = 1 });
            var all = await device.All();
            var ids = all.cards!.ToDictionary(static card => card.uid, static card => card.card_id);
            var party = all.teams!.Single(static team => team.num == 0).slots!.Select(slot => ids[slot.card_uid]).ToList();
            var ssr = draw.card_ids![^1];

            Assert.Equal((3, 3 + 10), (starters.Count, draw.card_ids.Union(starters).Select(card => server_.Server.Rules.Tables.Card[card].chara).Distinct().Count()));
            Assert.Equal(CardRarity.SSR, server_.Server.Rules.Tables.Card[ssr].Rarity);
            Assert.Equal((5, 5), (party.Count, party.Distinct().Count()));
            Assert.Empty(starters.Except(party));
            Assert.All(party.Except(starters), card => Assert.True(server_.Server.Rules.Tables.Card[card].Rarity >= draw.card_ids.Except(party).Max(other => server_.Server.Rules.Tables.Card[other].Rarity)));
        }
    }

    /// <summary>A path that nobody answers would look like a broken line.</summary>
    [Fact]
    public async Task Every_request_of_the_game_is_answered()
    {
        var device = await server_.Player();
        foreach (var type in typeof(Api).Assembly.GetTypes().Where(static type => type.IsSubclassOf(typeof(Api)) && !type.IsAbstract))
        {
            var path = (string)type.GetField("method", BindingFlags.Public | BindingFlags.Static)!.GetRawConstantValue()!;
            if (path == ApiGetProjectUrl.method)
            {
                continue;       // has its own cipher
            }
            var send = Activator.CreateInstance(type.GetNestedType("SendData")!)!;
            Assert.NotEqual(("SERVER", path), ((await device.Try<ApiMissionList.ResultData>(path, send)).Code, path));
            if (path == ApiLogin.method)
            {
                await device.Login();
            }
        }
    }

    /// <summary>Any page in the player's browser can send forms to this machine, and with a name that leads here it could read the answers.</summary>
    [Theory]
    [InlineData("Origin", "https://elsewhere.example", 403)]
    [InlineData("Origin", "null", 403)]
    [InlineData("Host", "elsewhere.example", 403)]
    [InlineData("Accept", "*/*", 200)]
    public async Task A_browser_gets_no_answer(string header, string value, int status)
        => Assert.Equal(status, await server_.Browse(ApiCreate.method, header, value));

    [Theory]
    [InlineData("text/plain", "hello")]
    [InlineData("multipart/form-data; boundary=x", "--x\r\ncut short")]
    [InlineData("application/x-www-form-urlencoded", "KEY=")]
    [InlineData("application/x-www-form-urlencoded; charset=utf-7", "a=b")]
    public async Task What_is_no_form_is_refused_as_such(string kind, string body)
        => Assert.Equal(400, await server_.Send(ApiCreate.method, kind, body.Replace("KEY", new string('k', 5000))));

    /// <summary>The answer to their creation was lost with the server; the device was made another account.</summary>
    [Fact]
    public async Task Who_never_logged_in_is_nobody_to_others()
    {
        var device = await server_.Player();
        await device.Send<ApiCreate.ResultData>(ApiCreate.method, new ApiCreate.SendData { name = "Ghost" });
        var helpers = await device.Send<ApiGetSupportList.ResultData>(ApiGetSupportList.method, new ApiGetSupportList.SendData());
        Assert.NotEmpty(helpers.users!);
        Assert.DoesNotContain(helpers.users!, static user => user.name == "Ghost");
    }

    [Theory]
    [InlineData("")]            // no login yet
    [InlineData("guessed")]
    [InlineData("other")]       // the session of somebody else
    public async Task An_account_answers_only_to_its_own_session(string session)
    {
        var (device, other) = (await server_.Player(), await server_.Player());
        device.Session = session == "other" ? other.Session : session;

        Assert.Equal("SESSION", (await device.Try<ApiGetAllList.ResultData>(ApiGetAllList.method, new ApiGetAllList.SendData())).Code);
    }

    /// <summary>Uids of another player's things are worth nothing.</summary>
    [Fact]
    public async Task Nobody_touches_what_belongs_to_others()
    {
        var (device, other) = (await server_.Player(), await server_.Player());
        var theirs = await other.All();
        var team = new Api.CommonTeamSlotData[] { new() { card_uid = theirs.cards![0].uid, slot = 0 } };
        (string Path, object Send)[] requests =
        [
            (ApiSellItem.method, new ApiSellItem.SendData { item_uid = theirs.items![2].uid, count = 1 }),
            (ApiStaminaRecover.method, new ApiStaminaRecover.SendData { item_uid = theirs.items!.First(static item => item.item_id == 202).uid, count = 1 }),
            (ApiSealFavorite.method, new ApiSealFavorite.SendData { seal_uid = theirs.seals![0].uid, is_favorite = true }),
            (ApiUserTeamEdit.method, new ApiUserTeamEdit.SendData { team_num = 0, slot_datas = team }),
            (ApiUserSupportEdit.method, new ApiUserSupportEdit.SendData { slot_datas = team }),
            (ApiPvpTeamEdit.method, new ApiPvpTeamEdit.SendData { slot_datas = team }),
            (ApiTeamNameChange.method, new ApiTeamNameChange.SendData { team_uid = theirs.teams![0].uid, name = "x" }),
        ];
        foreach (var (path, send) in requests)
        {
            Assert.False((await device.Try<ApiMissionList.ResultData>(path, send)).Code == "", path);
        }
        var present = new ApiPresentReceiveMulti.SendData { box_uids = [theirs.presents![0].uid] };
        var taken = await device.Send<ApiPresentReceiveMulti.ResultData>(ApiPresentReceiveMulti.method, present);
        Assert.Equal(present.box_uids, taken.limit_over_uids);
        Assert.Equal(theirs.present_count, (await other.All()).present_count);
    }

    [Fact]
    public async Task An_account_moves_to_another_device_and_leaves_the_old_one()
    {
        var old = await server_.Player("Koharu");
        old.Session = "";       // the title screen asks before any login
        var code = (await old.Send<ApiMakeTransferCode.ResultData>(ApiMakeTransferCode.method, new ApiMakeTransferCode.SendData { pass = "secret1" })).code!;
        var device = new Device(server_);

        Assert.False((await Check("secret2")).success);
        Assert.Equal("Koharu", (await Check("secret1")).name);
        var send = new ApiUserTransfer.SendData { code = code.ToLowerInvariant(), pass = "secret1" };
        _ = await device.Send<ApiUserTransfer.ResultData>(ApiUserTransfer.method, send);        // closed before the answer came: the code still counts
        device.Key = (await device.Send<ApiUserTransfer.ResultData>(ApiUserTransfer.method, send)).hash!;

        Assert.Equal("Koharu", (await device.Login()).name);
        Assert.Equal("ACCOUNT", (await old.Try<ApiLogin.ResultData>(ApiLogin.method, new ApiLogin.SendData())).Code);
        Assert.False((await Check("secret1")).success);

        Task<ApiUserTransferCheck.ResultData> Check(string pass)
            => device.Send<ApiUserTransferCheck.ResultData>(ApiUserTransferCheck.method, new ApiUserTransferCheck.SendData { code = code, pass = pass });
    }

    /// <summary>A device claims its code at each login. One that the server has lost brings nothing, but keeps nobody out.</summary>
    [Fact]
    public async Task A_transfer_code_counts_while_the_server_knows_it()
    {
        var device = await server_.Player();
        Assert.False(await Claim());
        await device.Send<ApiMakeTransferCode.ResultData>(ApiMakeTransferCode.method, new ApiMakeTransferCode.SendData { pass = "secret1" });
        Assert.True(await Claim());

        async Task<bool> Claim()
        {
            const int FLAG = (int)Id.FLAGS.TUTORIAL_MISSION_INHERIT;
            await device.Send<ApiFlagComplete.ResultData>(ApiFlagComplete.method, new ApiFlagComplete.SendData { flag_id = FLAG });
            return (await device.Send<ApiFlagList.ResultData>(ApiFlagList.method, new ApiFlagList.SendData())).flag_ids!.Contains(FLAG);
        }
    }

    [Fact]
    public async Task Wrong_passes_close_a_transfer()
    {
        var owner = await server_.Player();
        var code = (await owner.Send<ApiMakeTransferCode.ResultData>(ApiMakeTransferCode.method, new ApiMakeTransferCode.SendData { pass = "secret1" })).code!;
        Assert.Null((await owner.Login()).transfer);
        var thief = new Device(server_);
        for (var i = 0; i < 10; i++)
        {
            Assert.Equal("TRANSFER", await Take("guess" + i));
        }

        Assert.Equal("TRANSFER", await Take("secret1"));
        Assert.Equal("TRANSFER", (await thief.Try<ApiUserTransferCheck.ResultData>(ApiUserTransferCheck.method, new ApiUserTransferCheck.SendData { code = code, pass = "secret1" })).Code);
        Assert.Contains("no longer works", thief.Words);
        Assert.Equal(ApiLogin.TRANSFER_ENDED, (await owner.Login()).transfer);      // their title stops showing it

        async Task<string> Take(string pass)
            => (await thief.Try<ApiUserTransfer.ResultData>(ApiUserTransfer.method, new ApiUserTransfer.SendData { code = code, pass = pass })).Code;
    }

    /// <summary>Whoever reads the server's file can neither log in nor move an account.</summary>
    [Fact]
    public async Task The_file_tells_no_keys()
    {
        var folder = Scratch.Folder();
        var file = Path.Combine(folder, "server.db");
        string[] secrets;
        await using (var server = await TestServer.Start(data_file: file))
        {
            var device = await server.Player("Koharu");
            var code = await device.Send<ApiMakeTransferCode.ResultData>(ApiMakeTransferCode.method, new ApiMakeTransferCode.SendData { pass = "secret1" });
            secrets = [device.Key, code.code!, "secret1"];
        }

        var kept = System.Text.Encoding.Latin1.GetString(await File.ReadAllBytesAsync(file));
        Assert.Contains("Koharu", kept);
        Assert.All(secrets, secret => Assert.DoesNotContain(secret, kept));
    }

    [Theory]
    [InlineData("", false, false)]
    [InlineData("　", false, false)]
    [InlineData("運営", false, true)]
    [InlineData("Admin1", false, true)]
    [InlineData("Badminton", true, true)]
    [InlineData("GameAdmin", false, true)]
    [InlineData("AdminTaro", false, true)]
    [InlineData("ＡＤＭＩＮ", false, true)]
    [InlineData("\u200B", false, true)]         // nothing to see
    [InlineData("\u3164", false, true)]
    [InlineData("\u2800", false, true)]
    [InlineData("a\uDB40\uDC41", false, true)]
    [InlineData("ab\u202Ecd", false, true)]     // turns round what follows
    [InlineData("a\nb", false, true)]
    [InlineData("#FF0000ab", false, true)]      // would be red
    [InlineData("a\u0301\u0301\u0301", false, true)]
    [InlineData("한국어", false, true)]            // boxes
    [InlineData("\uE000\uFFFE", false, true)]
    [InlineData("Hana😀", false, true)]
    [InlineData("Zoë ♪", true, true)]
    [InlineData("twelve chars", false, true)]
    [InlineData("ゆうなぎ", true, true)]
    public async Task Names_are_tested_before_others_read_them(string name, bool success, bool empty_check)
    {
        var device = await server_.Player();
        var result = await device.Send<ApiUserNameChange.ResultData>(ApiUserNameChange.method, new ApiUserNameChange.SendData { name = name });

        Assert.Equal((success, empty_check), (result.success, result.empty_check));
        Assert.Equal(success ? name : "Tsuzuri", (await device.Login()).name);
    }

    [Fact]
    public async Task Neighbours_are_the_same_in_every_database()
    {
        await using var second = await TestServer.Start();
        Assert.Equal(await Names(server_), await Names(second));

        static async Task<string> Names(TestServer server)
        {
            var device = await server.Player();
            var clubs = (await device.Send<ApiClubSearch.ResultData>(ApiClubSearch.method, new ApiClubSearch.SendData { name = "" })).clubs!;
            var club = await device.Send<ApiClubDetail.ResultData>(ApiClubDetail.method, new ApiClubDetail.SendData { club_id = clubs[0].id });
            Assert.All(club.members!, static member => Assert.NotEmpty(member.supports!));
            return string.Join(' ', clubs.Select(static club => club.name).Concat(club.members!.Select(static member => $"{member.name}{member.card}{member.total_power}{member.inquiry_id}")));
        }
    }
}
