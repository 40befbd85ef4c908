using Engine;
using QxUtil;
using static AeId.ShopExchange;
using static Id.SYSTEM_TEXT;

/// <summary>
/// The gem shop: what real money buys, within a limit for each month that hangs on the player's age. Money goes to the platform's store, its receipt
/// to our server, and only what that has given is announced.
/// </summary>
public sealed class UIShopExchange() : UIShopCounter(POSE.RESTS)
{
    private const float PATIENCE = 5;       // seconds for the platform's store to open

    private static readonly ToggleButton[] TABS =
    [
        new(SpecialButton, (int)Id.PAY_SHOP_TAB.SPECIAL, nameof(AtlasId.Shop.SortSpecial)),
        new(StoneExchangeButton, (int)Id.PAY_SHOP_TAB.PAY_CURRENCY, nameof(AtlasId.Shop.SortStoneExchange)),
    ];

    private readonly List<PayShopData> next_buy_list_ = [];     // of this tab, sold out until they come again
    private Id.PAY_SHOP_TAB tab_ = Id.PAY_SHOP_TAB.PAY_CURRENCY;
    private Qx.AePlayer ae_button_ = null!;
    private float check_time_;      // spent on waiting for the store
    private bool buyable_;          // in this visit

    protected override bool Greets => Home.LastSubScene != Home.SubScene.Shop;

    protected override bool SaysGoodbye => Home.GetCurrentSubScene() != Home.SubScene.Shop;

    private static MasterPayLimit.Items? Limit => MasterData.PayLimit.Get(UserData.Player.Age);

    public override void Load()
    {
        base.Load();
        atlas_ = Borrow(Id.Atlas.Shop);
        ae_ = Part(Id.Ae.ShopExchange);
        ae_title_ = TitlePart(Id.Ae.ShopExchangeTitle, AeId.ShopExchangeTitle.BackButton);
        ae_button_ = BarPart(Id.Ae.ShopExchangeButton);
        scroll_ = List<AeScrollView>("PayShopProductList");
    }

    public override void Init()
    {
        scroll_.Init(ae_, ScrollArea, ScrollBarArea, ItemSheet2, Id.Ae.ShopExchangeItemSheet, [atlas_]);
        scroll_.IsCentred = true;       // the scales hang level
    }

    public override void DispIn()
    {
        base.DispIn();
        tab_ = Id.PAY_SHOP_TAB.PAY_CURRENCY;
        ae_[TextExplanation].String = MasterData.TextSystem[SHOP_ITEM_NONE];
        ShowFrame(2);
        TABS.Light(ae_, atlas_, (int)tab_);
        if (UserData.Player.Age < 1)
        {
            AskBirthday();
        }
        else if (PurchaseService.Current is { IsReady: true } store)
        {
            store.Restore(Fetch);       // what is still under way counts against the month and would stop the next purchase
        }
        else
        {
            Fetch();
        }
    }

    protected override void UpdateUI()
    {
        if (!buyable_ && check_time_ < PATIENCE && PurchaseService.Current is { } store)
        {
            check_time_ += Clock.DeltaTime;
            buyable_ = store.IsReady;
        }
        else if (ae_[CommercialButton].Tap)
        {
            OpenPage(MasterData.TextSystem[CURRENCY_SHOP_TOKUSHO], MasterData.TextSystem[URL_TOKUSHO]);
        }
        else if (ae_[settlementBUtton].Tap)
        {
            OpenPage(MasterData.TextSystem[CURRENCY_SHOP_SHIKIN], MasterData.TextSystem[URL_SHIKIN]);
        }
        else if (scroll_.Find<ShopExchangeItemElement>(static ware => ware.TapHelp) is { } asked)
        {
            OpenPage(MasterData.TextSystem[PAY_ITEM_CAPTION], GameUtil.Text(URL_PAYSHOP, asked.MdId));
        }
        else if (scroll_.FindTap() is ShopExchangeItemElement ware)
        {
            Choose(ware.Data);
        }
        else if (ae_button_[AeId.ShopExchangeButton.SwichOfficeButton].Tap)
        {
            Go(Home.SubScene.Shop);
        }
        else if (!TapTabs())
        {
            TakeBack();
        }
    }

    private static void OpenPage(string title, string page)
    {
        Sound.Se.Play(Id.Se.SE_004_Tap);
        _ = new DialogWebView(title, page, null);
    }

    private static void Tell(string title, string text, Action? on_end = null) => Popup.OkWindow.Create(title, text, on_end);

    private static void Return() => Qx.SceneManager.BaseScene.Back();

    /// <summary>A shop that is closed for a while says why, and leads out.</summary>
    private static bool IsClosed()
    {
        var maintenance = UserData.PayShop.MaintenanceData;
        if (maintenance.flag)
        {
            Tell("", maintenance.msg ?? "", Return);
        }
        return maintenance.flag;
    }

    private void AskBirthday()
    {
        DialogBirthday? dialog = null;
        dialog = new DialogBirthday(() => WebUtility.Connect(new Network.ApiSetBirthday(dialog!.BirthdayStr), result =>
        {
            UserData.Player.SetData(result);
            Fetch();
        }), Return);
    }

    private void Fetch() => CallApi.ApiGetPayShopList(() =>
    {
        if (!IsClosed())
        {
            Show();
            buyable_ = PurchaseService.Current is { IsReady: true };
        }
    });

