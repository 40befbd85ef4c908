/// <summary>The player's inventory by stack. A used-up stack stays with quantity 0.</summary>
public sealed class ItemDataList : HoldDataListBase<ItemData, Network.Api.CommonItemResultData>
{
    /// <summary>The game's money, which is an item too; none before the server sent it.</summary>
    public ItemData? Credit { get; private set; }

    public override void SetData(Network.Api.CommonItemResultData? res)
    {
        if (res == null)
        {
            return;
        }
        var item = new ItemData(res);
        AddOw(res.uid, item);
        if (res.item_id == MasterData.Constants[Id.CONSTANTS.CREDIT_ITEM_ID])
        {
            Credit = item;
        }
    }

    /// <summary>Of the first stack of the item.</summary>
    public int GetQuantity(int item_id) => GetByMasterId(item_id)?.Quantity ?? 0;

    public ItemData? GetByMasterId(int iid)
    {
        foreach (var item in dic_.Values)
        {
            if (item.ItemId == iid)
            {
                return item;
            }
        }
        return null;
    }

    public bool CheckHave(int item_id)
    {
        foreach (var item in dic_.Values)
        {
            if (item.ItemId == item_id && item.Quantity > 0)
            {
                return true;
            }
        }
        return false;
    }

    /// <summary>One material of a growth step is held; an empty place (id 0 or below) asks for nothing.</summary>
    public bool IsEnough(int item_id, int quantity) => item_id <= 0 || GetQuantity(item_id) >= quantity;
}
