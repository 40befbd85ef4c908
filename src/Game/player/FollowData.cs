/// <summary>A player whom the player follows.</summary>
public sealed class FollowData(Network.Api.CommonOtherUserResultData res) : HoldDataBase
{
    public long UID => User.id;

    public Network.Api.CommonOtherUserResultData User { get; } = res;

    /// <summary>Since the last login, as of when the record came.</summary>
    public TimeSpan LoginSpan { get; } = GameUtil.NowTime - GameUtil.ToDateTime(res.login_at);
}

public sealed class FollowDataList : HoldDataListBase<FollowData, Network.Api.CommonOtherUserResultData>
{
    /// <summary>The whole list came from the server in this run.</summary>
    public bool IsRecv { get; set; }

    public bool IsMax => Count == UserData.Player.FollowMax;

    public override void SetData(Network.Api.CommonOtherUserResultData? res)
    {
        if (res != null)
        {
            AddOw(res.id, new FollowData(res));
        }
    }
}
