using static Home.SubScene;

namespace Tests.Hub;

/// <summary>From a number that somebody has told to a house in the player's street, and out of it again.</summary>
[Collection("Host")]
public sealed class FollowRoadTests() : RoadTest(Menu)
{
    [Fact]
    public void Whoever_is_found_by_number_is_followed_until_let_go()
    {
        Open(Follow);
        game_.Tap("FollowListButton", "FollowCancelButton");        // nobody is chosen: nothing to let go
        game_.Settle();
        Assert.False(Popup.System.Active);
        game_.Tap("FollowListButton", "UserSearchButton");
        game_.Settle();
        Search("000000000");
        Assert.Empty(UserData.Follow.Values);

        var neighbour = game_.Server.Players.All().First(static player => player.is_neighbour);
        Search(neighbour.public_id);
        game_.Tap("FollowSearch", "FollowButton");
        game_.Answer(0);
        game_.Settle();
        Assert.Equal(neighbour.uid, Assert.Single(UserData.Follow.Values).UID);
        Assert.Equal([neighbour.uid], Kept.follows);

        game_.Tap("FollowSearchButton", "FollowlistButton");
        game_.Settle();
        game_.TapEntry("FollowList", 0);
        game_.Settle();
        game_.Tap("FollowListButton", "FollowCancelButton");
        game_.Settle();
        game_.Tap("FollowCancel", "NoButton");
        game_.Settle();
        Assert.Single(Kept.follows);
        game_.Tap("FollowListButton", "FollowCancelButton");
        game_.Settle();
        game_.Tap("FollowCancel", "YesButton");
        game_.Settle();
        Assert.Empty(UserData.Follow.Values);
        Assert.Empty(Kept.follows);
    }

    private void Search(string number)
    {
        game_.Type("FollowSearch", "ScrollSpaceN", new string('\b', 10) + number);
        game_.Settle();
        game_.Tap("FollowSearch", "SearchButton");
        game_.Settle();
    }
}
