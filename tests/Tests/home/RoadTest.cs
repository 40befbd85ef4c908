using Content;
using Server;

namespace Tests.Hub;

/// <summary>
/// What tests of a road through the hub begin with: somebody new at one of its screens. The cases of a class share one running program. Wherever
/// a road ends, the game must know what the server knows.
/// </summary>
public abstract class RoadTest : IClassFixture<RoadTest.Program>, IDisposable
{
    private protected readonly TestHost host_ = Program.Host;
    private protected readonly LiveGame game_ = Program.Game;

    protected RoadTest(Home.SubScene start)
    {
        Engine.Host.Resize(Program.WIDTH, Program.HEIGHT);
        game_.Welcome(start);
        game_.Settle();
    }

    /// <summary>Somebody new who goes where the test sends them.</summary>
    protected RoadTest()
    {
        Engine.Host.Resize(Program.WIDTH, Program.HEIGHT);
        game_.Welcome();
    }

    /// <summary>What the server has of the player.</summary>
    private protected Account Kept => game_.Server.Players.FindByKey(UserData.UserID!)!;

    /// <summary>A test that changed one side behind the other's back, and didn't log in again, has nothing to compare.</summary>
    private protected bool IsKeptChanged { get; set; }

    public virtual void Dispose()
    {
        GC.SuppressFinalize(this);
        if (LiveGame.Scene == "Home" && !IsKeptChanged)
        {
            game_.Leave();
            var difference = Comparison.Tell(game_.Server, Kept);
            Assert.True(difference == "", difference);
        }
    }

    /// <summary>The first area's story has been offered, and waits: nobody asks on the way to its quests.</summary>
    private protected void LeaveStory()
    {
        var area = UserData.Quest.AreaTable[0];
        game_.Await(done => CallApi.ApiStoryAfterRead(MasterData.NovelStories.GetStoryIdByArea(area, Id.STORY_CONDITION.AREA_START), done));
    }

    private protected void Open(Home.SubScene screen)
    {
        game_.Open(screen);
        game_.Settle();
    }

    /// <summary>The news, and what a login brings, until the home screen is there.</summary>
    private protected void LookAtBoards()
    {
        game_.Open(Home.SubScene.Information);
        game_.StepUntil(() =>
        {
            if (Popup.System.Top is DialogWebView)
            {
                game_.Tap("WebViewTitle", "BackButton");
            }
            else if (Home.GetCurrentSubScene() == Home.SubScene.LoginBonus)
            {
                host_.Tap(0, -300);
            }
            host_.Step(10);
            return Home.GetCurrentSubScene() == Home.SubScene.Home && Home.HomeEnable && !UserData.Notice.Normal;        // the news of the day come last
        }, "on the way past the boards");
        Assert.False(UserData.LoginBonus.On);
    }

    /// <summary>Runs from the first to the last case of a class.</summary>
    public sealed class Program : IDisposable
    {
        internal const int WIDTH = 320, HEIGHT = 180;

        private static readonly Lazy<string> content_ = new(static () => ContentMaker.Make());

        public Program()
        {
            Host = TestHost.Open(WIDTH, HEIGHT);
            Game = new LiveGame(Host, content_.Value, english: false, debug: true);
            Home.LoadsAhead = false;        // seventy screens for each case, of which it opens two
        }

        internal static TestHost Host { get; private set; } = null!;

        internal static LiveGame Game { get; private set; } = null!;

        public void Dispose()
        {
            Home.LoadsAhead = true;
            Game.Dispose();
            Host.Dispose();
        }
    }
}
