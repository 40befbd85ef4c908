using Tests.Ui;

namespace Tests;

/// <summary>The request queue in a running framework, with its windows and the other end of the line.</summary>
public sealed class OnlineGame : IDisposable
{
    public OnlineGame()
    {
        Windows = new WindowKit(Host);
        Network.System.ClearApi();
        Network.System.Init();
        ServerSetting.ProjectManagerSet(Peer.Address, "", "");
    }

    public TestHost Host { get; } = TestHost.Open();

    public Peer Peer { get; } = new();

    public WindowKit Windows { get; }

    /// <summary>Frames pass while the sockets do their part in real time.</summary>
    public static void StepUntil(Func<bool> holds) => TestHost.Await(holds);

    public void Dispose()
    {
        Peer.Dispose();
        Network.System.OnDestroy();
        Windows.Dispose();
        Host.Dispose();
    }
}
