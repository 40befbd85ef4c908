/*
 * Describes the sort window of the title list to DialogSort, which gets the list, this panel, the
 * animation and the atlas through the constructor.
 */
using static AeId.NameDialog;
using static AtlasId.Name;
using static SortUtil;

/// <summary>Orders the titles.</summary>
public sealed class DialogUserTitleSort : DialogSort
{
    /// <summary>
    /// Each entry joins a button's layer, the number of the order or key it stands for, and a name.
    /// The nameof gives the member's name as text, such as "SortGet", not its value, so renaming
    /// that member changes what DialogSort receives.
    /// </summary>
    private static readonly Panel PANEL = new()
    {
        Orders =
        [
            new(SortAscendButton, (int)eOrderType.Ascending, nameof(SortAscend)),
            new(SortDescendButton, (int)eOrderType.Descending, nameof(SortDescend)),
        ],
        Keys =
        [
            new(SortGetButton, (int)eSortType.Get, nameof(SortGet)),
            new(SortSyllabaryButton, (int)eSortType.Name, nameof(SortSyllabary)),
        ],
        Ok = DecisionButton,
        Cancel = CancelButton,
        Reset = SortResetButton,
        Title = TextTitle,
        Frame = FrmNaka,
        Black = AeId.NameDialog.Black,
    };

    public DialogUserTitleSort(Action? end_action, Action? no_action)
        : base(eList.NameTitleList, PANEL, Id.Ae.NameDialog, Id.Atlas.Name, end_action, no_action)
    {
    }
}