    /// <param name="rows">Of wares; the second one hangs on a rail of its own.</param>
    private void ShowFrame(int rows)
    {
        ae_[TextExplanation].Visible = ae_[Place].Visible = rows == 0;
        ae_[Rail].Visible = rows > 1;
    }

    private void Show()
    {
        TABS.Light(ae_, atlas_, (int)tab_);
        var wares = UserData.PayShop.Values.Where(ware => ware.Md.tab_id == (int)tab_).OrderBy(static ware => ware.Md.sort_id).ToLookup(static ware => ware.ExistNextBuy);
        next_buy_list_.Clear();
        next_buy_list_.AddRange(wares[true]);
        ShopExchangeItemElement[] entries = [.. wares[false].Where(static ware => !ware.IsCountLimit || ware.Buy < ware.Md.count_limit).Select(static ware => new ShopExchangeItemElement(ware))];
        Fill(entries);
        ShowFrame(entries.Length == 0 ? 0 : scroll_.RowMax);
    }

    private bool TapTabs()
    {
        if (TABS.FindTap(ae_) is not { } tapped)
        {
            return false;
        }
        var is_other = (Id.PAY_SHOP_TAB)tapped != tab_;
        Sound.Se.Play(is_other ? Id.Se.SE_002_Decision : Id.Se.SE_003_Cancel);
        if (is_other)
        {
            tab_ = (Id.PAY_SHOP_TAB)tapped;
            Show();
        }
        return true;
    }

    /// <summary>One ware whose time has come joins the others.</summary>
    private void TakeBack()
    {
        if (next_buy_list_.Find(static ware => ware.NextBuyTime < GameUtil.NowTime) is { } ware)
        {
            next_buy_list_.Remove(ware);
            ware.AddBuyCount(-ware.Buy);
            scroll_.Add(new ShopExchangeItemElement(ware));
            ShowFrame(scroll_.RowMax);
            scroll_.ApplyData();
        }
    }

    private void Choose(PayShopData ware)
    {
        var (player, most) = (UserData.Player, MasterData.Constants[Id.CONSTANTS.CURRENCY_DISP_MAX]);
        if (player.PayCurrency > most && ware.HasGems)
        {
            Sound.Se.Play(Id.Se.SE_003_Cancel);
            Tell(MasterData.TextSystem[CURRENCY_SHOP_OVER_TITLE], GameUtil.Text(CURRENCY_SHOP_OVER_TEXT, player.PayCurrency, most + 1));
        }
        else if (!player.PayCheck(ware.Md.price))
        {
            Sound.Se.Play(Id.Se.SE_003_Cancel);
            Tell(MasterData.TextSystem[PAY_LIMIT_CAPTION], GameUtil.Text(CURRENCY_SHOP_PAYLIMIT, Limit?.name, Limit?.pay_max ?? 0));
        }
        else
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            Check(ware);
        }
    }

    /// <summary>The server knows best what is still on sale; what is paid for can't be refused any more.</summary>
    private void Check(PayShopData ware)
    {
        if (!buyable_ || PurchaseService.Current is not { } store)
        {
            Tell(MasterData.TextSystem[COMMON_CONFIRM_CAPTION], MasterData.TextSystem[CURRENCY_SHOP_MAINTE]);
            return;
        }
        WebUtility.Connect(new Network.ApiCheckPayShop(ware.PayShopId), result =>
        {
            UserData.PayShop.SetMaintenanceData(result.shop_mnt);
            if (IsClosed())
            {
                return;
            }
            if (result.success)
            {
                Buy(store, ware.Md);
            }
            else
            {
                Tell(MasterData.TextSystem[CURRENCY_SHOP_TIME_OVER_CAPTION], MasterData.TextSystem[CURRENCY_SHOP_TIME_OVER_TEXT]);
            }
        });
    }

    private void Buy(PurchaseService store, MasterPayShop.Items row) => store.Buy(row.product_id, receipt =>
    {
        if (receipt == null)
        {
            Tell(MasterData.TextSystem[CURRENCY_SHOP_CANCEL_CAPTION], GameUtil.Text(CURRENCY_SHOP_CANCEL_TEXT, row.name));
            return;
        }
        store.HandIn(receipt, _ =>
        {
            AdjustUtil.CheckPayItem(row.id);
            keeper_.Thank();
            var text = store.GetName(row.product_id) is { } name
                ? GameUtil.Text(CURRENCY_SHOP_RESULT_TEXT, name, GameUtil.GetCurrencyName(Id.CURRENCY_TYPE.CURRENCY))
                : MasterData.TextSystem[CURRENCY_SHOP_RESTORE_MSG];
            Tell(MasterData.TextSystem[CURRENCY_SHOP_RESULT_CAPTION], text, WarnOfLimit);
        });
    });

    /// <summary>From half of the month's limit on.</summary>
    private void WarnOfLimit()
    {
        if (IsClosed())
        {
            return;
        }
        if (Limit is { pay_max: > 0 } limit && UserData.Player.MonthPay >= limit.pay_max / 2)
        {
            Tell(MasterData.TextSystem[COMMON_CONFIRM_CAPTION], GameUtil.Text(CURRENCY_SHOP_PAYLIMIT_CHECK, UserData.Player.MonthPay, limit.name, limit.pay_max), Fetch);
        }
        else
        {
            Fetch();
        }
    }
}
