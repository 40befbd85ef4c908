using QxUtil;

/// <summary>Picks the card that a support slot lends: one of the slot's time of day. Every choice goes straight back.</summary>
public sealed class UISupportMainSelect : UISlotPicker
{
    protected override Id.Ae TitleAe => Id.Ae.FormMainSlotTitle;

    protected override SortUtil.eList SortKind => SortUtil.eList.MainSlotListSupport;

    protected override (int List, int Bar) Area => (AeId.FormMainSlot.TallListArea, AeId.FormMainSlot.TallBarArea);

    private static UserSupportData Support => UserData.Player.Support!;

    private static int SlotNo => UserData.Player.SelectIndex;

    /// <summary>The slot's time takes the place of whatever the player filters by.</summary>
    protected override IEnumerable<SlotCandidateElement> GetCandidates(SortUtil.SortData sort)
    {
        sort.Filter = 1 << (int)(UserData.Player.SelectElement switch
        {
            Id.TIME.DAYTIME => SortUtil.eFilterType.Day,
            Id.TIME.EVENING => SortUtil.eFilterType.Twilt,
            _ => SortUtil.eFilterType.Night,
        });
        var selected = Support.Slot[SlotNo].MainUID;
        return SortUtil.CardSort(sort).Select(card => new MainCardElement(card, false)
        {
            Select = card.UID == selected,
            IsSub = Support.Slot.Any(slot => slot.CheckSubUID(card.UID, Network.Api.TeamSubType.CARD)),
        });
    }

    protected override void UpdateTaps()
    {
        if (scroll_.FindLongTap() is MainCardElement { Card: var card })
        {
            ShowDetail(card);
            return;
        }
        switch (scroll_.FindTap())
        {
            case MainSlotRemoveElement when Support.SupportPoint(SlotNo) > 0:
                UISupportSettings.Collect(SlotNo, () => Take(-1, Id.Se.SE_003_Cancel));      // an empty slot pays no more
                break;
            case MainSlotRemoveElement:
                Take(-1, Id.Se.SE_003_Cancel);
                break;
            case MainCardElement { IsSub: true, UID: var uid }:
                AskToMove(uid);
                break;
            case MainCardElement { UID: var uid }:
                Take(uid, Id.Se.SE_015_CardSet);
                break;
        }
    }

    private void AskToMove(long uid) => AskFromSub(() =>
    {
        Support.RemoveSubUID(uid, Network.Api.TeamSubType.CARD);
        Take(uid, Id.Se.SE_015_CardSet);
    });

    private void Take(long uid, Id.Se sound)
    {
        Sound.Se.Play(sound);
        Support.SetMainChara(SlotNo, uid);
        Qx.SceneManager.BaseScene.Back();
    }
}
