using Network;
using Tests.Online;
using static Home.SubScene;

namespace Tests.Hub;

/// <summary>A club with two players: one in the game, a guest on another device. What one does, the other finds.</summary>
[Collection("Host")]
public sealed class ClubRoadTests : RoadTest
{
    private readonly HttpClient http_ = new();
    private readonly Device guest_;

    public ClubRoadTests() : base(Menu)
    {
        guest_ = new Device(async (path, form) =>
        {
            using var content = new FormUrlEncodedContent(form);
            using var answer = await http_.PostAsync(game_.Server.Address + path, content);
            return await answer.Content.ReadAsByteArrayAsync();
        });
        Task.Run(() => guest_.Create("Guest")).GetAwaiter().GetResult();        // elsewhere: drawing keeps its thread
    }

    public override void Dispose()
    {
        base.Dispose();
        http_.Dispose();
    }

    [Fact]
    public void A_club_goes_from_its_founder_to_a_guest()
    {
        game_.GrowUp(guided: true);      // gifts cost something
        Found(Id.CLUB_ENTRY_CONDITION.APPLICATION);
        Assert.Equal(Kept.club_id, Assert.Single(Send<ApiClubSearch.ResultData>(ApiClubSearch.method, new ApiClubSearch.SendData { name = $"Road {Kept.uid}" }).clubs!).id);
        Assert.Empty(Enter().members!);
        Open(ClubRequest);
        game_.Tap(Entries("ClubRequestList").First(static letter => ((ClubRequestElement)letter).Data.name == "Guest"), "UserSheet1", "ApprovalButton");
        game_.Answer(1);
        game_.Answer(0);
        game_.Settle();
        Assert.Equal(Kept.club_id, Data().club!.id);

        Send<ApiBbsPost.ResultData>(ApiBbsPost.method, new ApiBbsPost.SendData { text = "Hello!" });
        Open(Club);
        Assert.Equal("Hello!", UserData.Club.BbsList![UserData.Club.MaxBbsId].Text);
        game_.Type("ClubTop", "Input", "Welcome!");
        game_.Settle();
        game_.Tap("ClubTop", "SendButton");
        game_.Settle();
        var post = Data().bbs![^1];
        Assert.Equal("Welcome!", post.text);
        Send<ApiBbsStar.ResultData>(ApiBbsStar.method, new ApiBbsStar.SendData { post_id = post.id });
        Open(Menu);
        Open(Club);
        Assert.Equal(1, UserData.Club.BbsList[post.id].Star);

        Open(ClubGift);
        game_.Tap("ClubGift", "SortGiftPurchase");
        game_.Settle();
        game_.TapEntry("ClubGiftPurchaseList", 0);
        game_.Settle();
        game_.Tap("ClubGiftDialog2", "BuyButton");
        game_.CloseAll();
        var gift = Data().gifts!.Single(gift => gift.user_id == Kept.uid);
        Assert.True(Send<ApiClubReceiveGift.ResultData>(ApiClubReceiveGift.method, new ApiClubReceiveGift.SendData { gift_uid = gift.uid }).success);

        Open(ClubMember);
        var own = Member(Kept.uid).AeElement!;
        host_.Tap(own.X + 242, own.Y + 39);       // to hand over; the lower button appoints a deputy
        game_.Settle();
        game_.TapEntry("ClubPositionTakeOverList", 0);
        game_.Answer(1);
        game_.Answer(0);
        game_.Settle();
        Assert.Equal((int)Id.CLUB_POSITION.LEADER, Data().position);
        Assert.False(UserData.Club.IsEditEnable);
        game_.Tap("ClubMember", "ClubNameEditButton");      // it is no longer there
        game_.Settle();
        Assert.False(Popup.System.Active);

        game_.Tap("ClubMemberButton", "LeavingButton");
        game_.Answer(1);
        game_.Answer(0);
        game_.Arrive(Home.SubScene.Home);
        Assert.False(UserData.Club.Belong);
        Assert.Equal("Guest", Assert.Single(Data().members!).name);
    }

