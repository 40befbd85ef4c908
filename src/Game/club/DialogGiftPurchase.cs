using QxUtil;
using static AeId.ClubGiftDialog2;
using static Id.SYSTEM_TEXT;

/// <summary>How many of a gift? It shows what the player gets for it and what each of the others does, and buys nothing itself.</summary>
public sealed class DialogGiftPurchase : DialogNumber
{
    private static readonly int[] MINE = [Icon1, Icon2, Icon3];
    private static readonly int[] THEIRS = [Icon4, Icon5, Icon6];

    private readonly ShopItem data_;
    private readonly Action<int> on_end_;
    private readonly Qx.Atlas atlas_icon_;
    private readonly Qx.Atlas atlas_shop_;
    private readonly Qx.AePlayer[] ae_icon_rcv_;
    private readonly Qx.AePlayer[] ae_icon_dtb_;

    /// <param name="data">The line of the gift shop.</param>
    /// <param name="on_end">Gets the chosen number.</param>
    /// <param name="on_cancel">The player wants none.</param>
    public DialogGiftPurchase(ShopItem data, Action<int> on_end, Action? on_cancel)
        : base(new(SliderArea, MinusButton, PlusButton, MaxButton, TextBuyNum, CancelButton, BuyButton), null, on_cancel)
    {
        (data_, on_end_) = (data, on_end);
        atlas_ = Borrow(Id.Atlas.Club);
        atlas_icon_ = Borrow(Id.Atlas.Icon);
        atlas_shop_ = Borrow(Id.Atlas.Shop);
        ae_ = Part(Id.Ae.ClubGiftDialog2, atlas_, Loader.Atlas.LoadAsync(Id.Atlas.Com), atlas_shop_);
        ae_icon_rcv_ = Array.ConvertAll(MINE, _ => Part(Id.Ae.IconItem128, atlas_icon_));
        ae_icon_dtb_ = Array.ConvertAll(THEIRS, _ => Part(Id.Ae.IconItem128, atlas_icon_));
    }

    protected override int FrameLayer => FrmNaka;

    protected override int Max
        => data_.Md.price > 0 ? Math.Min(GetLeft(data_), GameUtil.GetCurrencyNum((Id.CURRENCY_TYPE)data_.Md.currency_type, false) / data_.Md.price) : 0;

    /// <summary>How many more the player may give.</summary>
    public static int GetLeft(ShopItem data)
    {
        var left = MasterData.Constants[Id.CONSTANTS.CLUB_GIFT_PURCHASE_MAX] - UserData.Club.GiftList!.GiftBuyCount;
        return data.IsCountLimit ? Math.Min(left, data.RemindCount) : left;
    }

    protected override void DispIn()
    {
        ae_[TextTitle].String = MasterData.TextSystem[CLUB_GIFT_BUY_TITLE];
        ae_[TextTitle1].String = MasterData.TextSystem[CLUB_GIFT_BUY_MY];
        ae_[TextTitle2].String = MasterData.TextSystem[CLUB_GIFT_BUY_OTHER];
        ae_[TextBuy].String = MasterData.TextSystem[COM_BUY_NUM];
        ae_[TextPossession].String = MasterData.TextSystem[COM_HAVE];
        ae_[TextConsumption].String = MasterData.TextSystem[COM_CONSUME_NUM];
        ae_[TextPossessionNum].String = GameUtil.GetCurrencyNum((Id.CURRENCY_TYPE)data_.Md.currency_type, true).ToComma();
        ae_[IconCoin1].Texture = ae_[IconCoin2].Texture = Money.Get(atlas_shop_, data_.Md.currency_type);
        base.DispIn();
    }

    protected override void ShowEffect()
    {
        var gift = data_.Md.item_id;
        ae_[TextConsumptionNum].String = (data_.Md.price * Count).ToComma();
        ae_[TextDistributionNum].String = GameUtil.Text(CLUB_GIFT_DISTRIBUTION_NUM, Count * MasterData.Gift[gift].distribution);
        ShowIcons(ae_icon_rcv_, MINE, [.. MasterData.GiftReceive.GetByGiftId(gift).Select(row => (row.item_type_id, row.item_id, row.quantity * Count))]);
        ShowIcons(ae_icon_dtb_, THEIRS,
        [
            .. MasterData.GiftDistribution.GetByGiftId(gift)
                .Select(static row => (row.item_type_id, row.item_id, MasterData.GiftDistributionQuantity.GetByGiftDistributionId(row.id, UserData.Club.Level)?.quantity ?? 0)),
        ]);
    }

    protected override void Decide()
    {
        Sound.Se.Play(MasterData.Gift[data_.Md.item_id].type == (int)Id.GIFT_TYPE.COIN ? Id.Se.SE_002_Decision : Id.Se.SE_004_Tap);
        on_end_(Count);
        Close(false);
    }

    private void ShowIcons(Qx.AePlayer[] icons, int[] layers, (int Type, int Id, int Quantity)[] things)
    {
        for (var i = 0; i < icons.Length; i++)
        {
            ae_[layers[i]].AePlayer = icons[i];
            if (i < things.Length)
            {
                icons[i].Play();
                IconUtil.SetRewardIcon(icons[i], atlas_icon_, things[i].Type, things[i].Id, things[i].Quantity);
            }
            else
            {
                icons[i].Stop();
            }
        }
    }
}
