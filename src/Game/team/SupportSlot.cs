using Frame = AeId.SupportUnit;

/// <summary>One slot that the player lends to others; <see cref="IconUtil.SetSupportSlotIcon"/> fills it.</summary>
public sealed class SupportSlot() : SlotFrame(Id.Ae.SupportUnit, Id.Atlas.Formation, Id.Ae.IconChara240, Id.Ae.IconChara128, Frame.MainSlot, SUB_TAP)
{
    private static readonly int[] SUB_TAP = [Frame.SubSlot1, Frame.SubSlot2, Frame.SubSlot3, Frame.SubSlot4];
}
