using System.Numerics;

namespace Tests.Battles;

/// <summary>What is thrown is where the eye expects it, and at its target when the hit counts.</summary>
public sealed class FlightTests
{
    private static readonly Vector3 foot_ = new(4, 0, 0);
    private static readonly Vector3 center_ = new(4, 1, 0);

    [Theory]
    [InlineData(BattleEffectType.Normal, false, 0.5f, 0, 0, 0)]
    [InlineData(BattleEffectType.LineCenter, false, 0.5f, 2, 0.5f, 0)]
    [InlineData(BattleEffectType.ParaboraCenter, false, 0.5f, 2, 3.5f, 0)]
    [InlineData(BattleEffectType.ParaboraFoot, false, 0.5f, 2, 3, 0)]
    [InlineData(BattleEffectType.ParaboraFoot, false, 3, 4, 0, 0)]              // stays where it hit
    [InlineData(BattleEffectType.FallingDiagonally, false, 0, -8, 12, 0)]
    [InlineData(BattleEffectType.FallingDiagonally, true, 0, 16, 12, 0)]        // from the side of the one who strikes
    [InlineData(BattleEffectType.Falling, true, 0.5f, 4, 6, 3)]
    [InlineData(BattleEffectType.Falling, true, 1, 4, 0, 0)]
    public void A_blow_flies_its_way(BattleEffectType type, bool flip, float time, float x, float y, float z)
    {
        var flight = new BattleFlight(type, Vector3.Zero, foot_, center_, flip, 1) { Time = time };

        Assert.Equal(new Vector3(x, y, z), flight.Place);
    }
}
