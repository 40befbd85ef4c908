using Network;

namespace Server;

public static class FollowController
{
    public static void Register(Endpoints endpoints)
    {
        endpoints.On<ApiUserFollowList.SendData, ApiUserFollowList.ResultData>(ApiUserFollowList.method,
            static (call, _) => new() { follows = Profiles.Of(call, call.Account.follows) });
        endpoints.On<ApiUserSearch.SendData, ApiUserSearch.ResultData>(ApiUserSearch.method, static (call, send) =>
            call.Account.public_id != send.inquiry_id && call.Players.FindByPublicId(send.inquiry_id ?? "") is { } player
                ? new() { success = true, user = Profiles.Of(call, player) }
                : new());
        endpoints.On<ApiUserFollow.SendData, ApiUserFollow.ResultData>(ApiUserFollow.method, Follow);
        endpoints.On<ApiUserUnfollow.SendData, ApiUserUnfollow.ResultData>(ApiUserUnfollow.method, static (call, send) =>
        {
            call.Account.follows.ExceptWith(send.follow_user_ids ?? []);
            return new();
        });
    }

    private static ApiUserFollow.ResultData Follow(Call call, ApiUserFollow.SendData send)
    {
        var account = call.Account;
        if (send.follow_user_id == account.uid || call.Player(send.follow_user_id) == null)
        {
            throw new Forgery("PLAYER");
        }
        account.follows.Add(send.follow_user_id);
        account.deeds.Add(Id.FLAGS.TUTORIAL_MISSION_FOLLOW);
        return account.follows.Count <= call.Tables.ExpPlayer[account.level].follow_max ? new() : throw new Forgery("FOLLOW_MAX");
    }
}
