using QxUtil;
using static AeId.ItemList;
using static Id.SYSTEM_TEXT;
using Kind = Id.ITEM_KIND;

/// <summary>What the player holds, by kind. The chosen item can be used or sold, and materials tell where there is more of them.</summary>
public sealed class UIItem : UITitledList
{
    private static readonly ToggleButton[] TABS =
    [
        new(ConsumeButton, (int)Kind.CONSUME, nameof(AtlasId.ItemList.BtnTabConsume)),
        new(ReinforceButton, (int)Kind.STRENGTH, nameof(AtlasId.ItemList.BtnTabStrength)),
        new(KakeraButton, (int)Kind.KAKERA, nameof(AtlasId.ItemList.BtnTabKakera)),
    ];

    private static readonly int[] SHEET = [ItemDetail, TextName, MarkHeld, TextHeld, MarkAbout, TextAbout];

    private Kind tab_ = Kind.CONSUME;
    private Qx.Atlas atlas_icon_ = null!;
    private Qx.AePlayer ae_detail_icon_ = null!;
    private ItemElement? select_elm_;

    private static bool CanUse(ItemData item) => item.Md.effect_type == Id.ITEM_EFFECT_TYPE.STAMINA_RECOVER && item.Quantity > 0;

    private static bool CanSell(ItemData item) => item.Md.sell_credit > 0;

    public override void Load()
    {
        base.Load();
        atlas_ = Borrow(Id.Atlas.ItemList);
        atlas_icon_ = Borrow(Id.Atlas.Icon);
        ae_ = Part(Id.Ae.ItemList);
        ae_title_ = TitlePart(Id.Ae.ItemListTitle, AeId.ItemListTitle.BackButton);
        ae_detail_icon_ = Part(Id.Ae.IconItem192, atlas_icon_);
        scroll_ = List<AeScrollView>("ItemList");
    }

    public override void Init()
    {
        scroll_.Init(ae_, ScrollArea, ScrollBarArea, ListSize, Id.Ae.ItemIcon, [atlas_], (Id.Ae.IconItem128, atlas_icon_));
        (scroll_.HasPlaces, scroll_.Place) = (true, atlas_[AtlasId.ItemList.Compartment]);
        ae_[ItemDetail].AePlayer = ae_detail_icon_;
        ae_[TextNoItem].String = MasterData.TextSystem[ITEM_LIST_NONE];
        IconUtil.Hide(ae_, SortFrame, SortButton, TextSort);        // the order is that of the master data
    }

    public override void DispIn()
    {
        base.DispIn();
        ae_detail_icon_.Play();
        Show(Kind.CONSUME);
    }

    protected override void UpdateUI()
    {
        if (TABS.FindTap(ae_) is { } tapped)
        {
            var is_other = (Kind)tapped != tab_;
            Sound.Se.Play(is_other ? Id.Se.SE_004_Tap : Id.Se.SE_003_Cancel);
            if (is_other)
            {
                Show((Kind)tapped);
            }
        }
        else if (select_elm_?.Data is { } item && ae_[SaleButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            _ = CanUse(item) ? new DialogItemUseStamina(item, Renew) : (DialogBase)new DialogItemSell(item, Renew);
        }
        else if (select_elm_ != null && ae_[GetButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            _ = new DialogItemShortcutDialog(select_elm_.Data.Md, null, null, -1);
        }
        else if (scroll_.FindTap() is ItemElement entry)
        {
            Sound.Se.Play(Id.Se.SE_004_Tap);
            Choose(entry);
        }
    }

    /// <summary>After something was used or sold.</summary>
    private void Renew() => Show(tab_);

    private void Show(Kind kind)
    {
        tab_ = kind;
        TABS.Light(ae_, atlas_, (int)kind);
        ItemElement[] entries = [.. SortUtil.ItemSort(SortUtil.GetData(SortUtil.eList.ItemList), (int)kind).Select(static item => new ItemElement(item))];
        scroll_.Fill(entries);
        ae_[TextNoItem].Visible = entries.Length == 0;
        Choose(entries.FirstOrDefault());
    }

    private void Choose(ItemElement? entry)
    {
        select_elm_ = entry;
        foreach (var layer in SHEET)
        {
            ae_[layer].Visible = entry != null;
        }
        var item = entry?.Data;
        ae_[GetButton].Visible = item != null && tab_ != Kind.CONSUME;
        ae_[SaleButton].Visible = item != null && (CanUse(item) || CanSell(item));
        if (item == null)
        {
            return;
        }
        var button = (Qx.AeLayerButton)ae_[SaleButton];
        (button.Tex, button.TexTap) = CanUse(item)
            ? (atlas_[AtlasId.ItemList.BtnUse], atlas_[AtlasId.ItemList.BtnUseOn])
            : (atlas_[AtlasId.ItemList.BtnSale], atlas_[AtlasId.ItemList.BtnSaleOn]);
        IconUtil.SetItemIcon(ae_detail_icon_, atlas_icon_, item.ItemId, -1);
        ae_[TextName].String = item.Md.name;
        ae_[TextHeld].String = item.Quantity.ToDispQty(true);
        ae_[TextAbout].String = item.Md.text;
    }
}
