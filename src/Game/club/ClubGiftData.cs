/// <summary>A gift that a member bought for the whole club.</summary>
public sealed class ClubGiftData(Network.Api.CommonResultGiftData res) : HoldDataBase
{
    public int ReceiveCount = res.receive_count;

    public long UID { get; } = res.uid;

    public int GiftId { get; } = res.gift_id;

    public long UserId { get; } = res.user_id;

    public string UserName { get; } = res.user_name ?? "";

    public DateTime ReceiveLimitAt { get; } = GameUtil.ToDateTime(res.receive_limit_at);

    public bool IsReceived { get; private set; } = res.is_received;

    public void Receive() => IsReceived = true;
}
