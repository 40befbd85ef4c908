using QxUtil;
using static AeId.ItemSheet1;

/// <summary>A box that the player could give to the club. Its lid is on when no more can be given.</summary>
public sealed class ClubGiftPurchaseElement(ShopItem data) : ElementBase
{
    private const int SHOP = 2;     // the atlas with the money, among those of the cell

    public ShopItem Data => data;

    public override bool Tap => Ready && Ae[FrmNaka].Tap;

    public override int MdId => data.ShopId;

    public override void Apply(AeScrollElement ae_elm)
    {
        base.Apply(ae_elm);
        var is_locked = DialogGiftPurchase.GetLeft(data) < 1;
        Ae[ItemLock].Visible = Ae[TextExplanation].Visible = is_locked;
        Ae[TextExplanation].String = MasterData.TextSystem[Id.SYSTEM_TEXT.CLUB_GIFT_BUY_LOCK];
        Ae[TextItemName].String = data.Md.name;
        Ae[TextNum].String = MasterData.Gift[data.Md.item_id].distribution.ToComma();
        Ae[TextPrice].String = data.Md.price.ToComma();
        Ae[IconPrice].Texture = Money.Get(ae_elm.Atlas![SHOP], data.Md.currency_type);
        var icon = ae_elm.ChildAe![0];
        Ae[Icon192].AePlayer = icon;
        Ae[Icon192].Visible = !is_locked;
        icon.Play();
        IconUtil.SetRewardIcon(icon, ae_elm.ChildAtlas![0], data.Md.item_type_id, data.Md.item_id, data.Md.quantity);
    }
}
