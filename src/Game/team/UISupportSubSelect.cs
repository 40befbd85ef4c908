/// <summary>Fills a sub slot of the cards that the player lends to others.</summary>
public sealed class UISupportSubSelect : UITeamSubSelect
{
    private UserSupportData temp_support_ = null!;

    protected override SortUtil.eList SortKind => SortUtil.eList.SubSlotListSupport;

    protected override IReadOnlyList<SlotData> SlotList => temp_support_.Slot;

    protected override void DispInInit()
    {
        var player = UserData.Player;
        temp_support_ = (UserSupportData)player.Support!.Clone();
        (select_idx_, select_sub_idx_) = (player.SelectIndex, player.SelectSubIndex);
    }

    protected override void Save() => UserData.Player.Support = temp_support_;
}
