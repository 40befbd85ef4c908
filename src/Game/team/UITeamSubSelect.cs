using System.Globalization;
using QxUtil;
using Bar = AeId.FormSubSlotButton;

/// <summary>
/// Picks what fills a sub slot: a card, a seal or nothing. Every choice goes straight back to the screen that opened it. Subclasses fill slots of
/// another kind.
/// </summary>
public class UITeamSubSelect : UISlotPicker
{
    private static readonly int[] ICON_POS = [Bar.SubSlot1, Bar.SubSlot2, Bar.SubSlot3, Bar.SubSlot4];
    private static readonly int[] SUB_LOCK = [Bar.LockSub1, Bar.LockSub2, Bar.LockSub3, Bar.LockSub4];
    private static readonly int[] SUB_LOCK_TEXT = [Bar.TextLockSub1, Bar.TextLockSub2, Bar.TextLockSub, Bar.TextLockSub4];
    private static readonly int[] SUB_EMPTY = [Bar.EmptySub1, Bar.EmptySub2, Bar.EmptySub3, Bar.EmptySub4];

    private static IconInfo info_;      // the same for slots of every kind

    private TeamData temp_team_ = null!;

    protected override Id.Ae TitleAe => Id.Ae.FormSubSlotTitle;

    protected override SortUtil.eList SortKind => UserData.Team.SubSort;

    protected override Id.SYSTEM_TEXT NoneText => Id.SYSTEM_TEXT.TEAM_SUB_LIST_NONE;

    protected override IconInfo Info
    {
        get => info_;
        set => info_ = value;
    }

    /// <summary>The slots among which nothing may stand twice; copies, which <see cref="Save"/> hands back.</summary>
    protected virtual IReadOnlyList<SlotData> SlotList => temp_team_.Slot;

    /// <summary>Which of them is filled.</summary>
    protected int select_idx_ { get; set; }

    protected int select_sub_idx_ { get; set; }

    private SlotData Slot => SlotList[select_idx_];

    private SubSlotData Target => Slot.Sub[select_sub_idx_];

    public override void Load()
    {
        base.Load();
        LoadBar(Id.Ae.FormSubSlotButton, ICON_POS.Length);
    }

    public override void Init()
    {
        base.Init();
        Bottom[Bar.ButtonOk].Visible = false;
        InitBar(ICON_POS);
    }

    public override void DispIn()
    {
        DispInInit();
        base.DispIn();
        ShowSlot();
    }

    /// <summary>Takes a copy of what is edited, and where in it.</summary>
    protected virtual void DispInInit()
    {
        temp_team_ = (TeamData)UserData.Team.TempTeam!.Clone();
        (select_idx_, select_sub_idx_) = (UserData.Team.SelectIndex, UserData.Team.SelectSubIndex);
    }

    /// <summary>Hands the copy back.</summary>
    protected virtual void Save() => UserData.Team.TempTeam = temp_team_;

    protected override IEnumerable<SlotCandidateElement> GetCandidates(SortUtil.SortData sort)
        => SortUtil.SubSlotSort(sort).Select(item => new SubSlotListElement(item)
        {
            Select = item.SubType == Network.Api.TeamSubType.CARD && SlotList.Any(slot => slot.MainUID == item.UID),
            IsSub = Find(item) != null,
        });

    protected override DialogBase OpenSortDialog(Action on_end)
    {
        DialogSortSubSlot.SortKind = SortKind;
        return new DialogSortSubSlot(on_end, null);
    }

    protected override void UpdateTaps()
    {
        if (scroll_.FindLongTap() is SubSlotListElement { SubSlot: var held })
        {
            ShowDetail(held);
        }
        else if (scroll_.FindTap() is { } entry)
        {
            Pick(entry);
        }
        else
        {
            TapSlot();
        }
    }

    private SubSlotData? Find(ISubSlot item)
        => SlotList.SelectMany(static slot => slot.Sub).FirstOrDefault(sub => sub.SubUID == item.UID && sub.Type == item.SubType);

    private void Pick(ElementBase entry)
    {
        switch (entry)
        {
            case MainSlotRemoveElement:
                Sound.Se.Play(Id.Se.SE_003_Cancel);
                if (!Target.IsEmpty)
                {
                    Target.Remove();
                    HandBack();
                }
                break;
            case SubSlotListElement { Select: true }:
                Refuse(MasterData.TextSystem[Id.SYSTEM_TEXT.SUB_SLOT_IS_MAIN]);
                break;
            case SubSlotListElement { SubSlot: var item }:
                Sound.Se.Play(Id.Se.SE_015_CardSet);
                Find(item)?.Set(Target);        // what stands here goes where the item was
                Target.Set(item.UID, item.SubType);
                HandBack();
                break;
        }
    }

    /// <summary>A tap on another sub slot changes places with it.</summary>
    private void TapSlot()
    {
        for (var i = 0; i < ICON_POS.Length && Slot.IsSubOpen(i); i++)
        {
            var (layer, sub) = (Bottom[ICON_POS[i]], Slot.Sub[i]);
            if (layer.LongTap && sub.Instance is { } item)
            {
                ShowDetail(item);
                return;
            }
            if (layer.Tap && i != select_sub_idx_ && !Target.IsEmpty)
            {
                Sound.Se.Play(Id.Se.SE_015_CardSet);
                var (uid, type) = (sub.SubUID, sub.Type);
                sub.Set(Target);
                Target.Set(uid, type);
                HandBack();
                return;
            }
        }
    }

    private void HandBack()
    {
        Save();
        ShowSlot();
        Qx.SceneManager.BaseScene.Back();
    }

    private static void ShowDetail(ISubSlot item)
    {
        Sound.Se.Play(Id.Se.SE_005_WindowPopup);
        _ = new DialogSubSlotDetail(item, null);
    }

    private void ShowSlot()
    {
        for (var i = 0; i < ICON_POS.Length; i++)
        {
            var (icon, item, is_open) = (ae_icon_[i], Slot.Sub[i].Instance, Slot.IsSubOpen(i));
            Bottom[SUB_EMPTY[i]].Visible = is_open && item == null;
            Bottom[SUB_LOCK[i]].Visible = Bottom[SUB_LOCK_TEXT[i]].Visible = !is_open;
            Bottom[SUB_LOCK_TEXT[i]].String = (Slot.Main?.SubOpenTrust(i) ?? 0).ToString(CultureInfo.InvariantCulture);
            icon.Play();
            icon.VisibleReset(item != null, false);
            if (item != null)
            {
                IconUtil.SetSubIcon(icon, item, atlas_icon_);
            }
            icon[AeId.IconChara192.Cursor].Visible = i == select_sub_idx_;
        }
    }
}
