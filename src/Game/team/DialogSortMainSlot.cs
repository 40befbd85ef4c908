using static SortUtil;

/// <summary>Orders and filters the cards that a main slot or the home screen can take.</summary>
public sealed class DialogSortMainSlot : DialogSort
{
    public DialogSortMainSlot(Action? end_action, Action? no_action)
        : base(SortKind, CardSortPanel.PANEL, Id.Ae.FormDialogSortMain, Id.Atlas.Formation, end_action, no_action)
    {
    }

    /// <summary>The list whose setting is edited; set before the dialog opens.</summary>
    public static eList SortKind { get; set; }
}
