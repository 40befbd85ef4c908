public sealed class ShopDataList : HoldDataListBase<ShopData, Network.Api.CommonResultShopTabData>
{
    public override void SetData(Network.Api.CommonResultShopTabData? res)
    {
        if (res != null)
        {
            AddOw(res.id, new ShopData(res));
        }
    }

    public ShopItem? GetShopItem(int shop_id)
        => dic_.Values.SelectMany(static tab => tab.Products).FirstOrDefault(item => item.ShopId == shop_id);
}
