namespace Tests.Battles;

/// <summary>
/// Recorded battles in a world that never changes: the hashes after each wave move only when a rule does. Look at what moved before you store new ones.
/// </summary>
public sealed class RecordTests
{
    [Theory]
    [InlineData(2, "4f2ff8594da53d4f d51fdd1211decbfd")]
    [InlineData(11, "3e12e53815df037e")]
    [InlineData(38, "0c983b2fff517970 72ba2320a02e69e6 d6f5c2a81da3b3a4")]
    [InlineData(85, "f9471f3127ad4798 8d0f3c5db73b9ece 0079e4f626888830")]
    [InlineData(187, "8f9d0199bea7064f a28f5f27cfb07d29 7b8422de3c4afc36")]
    [InlineData(292, "51f057f8beac551f 705866d3128d1606 a5f7bf9d2328a5db")]
    public void A_battle_goes_as_it_was_recorded(int number, string hashes)
    {
        var random = new Random(number);
        var played = BattleChaos.Start(random);
        var seen = BattleChaos.Play(played, random);
        Assert.Equal(hashes, string.Join(' ', seen.Select(static hash => $"{hash:x16}")));

        // as a bug report would bring it: the record as text, and what the player did
        var again = BattleChaos.Start(Engine.Json.FromText<BattleHandOver>(Engine.Json.ToText(played.HandOver)));
        again.Replay(played.Inputs);
        Assert.Equal(seen, BattleChaos.Play(again, null));
    }

    /// <summary>The benchmark battle.random plays a hundred thousand.</summary>
    [Fact]
    public void Any_teams_come_to_an_end() => Parallel.For(0, 300, static number =>
    {
        var random = new Random(number);
        BattleChaos.Play(BattleChaos.Start(random), random);
    });
}
