/// <summary>A row of a level curve.</summary>
public interface IMasterLevel : IMasterItem
{
    /// <summary>All experience earned when the level begins.</summary>
    int Exp { get; }
}

/// <summary>A level curve: the first row is level 1, the second level 2 and so on. Levels outside the curve give its ends.</summary>
public abstract class MasterLevels<T> : MasterBase<T> where T : class, IMasterLevel
{
    public override T this[int lv] => Values[Math.Clamp(lv - 1, 0, Count - 1)];

    public override bool ContainsKey(int lv) => lv >= 1 && lv <= Count;

    protected override void Create(T[] rows) => Keep(rows);

    public int GetLevel(int exp)
    {
        var level = 0;
        while (level < Count && exp >= Values[level].Exp)
        {
            level++;
        }
        return level;
    }

    /// <summary>Experience at which a level begins.</summary>
    public int GetPreExp(int level) => this[level].Exp;

    /// <summary>Experience at which the next level begins; at the top its own.</summary>
    public int GetPostExp(int level) => this[level + 1].Exp;
}
