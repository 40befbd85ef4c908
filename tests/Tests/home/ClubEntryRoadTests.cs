using static Home.SubScene;
using static Id.CLUB_ENTRY_CONDITION;

namespace Tests.Hub;

/// <summary>From the notice board into a club, by each of its doors, and to a club of one's own.</summary>
[Collection("Host")]
public sealed class ClubEntryRoadTests() : RoadTest(Menu)
{
    private static Network.Api.CommonClubResultData[] Signs => [.. UserData.Club.ClubSearchs!.Values];

    [Fact]
    public void Whoever_finds_an_open_door_is_in()
    {
        Visit(ClubSearch);
        var club = Signs.First(static club => club.condition == (int)FREE);
        game_.Type("ClubSearch", "Input", club.name!);
        game_.Settle();
        game_.Tap("ClubSearch", "SearchButton");
        game_.Settle();
        Assert.Equal(club.id, Assert.Single(Signs).id);

        game_.TapEntry("ClubSearchList", 0);
        game_.Answer(0);
        Assert.Equal(0, Kept.club_id);
        game_.Settle();
        game_.TapEntry("ClubSearchList", 0);
        game_.Answer(1);
        game_.Answer(0);
        game_.Arrive(Home.SubScene.Home);
        Assert.Equal(club.id, Kept.club_id);
        Assert.Equal((true, Id.CLUB_POSITION.MEMBER), (UserData.Club.MemberList!.ContainsKey(Kept.uid), (Id.CLUB_POSITION)UserData.Club.Position));
    }

    /// <summary>One letter at a time, and it can be taken back. The answer comes while the player is elsewhere.</summary>
    [Fact]
    public void An_application_is_withdrawn_sent_again_and_answered()
    {
        Visit(ClubSearch);
        var club = Signs.First(static club => club.condition == (int)APPLICATION && !UserData.Club.IsInvitationsClub(club.id));
        Tap(club);
        game_.Answer(1);
        game_.Answer(0);
        game_.Settle();
        Tap(Signs.First(static club => club.condition == (int)FREE));
        Assert.Equal(MasterData.TextSystem[Id.SYSTEM_TEXT.CLUB_APPLICATION_ALREADY_OTHER_TEXT], game_.Answer(0));
        game_.Settle();
        Tap(club);
        game_.Answer(1);
        game_.Answer(0);
        game_.Settle();
        Assert.Equal((false, 0), (Find(club.id).applications.ContainsKey(Kept.uid), UserData.Club.ClubApplications!.Count));

        Open(ClubCreate);       // it shows the same signs, and sends letters without a question
        game_.TapEntry("ClubCreateList", Array.IndexOf(Signs, club));
        game_.Settle();
        Assert.True(Find(club.id).applications.ContainsKey(Kept.uid));
        Change(club.id, found => found.applications[Kept.uid] = DateTime.MinValue);        // long ago
        Fetch();
        Assert.Equal((club.id, club.id), (Kept.club_id, UserData.Club.BelongClubData?.id));
    }

    [Theory]
    [InlineData(1, false)]
    [InlineData(2, true)]
    public void An_invitation_is_declined_or_accepted(int button, bool joins)
    {
        var club = 0L;
        game_.Server.Store.Transact(() =>
        {
            var found = Server.Club.All(game_.Server.Store).First(static club => club.info.condition == (int)APPLICATION);
            found.invitations.Add(Kept.uid);
            club = found.info.id;
            return true;
        });
        Fetch();
        Visit(ClubSearch);
        Tap(Signs.First(sign => sign.id == club));
        game_.Answer(button);
        game_.Answer(0);
        game_.Settle();
        Assert.Equal((joins ? club : 0, false), (Kept.club_id, Find(club).invitations.Contains(Kept.uid)));
        Assert.Equal((joins, false), (UserData.Club.Belong, !joins && UserData.Club.IsInvitationsClub(club)));
    }

    [Fact]
    public void A_club_is_founded_once_its_name_is_free()
    {
        Visit(ClubSearch);
        var taken = Signs[0].name!;
        game_.Tap("ClubSearch", "CreateButton");
        game_.Arrive(ClubCreate);
        game_.Settle();
        game_.Tap("ClubCreate", "CreateButton");
        Assert.Equal(MasterData.TextSystem[Id.SYSTEM_TEXT.CLUB_NAME_EMPTY_TEXT], game_.Answer(0));
        Write("ClubNameEditButton", "DialogInput1", taken);
        game_.Tap("ClubCreate", "CreateButton");
        game_.Answer(1);
        Assert.Equal(MasterData.TextSystem[Id.SYSTEM_TEXT.CLUB_CREATE_DOUBLE_TEXT], game_.Answer(0));
        game_.Settle();
        Write("ClubNameEditButton", "DialogInput1", "\b\b\b\b\b\b\b\b\b\b\b\b\b\b\b{0}の会");
        Write("CommentEditButton", "DialogInput3", "だれでもどうぞ");
        game_.Tap("ClubCreate", "ConditionsEditButton");
        game_.Settle();
        game_.Tap("ClubTopDialog1", "SortApplication");
        game_.Settle();
        game_.Tap("ClubCreate", "PolicyEditButton");
        game_.Settle();
        game_.TapEntry("ClubPolicyList", 2);
        game_.Settle();
        game_.Tap("ClubCreate", "CreateButton");
        game_.Answer(1);
        Assert.Contains("{0}の会", game_.Answer(0));
        game_.Arrive(Home.SubScene.Home);
        var club = Find(Kept.club_id).info;
        Assert.Equal(("{0}の会", "だれでもどうぞ", 3, (int)APPLICATION), (club.name, club.comment, club.policy, club.condition));
        Assert.Equal((club.name, true), (UserData.Club.BelongClubData?.name, UserData.Club.IsEditEnable));
    }

    private Server.Club Find(long id) => Server.Club.Find(game_.Server.Store, id)!;

    private void Change(long id, Action<Server.Club> change) => game_.Server.Store.Transact(() =>
    {
        change(Find(id));
        return true;
    });

    /// <summary>As after a battle.</summary>
    private void Fetch() => game_.Await(static done => CallApi.ApiUserClubData(done));

    private void Visit(Home.SubScene screen)
    {
        Open(screen);
        game_.CloseAll();       // the guide
    }

    private void Tap(Network.Api.CommonClubResultData club)
    {
        game_.TapEntry("ClubSearchList", Array.FindIndex(Signs, sign => sign.id == club.id));
        game_.Settle();
    }

    private void Write(string button, string dialog, string text)
    {
        game_.Tap("ClubCreate", button);
        game_.Settle();
        game_.Type(dialog, "TextInput", text);
        game_.Tap(dialog, "Button2");
        game_.Settle();
    }
}
