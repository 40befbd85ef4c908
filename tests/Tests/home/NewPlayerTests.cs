using Content;

namespace Tests.Hub;

/// <summary>The whole road of somebody new, by nothing but taps.</summary>
[Collection("Host")]
public sealed class NewPlayerTests
{
    private const int LAST = 1100105;       // the boss of the first area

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
            new NewPlayer(game).Play(static () => UserData.Quest != null && UserData.Quest.IsClear(LAST) && Home.GetCurrentSubScene() == Home.SubScene.StageSelect);

            Assert.Equal(MasterData.QuestArea.Values.First(static area => area.id > MasterData.Quest[LAST].area).id, UserData.Quest.NowAreaId);
            foreach (var slot in UserData.Team.Current.Slot)      // everybody has learnt enough for new levels
            {
                Assert.True(UserData.Chara[slot.Main!.Md.chara].Exp > MasterData.ExpChara[slot.Main.Lv + 2].exp - MasterData.ExpChara[slot.Main.Lv].exp);
            }
        }
        finally
        {
            Console.SetError(console);
        }
        Assert.DoesNotContain("Asset ", problems.ToString(), StringComparison.Ordinal);
    }
}
