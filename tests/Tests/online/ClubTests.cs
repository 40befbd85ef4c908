using Network;
using Server;

namespace Tests.Online;

public sealed class ClubTests : IAsyncLifetime
{
    private TestServer server_ = null!;
    private Device leader_ = null!;
    private Device other_ = null!;

    public async Task InitializeAsync()
    {
        server_ = await TestServer.Start();
        (leader_, other_) = (await server_.Player("Leader"), await server_.Player("Other"));
    }

    public async Task DisposeAsync() => await server_.DisposeAsync();

    [Fact]
    public async Task A_club_grows_by_application_and_survives_its_leader()
    {
        var id = await Found(Id.CLUB_ENTRY_CONDITION.APPLICATION);
        Assert.False((await Create(other_, "Inkpot", Id.CLUB_ENTRY_CONDITION.FREE)).name_check);       // the name is taken
        Assert.False((await Create(other_, "ＩＮＫpot", Id.CLUB_ENTRY_CONDITION.FREE)).name_check);
        var uid = (await Data(other_)).user_id;

        await other_.Send<ApiClubEntry.ResultData>(ApiClubEntry.method, new ApiClubEntry.SendData { club_id = id });
        Assert.Equal("CLUB", await Code(other_, ApiClubApproval.method, new ApiClubApproval.SendData { user_id = uid }));      // not by themselves
        Assert.Equal(uid, (await Data(leader_)).applications!.Single().id);
        Assert.Equal("", await Code(leader_, ApiClubApproval.method, new ApiClubApproval.SendData { user_id = uid }));
        Assert.Equal("CLUB_ROLE", await Code(other_, ApiClubEdit.method, new ApiClubEdit.SendData { name = "Mine", comment = "", policy = 1, condition = 1 }));

        Assert.Equal("CLUB_MEMBERS", await Code(leader_, ApiClubDissolution.method, new ApiClubDissolution.SendData()));
        Assert.Equal("", await Code(leader_, ApiClubLeave.method, new ApiClubLeave.SendData()));
        Assert.Equal((int)Id.CLUB_POSITION.LEADER, (await Data(other_)).position);
        Assert.Equal("CLUB_WAIT", await Code(leader_, ApiClubEntry.method, new ApiClubEntry.SendData { club_id = id }));
    }

    /// <summary>Nobody else gives his position away; but of two, one may remove the other.</summary>
    [Fact]
    public async Task A_club_changes_hands()
    {
        var id = await Found(Id.CLUB_ENTRY_CONDITION.FREE);
        await other_.Send<ApiClubEntry.ResultData>(ApiClubEntry.method, new ApiClubEntry.SendData { club_id = id });
        var (leader, other) = ((await Data(leader_)).user_id, (await Data(other_)).user_id);
        Assert.Equal("", await Code(leader_, ApiClubSubLeaderChange.method, new ApiClubSubLeaderChange.SendData { user_id = other }));

        Assert.Equal("CLUB_ROLE", await Code(other_, ApiClubSubLeaderChange.method, new ApiClubSubLeaderChange.SendData { user_id = leader }));
        Assert.Equal("CLUB_ROLE", await Code(other_, ApiClubLeaderChange.method, new ApiClubLeaderChange.SendData { user_id = other }));
        Assert.Equal("", await Code(leader_, ApiClubLeaderChange.method, new ApiClubLeaderChange.SendData { user_id = other }));
        Assert.Equal((int)Id.CLUB_POSITION.LEADER, (await Data(other_)).position);
        Assert.Equal("", await Code(leader_, ApiClubMemberReject.method, new ApiClubMemberReject.SendData { user_id = other }));
        Assert.Equal((int)Id.CLUB_POSITION.LEADER, (await Data(leader_)).position);
    }

