using QxUtil;
using static Home.SubScene;

namespace Tests.Hub;

/// <summary>At the door of one's own club: who comes in, who doesn't, and what stands on the sign.</summary>
[Collection("Host")]
public sealed class ClubRequestRoadTests() : RoadTest(Menu)
{
    private static ClubRequestElement[] Letters => [.. ScrollList.Get<AeScrollView>("ClubRequestList", "CanvasFit").ElmList.Cast<ClubRequestElement>()];

    [Fact]
    public void Letters_are_answered_and_the_sign_is_repainted()
    {
        var club = Found(seats: 2);
        long[] guests = [.. game_.Server.Players.All().Where(static player => player is { is_neighbour: true, club_id: 0 }).Take(3).Select(static player => player.uid)];
        Change(club, found =>
        {
            found.applications = guests.ToDictionary(static uid => uid, static _ => DateTime.Now);
            found.invitations.Add(Kept.uid + 1000);     // somebody who has left the game
        });
        Open(ClubRequest);
        Assert.Equal(guests, Letters.Select(static letter => letter.Data.id));

        Press(0, "RejectButton");
        game_.Answer(1);
        game_.Answer(0);
        game_.Settle();
        Press(0, "ApprovalButton");
        game_.Answer(1);
        game_.Answer(0);
        game_.Settle();
        Press(0, "ApprovalButton");
        Assert.Equal(MasterData.TextSystem[Id.SYSTEM_TEXT.CLUB_USER_APPLICATION_MEMBER_MAX_TEXT], game_.Answer(0));
        game_.Settle();
        Assert.Equal([Kept.uid, guests[1]], Find(club).members.Select(static member => member.uid));
        Assert.Equal([guests[2]], Find(club).applications.Keys);
        Assert.Equal((2, true), (UserData.Club.BelongClubData!.member_count, UserData.Club.MemberList!.ContainsKey(guests[1])));

        Write("CommentEditButton", "DialogInput3", "急がば回れ");
        Write("ClubNameEditButton", "DialogInput1", new string('\b', 15) + "まわり道");
        game_.Tap("ClubRequest", "ConditionsEditButton");
        game_.Settle();
        game_.Tap("ClubTopDialog1", "SortFree");
        game_.Settle();
        Assert.Equal(("まわり道", "急がば回れ", (int)Id.CLUB_ENTRY_CONDITION.FREE), (Find(club).info.name, Find(club).info.comment, Find(club).info.condition));
        Assert.Equal("まわり道", UserData.Club.BelongClubData.name);
    }

    [Fact]
    public void Whoever_was_invited_comes_in()
    {
        var club = Found(seats: 20);
        Open(ClubRequest);
        game_.Tap("ClubRequest", "SearchButton");
        game_.Settle();
        game_.TapEntry("ClubInvitationList", 0);
        game_.Answer(1);
        game_.Answer(0);
        game_.Settle();
        var guest = Assert.Single(Find(club).invitations);
        Assert.Equal((guest, true), (Assert.Single(Letters).Data.id, Letters[0].IsInvitation));

        game_.Pass(TimeSpan.FromMinutes(5));
        Open(Menu);
        Open(ClubMember);
        Assert.True(UserData.Club.MemberList!.ContainsKey(guest));
        Assert.Equal(Network.Api.BbsPostType.TEXT, Find(club).posts.Last(post => post.data.user_id == guest).data.type);       // and says hello, whatever others do afterwards
    }

    /// <summary>The leader has given the club away while the player stood at its door.</summary>
    [Fact]
    public void Whoever_has_lost_the_position_learns_so()
    {
        var club = Found(seats: 20);
        var guest = game_.Server.Players.All().First(static player => player is { is_neighbour: true, club_id: 0 }).uid;
        Change(club, found => found.applications.Add(guest, DateTime.Now));
        Open(ClubRequest);
        Change(club, static found => found.members[0].position = (int)Id.CLUB_POSITION.MEMBER);
        Press(0, "ApprovalButton");
        game_.Answer(1);
        game_.Answer(1);       // not once more
        game_.Settle();
        Assert.Equal((false, true, 0), (UserData.Club.IsEditEnable, Find(club).applications.ContainsKey(guest), Letters.Length));
        game_.Tap("ClubRequest", "CommentEditButton");
        game_.Settle();
        Assert.False(Popup.System.Active);
    }

    private long Found(int seats)
    {
        var club = game_.Ask(new Network.ApiClubCreate($"会{Kept.uid}", "", 1, (int)Id.CLUB_ENTRY_CONDITION.APPLICATION)).Result.club_id;
        Change(club, found => found.info.member_max = seats);
        game_.Await(static done => CallApi.ApiUserClubData(done));
        return club;
    }

    private Server.Club Find(long id) => Server.Club.Find(game_.Server.Store, id)!;

    private void Change(long id, Action<Server.Club> change) => game_.Server.Store.Transact(() =>
    {
        change(Find(id));
        return true;
    });

    private void Press(int letter, string button)
    {
        var cell = Letters[letter].AeElement!;
        var (x, y) = TestHost.Find("UserSheet1", button);
        host_.Tap(cell.X + x, cell.Y + y);
        game_.Settle();
    }

    private void Write(string pen, string dialog, string text)
    {
        game_.Tap("ClubRequest", pen);
        game_.Settle();
        game_.Type(dialog, "TextInput", text);
        game_.Tap(dialog, "Button2");
        game_.Settle();
    }
}
