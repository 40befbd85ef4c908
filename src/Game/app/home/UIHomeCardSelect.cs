using QxUtil;
using Slot = AeId.FormMainSlot;

/// <summary>All cards of the player, to pick the one that the home screen shows.</summary>
public sealed class UIHomeCardSelect : UITitledList
{
    private const int ROWS = 4;
    private const int COLUMNS = 6;

    private Qx.Atlas? atlas_icon_;
    private IconInfo info_;
    private int card_id_;
    private State state_;

    private enum State
    {
        None,       // a dialog is open or the server is asked
        Reload,
        Start,
        Main,
        Change,
    }

    public override bool Ready => AllReady(atlas_icon_) && base.Ready;

    public override void Load()
    {
        base.Load();
        atlas_ = Loader.Atlas.LoadAsync(Id.Atlas.Formation);
        atlas_icon_ = Loader.Atlas.LoadAsync(Id.Atlas.Icon);
        ae_ = Loader.AePlayer.LoadAsync(Id.Ae.FormMainSlot, [atlas_, Loader.Atlas.LoadAsync(Id.Atlas.Com)]);
        ae_title_ = Loader.AePlayer.LoadAsync(Id.Ae.ChangeHomeTitle, atlas_);
        scroll_ = ScrollList.Get<AeScrollView>("HomeCardList", "CanvasFit");
    }

    public override void Delete()
    {
        base.Delete();
        atlas_icon_ = null;
    }

    public override void Init()
    {
        ae_![Slot.TextNoItem].String = MasterData.TextSystem[Id.SYSTEM_TEXT.TEAM_CARD_LIST_NONE];
        ae_[Slot.TextNoItem].Visible = false;
        info_ = IconInfo.Name;
        ae_.UpdatePos();
        var size = ae_[Slot.ListSize];
        scroll_!.Init(ae_, Slot.MainListArea, Id.Ae.ListChara, atlas_icon_!, size.W, size.H, ROWS, COLUMNS, Slot.ScrollBarArea);
    }

    public override void DispIn()
    {
        base.DispIn();
        state_ = State.Reload;
    }

    public void Setup()
    {
        var sort = SortUtil.GetData(SortUtil.eList.HomeCardList);
        ae_![Slot.TextSort1].String = $"{SortUtil.GetSortText(sort.SortType)} {SortUtil.GetOrderText(sort.OrderType)}";
        scroll_!.Clear();
        foreach (var card in SortUtil.CardSort(sort))
        {
            scroll_.Add(new CardListElement(card, false) { Info = info_ });
        }
        scroll_.ApplyData();
        scroll_.ResetScrollPosition();
        ae_[Slot.TextNoItem].Visible = scroll_.ElmList.Count == 0;
        InfoUpdate();
    }

    public void InfoUpdate()
    {
        foreach (var cell in scroll_!.ElmList)
        {
            ((CardListElement)cell).Info = info_;
        }
        scroll_.ApplyData();
        ae_![Slot.TextSort2].String = SortUtil.GetIconInfoText(info_, false);
    }

    protected override void UpdateUI()
    {
        switch (state_)
        {
            case State.Reload when scroll_!.Ready:
                Setup();
                state_ = State.Start;
                break;
            case State.Start:
                scroll_!.Visible = true;
                state_ = State.Main;
                break;
            case State.Main when ae_title_![AeId.ChangeHomeTitle.BackButton].Tap:
                Sound.Se.Play(Id.Se.SE_003_Cancel);
                Qx.SceneManager.BaseScene.Back();
                break;
            case State.Main when ae_![Slot.SortButton2].Tap:
                OpenInfo();
                break;
            case State.Main when ae_![Slot.SortButton1].Tap:
                OpenSort();
                break;
            case State.Main when scroll_!.FindTap() is CardListElement { Card: var card }:
                Sound.Se.Play(Id.Se.SE_002_Decision);
                card_id_ = card.CardId;
                state_ = State.Change;
                break;
            case State.Change:
                state_ = State.None;
                WebUtility.Connect(new Network.ApiUserFavoriteCardChange(card_id_), _ =>
                {
                    UserData.Player.HomeCard = card_id_;
                    Home.CardChange();
                    Qx.SceneManager.BaseScene.Back();
                });
                break;
        }
    }

    private void OpenInfo()
    {
        Sound.Se.Play(Id.Se.SE_005_WindowPopup);
        Wait();
        DialogInfoChange.IconInfo = info_;
        _ = new DialogInfoChange(() =>
        {
            info_ = DialogInfoChange.IconInfo;
            InfoUpdate();
            GoOn(State.Main);
        }, () => GoOn(State.Main), false);
    }

    private void OpenSort()
    {
        Sound.Se.Play(Id.Se.SE_002_Decision);
        Wait();
        DialogSortMainSlot.SortKind = SortUtil.eList.HomeCardList;
        _ = new DialogSortMainSlot(() =>
        {
            info_ = SortUtil.GetIconInfo(SortUtil.GetData(SortUtil.eList.HomeCardList).SortType);
            GoOn(State.Reload);
        }, () => GoOn(State.Main));
    }

    private void Wait()
    {
        scroll_!.ScrollEventSystem(false);
        state_ = State.None;
    }

    private void GoOn(State state)
    {
        scroll_!.ScrollEventSystem(true);
        state_ = state;
    }
}
