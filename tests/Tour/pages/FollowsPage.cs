using static Home.SubScene;

namespace Tour.Pages;

/// <summary>The street of those whom the player follows, the door at its end, and what others show of themselves.</summary>
internal sealed class FollowsPage : GamePage
{
    private const int FRIENDS = 5;

    public override string Name => "follows";

    protected override void Play()
    {
        EnterGrown(guided: true);
        game_.Open(Follow);
        Shoot("nobody");
        var people = game_.Server.Players.All().Where(static player => player.is_neighbour).Where(static (_, i) => i % FRIENDS == 0).ToList();        // from all hours of the day
        foreach (var friend in people.Take(FRIENDS))
        {
            _ = game_.Ask(new Network.ApiUserFollow(friend.uid));
        }
        game_.Await(static done => CallApi.ApiUserFollowList(done));
        game_.Open(Menu);
        game_.Open(Follow);
        game_.Settle();
        game_.TapEntry("FollowList", 1);
        Shoot("street");
        Tap("FollowListButton", "FollowCancelButton", "unfollow");
        game_.Tap("FollowCancel", "NoButton");
        game_.Settle();
        Tap("FollowListButton", "UserSearchButton", "door");
        game_.Type("FollowSearch", "ScrollSpaceN", people[FRIENDS].public_id);
        game_.Settle();
        Tap("FollowSearch", "SearchButton", "found");
        Tap("FollowSearch", "SupportButton", "cards-on-loan");
        game_.Tap("SupportSetTitle", "BackButton");
        game_.Settle();
        _ = new DialogProfile(Find(people[FRIENDS].public_id), null, true);
        Shoot("profile");
        Tap("OtherProf", "FollowButton", "follow");
        game_.Tap("FollowDialog", "NoButton");
        game_.Settle();
        for (var i = 0; !UserData.Follow.IsMax; i++)
        {
            var more = Find(people[i % FRIENDS].public_id);
            more.id = -1 - i;
            UserData.Follow.SetData(more);
        }
        Tap("OtherProf", "FollowButton", "full");
        Tap("FollowDialog", "FollowlistButton", "street-in-a-window");

        Network.Api.CommonOtherUserResultData Find(string number) => game_.Ask(new Network.ApiUserSearch(number)).Result.user!;
    }
}
