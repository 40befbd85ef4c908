using Engine;
using Qxam;
using Manager = Qxam.Loader;

namespace Tests.Assets;

/// <summary>The asset manager of a player, started against a server; what it stores stays in the given folder.</summary>
public sealed class AssetClient : IDisposable
{
    public AssetClient(string server, string folder, bool wait = true, bool package = false)
    {
        Manager.Create(server, folder, () => Errors++, package);
        if (wait)
        {
            TestHost.Await(() => Manager.Active);
        }
    }

    public int Errors { get; private set; }

    /// <summary>Installs everything and goes on until the process is killed.</summary>
    public static void InstallForever(string server, string folder)
    {
        _ = new AssetClient(server, folder);
        Downloader.Create().Start();
        TestHost.Await(() => false, seconds: 60);
    }

    public string Read(int grp, int id)
    {
        var request = AssetBundle.Create<Text>(grp, id);
        TestHost.Await(() => !request.Loading);
        request.Release();
        return request.Asset ?? "nothing";
    }

    public void Dispose()
    {
        Manager.Delete();
        Host.Step(draw: false);
    }
}
