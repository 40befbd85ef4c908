using static AeId.CardListSort;
using static SortUtil;

/// <summary>Orders and filters one of the lists of the card collection.</summary>
public sealed class DialogSortCard : DialogSort
{
    /// <summary>By mode: which buttons have a use there, a bit each from the button for the front row on.</summary>
    private static readonly int[] BTN_ENABLE_BIT = [0xFFFFF, 0xFA37F, 0xFF2C0, 0xFFFC7];

    private readonly Mode mode_;

    public enum Mode
    {
        Card,
        UnlockCard,
        Seal,
        ElmLock,        // cards of one time of day
    }

    public DialogSortCard(eList sort, Mode mode, Action? end_action, Action? no_action)
        : base(sort, CardSortPanel.PANEL, Id.Ae.CardListSort, Id.Atlas.CardInfo, end_action, no_action) => mode_ = mode;

    private protected override bool IsOffered(ToggleButton button)
        => button.Layer is AscendButton or DescendButton || (BTN_ENABLE_BIT[(int)mode_] >> FowardButton - button.Layer & 1) != 0;
}
