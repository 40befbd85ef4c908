using static Home.SubScene;

namespace Tour.Pages;

/// <summary>The ways into a club: the notice board with every mark that a sign can bear, and the founding of one's own.</summary>
internal sealed class ClubSearchPage : GamePage
{
    public override string Name => "club-search";

    protected override void Play()
    {
        EnterGrown();
        game_.Open(ClubSearch);
        Shoot("guide");
        game_.CloseAll();
        Shoot("signs");
        Tap("ClubSearch", "ChangeButton2", "policies");
        game_.Tap("ClubTopDialog2", "CancelButton");
        game_.Settle();
        Tap("ClubSearch", "ChangeButton3", "conditions");
        game_.Tap("ClubTopDialog1", "CancelButton");
        game_.Settle();

        TapClub(Id.CLUB_ENTRY_CONDITION.FREE);
        Shoot("join");
        game_.Answer(0);
        game_.Settle();
        game_.TapEntry("ClubSearchList", 0);
        Shoot("invited");
        game_.Answer(0);
        game_.Settle();
        TapClub(Id.CLUB_ENTRY_CONDITION.APPLICATION);
        game_.Answer(1);
        game_.Answer(0);
        Shoot("applied");
        game_.Type("ClubSearch", "Input", visit_.English ? "Nobody" : "だれもいない");
        game_.Settle();
        Tap("ClubSearch", "SearchButton", "nothing-found");
        game_.Type("ClubSearch", "Input", new string('\b', 10));
        game_.Settle();
        game_.Tap("ClubSearch", "SearchButton");
        game_.Settle();

        game_.Tap("ClubSearch", "CreateButton");
        game_.Arrive(ClubCreate);
        Shoot("empty-board");
        game_.Tap("ClubCreate", "ClubNameEditButton");
        game_.Settle();
        game_.Type("DialogInput1", "TextInput", visit_.English ? "Hill Lanterns" : "石段で提灯をともす会");
        Shoot("name");
        game_.Tap("DialogInput1", "Button2");
        game_.Settle();
        game_.Tap("ClubCreate", "CommentEditButton");
        game_.Settle();
        game_.Type("DialogInput3", "TextInput", visit_.English ? "We climb, we rest, we have dumplings." : "のぼって、休んで、団子を食べます。だれでも歓迎、息切れも歓迎。急ぎません。");
        game_.Tap("DialogInput3", "Button2");
        game_.Settle();
        game_.Tap("ClubCreate", "ConditionsEditButton");
        game_.Settle();
        Tap("ClubTopDialog1", "SortApplication", "written-board");
        Tap("ClubCreate", "CreateButton", "found");
        game_.Answer(1);
        Shoot("founded");
        game_.Answer(0);
        game_.Arrive(Home.SubScene.Home);
        game_.Open(ClubRequest);
        Shoot("no-letters");
        game_.Open(Menu);
        var guests = game_.Server.Players.All().Where(static player => player is { is_neighbour: true, club_id: 0 }).Take(6).ToList();
        game_.Server.Store.Transact(() =>
        {
            var club = Server.Club.Find(game_.Server.Store, UserData.Club.BelongClubData!.id)!;
            guests.Take(3).ToList().ForEach(guest => club.applications.TryAdd(guest.uid, DateTime.Now));
            return club.invitations.Add(guests[3].uid);
        });
        guests.Skip(4).ToList().ForEach(guest => game_.Ask(new Network.ApiUserFollow(guest.uid)));
        game_.Open(ClubRequest);
        Shoot("letters");
        Tap("ClubRequest", "SearchButton", "whom-to-invite");
        game_.TapEntry("ClubInvitationList", 0);
        Shoot("invite");
        game_.Answer(1);
        Shoot("invitation-sent");
        game_.Answer(0);
        game_.Settle();

        void TapClub(Id.CLUB_ENTRY_CONDITION condition)
        {
            game_.TapEntry("ClubSearchList", UserData.Club.ClubSearchs!.Values.ToList().FindIndex(club => club.condition == (int)condition && !UserData.Club.IsInvitationsClub(club.id)));
            game_.Settle();
        }
    }
}
