using static Home.SubScene;

namespace Tour.Pages;

/// <summary>The street of those whom the player follows, the door at its end, and what others show of themselves.</summary>
internal sealed class FollowsPage : Page
{
    private const int FRIENDS = 5;

    public override string Name => "follows";

    public override void Run(Visit visit)
    {
        using var game = new Tests.LiveGame(visit.Host, visit.Content, visit.English);
        game.EnterHome(Menu);
        game.GrowUp(guided: true);
        game.Open(Follow);
        Shoot("nobody");
        var people = game.Server.Players.All().Where(static player => player.is_neighbour).Where(static (_, i) => i % FRIENDS == 0).ToList();        // from all hours of the day
        foreach (var friend in people.Take(FRIENDS))
        {
            _ = game.Ask(new Network.ApiUserFollow(friend.uid));
        }
        game.Await(static done => CallApi.ApiUserFollowList(done));
        game.Open(Menu);
        game.Open(Follow);
        game.Settle();
        game.TapEntry("FollowList", 1);
        Shoot("street");
        game.Tap("FollowListButton", "FollowCancelButton");
        Shoot("unfollow");
        game.Tap("FollowCancel", "NoButton");
        game.Settle();
        game.Tap("FollowListButton", "UserSearchButton");
        Shoot("door");
        game.Type("FollowSearch", "ScrollSpaceN", people[FRIENDS].public_id);
        game.Settle();
        game.Tap("FollowSearch", "SearchButton");
        Shoot("found");
        game.Tap("FollowSearch", "SupportButton");
        Shoot("cards-on-loan");
        game.Tap("SupportSetTitle", "BackButton");
        game.Settle();
        _ = new DialogProfile(Find(people[FRIENDS].public_id), null, true);
        Shoot("profile");
        game.Tap("OtherProf", "FollowButton");
        Shoot("follow");
        game.Tap("FollowDialog", "NoButton");
        game.Settle();
        for (var i = 0; !UserData.Follow.IsMax; i++)
        {
            var more = Find(people[i % FRIENDS].public_id);
            more.id = -1 - i;
            UserData.Follow.SetData(more);
        }
        game.Tap("OtherProf", "FollowButton");
        Shoot("full");
        game.Tap("FollowDialog", "FollowlistButton");
        Shoot("street-in-a-window");

        Network.Api.CommonOtherUserResultData Find(string number) => game.Ask(new Network.ApiUserSearch(number)).Result.user!;

        void Shoot(string picture) => visit.Shoot(game, picture);
    }
}