    /// <summary>Whatever a screen still offers, the server asks for the position itself.</summary>
    [Fact]
    public async Task A_plain_member_decides_nothing()
    {
        var id = await Found(Id.CLUB_ENTRY_CONDITION.FREE);
        await other_.Send<ApiClubEntry.ResultData>(ApiClubEntry.method, new ApiClubEntry.SendData { club_id = id });
        var leader = (await Data(leader_)).user_id;
        foreach (var (path, send) in new (string, object)[]
        {
            (ApiClubEdit.method, new ApiClubEdit.SendData { name = "Mine", comment = "", policy = 1, condition = 1 }),
            (ApiClubApproval.method, new ApiClubApproval.SendData { user_id = leader }),
            (ApiClubApplicationReject.method, new ApiClubApplicationReject.SendData { user_id = leader }),
            (ApiClubInvitation.method, new ApiClubInvitation.SendData { user_id = leader }),
            (ApiClubInvitationCancel.method, new ApiClubInvitationCancel.SendData { user_id = leader }),
            (ApiClubMemberReject.method, new ApiClubMemberReject.SendData { user_id = leader }),
            (ApiClubLeaderChange.method, new ApiClubLeaderChange.SendData { user_id = leader }),
            (ApiClubSubLeaderChange.method, new ApiClubSubLeaderChange.SendData { user_id = leader }),
        })
        {
            Assert.Equal((path, "CLUB_ROLE"), (path, await Code(other_, path, send)));
        }
        Assert.Null((await Data(other_)).applications);
    }

    [Fact]
    public async Task Posts_are_read_by_the_club_and_starred_once()
    {
        var id = await Found(Id.CLUB_ENTRY_CONDITION.FREE);
        await other_.Send<ApiClubEntry.ResultData>(ApiClubEntry.method, new ApiClubEntry.SendData { club_id = id });
        var newest = (await Data(leader_)).bbs![^1].id;
        await other_.Send<ApiBbsPost.ResultData>(ApiBbsPost.method, new ApiBbsPost.SendData { text = "Hello!" });

        var post = (await leader_.Send<ApiBbsReload.ResultData>(ApiBbsReload.method, new ApiBbsReload.SendData { last_id = newest })).bbs!.Single();
        Assert.Equal(("Other", "Hello!"), (post.name, post.text));
        Assert.Equal(post.id, (await Data(other_)).last_bbs_id);        // nobody's own words are new to them
        var star = new ApiBbsStar.SendData { post_id = post.id };
        Assert.Equal(1, (await leader_.Send<ApiBbsStar.ResultData>(ApiBbsStar.method, star)).star);
        Assert.Equal(1, (await leader_.Send<ApiBbsStar.ResultData>(ApiBbsStar.method, star)).star);
    }

    [Fact]
    public async Task A_gift_rewards_the_buyer_and_waits_for_the_others()
    {
        var id = await Found(Id.CLUB_ENTRY_CONDITION.FREE);
        await other_.Send<ApiClubEntry.ResultData>(ApiClubEntry.method, new ApiClubEntry.SendData { club_id = id });
        var line = server_.Server.Rules.Tables.Shop.Values.First(static row => row.item_type_id == (int)Id.ITEM_TYPES.GIFT);
        var bought = await leader_.Send<ApiBuyItem.ResultData>(ApiBuyItem.method, new ApiBuyItem.SendData { shop_id = line.id, count = 2 });
        Assert.NotNull(bought.receive!.items);
        Assert.Empty((await Data(leader_)).gifts!);

        var bought_gifts = (await Data(other_)).gifts!;
        var gift = bought_gifts[0];
        Assert.Equal(("Leader", false), (gift.user_name, gift.is_received));
        var (first, second) = (await Take(gift.uid), await Take(gift.uid));
        Assert.Equal((true, true, 1), (first.success, first.gift!.is_received, first.gift_count!.receive_count));
        Assert.True(first.rewards!.items != null || first.rewards.add_present != null);
        Assert.Equal((false, 1), (second.success, second.gift_count!.receive_count));
        server_.Now = server_.Now.AddDays(2);
        await other_.Login();
        Assert.False((await Take(bought_gifts[1].uid)).success);
        Assert.Empty((await Data(other_)).gifts!.IntersectBy(bought_gifts.Select(static gift => gift.uid), static gift => gift.uid));

        Task<ApiClubReceiveGift.ResultData> Take(long uid) => other_.Send<ApiClubReceiveGift.ResultData>(ApiClubReceiveGift.method, new ApiClubReceiveGift.SendData { gift_uid = uid });
    }

