namespace Server;

/// <summary>Lots that the server draws.</summary>
public static class Draw
{
    /// <summary>One of several, as likely as its weight says; rows without a weight count once.</summary>
    public static T One<T>(IEnumerable<T> rows, Func<T, int> weight, Random? random = null)
    {
        var all = rows.ToArray();
        var ticket = (random ?? Random.Shared).Next(all.Sum(row => Math.Max(1, weight(row))));
        return Array.Find(all, row => (ticket -= Math.Max(1, weight(row))) < 0)!;
    }
}
