using Cell = AeId.DialogShopSheet;

/// <summary>A quest as the place where an item can be had.</summary>
public sealed class StageElementShortcut(MasterQuest.Items quest) : QuestElement(quest, TAP, CELL)
{
    private static readonly int[] TAP = [Cell.ListSheet];

    private static readonly Layers CELL = new(
        Cell.Icon128, Cell.textStageName, Cell.TextStamina, Cell.TextPower, Cell.ListStar1, Cell.ListStar2, Cell.ListStar3, Cell.ListLock);

    private protected override void FillMore(Qx.AePlayer ae, bool is_next)
    {
        ae[Cell.ListShop].Visible = ae[Cell.MarkShop].Visible = false;
        ae[Cell.TextStamina].Visible = ae[Cell.TextPower].Visible = ae[Cell.MarkPower].Visible = true;      // a shop may have had the cell
    }
}