    /// <summary>A player who is alone in the database can still join every kind of club.</summary>
    [Fact]
    public async Task Clubs_of_neighbours_invite_and_accept()
    {
        var data = await Data(other_);
        Assert.Equal(Assert.Single(data.clubs!.invitations!).id, data.clubs.search![0].id);
        await other_.Send<ApiClubInvitationReject.ResultData>(ApiClubInvitationReject.method, new ApiClubInvitationReject.SendData { club_id = data.clubs.search[0].id });
        Assert.Empty((await Data(other_)).clubs!.invitations!);     // and nobody asks again
        var club = data.clubs.search.First(static club => club.condition == (int)Id.CLUB_ENTRY_CONDITION.APPLICATION);
        await other_.Send<ApiClubEntry.ResultData>(ApiClubEntry.method, new ApiClubEntry.SendData { club_id = club.id });
        Assert.Null((await Data(other_)).club);
        server_.Now = server_.Now.AddHours(1);
        Assert.Equal(club.id, (await Data(other_)).club!.id);
        Assert.NotEmpty((await Data(other_)).gifts!);

        await other_.Send<ApiBbsPost.ResultData>(ApiBbsPost.method, new ApiBbsPost.SendData { text = "Hello!" });
        var (own, before) = ((await Data(other_)).bbs![^1].id, (await Data(other_)).bbs!.Length);
        Assert.True(before > 4);        // they have been talking all along
        server_.Now = server_.Now.AddMinutes(10);
        var board = await other_.Send<ApiBbsReload.ResultData>(ApiBbsReload.method, new ApiBbsReload.SendData { last_id = own - 1 });
        Assert.InRange(board.bbs!.Single(post => post.id == own).star, 1, 2);
        Assert.NotEqual(own, board.bbs![^1].id);
    }

    /// <summary>What was chosen decides among all clubs, but whoever has heard a name needs to know no more.</summary>
    [Fact]
    public async Task Clubs_are_found_by_kind_or_by_name()
    {
        await Found(Id.CLUB_ENTRY_CONDITION.APPLICATION);
        foreach (var policy in server_.Server.Rules.Tables.ClubPolicy.Keys)
        {
            foreach (var condition in new[] { Id.CLUB_ENTRY_CONDITION.FREE, Id.CLUB_ENTRY_CONDITION.APPLICATION })
            {
                var clubs = await Search("", policy, condition);
                Assert.NotEmpty(clubs);
                Assert.All(clubs, club => Assert.Equal((policy, (int)condition), (club.policy, club.condition)));
            }
        }
        Assert.Equal("Inkpot", Assert.Single(await Search("inkpot", 5, Id.CLUB_ENTRY_CONDITION.FREE)).name);

        async Task<Api.CommonClubResultData[]> Search(string name, int policy, Id.CLUB_ENTRY_CONDITION condition)
            => (await other_.Send<ApiClubSearch.ResultData>(ApiClubSearch.method, new ApiClubSearch.SendData { name = name, policy = policy, condition = (int)condition })).clubs!;
    }

    [Theory]
    [InlineData(Id.CLUB_ENTRY_CONDITION.FREE, 2, 0)]
    [InlineData(Id.CLUB_ENTRY_CONDITION.APPLICATION, 1, 1)]
    [InlineData(Id.CLUB_ENTRY_CONDITION.INVITATION, 1, 0)]
    public async Task Somebody_soon_knocks_at_a_new_club(Id.CLUB_ENTRY_CONDITION condition, int members, int applications)
    {
        await Found(condition);
        server_.Now = server_.Now.AddMinutes(5);
        var data = await Data(leader_);
        Assert.Equal((members, applications), (data.members!.Length, data.applications!.Length));
        Assert.True(data.bbs!.Length > 3);      // others have looked in
    }

    [Fact]
    public async Task Whoever_was_turned_away_stays_away()
    {
        await Found(Id.CLUB_ENTRY_CONDITION.APPLICATION);
        var seen = new List<long>();
        for (var i = 0; i < 40; i++)
        {
            server_.Now = server_.Now.AddHours(8);
            foreach (var guest in (await Data(leader_)).applications!)
            {
                seen.Add(guest.id);
                Assert.Equal("", await Code(leader_, ApiClubApplicationReject.method, new ApiClubApplicationReject.SendData { user_id = guest.id }));
            }
        }
        Assert.True(seen.Count > 5);
        Assert.Equal(seen.Distinct(), seen);
    }

