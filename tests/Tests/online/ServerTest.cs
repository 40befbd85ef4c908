using Network;
using Server;

namespace Tests.Online;

/// <summary>Tests of requests: each case has a server of its own, and a player who is logged in.</summary>
public abstract class ServerTest(bool debug = false) : IAsyncLifetime
{
    protected TestServer server_ = null!;
    protected Device device_ = null!;

    protected Account Kept => server_.Server.Players.FindByKey(device_.Key)!;

    protected MasterTables Tables => server_.Server.Rules.Tables;

    public virtual async Task InitializeAsync()
    {
        server_ = await TestServer.Start(debug);
        device_ = await server_.Player();
    }

    public async Task DisposeAsync() => await server_.DisposeAsync();

    /// <summary>The code with which a request is refused; empty for one that is answered.</summary>
    protected Task<string> Code(string path, object send) => Code(device_, path, send);

    protected static async Task<string> Code(Device device, string path, object send) => (await device.Try<ApiMissionList.ResultData>(path, send)).Code;

    protected int Held(int item) => Kept.items.Find(held => held.item_id == item)?.quantity ?? 0;
}
