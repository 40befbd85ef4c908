using static AeId.PvPUnitSheet;

/// <summary>One slot of an opponent's party; <see cref="IconUtil.SetEnemySlotIcon"/> fills it.</summary>
public sealed class EnemySlot() : SlotFrame(Id.Ae.PvPUnitSheet, Id.Atlas.PvP, Id.Ae.IconChara240, Id.Ae.IconChara128, MainIcon, SUB_TAP)
{
    private static readonly int[] SUB_TAP = [SubIcon1, SubIcon2, SubIcon3, SubIcon4];

    /// <summary>Somebody stands here, but who it is shows only in battle.</summary>
    public void Hide()
    {
        SlotAe[Question].Visible = true;
        MainAe.Stop();
        Array.ForEach(SubAe, static sub => sub.Stop());
    }
}
