using static Home.SubScene;

namespace Tour.Pages;

/// <summary>The ways into a club: the notice board with every mark that a sign can bear, and the founding of one's own.</summary>
internal sealed class ClubSearchPage : Page
{
    public override string Name => "club-search";

    public override void Run(Visit visit)
    {
        using var game = new Tests.LiveGame(visit.Host, visit.Content, visit.English);
        game.EnterHome(Menu);
        game.GrowUp();
        game.Open(ClubSearch);
        Shoot("guide");
        game.CloseAll();
        Shoot("signs");
        game.Tap("ClubSearch", "ChangeButton2");
        Shoot("policies");
        game.Tap("ClubTopDialog2", "CancelButton");
        game.Settle();
        game.Tap("ClubSearch", "ChangeButton3");
        Shoot("conditions");
        game.Tap("ClubTopDialog1", "CancelButton");
        game.Settle();

        TapClub(Id.CLUB_ENTRY_CONDITION.FREE);
        Shoot("join");
        game.Answer(0);
        game.Settle();
        game.TapEntry("ClubSearchList", 0);
        Shoot("invited");
        game.Answer(0);
        game.Settle();
        TapClub(Id.CLUB_ENTRY_CONDITION.APPLICATION);
        game.Answer(1);
        game.Answer(0);
        Shoot("applied");
        game.Type("ClubSearch", "Input", visit.English ? "Nobody" : "だれもいない");
        game.Settle();
        game.Tap("ClubSearch", "SearchButton");
        Shoot("nothing-found");
        game.Type("ClubSearch", "Input", new string('\b', 10));
        game.Settle();
        game.Tap("ClubSearch", "SearchButton");
        game.Settle();

        game.Tap("ClubSearch", "CreateButton");
        game.Arrive(ClubCreate);
        Shoot("empty-board");
        game.Tap("ClubCreate", "ClubNameEditButton");
        game.Settle();
        game.Type("DialogInput1", "TextInput", visit.English ? "Hill Lanterns" : "石段で提灯をともす会");
        Shoot("name");
        game.Tap("DialogInput1", "Button2");
        game.Settle();
        game.Tap("ClubCreate", "CommentEditButton");
        game.Settle();
        game.Type("DialogInput3", "TextInput", visit.English ? "We climb, we rest, we have dumplings." : "のぼって、休んで、団子を食べます。だれでも歓迎、息切れも歓迎。急ぎません。");
        game.Tap("DialogInput3", "Button2");
        game.Settle();
        game.Tap("ClubCreate", "ConditionsEditButton");
        game.Settle();
        game.Tap("ClubTopDialog1", "SortApplication");
        Shoot("written-board");
        game.Tap("ClubCreate", "CreateButton");
        Shoot("found");
        game.Answer(1);
        Shoot("founded");
        game.Answer(0);
        game.Arrive(Home.SubScene.Home);
        game.Open(ClubRequest);
        Shoot("no-letters");
        game.Open(Menu);
        var guests = game.Server.Players.All().Where(static player => player is { is_neighbour: true, club_id: 0 }).Take(6).ToList();
        game.Server.Store.Transact(() =>
        {
            var club = Server.Club.Find(game.Server.Store, UserData.Club.BelongClubData!.id)!;
            guests.Take(3).ToList().ForEach(guest => club.applications.TryAdd(guest.uid, DateTime.Now));
            return club.invitations.Add(guests[3].uid);
        });
        guests.Skip(4).ToList().ForEach(guest => game.Ask(new Network.ApiUserFollow(guest.uid)));
        game.Open(ClubRequest);
        Shoot("letters");
        game.Tap("ClubRequest", "SearchButton");
        Shoot("whom-to-invite");
        game.TapEntry("ClubInvitationList", 0);
        Shoot("invite");
        game.Answer(1);
        Shoot("invitation-sent");
        game.Answer(0);
        game.Settle();

        void TapClub(Id.CLUB_ENTRY_CONDITION condition)
        {
            game.TapEntry("ClubSearchList", UserData.Club.ClubSearchs!.Values.ToList().FindIndex(club => club.condition == (int)condition && !UserData.Club.IsInvitationsClub(club.id)));
            game.Settle();
        }

        void Shoot(string picture) => visit.Shoot(game, picture);
    }
}
