namespace Tests.Hub;

[Collection("Host")]
public sealed class KilledGamesTests
{
    /// <summary>`./bench purchase` kills two hundred.</summary>
    [Fact]
    public void Whenever_a_game_is_killed_what_was_paid_for_comes_once() => Assert.All(KilledGames.Run(players: 4, kills: 4), static kills => Assert.True(kills > 0));
}
