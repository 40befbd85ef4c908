using Cell = AeId.StageSheet;
using Newest = AeId.NewStageSheet;

/// <summary>A quest of an event.</summary>
public sealed class StageElementEvent(MasterQuest.Items quest) : QuestElement(quest, TAP, CELL, NEXT)
{
    private static readonly int[] TAP = [Cell.StageSheet_];

    private static readonly Layers CELL = new(
        Cell.ItemIcon, Cell.TextStage, Cell.TextInfo, Cell.TextPower, Cell.ListStar1, Cell.ListStar2, Cell.ListStar3, Cell.ListLock, Cell.TagClear, Cell.Position);

    private static readonly Layers NEXT = new(
        Newest.ItemIcon, Newest.TextStage, Newest.TextInfo, Newest.TextPower, Newest.ListStar1, Newest.ListStar2, Newest.ListStar3);
}
