using Engine;
using QxUtil;

/// <summary>
/// Shows addresses and environments, changes language and account, and jumps into any scene after the steps that the scenes before it
/// would have done.
/// </summary>
public sealed class DebugSettings : Component
{
    /// <summary>With the start-up of their own, or none.</summary>
    private static readonly string[] FROM_THE_START = ["Terms", "Title"];

    private static readonly string[] SCENES =
    [
        "Terms", "Title", "UserCreate", "Tutorial", "Home", "FullInstall", "Restart",
        "BattleCheck", "BattleTowerDebug", "NovelTest", "DebugPlayer", "InputDialogTest", "PackageAnimationTest",
    ];

    private static readonly string[] LANGUAGES = Enum.GetNames<SystemLanguage>();

    private DebugCanvas menu_ = null!;
    private uGUILayer title_ = null!;
    private DebugDropdown server_ = null!;
    private DebugDropdown resource_ = null!;
    private DebugDropdown language_ = null!;
    private string next_scene_ = "";
    private STATE state_;

    private enum STATE
    {
        NONE,
        INIT,
        LOAD,
        READY,
        IDLE,
        SE_INIT,
        SCENE_SELECT,
        STARTUP_WAIT,
        SCENE_CHANGE,
        CREATE_USER,
    }

    protected override void Start()
    {
        menu_ = DebugCanvas.Create("Debug");
        title_ = menu_.Text("", 0, 350, 26);
        server_ = Setting("Server", -600, Enum.GetNames<Id.Server>(), SetTopTitle);
        resource_ = Setting("Resource", 0, Enum.GetNames<Id.Resource>(), SetTopTitle);
        language_ = Setting("Language", 600, LANGUAGES, SaveLanguage);
        for (var i = 0; i < SCENES.Length; i++)
        {
            var scene = SCENES[i];
            menu_.Button(scene, (i % 4 - 1.5f) * 440, -40 - i / 4 * 90, 410, () => OnSceneSelect(scene));
        }
        menu_.Button("Delete the account", -300, -460, 480, DeleteUser);
        menu_.Button("Create an account", 300, -460, 480, CreateUser);
        SetTopTitle();
        state_ = STATE.INIT;
    }

    protected override void Update()
    {
        switch (state_)
        {
            case STATE.INIT:
                SaveLoad.Load();
                state_ = STATE.LOAD;
                break;
            case STATE.LOAD when !SaveLoad.IsBusy:
                state_ = STATE.READY;
                break;
            case STATE.READY:
                server_.Value = (int)ServerSetting.ServerEnv;
                resource_.Value = (int)ServerSetting.ResourceEnv;
                language_.Value = SaveLoad.Data.Language;
                LoaderScreen.In(LoaderScreen.Mode.None);      // however the last scene covered it
                state_ = STATE.IDLE;
                break;
            case STATE.SCENE_SELECT:
                menu_.Shown = false;
                if (FROM_THE_START.Contains(next_scene_))
                {
                    state_ = STATE.SCENE_CHANGE;
                    break;
                }
                StartUp.Start();
                state_ = STATE.STARTUP_WAIT;
                break;
            case STATE.STARTUP_WAIT when !StartUp.SDLoad.Active && StartUp.Ready:
                Sound.Se.LoadAssetBundle();
                state_ = STATE.SE_INIT;
                break;
            case STATE.SE_INIT when !Sound.Se.Loading:
                state_ = STATE.NONE;
                if (next_scene_ == "FullInstall")
                {
                    state_ = STATE.SCENE_CHANGE;
                }
                else
                {
                    CallApi.Login(() => state_ = STATE.SCENE_CHANGE);
                }
                break;
            case STATE.CREATE_USER when StartUp.Ready:      // the server's address is known now
                state_ = STATE.NONE;
                CallApi.Create(() => state_ = STATE.IDLE);
                break;
            case STATE.SCENE_CHANGE:
                Qx.SceneManager.SetActive(true);
                Qx.SceneManager.LoadScene(next_scene_);
                state_ = STATE.NONE;
                break;
        }
    }

    private DebugDropdown Setting(string name, float x, string[] options, Action on_change)
    {
        menu_.Text(name, x, 170);
        return menu_.Dropdown(x, 110, 480, options, _ => on_change());
    }

    /// <summary>The environments stay as the version check has them; the choice is for reading only.</summary>
    private void SetTopTitle() => title_.String = $"""
        tvln - 1.1 / {Qx.Define.RES_VERSION}
        RES - {ServerSetting.ResourceUrl}
        API - {ServerSetting.ApiUrl}
        WEB - {ServerSetting.WebUrl}
        MAS = {ServerSetting.MasterDataUrl}

        """;

    private void OnSceneSelect(string name)
    {
        if (state_ == STATE.IDLE)
        {
            next_scene_ = name;
            state_ = STATE.SCENE_SELECT;
        }
    }

    private void SaveLanguage()
    {
        StartUp.SaveDataLoad.ChosenLanguage = SaveLoad.Data.Language = (int)Language.StringToSystemLanguage(LANGUAGES[language_.Value]);
        SaveLoad.Save();
    }

    private static void DeleteUser()
    {
        Preferences.DeleteAll();
        Preferences.Flush();
        SaveLoad.Clear();
    }

    private void CreateUser()
    {
        if (state_ == STATE.IDLE)
        {
            DeleteUser();
            StartUp.Start();
            state_ = STATE.CREATE_USER;
        }
    }
}
