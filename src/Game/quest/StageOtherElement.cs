using QxUtil;
using Cell = AeId.DialogShopSheet;

/// <summary>A page of the shop as the place where an item can be had.</summary>
public sealed class StageOtherElement(int tab_id) : ElementBase
{
    public Home.SubScene Sub => Home.SubScene.Shop;

    public string Name { get; } = MasterData.ShopTab[tab_id].name;

    public int TabId => tab_id;

    public override bool Tap => Ready && Ae[Cell.ListSheet].Tap;

    public override void Apply(AeScrollElement ae_elm)
    {
        base.Apply(ae_elm);
        IconUtil.Hide(Ae, Cell.ListLock, Cell.ListStar1, Cell.ListStar2, Cell.ListStar3, Cell.TextStamina, Cell.TextPower, Cell.MarkPower);
        Ae[Cell.Icon128].AePlayer = null;
        Ae[Cell.textStageName].String = Name;
        Ae[Cell.ListShop].Visible = Ae[Cell.MarkShop].Visible = true;
    }
}
