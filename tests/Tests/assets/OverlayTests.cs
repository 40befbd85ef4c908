using System.Net;
using System.Net.Sockets;
using Engine;
using Qx;
using SkiaSharp;
using Tests.Ui;

namespace Tests.Assets;

[Collection("Host")]
public sealed class OverlayTests : IDisposable
{
    private readonly TestHost host_ = TestHost.Open();

    public void Dispose() => host_.Dispose();

    [Fact]
    public void One_window_covers_all_asset_errors_and_its_button_retries_them()
    {
        using var windows = new WindowKit(host_);
        ErrorMessage.Init();
        using var silent = new TcpListener(IPAddress.Loopback, 0);      // one that refused would be an error more
        silent.Start();
        Qxam.Loader.Create($"http://{silent.LocalEndpoint}", Scratch.Folder(), ErrorMessage.Callback, package_mode: false);
        Qxam.Loader.SetError("one");
        Qxam.Loader.SetError("two");
        Assert.Equal("|WEB_NORMAL_ERROR_TEXT|WEB_NORMAL_ERROR_BTN", WindowKit.Texts);

        windows.TapUntil(0, static () => !Qxam.Loader.Error);
        Assert.False(Popup.System.Active);

        Qxam.Loader.SetError("three");
        Popup.System.Cancel();      // by a restart, or by a match that ran out of time: the next error must show all the same
        host_.Step(2);
        Assert.False(Qxam.Loader.Error);
        Qxam.Loader.SetError("four");
        Assert.True(Popup.System.Active);
        ErrorMessage.OnDestroy();
        Qxam.Loader.Delete();
        host_.Step();
    }

    [Fact]
    public void The_loading_overlay_covers_and_uncovers_over_its_time()
    {
        var (package, folder) = (Folders.Package, Scratch.Folder());
        Folders.Package = folder;
        foreach (var name in new[] { "PkgAtlas", "PkgAe" })
        {
            Directory.CreateDirectory(Path.Combine(folder, name));
        }
        using var picture = new SKBitmap(8, 8);
        picture.Erase(SKColors.White);
        var atlas = new AtlasWriter();
        atlas.Add("box", picture);
        System.IO.File.WriteAllBytes(Path.Combine(folder, "PkgAtlas/LoaderScreen"), atlas.Write());
        System.IO.File.WriteAllBytes(Path.Combine(folder, "PkgAe/LoaderScreen"), Fixture.File(Fixture.Layer(AeKind.ATLAS, "box")).Write());
        LoaderScreen.Init();
        Folders.Package = package;
        Directory.Delete(folder, recursive: true);

        LoaderScreen.Out(LoaderScreen.Mode.Screen, 0.5f);
        Assert.InRange(White(15), 0x60u, 0xA0u);
        Assert.True(LoaderScreen.IsBusy);
        Assert.Equal(0xFFu, White(17));
        Assert.False(LoaderScreen.IsBusy);
        Assert.Equal(0xFFu, White(60));     // covered until somebody uncovers

        LoaderScreen.In(LoaderScreen.Mode.None, 0.5f);
        Assert.InRange(White(15), 0x60u, 0xA0u);
        Assert.Equal(0u, White(17));
        Assert.False(LoaderScreen.IsDisp);

        LoaderScreen.Out(LoaderScreen.Mode.Screen, 0);
        host_.Step();
        Assert.False(LoaderScreen.IsBusy);
        LoaderScreen.OnDestroy();
    }

    private uint White(int frames)
    {
        host_.Step(frames - 1);
        host_.Draw(static () => { });
        return host_.Color(2, 2) & 0xFF;
    }
}
