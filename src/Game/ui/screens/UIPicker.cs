using QxUtil;
using Slot = AeId.FormMainSlot;

/// <summary>
/// A grid of the player's cards or seals from which one is picked. The player chooses its order and the value under the icons; subclasses fill it
/// and answer its taps.
/// </summary>
public abstract class UIPicker : UITitledList
{
    private const int ROWS = 4;
    private const int COLUMNS = 6;

    private State state_;

    private enum State
    {
        None,       // a window is open or the server is asked
        Reload,
        Start,
        Main,
    }

    public override bool Ready => AllReady(atlas_icon_) && base.Ready;

    protected Qx.Atlas? atlas_icon_ { get; private set; }

    /// <summary>The title bar, whose first layer leads back.</summary>
    protected abstract Id.Ae TitleAe { get; }

    /// <summary>The list whose order counts here.</summary>
    protected abstract SortUtil.eList SortKind { get; }

    /// <summary>Nothing lies at the bottom of the screen: the grid reaches down there.</summary>
    protected virtual bool IsTall => false;

    /// <summary>Stands where nothing is left to pick.</summary>
    protected virtual Id.SYSTEM_TEXT NoneText => Id.SYSTEM_TEXT.TEAM_CARD_LIST_NONE;

    /// <summary>The value under the icons.</summary>
    protected virtual IconInfo Info { get; set; }

    public override void Load()
    {
        base.Load();
        atlas_ = Loader.Atlas.LoadAsync(Id.Atlas.Formation);
        atlas_icon_ = Loader.Atlas.LoadAsync(Id.Atlas.Icon);
        ae_ = Part(Id.Ae.FormMainSlot);
        ae_title_ = Part(TitleAe);
        scroll_ = List<AeScrollView>(GetType().Name);
    }

    public override void Delete()
    {
        base.Delete();
        atlas_icon_ = null;
    }

    public override void Init()
    {
        Info = IconInfo.Power;
        ae_[Slot.TextNoItem].String = MasterData.TextSystem[NoneText];
        ae_[Slot.TextNoItem].Visible = false;
        ae_.UpdatePos();
        var size = ae_[Slot.ListSize];
        var (list, bar) = IsTall ? (Slot.TallListArea, Slot.TallBarArea) : (Slot.MainListArea, Slot.ScrollBarArea);
        scroll_.Init(ae_, list, Id.Ae.ListChara, atlas_icon_!, size.W, size.H, ROWS, COLUMNS, bar);
    }

    public override void DispIn()
    {
        base.DispIn();
        state_ = State.Reload;
    }

    protected abstract IEnumerable<ElementBase> GetEntries(SortUtil.SortData sort);

    /// <summary>One step while the list takes taps.</summary>
    protected abstract void UpdateTaps();

    protected virtual DialogBase OpenSortDialog(Action on_end, Action on_cancel)
    {
        DialogSortMainSlot.SortKind = SortKind;
        return new DialogSortMainSlot(on_end, on_cancel);
    }

    protected sealed override void UpdateUI()
    {
        switch (state_)
        {
            case State.Reload when scroll_.Ready:
                Setup();
                state_ = State.Start;
                break;
            case State.Start:
                scroll_.Visible = true;
                state_ = State.Main;
                break;
            case State.Main when ae_title_[0].Tap:
                Sound.Se.Play(Id.Se.SE_003_Cancel);
                Back();
                break;
            case State.Main when ae_[Slot.SortButton2].Tap:
                OpenInfo();
                break;
            case State.Main when ae_[Slot.SortButton1].Tap:
                Sound.Se.Play(Id.Se.SE_002_Decision);
                Wait();
                _ = OpenSortDialog(OnSorted, GoOn);
                break;
            case State.Main:
                UpdateTaps();
                break;
        }
    }

    /// <summary>No taps until <see cref="GoOn"/>.</summary>
    protected void Wait()
    {
        scroll_.ScrollEventSystem(false);
        state_ = State.None;
    }

    protected void GoOn()
    {
        scroll_.ScrollEventSystem(true);
        state_ = State.Main;
    }

    protected void Back()
    {
        state_ = State.None;
        Qx.SceneManager.BaseScene.Back();
    }

    private void Setup()
    {
        var sort = SortUtil.GetData(SortKind);
        ae_[Slot.TextSort1].String = $"{SortUtil.GetSortText(sort.SortType)} {SortUtil.GetOrderText(sort.OrderType)}";
        scroll_.Clear();
        foreach (var entry in GetEntries(sort))
        {
            scroll_.Add(entry);
        }
        scroll_.ResetScrollPosition();
        ae_[Slot.TextNoItem].Visible = !scroll_.ElmList.Any(static entry => entry is IconElement);
        ShowInfo();
    }

    private void ShowInfo()
    {
        foreach (var entry in scroll_.ElmList.OfType<IconElement>())
        {
            entry.Info = Info;
        }
        scroll_.ApplyData();
        ae_[Slot.TextSort2].String = SortUtil.GetIconInfoText(Info, false);
    }

    private void OpenInfo()
    {
        Sound.Se.Play(Id.Se.SE_005_WindowPopup);
        Wait();
        DialogInfoChange.IconInfo = Info;
        _ = new DialogInfoChange(() =>
        {
            Info = DialogInfoChange.IconInfo;
            ShowInfo();
            GoOn();
        }, GoOn, false);
    }

    private void OnSorted()
    {
        Info = SortUtil.GetIconInfo(SortUtil.GetData(SortKind).SortType);
        scroll_.ScrollEventSystem(true);
        state_ = State.Reload;
    }
}
