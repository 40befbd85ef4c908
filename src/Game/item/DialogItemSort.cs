using static AeId.ItemSort;
using static AtlasId.ItemList;
using static SortUtil;

/// <summary>Orders the inventory. Only its buttons close it.</summary>
public sealed class DialogItemSort : DialogSort
{
    private static readonly Panel PANEL = new()
    {
        Orders =
        [
            new(AscendButton, (int)eOrderType.Ascending, nameof(SortAscend)),
            new(DescendButton, (int)eOrderType.Descending, nameof(SortDescend)),
        ],
        Keys =
        [
            new(NameButton, (int)eSortType.Name, nameof(SortName)),
            new(OwnButton, (int)eSortType.Quantity, nameof(SortHave)),
            new(PriceButton, (int)eSortType.Price, nameof(SortPrice)),
        ],
        Ok = OkButton,
        Cancel = CancelButton,
        Reset = ResetButton,
        Title = TextTitle,
    };

    public DialogItemSort(Action? end_action, Action? no_action)
        : base(eList.ItemList, PANEL, Id.Ae.ItemSort, Id.Atlas.ItemList, end_action, no_action)
    {
    }

    protected override Id.Se ResetSe => Id.Se.SE_004_Tap;
}
