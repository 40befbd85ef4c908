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
