using QxUtil;
using static Id.SYSTEM_TEXT;

/// <summary>Where Kotori sells: her wares in a grid, what the player has to spend, and the way from a tap to a paid purchase.</summary>
public abstract class UIShopPlace : UIShopCounter
{
    private const int COLUMNS = 4;
    private const int FIRST_ROW = 14;       // frames until its drawers open
    private const int NEXT_ROW = 10;

    private readonly Layers layers_;
    private Qx.AePlayer ae_header_ = null!;

    private protected UIShopPlace(Layers layers, string pose)
        : base(pose)
    {
        layers_ = layers;
    }

    /// <summary>The line-up that is shown; none while the server has none.</summary>
    protected abstract ShopData? Line { get; }

    protected virtual bool IsStall => false;

    public override void Load()
    {
        base.Load();
        atlas_ = Borrow(Id.Atlas.Shop);
        ae_ = Part(layers_.Screen);
        ae_title_ = TitlePart(layers_.Title, layers_.Back);
        ae_header_ = BarPart(Id.Ae.ShopHeader);
        scroll_ = List<AeScrollView>(layers_.List);
    }

    public override void Init() => scroll_.Init(ae_, layers_.Area, layers_.Bar, layers_.Cell, Id.Ae.ShopItemSheet, [atlas_], (Id.Ae.IconItem128, Borrow(Id.Atlas.Icon)));

    public override void DispIn()
    {
        base.DispIn();
        ae_[layers_.Empty].String = MasterData.TextSystem[SHOP_ITEM_NONE];
        Show();
    }

    protected override void UpdateUI()
    {
        if (ae_[layers_.Help].Tap)
        {
            OpenHelp();
        }
        else if (scroll_.FindLongTap() is ShopItemElement { Data.Md: var row } held)
        {
            if ((Id.ITEM_TYPES)row.item_type_id == Id.ITEM_TYPES.ITEM)
            {
                Sound.Se.Play(Id.Se.SE_004_Tap);
                ItemPop.Open(null, row.item_id, row.quantity).SelectAe = held.AeElement!.ChildAe![0];
            }
        }
        else if (scroll_.FindTap() is ShopItemElement ware)
        {
            Choose(ware);
        }
    }

    /// <summary>The line-up from its top, with what can be bought first.</summary>
    /// <param name="is_new">Its drawers open one row after the other.</param>
    protected virtual void Show(bool is_new = false)
    {
        var wares = GetWares(is_new);
        scroll_.Fill(wares);
        ae_[layers_.Empty].Visible = wares.Length == 0;
        ShowPurse();
    }

    /// <summary>Gems can be bought at once.</summary>
    internal static void TellLack(Id.CURRENCY_TYPE type)
    {
        Sound.Se.Play(Id.Se.SE_003_Cancel);
        var (title, name) = (MasterData.TextSystem[SHOP_NOT_ENOUGH_CAPTION], GameUtil.GetCurrencyName(type));
        if (type is Id.CURRENCY_TYPE.PAY_CURRENCY or Id.CURRENCY_TYPE.CURRENCY)
        {
            Popup.YesNoWindow.Create(
                title, GameUtil.Text(SHOP_NOT_ENOUGH_TEXT_CURRENCY, name), null, GoToGems);
        }
        else
        {
            Popup.OkWindow.Create(title, GameUtil.Text(SHOP_NOT_ENOUGH_TEXT_OTHER, name), null);
        }
    }

    /// <summary>The mode that pays with this money; None while it is closed.</summary>
    protected static Home.SubScene FindSource(Id.CURRENCY_TYPE type)
    {
        var screen = type switch
        {
            Id.CURRENCY_TYPE.ITEM_PVP => Home.SubScene.PvpTop,
            Id.CURRENCY_TYPE.ITEM_TREASURE => UserData.Treasure.HuntData == null ? Home.SubScene.TreasureTop : Home.SubScene.TreasureActive,
            Id.CURRENCY_TYPE.ITEM_MIYORU => Home.SubScene.Kinomaru,
            _ => Home.SubScene.None,
        };
        return GameUtil.IsOpen(screen) ? screen : Home.SubScene.None;
    }

    private ShopItemElement[] GetWares(bool is_new) =>
    [
        .. (Line?.Products ?? []).Where(static ware => ware.IsVisible).OrderBy(static ware => ware.IsOverLimit)
            .Select((ware, i) => new ShopItemElement(ware, IsStall, is_new ? FIRST_ROW + i / COLUMNS * NEXT_ROW : 0)),
    ];

    private void ShowPurse()
    {
        if (Line is { Md: var tab })
        {
            ae_header_[AeId.ShopHeader.TextNum].String = GameUtil.GetCurrencyNum((Id.CURRENCY_TYPE)tab.currency_type, true).ToComma();
            ae_header_[AeId.ShopHeader.Icon].Texture = Money.Get(atlas_, tab.currency_type);
        }
    }

    private void Choose(ShopItemElement ware)
    {
        if (ware.RefleshWait)
        {
            Sound.Se.Play(Id.Se.SE_003_Cancel);
            return;
        }
        if (!ware.Data.IsEnough(1))
        {
            TellLack((Id.CURRENCY_TYPE)ware.Data.Md.currency_type);
            return;
        }
        Sound.Se.Play(Id.Se.SE_004_Tap);
        DialogShopConfirm? dialog = null;
        dialog = new DialogShopConfirm(ware.Data, () => Confirm(ware.Data, dialog!.BuyNum), null);
    }

    private void Confirm(ShopItem ware, int count)
    {
        var (row, price) = (ware.Md, MasterData.CurrencyType[ware.Md.currency_type]);
        _ = new DialogConsume2(
            MasterData.TextSystem[SHOP_CONFIRM_CAPTION], MasterData.TextSystem[SHOP_CONFIRM_TEXT], MasterData.TextSystem[SHOP_CONFIRM_CAUTION],
            price.item_type_id, price.item_id, row.price * count, (Id.ITEM_TYPES)row.item_type_id, row.item_id, -row.quantity * count, () => Buy(ware, count), null);
    }

    private void Buy(ShopItem ware, int count) => WebUtility.Connect(new Network.ApiBuyItem(ware.ShopId, count), result =>
    {
        UserData.SetData(result.receive);
        UserData.SetData(result.reduce);
        ware.AddBuyCount(count);
        keeper_.Thank();
        DialogPresentSend.Tell(result.receive?.add_present, End);

        void End()
        {
            if (ware is { IsOverLimit: true, IsVisible: true })
            {
                CallApi.ApiGetShopList(() => Show());       // only the server knows when its drawer opens again
            }
            else
            {
                Show();
            }
        }
    });

    private protected sealed record Layers(Id.Ae Screen, Id.Ae Title, string List, int Back, int Help, int Area, int Bar, int Cell, int Empty);
}
