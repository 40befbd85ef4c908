using QxUtil;
using Slot = AeId.FormMainSlot;

/// <summary>
/// A grid of the player's cards or seals from which one is picked. The player chooses its order and the value under the icons; subclasses fill it
/// and answer its taps.
/// </summary>
public abstract class UIPicker : UITitledList
{
    protected Qx.Atlas atlas_icon_ { get; private set; } = null!;

    /// <summary>The title bar, whose first layer leads back.</summary>
    protected abstract Id.Ae TitleAe { get; }

    /// <summary>The list whose order counts here.</summary>
    protected abstract SortUtil.eList SortKind { get; }

    /// <summary>The layers of the grid and of its scroll bar: how far down they reach depends on what lies below.</summary>
    protected virtual (int List, int Bar) Area => (Slot.MainListArea, Slot.ScrollBarArea);

    /// <summary>The cards have gauges, which are shown first.</summary>
    protected virtual bool HasGauges => false;

    /// <summary>Stands where nothing is left to pick.</summary>
    protected virtual Id.SYSTEM_TEXT NoneText => Id.SYSTEM_TEXT.TEAM_CARD_LIST_NONE;

    protected virtual bool TellsNone => true;

    /// <summary>The value under the icons.</summary>
    protected virtual IconInfo Info { get; set; }

    public override void Load()
    {
        base.Load();
        atlas_ = Borrow(Id.Atlas.Formation);
        atlas_icon_ = Borrow(Id.Atlas.Icon);
        ae_ = Part(Id.Ae.FormMainSlot);
        ae_title_ = TitlePart(TitleAe, 0);
        scroll_ = List<AeScrollView>(GetType().Name);
    }

    public override void Init()
    {
        Info = HasGauges ? IconInfo.Gauge : IconInfo.Power;
        ae_[Slot.TextNoItem].String = MasterData.TextSystem[NoneText];
        ae_[Slot.TextNoItem].Visible = false;
        var (list, bar) = Area;
        scroll_.Init(ae_, list, bar, Slot.ListSize, Id.Ae.ListChara, [atlas_icon_]);
        scroll_.HasPlaces = true;
    }

    /// <summary>Whatever the entries are made from must be known before.</summary>
    public override void DispIn()
    {
        base.DispIn();
        Setup();
    }

    protected abstract IEnumerable<ElementBase> GetEntries(SortUtil.SortData sort);

    /// <summary>The taps on the grid and beside it.</summary>
    protected abstract void UpdateTaps();

    protected virtual DialogBase OpenSortDialog(Action on_end)
    {
        DialogSortMainSlot.SortKind = SortKind;
        return new DialogSortMainSlot(on_end, null);
    }

    protected sealed override void UpdateUI()
    {
        if (ae_[Slot.SortButton2].Tap)
        {
            Sound.Se.Play(Id.Se.SE_005_WindowPopup);
            DialogInfoChange.IconInfo = Info;
            _ = new DialogInfoChange(() =>
            {
                Info = DialogInfoChange.IconInfo;
                ShowInfo(scroll_.ElmList);
                scroll_.ApplyData();
            }, null, HasGauges);
        }
        else if (ae_[Slot.SortButton1].Tap)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            _ = OpenSortDialog(() =>
            {
                Info = SortUtil.GetIconInfo(SortUtil.GetData(SortKind).SortType);
                Setup();
            });
        }
        else
        {
            UpdateTaps();
        }
    }

    private void Setup()
    {
        var sort = SortUtil.GetData(SortKind);
        ae_[Slot.TextSort1].String = $"{SortUtil.GetSortText(sort.SortType)} {SortUtil.GetOrderText(sort.OrderType)}";
        ElementBase[] entries = [.. GetEntries(sort)];
        ShowInfo(entries);
        Fill(entries);
        ae_[Slot.TextNoItem].Visible = TellsNone && !entries.Any(static entry => entry is IconElement);
    }

    private void ShowInfo(IEnumerable<ElementBase> entries)
    {
        foreach (var entry in entries.OfType<IconElement>())
        {
            entry.Info = Info;
        }
        ae_[Slot.TextSort2].String = SortUtil.GetIconInfoText(Info, false);
    }
}
