namespace Network;

public sealed class ApiUserFollowList()
    : Api<ApiUserFollowList.ResultData>(method, Pack(new SendData()))
{
    public const string method = "follow/get_list";

    public sealed class SendData;

    public sealed class ResultData : ResultBodyBase
    {
        public CommonOtherUserResultData[]? follows;
    }
}

public sealed class ApiUserSearch(string inquiry_id)
    : Api<ApiUserSearch.ResultData>(method, Pack(new SendData { inquiry_id = inquiry_id }))
{
    public const string method = "follow/search";

    public sealed class SendData
    {
        public string? inquiry_id;
    }

    public sealed class ResultData : ResultBodyBase
    {
        public bool success;
        public CommonOtherUserResultData? user;
    }
}

public sealed class ApiUserFollow(long follow_user_id)
    : Api<ApiUserFollow.ResultData>(method, Pack(new SendData { follow_user_id = follow_user_id }), tolerant: true)
{
    public const string method = "follow/follow";

    public sealed class SendData
    {
        public long follow_user_id;
    }

    public sealed class ResultData : ResultBodyBase;
}

public sealed class ApiUserUnfollow(long[] follow_user_ids)
    : Api<ApiUserUnfollow.ResultData>(method, Pack(new SendData { follow_user_ids = follow_user_ids }), tolerant: true)
{
    public const string method = "follow/unfollow";

    public sealed class SendData
    {
        public long[]? follow_user_ids;
    }

    public sealed class ResultData : ResultBodyBase;
}
