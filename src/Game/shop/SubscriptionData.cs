/// <summary>A benefit that the player bought for some time.</summary>
public sealed class SubscriptionData(Network.Api.CommonSubscriptionResultData res) : HoldDataBase
{
    public int MdId => Md.id;

    public MasterSubscription.Items Md { get; } = MasterData.Subscription[res.subscription_id];

    public DateTime FinishAt { get; } = GameUtil.ToDateTime(res.finish_at);

    public int Day { get; } = res.day;

    public bool IsFinish => GameUtil.NowTime > FinishAt;
}
