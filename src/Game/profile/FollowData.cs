/// <summary>A player whom the player follows.</summary>
public sealed class FollowData(Network.Api.CommonOtherUserResultData res) : HoldDataBase
{
    public long UID => User.id;

    public Network.Api.CommonOtherUserResultData User { get; } = res;

    /// <summary>Since the last login, as of when the record came.</summary>
    public TimeSpan LoginSpan { get; } = GameUtil.NowTime - GameUtil.ToDateTime(res.login_at);
}