    /// <summary>Two weeks on the porch: no line twice, no question without an answer, and somebody new now and then.</summary>
    [Fact]
    public async Task Neighbours_have_something_to_say_for_weeks()
    {
        await Found(Id.CLUB_ENTRY_CONDITION.FREE);
        for (var i = 0; i < 14 * 4; i++)
        {
            server_.Now = server_.Now.AddHours(6);
            _ = await Data(leader_);
        }
        var club = Club.All(server_.Server.Store).Single(static club => club.info.name == "Inkpot");
        var said = club.posts.Where(static post => post.data.type == Api.BbsPostType.TEXT).Select(static post => post.data.text!).ToList();
        var chat = said.FindAll(static text => Array.Exists(ClubTalk.LINES, line => line.Occasion == ClubTalk.Occasion.CHAT && (line.Ja == text || line.En == text)));
        Assert.True(chat.Count > 40, $"{chat.Count} lines");
        Assert.Equal(chat.Distinct(), chat);
        var questions = said.FindAll(ClubTalk.IsQuestion);
        Assert.NotEmpty(questions);
        Assert.All(questions, question => Assert.Contains(said[said.IndexOf(question) + 1], ClubTalk.LINES.Where(line => line.Answers(question)).SelectMany(static line => new[] { line.Ja, line.En })));
        Assert.True(club.members.Count > 9, $"{club.members.Count} members");

        await leader_.Send<ApiBbsPost.ResultData>(ApiBbsPost.method, new ApiBbsPost.SendData { text = "Good night" });
        server_.Now = server_.Now.AddMinutes(10);
        var reply = (await Data(leader_)).bbs!.Last(static post => post.type == Api.BbsPostType.TEXT).text;
        Assert.Contains(ClubTalk.LINES, line => line.Occasion == ClubTalk.Occasion.FAREWELL && (line.Ja == reply || line.En == reply));
    }

    /// <summary>Also those who would have knocked at that moment, and those who wait for an answer.</summary>
    [Theory]
    [InlineData(Id.CLUB_ENTRY_CONDITION.FREE)]
    [InlineData(Id.CLUB_ENTRY_CONDITION.APPLICATION)]
    public async Task Whoever_was_invited_comes_in_once(Id.CLUB_ENTRY_CONDITION condition)
    {
        await Found(condition);
        server_.Now = server_.Now.AddMinutes(2);
        var known = (await Data(leader_)).applications!.Select(static user => user.id).ToList();
        var free = server_.Server.Players.All().Where(static player => player is { is_neighbour: true, club_id: 0 }).Select(static player => player.uid).ToList();
        Assert.True(free.Count > 1);
        foreach (var uid in free)
        {
            Assert.Equal("", await Code(leader_, ApiClubInvitation.method, new ApiClubInvitation.SendData { user_id = uid }));
        }
        server_.Now = server_.Now.AddHours(8);
        if (known is [var applicant, ..])
        {
            Assert.Equal("", await Code(leader_, ApiClubApproval.method, new ApiClubApproval.SendData { user_id = applicant }));
        }
        var data = await Data(leader_);
        var members = data.members!.Select(static member => member.id).ToList();
        Assert.Equal(members.Distinct(), members);
        Assert.Subset(members.ToHashSet(), free.ToHashSet());
        Assert.Equal(members.Count, data.club!.member_count);
    }

    [Fact]
    public async Task Posts_stay_new_until_the_board_is_opened()
    {
        var id = await Found(Id.CLUB_ENTRY_CONDITION.FREE);
        await other_.Send<ApiClubEntry.ResultData>(ApiClubEntry.method, new ApiClubEntry.SendData { club_id = id });
        _ = await Data(leader_);
        var data = await Data(leader_);
        Assert.True(data.last_bbs_id < data.bbs![^1].id);
        await leader_.Send<ApiBbsReload.ResultData>(ApiBbsReload.method, new ApiBbsReload.SendData { last_id = data.bbs[^1].id });
        Assert.Equal(data.bbs[^1].id, (await Data(leader_)).last_bbs_id);
    }

    private static Task<ApiUserClubData.ResultData> Data(Device device) => device.Send<ApiUserClubData.ResultData>(ApiUserClubData.method, new ApiUserClubData.SendData());

    private static async Task<string> Code(Device device, string path, object send) => (await device.Try<ApiMissionList.ResultData>(path, send)).Code;

    private static Task<ApiClubCreate.ResultData> Create(Device device, string name, Id.CLUB_ENTRY_CONDITION condition)
        => device.Send<ApiClubCreate.ResultData>(ApiClubCreate.method, new ApiClubCreate.SendData { name = name, comment = "", policy = 1, condition = (int)condition });

    private async Task<long> Found(Id.CLUB_ENTRY_CONDITION condition) => (await Create(leader_, "Inkpot", condition)).club_id;
}
