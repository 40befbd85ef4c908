namespace Qx;

/// <summary>One generator of repeatable random numbers for the whole program. Main thread only.</summary>
public static class Rand
{
    private static readonly Utility.Rand rand_ = new();

    /// <summary>Starts the series again from a state of 1..2147483646; the same state gives the same numbers.</summary>
    public static void SetSeed(int seed)
        => rand_.SetSeed(seed is > 0 and < int.MaxValue ? seed : throw new ArgumentOutOfRangeException(nameof(seed), seed, "Expected 1..2147483646"));

    /// <summary>0..65535.</summary>
    public static ushort Get() => rand_.Get();

    /// <summary>0..size-1, for a size of 1..65536.</summary>
    public static ushort Get(int size) => rand_.Get(size);

    /// <summary>min..max, both included.</summary>
    public static ushort Get(int min, int max) => rand_.Get(min, max);
}
