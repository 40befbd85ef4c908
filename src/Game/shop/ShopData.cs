/// <summary>A tab of the item shops with its line-up.</summary>
public sealed class ShopData(Network.Api.CommonResultShopTabData res) : HoldDataBase
{
    public MasterShopTab.Items Md { get; } = MasterData.ShopTab[res.id];

    public ShopItem[] Products { get; } = Array.ConvertAll(res.shop ?? [], static data => new ShopItem(data));

    /// <summary>When the line-up changes next, as the server writes it.</summary>
    public string? Next { get; } = res.next;

    public int Id => Md.id;

    /// <summary>Changes of the line-up bought so far.</summary>
    public int Reload { get; } = res.reload;

    /// <summary>Row that prices the next change.</summary>
    public int CostId { get; } = res.cost;
}
