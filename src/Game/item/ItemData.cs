/// <summary>A stack of one item.</summary>
public sealed class ItemData : HoldDataBase
{
    public ItemData(Network.Api.CommonItemResultData res) => SetData(res);

    public ItemData(ItemData mat)
        : this(mat.UID, mat.ItemId, mat.Quantity) => IsNew = mat.IsNew;

    public ItemData(long uid, int item_id, int qty) => (UID, ItemId, Quantity) = (uid, item_id, qty);

    public long UID { get; private set; }

    public int ItemId { get; private set; }

    public int Quantity { get; private set; }

    public bool IsNew { get; set; }

    public int DispQuantity => Math.Min(Quantity, MasterData.Constants[Id.CONSTANTS.ITEM_DISP_MAX]);

    public MasterItems.Items Md => MasterData.Items[ItemId];

    public void SetData(Network.Api.CommonItemResultData res)
        => (UID, ItemId, Quantity, IsNew) = (res.uid, res.item_id, res.quantity, res.is_new);

    public void Add(int add)
    {
        var sum = (long)Quantity + add;
        Quantity = sum is < int.MinValue or > int.MaxValue ? int.MaxValue : (int)sum;
    }

    public void Reduce(int reduce) => Quantity -= reduce;
}
