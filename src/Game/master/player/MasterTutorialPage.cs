/// <summary>Pages of the tutorials.</summary>
public sealed class MasterTutorialPage : MasterBase<MasterTutorialPage.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id, tutorial_id, page;
        public string text = "";
        public string? text_explain;
        public Id.Atlas pic;

        public int MasterId => id;
    }

    /// <summary>
    /// Pages come in the order of their page number, whatever their ids. A tutorial without pages
    /// gives an empty array.
    /// </summary>
    public Items[] GetPages(int tutorial_id) => [.. Values.Where(row => row.tutorial_id == tutorial_id).OrderBy(row => row.page)];

    /// <summary>
    /// Stops at the first match, without collecting and sorting as GetPages does.
    /// </summary>
    public bool IsPageExist(int tutorial_id) => First(tutorial_id, static (row, tutorial) => row.tutorial_id == tutorial) != null;
}
