namespace Utility;

/// <summary>A small generator of repeatable random numbers: the same seed gives the same series everywhere.</summary>
public sealed class Rand
{
    private const int MOD = int.MaxValue;
    private const int MUL = 48271;
    private const int QUO = MOD / MUL;
    private const int REM = MOD % MUL;

    private int rand_;

    public Rand()
        : this((int)(DateTime.Now.Ticks % MOD))
    {
    }

    public Rand(int seed) => SetSeed(seed);

    public int Seed { get; private set; }

    /// <summary>Where the sequence stands.</summary>
    internal int State => rand_;

    public void SetSeed(int seed)
    {
        Seed = seed;
        rand_ = seed >= 1 ? seed : seed + MOD;
        if (rand_ is 0 or MOD)
        {
            rand_ = 1;      // either would give the same number for ever
        }
    }

    public ushort Get()
    {
        rand_ = MUL * (rand_ % QUO) - REM * (rand_ / QUO);
        if (rand_ < 1)
        {
            rand_ += MOD;
        }
        return (ushort)rand_;
    }

    /// <summary>From 0 to <paramref name="size"/> - 1.</summary>
    public ushort Get(int size) => (ushort)(Get() * (uint)size >> 16);

    /// <summary>Both ends are possible.</summary>
    public ushort Get(int min, int max) => (ushort)(min + Get(max - min + 1));
}