    /// <summary>The same road, with the game at its other end: each step of the host's shows on the screens.</summary>
    [Fact]
    public void A_guest_takes_over_the_club_of_his_host()
    {
        var name = $"Host {Kept.uid}";
        Send<ApiClubCreate.ResultData>(ApiClubCreate.method, new ApiClubCreate.SendData { name = name, comment = "", policy = 1, condition = (int)Id.CLUB_ENTRY_CONDITION.APPLICATION });
        Open(ClubSearch);
        game_.CloseAll();       // the guide
        game_.Type("ClubSearch", "Input", name);
        game_.Settle();
        game_.Tap("ClubSearch", "SearchButton");
        game_.Settle();
        game_.TapEntry("ClubSearchList", 0);
        game_.Answer(1);
        game_.Answer(0);
        game_.Settle();
        Assert.Contains(Data().applications!, user => user.id == Kept.uid);

        Send<ApiClubApproval.ResultData>(ApiClubApproval.method, new ApiClubApproval.SendData { user_id = Kept.uid });
        Open(Menu);
        Fetch();        // as after a battle
        Open(UserData.Club.ClubTop);
        Assert.Equal((Club, name), (Home.GetCurrentSubScene(), UserData.Club.BelongClubData?.name));
        Send<ApiBbsPost.ResultData>(ApiBbsPost.method, new ApiBbsPost.SendData { text = "Welcome!" });
        Open(Club);
        Assert.Equal("Welcome!", UserData.Club.BbsList![UserData.Club.MaxBbsId].Text);

        var ware = game_.Server.Rules.Tables.Shop.Values.First(static row => row.item_type_id == (int)Id.ITEM_TYPES.GIFT);
        Send<ApiBuyItem.ResultData>(ApiBuyItem.method, new ApiBuyItem.SendData { shop_id = ware.id, count = 1 });
        Open(ClubGift);
        game_.Tap(Assert.Single(Entries("ClubGiftReceiveList")), "ItemSheet2", "RcvButton");
        game_.CloseAll();
        Assert.Equal((1, true), (Kept.gifts_taken, UserData.Club.GiftList!.Values.Single().IsReceived));

        Open(ClubMember);
        Assert.False(UserData.Club.IsEditEnable);
        Send<ApiClubLeaderChange.ResultData>(ApiClubLeaderChange.method, new ApiClubLeaderChange.SendData { user_id = Kept.uid });
        Open(Club);
        Open(ClubMember);
        game_.Tap("ClubMember", "RequestButton");       // only the staff has it
        game_.Arrive(ClubRequest);
        Send<ApiClubLeave.ResultData>(ApiClubLeave.method, new ApiClubLeave.SendData());
        Open(ClubMember);
        Assert.Equal(Kept.uid, ((ClubMemberElement)Assert.Single(Entries("ClubMemberList"))).Data.Id);
    }

    /// <summary>The other side has changed while the screen stood open.</summary>
    [Fact]
    public void Whoever_was_removed_is_told_so_and_goes_home()
    {
        EnterGuests();
        Open(Club);
        Send<ApiClubMemberReject.ResultData>(ApiClubMemberReject.method, new ApiClubMemberReject.SendData { user_id = Kept.uid });
        game_.Type("ClubTop", "Input", "Anybody here?");
        game_.Settle();
        game_.Tap("ClubTop", "SendButton");
        Assert.Contains("クラブに加入していません", game_.Answer(1));
        game_.Arrive(Home.SubScene.Home);
        Assert.False(UserData.Club.Belong);
    }

