/// <summary>Items that were used one by one, and of which the server has not heard yet.</summary>
public sealed class UsedItems
{
    private readonly Dictionary<int, int> counts_ = [];     // by item

    /// <param name="item">The stack, as it is held now: every answer of the server brings new ones.</param>
    /// <param name="count">At least one.</param>
    public void Use(ItemData item, int count = 1)
    {
        item.Reduce(count);
        counts_[item.ItemId] = counts_.GetValueOrDefault(item.ItemId) + count;
    }

    /// <summary>For the request that tells of them; then it begins anew.</summary>
    public Network.Api.CommonSendUseItemData[] Take()
    {
        var items = ExpPlan.ToSend(counts_);
        counts_.Clear();
        return items;
    }
}
