namespace Tests.Battles;

/// <summary>
/// Recorded battles in a world that never changes: the hashes after each wave move only when a rule does. Look at what moved before you store new ones.
/// </summary>
public sealed class RecordTests
{
    [Theory]
    [InlineData(2, "692e0ed3638bb831 741df80c2a279f4d")]
    [InlineData(11, "8edc0c5e68d98817")]
    [InlineData(38, "2982837ee3ff1a4a ad0c4c9ed9105f3b")]
    [InlineData(85, "e543ff4fe8c5ccb3 d62785ac4a24a3f6 cc2669ce126df91e")]
    [InlineData(187, "d7807e6971ab8425 850b9ef4d60d28e1 32aeadb44420734b")]
    [InlineData(292, "4b5fbd1372a87d6d a8036f22deab88f8 01db5c377b42ea96")]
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
    public void Any_teams_come_to_an_end() => Engine.Crew.Work(300, static number =>
    {
        var random = new Random(number);
        BattleChaos.Play(BattleChaos.Start(random), random);
    });
}