    [Fact]
    public void Whoever_is_left_alone_can_disband_instead_of_leaving()
    {
        EnterGuests();
        Open(ClubMember);
        Send<ApiClubLeave.ResultData>(ApiClubLeave.method, new ApiClubLeave.SendData());
        game_.Tap("ClubMemberButton", "LeavingButton");
        game_.Answer(1);
        Assert.Contains("解散できます", game_.Answer(1));
        Assert.Contains(GameUtil.Text(Id.SYSTEM_TEXT.CLUB_DISSOLUTION_TEXT, MasterData.Constants[Id.CONSTANTS.CLUB_LEAVE_TIME]), game_.Answer(1));
        game_.Answer(0);
        game_.Arrive(Home.SubScene.Home);
        Assert.Equal(0, Kept.club_id);
    }

    [Theory]
    [InlineData(Club)]
    [InlineData(ClubMember)]
    [InlineData(ClubRequest)]
    [InlineData(ClubGift)]
    public void No_page_of_a_club_opens_for_whoever_was_removed(Home.SubScene page)
    {
        EnterGuests();
        Send<ApiClubMemberReject.ResultData>(ApiClubMemberReject.method, new ApiClubMemberReject.SendData { user_id = Kept.uid });
        Open(page);
        Assert.Contains($"Guests {Kept.uid}", game_.Answer(0));
        game_.Arrive(Home.SubScene.Home);
    }

    /// <summary>What the reader has before his eyes stays there, also when others write meanwhile: pages count from the newest post.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(3)]
    public void The_wall_keeps_its_place_when_older_posts_come_in(int written)
    {
        Found(Id.CLUB_ENTRY_CONDITION.INVITATION);
        Write(50);
        Fetch();
        Open(Club);
        for (var pages = 2; pages <= 3; pages++)
        {
            var oldest = UserData.Club.BbsList!.Keys.Min();
            Write(written);
            Wall.ScrollPos = 1;
            host_.Step();
            var place = Place(oldest);
            host_.Wheel(1, Wall.Scroll.X, Wall.Scroll.Y);
            game_.Settle();
            Assert.Equal(place, Place(oldest), 1f);
            var posts = OwnClub.posts.Select(static post => post.data.id).ToArray();
            Assert.Equal(posts[^Math.Min(posts.Length, pages * 20)..], UserData.Club.BbsList.Keys.Order());
        }

        static float Place(long post) => Wall.ElmList.First(row => ((ClubBbsElement)row).Data.Id == post).AeElement!.Y;
    }

    /// <summary>The mark stands under the last post that was seen, and not where that one is muted.</summary>
    [Fact]
    public void New_posts_are_marked()
    {
        EnterGuests();
        Open(Club);
        Open(Menu);
        _ = game_.Ask(new ApiBbsMute(Data().user_id));
        Send<ApiBbsPost.ResultData>(ApiBbsPost.method, new ApiBbsPost.SendData { text = "Hello?" });
        Fetch();
        Assert.True(UserData.Club.IsCanRead);
        Open(Club);
        Assert.IsType<ClubBbsUnRead>(Wall.ElmList[^1]);
        Assert.False(IsMarked());
        Assert.True(IsMarked());

        bool IsMarked()
        {
            Open(Menu);
            Write(1);       // from another device
            Open(Club);
            return Wall.ElmList[^2] is ClubBbsUnRead;
        }
    }

    /// <summary>The wall begins anew, without the posts of whoever is muted, and with them once he is called back.</summary>
    [Fact]
    public void Whoever_is_muted_is_gone_from_the_wall()
    {
        EnterGuests();
        Write(30);
        Send<ApiBbsPost.ResultData>(ApiBbsPost.method, new ApiBbsPost.SendData { text = "Hello?" });
        Fetch();
        Open(Club);
        var guest = Data().user_id;
        var note = (ClubBbsNote)Wall.ElmList.Last(IsGuests);
        game_.Tap(note, "OtherChat", "Icon160");
        game_.Settle();
        host_.Tap(note.AeElement!.X - 540, Math.Max(-150, note.AeElement.Y));       // the middle of the menu
        game_.Settle();
        Write(5);
        game_.Answer(1);
        game_.Answer(0);
        game_.Settle();
        Assert.DoesNotContain(Wall.ElmList, IsGuests);
        Assert.Equal(20, UserData.Club.BbsList!.Count);     // one page, what was written meanwhile included
        game_.Tap("ClubTopButton", "MuteButton");
        game_.Settle();
        game_.TapEntry("ClubMuteList", 0);
        game_.Settle();
        game_.Answer(1);
        game_.Settle();
        game_.Tap("ClubMemberDialog2", "CancelButton");
        game_.Settle();
        Assert.Contains(Wall.ElmList, IsGuests);

        bool IsGuests(QxUtil.ElementBase row) => row is ClubBbsNote { Data: var post } && post.UserId == guest;
    }

