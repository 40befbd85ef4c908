/// <summary>Trust levels, from 1 without gaps.</summary>
public sealed class MasterTrustLv : MasterBase<MasterTrustLv.Items>
{
    public sealed class Items : IMasterItem
    {
        public int id;
        public int subslot;    // open at this level
        public int exp;    // at which the level begins

        public int MasterId => id;
    }

    public int GetLevel(int exp)
    {
        var levels = SortedValues();
        for (var i = 0; i < levels.Count - 1; i++)
        {
            if (levels[i + 1].exp > exp)
            {
                return levels[i].id;
            }
        }
        return levels[^1].id;
    }

    /// <summary>Trust at which a level begins.</summary>
    public int GetPreExp(int level) => this[Math.Clamp(level, 1, Count)].exp;

    /// <summary>Trust at which the next level begins; at the top its own.</summary>
    public int GetPostExp(int level) => GetPreExp(level + 1);
}
