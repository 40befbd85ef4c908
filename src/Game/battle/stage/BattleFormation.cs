/// <summary>
/// How a side is seen to stand. The rules only know how far behind the front somebody is; here neighbours stand by turns near and far, far enough
/// from each other that every face is seen, and nobody stands outside the picture.
/// </summary>
internal sealed class BattleFormation(BattleStage stage)
{
    private const float NEAR = -1.7f, FAR = 3.8f;       // the two rows in the depth of the field
    private const float FRONT = 0.35f;                   // between the first and the line where both sides meet
    private const float APART = 0.64f;                   // between neighbours, against their widths
    private const float FACE = 0.7f;                     // of a face's width that is seen between two others
    private const float EDGE = 0.62f;                    // of the last one's width that stays within the picture
    private const float ASIDE = 0.9f;                    // as far somebody goes from his place to be seen between his neighbours

    private readonly float[] places_ = new float[BattleUnitManager.MAX_ENEMY_NUM];      // from the line, as the near row has it

    /// <summary>Those who stand, first to last.</summary>
    /// <param name="units">Of one side.</param>
    /// <param name="aside">From the camera's eye to the first of them, ahead.</param>
    /// <param name="at_once">Nobody sees them yet.</param>
    public void Arrange(List<BattleUnit> units, float aside, bool at_once)
    {
        if (units.Count == 0)
        {
            return;
        }
        var (lead, off) = (units[0], stage.Camera.Off);
        places_[0] = lead.SpineWidth / 2 + FRONT;
        for (var i = 1; i < units.Count; i++)
        {
            places_[i] = places_[i - 1] + (units[i].SpineWidth + units[i - 1].SpineWidth) / 2 * APART;
            if (i % 2 == 0 && !units[i - 1].IsBoss && !units[i - 2].IsBoss)
            {
                // room for the face of the one behind
                var (before, behind) = (stage.Find(units[i - 2]), stage.Find(units[i - 1]));
                places_[i] = MathF.Max(places_[i], places_[i - 2] + before.Hides.Back + stage.Find(units[i]).Hides.Ahead + (behind.Face.Ahead + behind.Face.Back) * FACE);
            }
        }
        var way = places_[units.Count - 1] - places_[0];
        var room = stage.Camera.HalfWidth(NEAR) - units[^1].SpineWidth * EDGE - places_[0];
        var narrow = way > room ? MathF.Max(0, room) / way : 1;
        for (var i = 1; i < units.Count; i++)
        {
            places_[i] = places_[0] + (places_[i] - places_[0]) * narrow;
        }
        for (var i = 0; i < units.Count; i++)
        {
            var unit = units[i];
            // a large one stands behind the small ones
            var depth = unit.IsBoss || (i % 2 == 1 && !units[i - 1].IsBoss) ? FAR : NEAR;
            var smaller = (off + NEAR) / (off + depth);
            var place = depth == FAR && !unit.IsBoss ? Between(units, i, smaller) : places_[i];
            // the same place in the picture, however deep they stand
            stage.Find(unit).Stand((place - aside) / smaller + aside - (unit.Placement - lead.Placement), depth, at_once);
        }
    }

    /// <summary>The rules let others go on while the first still strikes: they are seen to wait for him.</summary>
    public void Wait(List<BattleUnit> units)
    {
        for (var i = 1; i < units.Count; i++)
        {
            var (unit, lead) = (units[i], units[0]);
            stage.Find(unit).Wait(MathF.Max(0, (lead.IsEnemy ? lead.X - unit.X : unit.X - lead.X) + unit.Placement - lead.Placement));
        }
    }

    /// <summary>Where the face of somebody in the far row comes out in the middle between the hair of those before him.</summary>
    private float Between(List<BattleUnit> units, int i, float smaller)
    {
        var face = stage.Find(units[i]).Face;
        var ahead = places_[i - 1] + stage.Find(units[i - 1]).Hides.Back;
        var back = i + 1 < units.Count ? places_[i + 1] - stage.Find(units[i + 1]).Hides.Ahead : ahead + (face.Ahead + face.Back) * smaller;
        return Math.Clamp((ahead + back) / 2 + (face.Ahead - face.Back) / 2 * smaller, places_[i] - ASIDE, places_[i] + ASIDE);
    }
}
