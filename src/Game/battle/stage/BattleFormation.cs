/// <summary>
/// How a side is seen to stand. The rules only know how far behind the front somebody is; here neighbours stand by turns near and far, far enough
/// from each other that every face is seen, and nobody stands outside the picture.
/// </summary>
internal sealed class BattleFormation(BattleStage stage)
{
    private const float NEAR = -1.7f, FAR = 3.8f;       // the two rows in the depth of the field
    private const float FRONT = 0.35f;                   // between the first and the line where both sides meet
    private const float APART = 0.6f;                    // between neighbours, against their widths
    private const float ASIDE = 0.4f;                   // they look to the front: the face comes out behind the neighbour's hair
    private const float EDGE = 0.62f;                    // of the last one's width that stays within the picture

    /// <summary>Those who stand, first to last.</summary>
    public void Arrange(List<BattleUnit> units, bool at_once)
    {
        if (units.Count == 0)
        {
            return;
        }
        var (lead, away) = (units[0], stage.Camera.Away);
        var place = lead.SpineWidth / 2 + FRONT;
        var way = 0f;
        for (var i = 1; i < units.Count; i++)
        {
            way += Step(units, i);
        }
        var room = stage.Camera.HalfWidth(NEAR) - units[^1].SpineWidth * EDGE - place;
        var narrow = way > room ? MathF.Max(0, room) / way : 1;
        for (var i = 0; i < units.Count; i++)
        {
            var unit = units[i];
            place += i > 0 ? Step(units, i) * narrow : 0;
            // a large one stands behind the small ones
            var depth = unit.IsBoss || (i % 2 == 1 && !units[i - 1].IsBoss) ? FAR : NEAR;
            // the same distance in the picture, however deep they stand
            stage.Find(unit).Stand(place * (away + depth) / (away + NEAR) + (depth == FAR ? ASIDE : 0) - (unit.Placement - lead.Placement), depth, at_once);
        }
    }

    private static float Step(List<BattleUnit> units, int i) => (units[i].SpineWidth + units[i - 1].SpineWidth) / 2 * APART;
}
