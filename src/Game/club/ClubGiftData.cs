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

public sealed class ClubGiftDataList : HoldDataListBase<ClubGiftData, Network.Api.CommonResultGiftData>
{
    /// <summary>Gifts that the player has taken, as the server counts them.</summary>
    public int GiftReceiveCount { get; private set; }

    public int GiftBuyCount { get; private set; }

    public override void SetData(Network.Api.CommonResultGiftData? res)
    {
        if (res != null)
        {
            AddOw(res.uid, new ClubGiftData(res));
        }
    }

    public void SetData(Network.Api.CommonResultGiftCountData? res)
    {
        if (res != null)
        {
            (GiftBuyCount, GiftReceiveCount) = (res.buy_count, res.receive_count);
        }
    }

    public void AddBuyCount(int count) => GiftBuyCount += count;
}
