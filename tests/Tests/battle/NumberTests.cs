using Utility;

namespace Tests.Battles;

public sealed class NumberTests
{
    [Fact]
    public void A_seed_gives_its_series()
    {
        var random = new Rand(1);
        Assert.Equal(48271, random.Get());
        random.SetSeed(1);
        Assert.Equal((73, 34, 12), (random.Get(100), random.Get(100), random.Get(100)));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(int.MaxValue)]
    [InlineData(-int.MaxValue)]
    [InlineData(int.MinValue)]
    [InlineData(-5)]
    public void No_seed_stands_still(int seed)
    {
        var random = new Rand(seed);
        Assert.Equal(seed, random.Seed);
        Assert.Equal(101, Enumerable.Range(0, 2000).Select(_ => random.Get(0, 100)).Distinct().Count());
    }

    /// <summary>Large bosses need more than 32 bits on the way.</summary>
    [Fact]
    public void Combat_power_does_not_overflow() => Assert.Equal(12_000_000, BattleCalc.CalcCombatPower(
        375_000_000, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0));
}
