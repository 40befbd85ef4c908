namespace Server;

/// <summary>Lots that the server draws.</summary>
public static class Draw
{
    /// <summary>One of several, as likely as its weight says: never one that weighs nothing.</summary>
    /// <param name="random"><see cref="Rules.Random"/>, which tests can fix, or one that repeats itself.</param>
    public static T One<T>(IEnumerable<T> rows, Func<T, int> weight, Random random)
    {
        var all = rows.ToArray();
        var ticket = random.NextInt64(all.Sum(row => (long)weight(row)));
        return Array.Find(all, row => (ticket -= weight(row)) < 0)!;
    }

    /// <summary>One of several that are all as likely.</summary>
    public static T One<T>(IReadOnlyList<T> rows, Random random) => rows[random.Next(rows.Count)];
}
