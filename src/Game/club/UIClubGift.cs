using QxUtil;
using static AeId.ClubGift;
using static Id.SYSTEM_TEXT;
using Counter = AeId.ClubGiftText;

/// <summary>Ayame has brought lacquer boxes: what members gave to each other, and what the player could give.</summary>
public sealed class UIClubGift : UITitled
{
    private static readonly ToggleButton[] TABS =
        [new(SortGiftPurchase, (int)eTab.Purchase, nameof(AtlasId.Club.SortGiftPurchase)), new(SortGiftReceipt, (int)eTab.Receive, nameof(AtlasId.Club.SortGiftReceipt))];

    private ShopKeeper host_ = null!;
    private Qx.Atlas atlas_icon_ = null!;
    private Qx.Atlas atlas_shop_ = null!;
    private Qx.AePlayer ae_text_ = null!;
    private AeScrollView scroll_purchase_ = null!;
    private AeScrollView scroll_receive_ = null!;
    private eTab tab_;

    private enum eTab
    {
        Receive,
        Purchase,
    }

    private static ClubGiftDataList Gifts => UserData.Club.GiftList!;

    public override void Load()
    {
        base.Load();
        atlas_ = Borrow(Id.Atlas.Club);
        atlas_icon_ = Borrow(Id.Atlas.Icon);
        atlas_shop_ = Borrow(Id.Atlas.Shop);
        host_ = Own(new ShopKeeper(POSE.GIVES, Id.Prefab.Spine_Adv_c09_001));
        ae_ = Part(Id.Ae.ClubGift);
        ae_title_ = TitlePart(Id.Ae.ClubGiftTitle, AeId.ClubGiftTitle.BackButton);
        ae_text_ = BarPart(Id.Ae.ClubGiftText);
        scroll_purchase_ = List<AeScrollView>("ClubGiftPurchaseList");
        scroll_receive_ = List<AeScrollView>("ClubGiftReceiveList");
    }

    public override void Init()
    {
        ae_[TextExplanation].String = MasterData.TextSystem[CLUB_GIFT_CAUTION].Replace("\n", SaveLoad.IsJapanese ? "" : " ");
        scroll_purchase_.Init(
            ae_, PurchaseScrollArea, PurchaseScrollBarArea, AeId.ClubGift.ItemSheet1, Id.Ae.ItemSheet1, [atlas_, Loader.Atlas.LoadAsync(Id.Atlas.Com), atlas_shop_], (Id.Ae.IconItem192, atlas_icon_));
        scroll_receive_.Init(ae_, ReceiveScrollArea, ReceiveScrollBarArea, AeId.ClubGift.ItemSheet2, Id.Ae.ItemSheet2, [atlas_], (Id.Ae.IconItem128, atlas_icon_));
    }

    public override void DispIn()
    {
        base.DispIn();
        host_.Come(greets: false, motion: "smile_loop_blush");
        tab_ = eTab.Receive;
        ClubDesk.Enter(SetupList);
    }

    public override void DispOut()
    {
        base.DispOut();
        host_.Leave(speaks: false);
    }

    public override void DispStop()
    {
        base.DispStop();
        host_.Delete();
    }

    protected override void UpdateUI()
    {
        if (ae_[HelpButton].Tap)
        {
            OpenHelp();
        }
        else if (TABS.FindTap(ae_) is { } tab)
        {
            Open((eTab)tab);
        }
        else if (tab_ == eTab.Purchase && scroll_purchase_.FindTap() is ClubGiftPurchaseElement ware)
        {
            Choose(ware.Data);
        }
        else if (tab_ == eTab.Receive && scroll_receive_.FindTap() is ClubGiftReceiveElement gift)
        {
            Sound.Se.Play(Id.Se.SE_004_Tap);
            Receive(gift.Data);
        }
    }

    private void Open(eTab tab)
    {
        Sound.Se.Play(Id.Se.SE_004_Tap);
        tab_ = tab;
        SetupList();
    }