    /// <summary>The list may be older than the last hour of what it shows.</summary>
    [Fact]
    public void A_gift_that_has_run_out_says_so()
    {
        EnterGuests();
        var guest = Data().user_id;
        Change(club => club.gifts.Add(new() { uid = 1, gift = game_.Server.Rules.Tables.Gift.Values.First().id, buyer = guest, name = "Guest", until = game_.Server.Now.AddHours(1) }));
        Open(ClubGift);
        Assert.True(UserData.Club.IsCanReceiveGift);
        game_.Pass(TimeSpan.FromHours(2));
        game_.Tap(Assert.Single(Entries("ClubGiftReceiveList")), "ItemSheet2", "RcvButton");
        game_.Settle();
        Assert.Equal(MasterData.TextSystem[Id.SYSTEM_TEXT.CLUB_GIFT_RECEIVE_ERROR_LIMIT_TEXT], game_.Answer(0));
        Fetch();
        Assert.False(UserData.Club.IsCanReceiveGift);
    }

    private static QxUtil.ElementBase Member(long uid)
        => Entries("ClubMemberList").Single(entry => ((ClubMemberElement)entry).Data.Id == uid);

    private static IEnumerable<QxUtil.ElementBase> Entries(string list) => QxUtil.ScrollList.Get<QxUtil.AeScrollView>(list, "CanvasFit").ElmList;

    private static QxUtil.AeScrollRoll Wall => QxUtil.ScrollList.Get<QxUtil.AeScrollRoll>("ClubBbsArea", "CanvasFit");

    private Server.Club OwnClub => Server.Club.Find(game_.Server.Store, Kept.club_id)!;

    /// <summary>The player's own words, from elsewhere.</summary>
    private void Write(int count) => Change(club =>
    {
        for (var i = 0; i < count; i++)
        {
            club.Add(game_.Server.Store, Kept, Api.BbsPostType.TEXT, $"{i}", 0, game_.Server.Now);
        }
    });

    private void Change(Action<Server.Club> change) => game_.Server.Store.Transact(() =>
    {
        change(OwnClub);
        return true;
    });

    private void Found(Id.CLUB_ENTRY_CONDITION condition)
    {
        Assert.True(game_.Ask(new ApiClubCreate($"Road {Kept.uid}", "", 1, (int)condition)).Result.club_id > 0);
        Fetch();
    }

    /// <summary>Joins a club of the guest's.</summary>
    private void EnterGuests()
    {
        Send<ApiClubCreate.ResultData>(ApiClubCreate.method, new ApiClubCreate.SendData { name = $"Guests {Kept.uid}", comment = "", policy = 1, condition = (int)Id.CLUB_ENTRY_CONDITION.FREE });
        _ = game_.Ask(new ApiClubEntry(Data().club!.id));
        Fetch();
    }

    private void Fetch() => game_.Await(static done => CallApi.ApiUserClubData(done));

    private ApiClubEntry.ResultData Enter() => Send<ApiClubEntry.ResultData>(ApiClubEntry.method, new ApiClubEntry.SendData { club_id = Kept.club_id });

    private ApiUserClubData.ResultData Data() => Send<ApiUserClubData.ResultData>(ApiUserClubData.method, new ApiUserClubData.SendData());

    private T Send<T>(string path, object send) => Task.Run(() => guest_.Send<T>(path, send)).GetAwaiter().GetResult();
}
