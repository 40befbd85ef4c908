using static AeId.PvPUnitSheet;

/// <summary>One slot of an opponent's party; <see cref="IconUtil.SetEnemySlotIcon"/> fills it.</summary>
public sealed class EnemySlot() : SlotFrame(Id.Ae.PvPUnitSheet, Id.Atlas.PvP, Id.Ae.IconChara240, Id.Ae.IconChara128, MainIcon, SUB_TAP)
{
    private const float BESIDE_HELPERS = -78;

    private static readonly int[] SUB_TAP = [SubIcon1, SubIcon2, SubIcon3, SubIcon4];

    /// <summary>Without helpers beside it the card stands in the middle of its banner.</summary>
    public void Place(bool has_helpers)
    {
        SlotAe[MainIcon].StandAt(has_helpers ? BESIDE_HELPERS : 0);
        SlotAe[Question].StandAt(has_helpers ? BESIDE_HELPERS : 0);
    }

    /// <summary>Somebody stands here, but who it is shows only in battle.</summary>
    public void Hide()
    {
        SlotAe[Question].Visible = true;
        MainAe.Stop();
        Array.ForEach(SubAe, static sub => sub.Stop());
    }
}
