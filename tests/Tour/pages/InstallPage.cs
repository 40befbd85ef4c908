using Engine;
using Tests;

namespace Tour.Pages;

/// <summary>From the question whether to download everything to the loading overlay, with a server that fails once.</summary>
internal sealed class InstallPage : Page
{
    private const string NEXT = "after the install";

    public override string Name => "install";

    public override int Order => 20;

    public override void Run(Visit visit)
    {
        var folder = Scratch.Folder();
        var server = new Uri(Path.GetFullPath($"{Folders.Package}../server/Resource/{Qx.Define.RES_VERSION}")).AbsoluteUri;
        UserText.Init();
        Popup.System.Init();
        ErrorMessage.Init();
        LoaderScreen.Init();
        Sound.System.Create(8, 4);
        Scenes.Register("FullInstall", static () => new Node("scene").Add<FullInstall>());
        Scenes.Register(NEXT, static () => { });
        FullInstall.NextScene = NEXT;

        visit.Host.OnDraw = static () => Qx.Fig.Square.Disp(0, 0, Qx.Define.DISP_W, Qx.Define.DISP_H, Play.Preparation.PAPER);
        Qxam.Loader.Create(server + "/nowhere", folder, ErrorMessage.Callback, package_mode: false);
        Wait(visit, static () => Popup.System.Active);
        Rest(visit, 90);
        visit.Shoot("error");
        Popup.System.Cancel();
        Qxam.Loader.Delete();
        visit.Host.Step(2);

        Qxam.Loader.Create(server, folder, ErrorMessage.Callback, package_mode: false);
        Wait(visit, static () => Qxam.Loader.Active);
        Loader.System.Init();
        GameUtil.DownloadConfirmDialog(null, null);
        Rest(visit, 90);
        visit.Shoot("question");
        Popup.System.Cancel();
        Qx.Touch.Enable = true;
        visit.Host.OnDraw = null;

        Qx.Fade.Out(0);
        Qx.SceneManager.LoadScene("FullInstall");
        Wait(visit, static () => Qxam.Installer.Installing && !LoaderScreen.IsBusy);
        Rest(visit, 40);
        visit.Shoot("download");
        for (var page = 2; page <= 4; page++)
        {
            visit.Host.Tap(860, 60);
            Rest(visit, 40);
            visit.Shoot($"page{page}");
        }
        Wait(visit, static () => LoaderScreen.IsBusy && !Qxam.Installer.Installing);
        visit.Host.Step(12);
        visit.Shoot("overlay-comes");
        Wait(visit, static () => Qx.SceneManager.ActiveSceneName == NEXT);
        visit.Shoot("overlay");

        Sound.System.Delete();
        LoaderScreen.OnDestroy();
        ErrorMessage.OnDestroy();
        Popup.System.OnDestroy();
        Loader.System.OnDestroy();
        Qxam.Loader.Delete();
        visit.Host.Step();
        Directory.Delete(folder, recursive: true);
    }

    private static void Rest(Visit visit, int frames) => Wait(visit, () => frames-- == 0);

    /// <summary>Workers need real time, so a frame gives them some.</summary>
    private static void Wait(Visit visit, Func<bool> holds)
    {
        for (var frames = 0; !holds(); frames++)
        {
            if (frames > 20_000)
            {
                throw new TimeoutException("Nothing more happens");
            }
            visit.Host.Step();
            Thread.Sleep(1);
        }
    }
}
