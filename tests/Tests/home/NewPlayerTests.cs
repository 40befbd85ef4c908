using Content;
using Server;

namespace Tests.Hub;

/// <summary>The whole road of somebody new, by nothing but taps.</summary>
[Collection("Host")]
public sealed class NewPlayerTests
{
    private const int LAST = 1100105;       // the boss of the first area

    private static int Power => UserData.Team.Current.Slot.Sum(static slot => slot.Main?.CombatPower ?? 0);

    /// <summary>The first stories and the battle between them show only what ships with the program.</summary>
    [Fact]
    public void A_new_player_comes_from_the_icon_through_the_first_area()
    {
        using var problems = new StringWriter();
        var console = Console.Error;
        Console.SetError(TextWriter.Synchronized(problems));
        try
        {
            using var host = TestHost.Open(320, 180);
            using var game = new LiveGame(host, ContentMaker.Make(), english: false);
            var powers = new List<int>();
            new NewPlayer(game, _ => powers.Add(LiveGame.Scene == "Home" ? Power : 0))
                .Play(static () => UserData.Quest != null && UserData.Quest.IsClear(LAST) && Home.GetCurrentSubScene() == Home.SubScene.StageSelect);

            Assert.Equal(MasterData.QuestArea.Values.First(static area => area.id > MasterData.Quest[LAST].area).id, UserData.Quest.NowAreaId);
            Assert.All(UserData.Team.Current.Slot, static slot => Assert.InRange(slot.Main!.Lv, 2, UserData.Player.Lv));
            Assert.InRange(powers.Find(static power => power > 0), 1, Power - 1);

            var account = game.Server.Players.FindByKey(UserData.UserID!)!;
            var owner = new Owner(account, game.Server.Rules);
            Assert.Equal(UserData.Card.Values.Select(static card => (card.UID, card.Lv, card.CombatPower)), account.cards.Select(card => (card.uid, card.lv, owner.Card(card).CombatPower)));
        }
        finally
        {
            Console.SetError(console);
        }
        Assert.DoesNotContain("Asset ", problems.ToString(), StringComparison.Ordinal);
    }
}
