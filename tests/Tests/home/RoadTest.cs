using Content;
using Server;

namespace Tests.Hub;

/// <summary>What tests of a road through the hub begin with: somebody new at one of its screens.</summary>
public abstract class RoadTest : IDisposable
{
    private static readonly Lazy<string> content_ = new(static () => ContentMaker.Make());

    private protected readonly TestHost host_ = TestHost.Open(320, 180);
    private protected readonly LiveGame game_;

    protected RoadTest(Home.SubScene start)
    {
        game_ = new LiveGame(host_, content_.Value, english: false, debug: true);
        game_.EnterHome(start);
        game_.Settle();
    }

    /// <summary>What the server has of the player.</summary>
    private protected Account Kept => game_.Server.Players.FindByKey(UserData.UserID!)!;

    public void Dispose()
    {
        game_.Dispose();
        host_.Dispose();
        GC.SuppressFinalize(this);
    }

    private protected void Open(Home.SubScene screen)
    {
        game_.Open(screen);
        game_.Settle();
    }
}
