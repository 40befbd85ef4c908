using Frame = AeId.FormUnit;

/// <summary>One slot of a team; <see cref="IconUtil.SetSlotIcon"/> fills it.</summary>
/// <param name="is_small">The size in which quests show a team; both number their layers alike.</param>
public sealed class TeamSlot(bool is_small) : SlotFrame(
    is_small ? Id.Ae.QuestUnit : Id.Ae.FormUnit, is_small ? Id.Atlas.Quest : Id.Atlas.Formation,
    is_small ? Id.Ae.IconChara192 : Id.Ae.IconChara240, is_small ? Id.Ae.IconChara096 : Id.Ae.IconChara128,
    Frame.MainSlot, SUB_TAP)
{
    private static readonly int[] SUB_TAP = [Frame.SubSlot1, Frame.SubSlot2, Frame.SubSlot3, Frame.SubSlot4];

    /// <summary>In the large size somebody stands behind the icon, and is tapped for it.</summary>
    public override bool MainTap => base.MainTap || (!is_small && SlotAe[Frame.Person].Tap);

    public override bool MainLongTap => base.MainLongTap || (!is_small && SlotAe[Frame.Person].LongTap);

    /// <summary>Puts the cursor around a sub slot; -1 takes it away.</summary>
    public void Select(int idx)
    {
        for (var i = 0; i < SubAe.Length && idx < SubAe.Length; i++)
        {
            SubAe[i][AeId.IconChara096.Cursor].Visible = i == idx;
        }
    }
}
