using static SortUtil;

/// <summary>Orders and filters the stories of the player's cards.</summary>
public sealed class DialogSortCharaStory : DialogSort
{
    public DialogSortCharaStory(eList sort, Action? end_action, Action? no_action)
        : base(sort, CardSortPanel.PANEL, Id.Ae.StorySort, Id.Atlas.Story, end_action, no_action)
    {
    }

    protected override Id.Se ResetSe => Id.Se.SE_004_Tap;

    /// <summary>The list has a switch of its own for what is still unread.</summary>
    protected override int OtherFilters => 1 << (int)eFilterType.UnRead;
}
