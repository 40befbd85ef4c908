using Content;

namespace Tests.Battles;

/// <summary>Battles as players see them: the real scene against the stand-in server.</summary>
[Collection("Host")]
public sealed class SceneTests : IDisposable
{
    private const int QUEST = 1100101;
    private static readonly Lazy<string> content_ = new(static () => ContentMaker.Make());

    private readonly TestHost host_ = TestHost.Open(320, 180);
    private readonly LiveGame game_;

    public SceneTests() => game_ = new LiveGame(host_, content_.Value, english: false);

    public void Dispose()
    {
        game_.Dispose();
        host_.Dispose();
    }

    [Fact]
    public void A_quest_is_fought_and_leads_home()
    {
        game_.EnterBattle(QUEST);
        LiveGame.Fight!.Rules.Timer.SetSpeed(BattleTimer.SPEED.X4_0, slow: false);
        LiveGame.Fight.Rules.SetAuto(true);
        game_.StepUntilScene("Home");
        Assert.Equal(QuestData.StageState.Star3, UserData.Quest[QUEST]);
    }
}
