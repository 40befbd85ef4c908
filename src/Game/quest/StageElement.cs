using Cell = AeId.QuestMainListClear;
using Newest = AeId.QuestMainListNext;

/// <summary>A quest of the main story.</summary>
public sealed class StageElement(MasterQuest.Items quest) : QuestElement(quest, TAP, CELL, NEXT)
{
    private static readonly int[] TAP = [Cell.ListBaseL, Cell.ListBaseR, Cell.ListClearChara];

    private static readonly Layers CELL = new(
        Cell.IconItem, Cell.TextStage, Cell.TextInfo, Cell.TextPower, Cell.Star1, Cell.Star2, Cell.Star3, Cell.Lock, Cell.TagClear, Cell.Position);

    private static readonly Layers NEXT = new(
        Newest.IconItem, Newest.TextStage, Newest.TextInfo, Newest.TextPower, Newest.Star1, Newest.Star2, Newest.Star3);

    private protected override void FillMore(Qx.AePlayer ae, bool is_next)
    {
        if (MasterData.QuestAreaDifficulty[Quest.area, Quest.difficulty] is { } area && (is_next ? area.cell_next : area.cell) is >= 0 and var picture)
        {
            IconUtil.IconTaskSet(ae[is_next ? Newest.ListNextChara : Cell.ListClearChara], Loader.Atlas.LoadAsync(picture), false);
        }
    }
}
