using static AeId.DialogPresentBunch1;
using static Id.SYSTEM_TEXT;

/// <summary>Presents that stay in the box, and why.</summary>
/// <param name="present">The presents.</param>
/// <param name="end_action">The player has read it.</param>
/// <param name="is_limit">They came too late; otherwise there is no room for them.</param>
public sealed class UIPresentError(PresentData[] present, Action? end_action, bool is_limit) : PresentListDialog(Id.Ae.DialogPresentBunch1, end_action, null)
{
    protected override void DispIn()
    {
        Sound.Se.Play(Id.Se.SE_003_Cancel);
        base.DispIn();
        ae_[TextTitle].String = MasterData.TextSystem[is_limit ? PRESENT_LIMIT_ERROR_TITLE : PRESENT_OVER_ERROR_TITLE];
        ae_[TextCaution].String = GameUtil.TextRed(MasterData.TextSystem[PRESENT_ERROR_CAUTION]);
        ae_[TextButton1].String = UserText.OK;
        Fill(ListArea, ScrollBarArea, ShortListSize, present);
    }

    protected override void UpdateUI() => Answer(Button1);
}
