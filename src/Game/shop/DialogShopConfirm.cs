using QxUtil;
using static AeId.ShopDialog;

/// <summary>How many units of a ware? No more than its limit and the player's purse allow. It buys nothing itself.</summary>
public sealed class DialogShopConfirm : DialogNumber
{
    private readonly ShopItem data_;
    private readonly Qx.Atlas atlas_icon_;
    private readonly Qx.AePlayer ae_item_icon_;

    /// <param name="data">The ware.</param>
    /// <param name="on_end">The player wants <see cref="BuyNum"/> units.</param>
    /// <param name="no_no">The player wants none.</param>
    public DialogShopConfirm(ShopItem data, Action? on_end, Action? no_no)
        : base(new(SliderArea, MinusButton, PlusButton, MaxButton, TextPurchaseNum, CancelButton, BuyButton), on_end, no_no)
    {
        data_ = data;
        atlas_ = Borrow(Id.Atlas.Shop);
        atlas_icon_ = Borrow(Id.Atlas.Icon);
        ae_ = Part(Id.Ae.ShopDialog);
        ae_item_icon_ = Part(Id.Ae.IconItem160, atlas_icon_);
    }

    public int BuyNum => Count;

    protected override int Max
    {
        get
        {
            var max = MasterData.Constants[Id.CONSTANTS.ITEM_DISP_MAX];
            max = data_.Md.price > 0 ? Math.Min(max, GameUtil.GetCurrencyNum(Currency, false) / data_.Md.price) : max;
            return data_.IsCountLimit ? Math.Min(max, data_.RemindCount) : max;
        }
    }

    private Id.CURRENCY_TYPE Currency => (Id.CURRENCY_TYPE)data_.Md.currency_type;

    private Id.ITEM_TYPES ItemType => (Id.ITEM_TYPES)data_.Md.item_type_id;

    protected override void DispIn()
    {
        base.DispIn();
        ae_[ItemExplanation].AePlayer = ae_item_icon_;
        ae_item_icon_.Play();
        IconUtil.SetRewardIcon(ae_item_icon_, atlas_icon_, data_.Md.item_type_id, data_.Md.item_id, data_.Md.quantity);
        ae_[TextName].String = GameUtil.GetItemTypeName(ItemType, data_.Md.item_id);
        ae_[TextHeld].String = GameUtil.GetItemTypeQuantity(ItemType, data_.Md.item_id).ToComma();
        ae_[MarkHeld].Visible = ae_[TextHeld].Visible = GameUtil.HasQuantity(ItemType);
        var about = GameUtil.GetItemTypeText(ItemType, data_.Md.item_id);
        ae_[TextAbout].String = about;
        ae_[MarkAbout].Visible = about != "";       // cards, seals and titles have none
        ae_[TextTitle].String = MasterData.TextSystem[Id.SYSTEM_TEXT.SHOP_CONFIRM_CAPTION];
        ae_[TextPurchaseNumTilte].String = MasterData.TextSystem[Id.SYSTEM_TEXT.COM_EXCHANGE_NUM];
        ae_[TextPossession].String = MasterData.TextSystem[Id.SYSTEM_TEXT.COM_HAVE];
        ae_[TextPossessionNum].String = GameUtil.GetCurrencyNum(Currency, true).ToComma();
        ae_[TextCost].String = MasterData.TextSystem[Id.SYSTEM_TEXT.COM_CONSUME_NUM];
        ae_[IconCoin1].Texture = ae_[IconCoin2].Texture = Money.Get(atlas_, data_.Md.currency_type);
    }

    protected override void ShowEffect()
    {
        ae_[TextCostNum].String = (data_.Md.price * Count).ToComma();
        ae_[BuyButtonHold].Visible = !data_.IsEnough(Count);
    }

    protected override void Decide()
    {
        var is_enough = data_.IsEnough(Count);
        Sound.Se.Play(is_enough ? Id.Se.SE_002_Decision : Id.Se.SE_003_Cancel);
        if (is_enough)
        {
            Close(false);
        }
    }
}
