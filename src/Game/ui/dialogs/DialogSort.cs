using static SortUtil;

/// <summary>
/// Edits the order and the filters of a list. The list reads the stored setting when the dialog has ended; a dialog that is cancelled leaves
/// the setting as it was. Subclasses say which buttons their panel has.
/// </summary>
public abstract class DialogSort : DialogBase
{
    private readonly eList list_;
    private readonly Panel panel_;
    private SortData sort_;

    /// <summary>The layers of a dialog.</summary>
    internal sealed class Panel
    {
        /// <summary>Values of <see cref="eOrderType"/>.</summary>
        public required ToggleButton[] Orders { get; init; }

        /// <summary>Values of <see cref="eSortType"/>.</summary>
        public required ToggleButton[] Keys { get; init; }

        /// <summary>Values of <see cref="eFilterType"/>.</summary>
        public ToggleButton[] Filters { get; init; } = [];

        public required int Ok { get; init; }

        public required int Cancel { get; init; }

        public required int Reset { get; init; }

        /// <summary>-1: the title is part of the picture.</summary>
        public int Title { get; init; } = -1;

        /// <summary>With <see cref="Black"/>: a tap beside it cancels. -1: only the buttons close the dialog.</summary>
        public int Frame { get; init; } = -1;

        public int Black { get; init; } = -1;
    }

    private protected DialogSort(eList list, Panel panel, Id.Ae ae, Id.Atlas atlas, Action? end_action, Action? no_action)
        : base(end_action, no_action)
    {
        list_ = list;
        panel_ = panel;
        atlas_ = Borrow(atlas);
        ae_ = Part(ae);
    }

    public eSortType SortType
    {
        get => sort_.SortType;
        set
        {
            sort_.SortType = value;
            Choose(panel_.Keys, (int)value);
        }
    }

    public eOrderType OrderType
    {
        get => sort_.OrderType;
        set
        {
            sort_.OrderType = value;
            Choose(panel_.Orders, (int)value);
        }
    }

    protected override bool DialogTap => panel_.Frame >= 0 && ae_[panel_.Frame].Tap;

    protected override bool BlackTap => panel_.Black >= 0 && ae_[panel_.Black].Tap;

    protected virtual Id.Se ResetSe => Id.Se.SE_002_Decision;

    /// <summary>Filter bits that the list sets elsewhere and the dialog keeps.</summary>
    protected virtual int OtherFilters => 0;

    protected override void DispIn()
    {
        base.DispIn();
        if (panel_.Title >= 0)
        {
            ae_[panel_.Title].String = MasterData.TextSystem[Id.SYSTEM_TEXT.COM_SORT_TITLE];
        }
        sort_ = GetData(list_);
        Setup();
    }

    protected override void UpdateUI()
    {
        if (ae_[panel_.Ok].Tap)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            Close(false);
            SortUtil.Update(sort_);
        }
        else if (ae_[panel_.Cancel].Tap)
        {
            Sound.Se.Play(Id.Se.SE_003_Cancel);
            Close(true);
        }
        else if (ae_[panel_.Reset].Tap)
        {
            Sound.Se.Play(ResetSe);
            var others = sort_.Filter & OtherFilters;
            sort_.Reset();
            sort_.Filter = others;
            Setup();
        }
        else if (FindTap(panel_.Orders) is { } order)
        {
            OrderType = (eOrderType)order.Value;
        }
        else if (FindTap(panel_.Keys) is { } key)
        {
            SortType = (eSortType)key.Value;
        }
        else if (FindTap(panel_.Filters) is { } filter)
        {
            sort_.Filter ^= 1 << filter.Value;
            filter.Light(ae_, atlas_, sort_.Has((eFilterType)filter.Value));
        }
    }

    /// <summary>Tells whether the list has a use for a button; the others are greyed.</summary>
    private protected virtual bool IsOffered(ToggleButton button) => true;

    private void Setup()
    {
        SortType = sort_.SortType;
        OrderType = sort_.OrderType;
        var shown = OtherFilters;
        foreach (var filter in panel_.Filters)
        {
            if (IsOffered(filter))
            {
                shown |= 1 << filter.Value;
                filter.Light(ae_, atlas_, sort_.Has((eFilterType)filter.Value));
            }
            else
            {
                filter.Disable(ae_, atlas_);
            }
        }
        sort_.Filter &= shown;      // nobody could take back what the panel does not show
    }

    private void Choose(ToggleButton[] buttons, int value)
    {
        foreach (var button in buttons)
        {
            if (IsOffered(button))
            {
                button.Light(ae_, atlas_, button.Value == value);
            }
            else
            {
                button.Disable(ae_, atlas_);
            }
        }
    }

    private ToggleButton? FindTap(ToggleButton[] buttons)
    {
        foreach (var button in buttons)
        {
            if (ae_[button.Layer].Tap)
            {
                Sound.Se.Play(Id.Se.SE_004_Tap);
                return button;
            }
        }
        return null;
    }
}
