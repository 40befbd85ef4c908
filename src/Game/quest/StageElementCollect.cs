using Cell = AeId.QuestCollectStageClear;
using Newest = AeId.QuestCollectStageNext;

/// <summary>A quest of a training hall.</summary>
public sealed class StageElementCollect(MasterQuest.Items quest) : QuestElement(quest, TAP, CELL, NEXT)
{
    private static readonly int[] TAP = [Cell.ListClear];

    private static readonly Layers CELL = new(
        Cell.IconItem, Cell.TextStage, Cell.TextInfo, Cell.TextPower, Cell.Star1, Cell.Star2, Cell.Star3, Cell.Lock, Position: Cell.Position);

    private static readonly Layers NEXT = new(
        Newest.IconItem, Newest.TextStage, Newest.TextInfo, Newest.TextPower, Newest.Star1, Newest.Star2, Newest.Star3);
}
