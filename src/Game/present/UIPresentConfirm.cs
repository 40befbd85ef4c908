using static AeId.DialogPresentBunch2;
using static Id.SYSTEM_TEXT;

/// <summary>Asks before several presents are received at once.</summary>
/// <param name="present">Those that it asks about.</param>
/// <param name="end_action">The player agrees.</param>
/// <param name="no_action">The player doesn't.</param>
/// <param name="is_select">The player has chosen them; otherwise they are the first of the box.</param>
public sealed class UIPresentConfirm(PresentData[] present, Action? end_action, Action? no_action, bool is_select)
    : PresentListDialog(Id.Ae.DialogPresentBunch2, end_action, no_action)
{
    protected override void DispIn()
    {
        base.DispIn();
        ae_[TextTitle].String = is_select ? MasterData.TextSystem[PRESENT_SELECT_CONFIRM_TITLE] : GameUtil.Text(PRESENT_CONFIRM_TITLE, MasterData.Constants[Id.CONSTANTS.PRESENT_BACTH_MAX]);
        ae_[TextButton1].String = UserText.Get(Id.USER_TEXT.QUIT_YES);
        ae_[TextButton2].String = MasterData.TextSystem[COMMON_DECIDE];
        Fill(ListArea, ScrollBarArea, ShortListSize, present);
    }

    protected override void UpdateUI() => Answer(Button2, Button1);
}