    private void SetupList()
    {
        var buys = tab_ == eTab.Purchase;
        TABS.Light(ae_, atlas_, (int)tab_);
        ae_[PurchaseScrollArea].Visible = buys;
        ae_[ReceiveScrollArea].Visible = !buys;
        ae_[Badge].Visible = UserData.Club.IsCanReceiveGift;

        var shop = UserData.Shop.Values.FirstOrDefault(static shop => shop.Md.shop_type == (int)Id.SHOP_TYPE.GIFT && shop.Md.IsActive);
        ElementBase[] entries = buys
            ? [.. (shop?.Products ?? []).Select(static ware => new ClubGiftPurchaseElement(ware))]
            : [.. Gifts.Values.OrderBy(static gift => gift.IsReceived).Select(static gift => new ClubGiftReceiveElement(gift))];
        (buys ? scroll_receive_ : scroll_purchase_).Fill([]);
        (buys ? scroll_purchase_ : scroll_receive_).Fill(entries);
        ae_[TextScrollExplanation].String = MasterData.TextSystem[buys ? CLUB_GIFT_BUY_NONE : CLUB_GIFT_RECEIVE_NONE];
        ae_[TextScrollExplanation].Visible = ae_[Vacancy].Visible = entries.Length == 0;

        var max = MasterData.Constants[buys ? Id.CONSTANTS.CLUB_GIFT_PURCHASE_MAX : Id.CONSTANTS.CLUB_GIFT_RECEIVE_MAX];
        var left = Math.Max(0, max - (buys ? Gifts.GiftBuyCount : Gifts.GiftReceiveCount));
        ae_text_[Counter.TextExplanation].Visible = left > 0;
        ae_text_[Counter.TextExplanation1].Visible = left == 0;
        ae_text_[Counter.TextExplanation].String = ae_text_[Counter.TextExplanation1].String = GameUtil.Text(buys ? CLUB_GIFT_BUY_MAX : CLUB_GIFT_RECEIVE_MAX, left, max);
    }

    private void Choose(ShopItem ware)
    {
        if (DialogGiftPurchase.GetLeft(ware) < 1)
        {
            Refuse(CLUB_GIFT_BUY_LOCK);
            return;
        }
        Sound.Se.Play(Id.Se.SE_002_Decision);
        if (ware.IsEnough(1))
        {
            _ = new DialogGiftPurchase(ware, count => Buy(ware, count), SetupList);
        }
        else
        {
            UIShopPlace.TellLack((Id.CURRENCY_TYPE)ware.Md.currency_type);
        }
    }

    private void Buy(ShopItem ware, int count) => ClubDesk.Ask(new Network.ApiBuyItem(ware.ShopId, count), result =>
    {
        ware.AddBuyCount(count);
        Gifts.AddBuyCount(count);
        UserData.SetData(result.receive);
        UserData.SetData(result.reduce);
        SetupList();
        DialogPresentSend.Tell(result.receive?.add_present, static () => Speak(Id.SYSTEM_VOICE.GIFT_BUY));
    }, SetupList);

    private void Receive(ClubGiftData gift) => ClubDesk.Ask(new Network.ApiClubReceiveGift(gift.UID), result =>
    {
        Gifts.SetData(result.gift);
        UserData.SetData(result.rewards);
        Gifts.SetData(result.gift_count);
        SetupList();
        if (result.success)
        {
            if (result.rewards?.add_present is { Length: > 0 } sent)
            {
                _ = new DialogPresentSend(sent, static () => Speak(Id.SYSTEM_VOICE.GIFT_RECEIVE));
            }
        }
        else if (gift.ReceiveLimitAt < GameUtil.NowTime)
        {
            Popup.ClubWindow.CreateGiftReceiveErrorLimit(null);
        }
        else
        {
            Popup.ClubWindow.CreateGiftReceiveErrorAlready(null);
        }
    }, SetupList);

    private static void Speak(Id.SYSTEM_VOICE voice) => MasterData.SystemVoice.PlayVoice(voice, 0);
}
