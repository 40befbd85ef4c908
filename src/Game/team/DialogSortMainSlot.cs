using static AeId.FormDialogSortMain;
using static AtlasId.Formation;
using static SortUtil;

/// <summary>Edits the order and the filters of a list of cards. The list reads the stored setting when the dialog has ended.</summary>
public sealed class DialogSortMainSlot : DialogBase
{
    private static readonly ToggleButton[] FILTERS =
    [
        new(FowardButton, (int)eFilterType.Front, SortForward),
        new(MiddleButton, (int)eFilterType.Middle, SortMiddle),
        new(RearButton, (int)eFilterType.Rear, SortBack),
        new(DayButton, (int)eFilterType.Day, SortDay),
        new(TwilightButton, (int)eFilterType.Twilt, SortTwilt),
        new(NightButton, (int)eFilterType.Night, SortNight),
    ];

    private static readonly ToggleButton[] KEYS =
    [
        new(PowerButton, (int)eSortType.Combat, SortPower),
        new(LvButton, (int)eSortType.Lv, SortLv),
        new(RareButton, (int)eSortType.Rare, SortRare),
        new(StarButton, (int)eSortType.Rank, SortStar),
        new(TrainButton, (int)eSortType.Dicipline, SortTrain),
        new(TrustButton, (int)eSortType.Trust, SortTrust),
        new(FormationButton, (int)eSortType.Team, SortForm),
        new(NameButton, (int)eSortType.Name, SortName),
        new(GetButton, (int)eSortType.Get, SortGet),
        new(HpButton, (int)eSortType.Hp, SortHp),
        new(PowerNormalButton, (int)eSortType.Atk, SortPowerNormal),
        new(PowerSkillButton, (int)eSortType.SkillAtk, SortPowerSkill),
        new(GuardNormalButton, (int)eSortType.Def, SortGuardNormal),
        new(GuardSkillButton, (int)eSortType.SkillDef, SortGuardSkill),
    ];

    private static readonly ToggleButton[] ORDERS =
    [
        new(AscendButton, (int)eOrderType.Ascending, SortAscend),
        new(DescendButton, (int)eOrderType.Descending, SortDescend),
    ];

    private SortData sort_;
    private eSortType sort_type_;
    private eOrderType order_type_;
    private State state_;

    private enum State
    {
        None,
        Main,
    }

    public DialogSortMainSlot(Action? end_action, Action? no_action)
        : base(end_action, no_action)
    {
        atlas_ = Loader.Atlas.LoadAsync(Id.Atlas.Formation);
        ae_ = Loader.AePlayer.LoadAsync(Id.Ae.FormDialogSortMain, [atlas_, Loader.Atlas.LoadAsync(Id.Atlas.Com)]);
    }

    /// <summary>The list whose setting is edited; set before the dialog opens.</summary>
    public static eList SortKind { get; set; }

    public eSortType SortType
    {
        get => sort_type_;
        set
        {
            sort_type_ = value;
            Choose(KEYS, (int)value);
        }
    }

    public eOrderType OrderType
    {
        get => order_type_;
        set
        {
            order_type_ = value;
            Choose(ORDERS, (int)value);
        }
    }

    protected override bool DialogTap => ae_![FrmNaka].Tap;

    protected override bool BlackTap => ae_![AeId.FormDialogSortMain.Black].Tap;

    protected override void DispIn()
    {
        base.DispIn();
        sort_ = GetData(SortKind);
        Setup();
        state_ = State.Main;
    }

    protected override void UpdateUI()
    {
        if (state_ != State.Main)
        {
            return;
        }
        if (ae_![ButtonOk].Tap)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            Close(false);
            Store();
            state_ = State.None;
        }
        else if (ae_[CancelButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_003_Cancel);
            Close(true);
            state_ = State.None;
        }
        else if (ae_[ResetButton].Tap)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            sort_.Reset();
            Setup();
        }
        else if (FindTap(ORDERS) is { } order)
        {
            OrderType = (eOrderType)order.Value;
        }
        else if (FindTap(KEYS) is { } key)
        {
            SortType = (eSortType)key.Value;
        }
        else if (FindTap(FILTERS) is { } filter)
        {
            filter.Light(ae_, atlas_!, !filter.IsLit(ae_, atlas_!));
        }
    }

    private void Setup()
    {
        ae_![TextTitle].String = MasterData.TextSystem[Id.SYSTEM_TEXT.COM_SORT_TITLE];
        SortType = sort_.SortType;
        OrderType = sort_.OrderType;
        foreach (var filter in FILTERS)
        {
            filter.Light(ae_, atlas_!, (sort_.Filter & 1 << filter.Value) != 0);
        }
    }

    private void Store()
    {
        (sort_.SortType, sort_.OrderType, sort_.Filter) = (sort_type_, order_type_, 0);
        foreach (var filter in FILTERS)
        {
            sort_.Filter |= filter.IsLit(ae_!, atlas_!) ? 1 << filter.Value : 0;
        }
        SortUtil.Update(sort_);
    }

    private void Choose(ToggleButton[] buttons, int value)
    {
        foreach (var button in buttons)
        {
            button.Light(ae_!, atlas_!, button.Value == value);
        }
    }

    private ToggleButton? FindTap(ToggleButton[] buttons)
    {
        foreach (var button in buttons)
        {
            if (ae_![button.Layer].Tap)
            {
                Sound.Se.Play(Id.Se.SE_004_Tap);
                return button;
            }
        }
        return null;
    }
}
