namespace Tests.Battles;

/// <summary>
/// Recorded battles in a world that never changes: the hashes after each wave move only when a rule does. Look at what moved before you store new ones.
/// </summary>
public sealed class RecordTests
{
    [Theory]
    [InlineData(2, "0c5bbdb5c838d8fd 4a2a2632d7477654")]
    [InlineData(11, "4cfdec3da118bf30")]
    [InlineData(38, "45ce09076ebecae5 4914c32bbe5dd9d0")]
    [InlineData(85, "42fa7426669dd010 da1a48d0848bcf63 4586c8ed0c8fe5f2")]
    [InlineData(187, "16eaa854d0707321 4077854e3c1f6733 76b532f1dd695523")]
    [InlineData(292, "51f057f8beac551f ceaa7945ae7dad55 6aa5547d0fad37f1")]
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
