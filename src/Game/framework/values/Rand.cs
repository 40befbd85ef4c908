namespace Qx;

/// <summary>A small generator of repeatable random numbers, shared by the whole program. Main thread only.</summary>
public static class Rand
{
    private const int MOD = 2147483647;
    private const int MUL = 48271;
    private const int QUO = 44488;
    private const int REM = 3399;

    private static int rand_ = (int)(DateTime.Now.Ticks % (MOD - 1)) + 1;

    /// <summary>Starts the series again from a state of 1..2147483646; the same state gives the same numbers.</summary>
    public static void SetSeed(int seed)
        => rand_ = seed is > 0 and < MOD ? seed : throw new ArgumentOutOfRangeException(nameof(seed), seed, "Expected 1..2147483646");

    /// <summary>0..65535.</summary>
    public static ushort Get()
    {
        rand_ = MUL * (rand_ % QUO) - REM * (rand_ / QUO);
        if (rand_ < 1)
        {
            rand_ += MOD;
        }
        return (ushort)rand_;
    }

    /// <summary>0..size-1, for a size of 1..65536.</summary>
    public static ushort Get(int size) => (ushort)(((long)size * Get()) >> 16);

    /// <summary>min..max, both included.</summary>
    public static ushort Get(int min, int max) => (ushort)(min + Get(max - min + 1));
}
