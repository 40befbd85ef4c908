/// <summary>Levels of the shrine, from 1 without gaps.</summary>
public sealed class MasterKinomaruLevel : MasterBase<MasterKinomaruLevel.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id;
        public int point;    // at which the level begins

        public int MasterId => id;
    }

    public int GetLevel(int exp) => SortedValues().Find(row => row.point > exp) is { } next ? next.id - 1 : Count;

    /// <summary>Points at which a level begins.</summary>
    public int GetPreExp(int level) => this[Math.Clamp(level, 1, Count)].point;

    /// <summary>Points at which the next level begins; at the top its own.</summary>
    public int GetPostExp(int level) => GetPreExp(level + 1);
}
