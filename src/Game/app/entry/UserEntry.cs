using System.Collections;
using Engine;
using Qx;

/// <summary>
/// Where the client comes to life: the services of the whole run, and the two modes of the asset store. At first only what ships with the
/// program can be loaded; after the version check everything comes from the server.
/// </summary>
public sealed class UserEntry : Component
{
    private const int SE_TRACKS = 8;
    private const int VOICE_TRACKS = 8;
    private const float WIDE = 16f / 9;
    private const float WIDE_TOLERANCE = 0.01f;

    private static Routine? starting_;

    /// <summary>The services that work against the server are up.</summary>
    public static bool Ready { get; private set; }

    /// <summary>The assets that ship with the program can be loaded.</summary>
    public static bool PkgReady { get; private set; }

    /// <summary>Called once, before the first frame; the first scene follows.</summary>
    public static void Init()
    {
        (Ready, PkgReady) = (false, false);
        Preferences.Load();         // nothing may run that would take an account that cannot be read for none
        GameScenes.Register();
        var root = new Node($"{Define.PROJECT}-{Define.VERSION}");
        root.Persist();
        root.Add<UserEntry>();
        Define.EXTEND_H = (float)Engine.Screen.Width / Engine.Screen.Height + WIDE_TOLERANCE >= WIDE;
        Sys.Create(root);

        StartUp.Init();
        ServerSetting.Init();
        UserText.Init();
        Popup.System.Init();
        TroubleWindow.Init();
        Preferences.Damage?.Tell(null);
        Preferences.Damage = null;
        ErrorMessage.Init();
        Breakdown.Init();
        SpinePool.Init();
        UserUpdate.Create();
        TouchEffect.Create();
        WebViewWindow.Create();
        ScreenUtil.Init();
        Network.System.Init();
        Network.Icon.Touch = false;
        LoaderScreen.Init();
        Sound.System.Create(SE_TRACKS, VOICE_TRACKS);
        FireBaseMessage.Start();
        AdjustUtil.Init();
        Graphic.CreateLayer(Layer.TOP, 70, ClearMode.NOTHING, three_d: true);
        Graphic.CreateLayer(Layer.CARD, 80, ClearMode.NOTHING, three_d: true);

        Scenes.LoadAsync(GameStart.NAME);
        Host.SkipAhead();       // there is nothing to see yet, and the first frame that is drawn takes long
    }

    public static void InitPkg()
    {
        PkgReady = false;
        Run(StartPkg());
    }

    public static void OnDestroyPkg()
    {
        if (PkgReady)
        {
            PkgReady = false;
            DeleteAssets();
        }
    }

    /// <summary>Brings up everything that needs the server's addresses and versions.</summary>
    public static void InitRestart()
    {
        Ready = false;
        Run(StartServices());
    }

    /// <summary>Takes down all that depends on account, server or downloaded data, however much of it is there.</summary>
    public static void OnDestroyRestart()
    {
        starting_?.Stop();      // a start that is under way must not finish into the next one
        (Ready, PkgReady) = (false, false);
        StartUp.Init();
        Home.Restart();
        WebUtility.ConnectClear();      // what is still being sent arrives, but nobody takes the answer
        Popup.System.Cancel();
        Network.Icon.Active = false;
        Qx.Touch.Enable = true;
        LanguageManager.OnDestroy();
        UserData.OnDestroy();
        MasterData.OnDestroy();
        DeleteAssets();
    }

    protected override void Destroyed()
    {
        if (Ready)
        {
            OnDestroyRestart();
        }
        OnDestroyPkg();
        MasterData.OnDestroy();     // a new player has it before the services are up
        starting_?.Stop();
        Graphic.DeleteLayer(Layer.TOP);
        Graphic.DeleteLayer(Layer.CARD);
        Sound.System.Delete();
        LoaderScreen.OnDestroy();
        Network.System.OnDestroy();
        ScreenUtil.OnDestroy();
        TouchEffect.OnDestroy();
        WebViewWindow.OnDestroy();
        SpinePool.OnDestroy();
        ErrorMessage.OnDestroy();
        TroubleWindow.OnDestroy();
        Popup.System.OnDestroy();
        UserText.OnDestroy();
        ServerSetting.OnDestroy();
    }

    private static void Run(IEnumerator steps)
    {
        starting_?.Stop();
        starting_ = Routines.Start(steps);
    }

    private static void DeleteAssets()
    {
        Title.Forget();
        Sound.Se.UnloadAssetBundle();
        Loader.System.OnDestroy();
        Qxam.Loader.Delete();
    }

    private static IEnumerator StartPkg()
    {
        Qxam.Loader.Create(null, Folders.Data, ErrorMessage.Callback, package_mode: true);
        yield return new Until(static () => Qxam.Loader.Active);
        Loader.System.Init();
        Sound.Se.LoadAssetBundle();
        yield return new Until(static () => !Sound.Se.Loading);
        PkgReady = true;
    }

    private static IEnumerator StartServices()
    {
        Qxam.Loader.Create(ServerSetting.ResourceUrl, Folders.Data, ErrorMessage.Callback, package_mode: false);
        yield return new Until(static () => Qxam.Loader.Active);
        Loader.System.Init();
        MasterData.Init();
        yield return new Until(static () => MasterData.Ready);
        Qxam.Installer.TimeOut = MasterData.Constants[Id.CONSTANTS.INSTALLER_TIMEOUT];
        Sound.Se.LoadAssetBundle();
        yield return new Until(static () => !Sound.Se.Loading);
        UserData.Init();
        LanguageManager.Init();
        LocalPushManager.Create();
        Ready = true;
    }
}
