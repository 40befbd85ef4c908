using QxUtil;
using static AeId.ShopOffice;
using static Id.SYSTEM_TEXT;

/// <summary>The item shop: one chest of drawers for each kind of money. A new line-up comes by itself, and sooner for gems.</summary>
public sealed class UIShop() : UIShopPlace(
    new(Id.Ae.ShopOffice, Id.Ae.ShopOfficeTitle, "ShopProductList", AeId.ShopOfficeTitle.BackButton, HelpButton, ScrollArea, ScrollBarArea, ItemSheet1, TextExplanation), POSE.SHOWS)
{
    private static readonly ToggleButton[] TABS =
    [
        new(SortCoin, (int)Id.SHOP_TAB.CREDIT, nameof(AtlasId.Shop.SortCoin)),
        new(SortPvPMedal, (int)Id.SHOP_TAB.PVP, nameof(AtlasId.Shop.SortPvPMedal)),
        new(SortTresureMedal, (int)Id.SHOP_TAB.TREASURE, nameof(AtlasId.Shop.SortTreasureMedal)),
        new(SortMiyoruMedal, (int)Id.SHOP_TAB.MIYORU, nameof(AtlasId.Shop.SortMiyoruMedal)),
    ];

    /// <summary>To where the money of a chest is earned.</summary>
    private static readonly (Id.SHOP_TAB Tab, int Button)[] WAYS = [(Id.SHOP_TAB.PVP, PvPButton), (Id.SHOP_TAB.TREASURE, TreasureButton), (Id.SHOP_TAB.MIYORU, ShrineButton)];

    private Id.SHOP_TAB tab_ = Id.SHOP_TAB.UNDEFINE;
    private Qx.AePlayer ae_button_ = null!;
    private GameUtil.RemainTime? remain_time_;

    protected override ShopData? Line => UserData.Shop.Find((int)tab_);

    protected override bool Greets => Home.LastSubScene != Home.SubScene.ShopExchange;

    protected override bool SaysGoodbye => Home.GetCurrentSubScene() != Home.SubScene.ShopExchange;

    public override void Load()
    {
        base.Load();
        keeper_.Interrupts = true;
        ae_button_ = BarPart(Id.Ae.ShopOfficeButton);
    }

    public override void Init()
    {
        base.Init();
        (scroll_.HasPlaces, scroll_.Place) = (true, atlas_[AtlasId.Shop.ShutDrawer]);
    }

    public override void DispIn()
    {
        tab_ = Id.SHOP_TAB.CREDIT;
        base.DispIn();
        ae_[TextUpdateButtonHold].String = MasterData.TextSystem[SHOP_REFLESH_DISABLE];
        foreach (var tab in TABS)
        {
            ae_[tab.Layer].Visible = (Id.SHOP_TAB)tab.Value is Id.SHOP_TAB.CREDIT or Id.SHOP_TAB.TREASURE || UserData.Shop.Find(tab.Value) is { Md.IsActive: true };
        }
    }

    protected override void UpdateUI()
    {
        remain_time_?.Update();
        if (TABS.FindTap(ae_) is { } tapped)
        {
            var is_other = (Id.SHOP_TAB)tapped != tab_;
            Sound.Se.Play(is_other ? Id.Se.SE_004_Tap : Id.Se.SE_003_Cancel);
            if (is_other)
            {
                tab_ = (Id.SHOP_TAB)tapped;
                Show();
            }
        }
        else if (ae_[UpdateButton].Tap)
        {
            AskReload();
        }
        else if (ae_.FindTap(WAYS, static way => way.Button) >= 0)
        {
            Go(FindSource((Id.CURRENCY_TYPE)Line!.Md.currency_type), Id.Se.SE_004_Tap);
        }
        else if (ae_button_[AeId.ShopOfficeButton.SwichStoneExchangeButton].Tap)
        {
            Go(Home.SubScene.ShopExchange, Id.Se.SE_004_Tap);
        }
        else
        {
            base.UpdateUI();
        }
    }

    protected override void Show(bool is_new = false)
    {
        base.Show(is_new);
        var source = Line is { Md: var row } ? FindSource((Id.CURRENCY_TYPE)row.currency_type) : Home.SubScene.None;
        TABS.Light(ae_, atlas_, (int)tab_);
        foreach (var (tab, button) in WAYS)
        {
            ae_[button].Visible = tab == tab_ && source != Home.SubScene.None;
        }
        ShowReload();
    }

    private void ShowReload()
    {
        var can_reload = Line is { } line && line.Reload < line.Md.reload_max;
        foreach (var layer in (ReadOnlySpan<int>)[UpdateButton, UpdateSlip, TextUpdate, IconCoin, TextUpdateButton])
        {
            ae_[layer].Visible = can_reload;
        }
        ae_[UpdateHoldButton].Visible = ae_[TextUpdateButtonHold].Visible = !can_reload && Line is { Md.reload_max: > 0 };
        remain_time_ = can_reload && !string.IsNullOrEmpty(Line!.Next)
            ? new GameUtil.RemainTime(GameUtil.ToDateTime(Line.Next), text => ae_[TextUpdate].String = GameUtil.Text(SHOP_UPDATE_TIME, text), to_the_second: false)
            : null;
        remain_time_?.Tell();
        if (can_reload)
        {
            var price = MasterData.ShopReloadCost[Line!.CostId];
            ae_[TextUpdateButton].String = GameUtil.Text(SHOP_BTN_UPDATE, price.cost.ToComma());
            ae_[IconCoin].Texture = Money.Get(atlas_, price.currency_type);
        }
    }

    private void AskReload()
    {
        var price = MasterData.ShopReloadCost[Line!.CostId];
        var type = (Id.CURRENCY_TYPE)price.currency_type;
        if (!price.IsEnough())
        {
            TellLack(type);
            return;
        }
        Sound.Se.Play(Id.Se.SE_004_Tap);
        _ = new DialogConsume(
            MasterData.TextSystem[SHOP_CONFIRM_UPDATE_TITLE], GameUtil.Text(SHOP_CONFIRM_UPDATE_TEXT, GameUtil.GetCurrencyName(type)),
            MasterData.TextSystem[SHOP_UPDATE_CAUTION], type, price.cost, Reload, null);
    }

    private void Reload() => WebUtility.Connect(new Network.ApiShopReload((int)tab_), result =>
    {
        UserData.Shop.SetData(result.shop_tab);
        UserData.SetData(result.cost);
        Show(is_new: true);
    });
}
