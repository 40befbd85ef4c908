using Engine;
using static Id.USER_TEXT;

/// <summary>
/// The title screen, where the roads part: a known player goes on to the login and finds tools for the account here, a new one reads the terms
/// and goes to the tutorial.
/// </summary>
public sealed class Title : Qx.BaseScene
{
    private static Qx.Atlas? prepared_;
    private static Qxam.AudioClip? music_;

    private State state_;
    private string next_scene_ = "";
    private bool is_known_;
    private bool is_cache_clear_;       // both wait for the start-up
    private bool is_inherit_;
    private bool is_busy_;
    private Qx.Atlas atlas_ = null!;
    private Qx.AePlayer ae_ = null!;            // name of the game and cast
    private Qx.AePlayer ae_u_ = null!;          // tools
    private Qx.AePlayer ae_r_ = null!;          // versions
    private Qx.AePlayer ae_b_ = null!;          // prompt
    private Qx.AePlayer ae_lb_ = null!;         // small print
    private Qx.AePlayer ae_lu_ = null!;         // ids
    private Qx.AePlayer ae_terms_ = null!;
    private Qx.AePlayer ae_bg_ = null!;
    private Qx.AePlayer[] all_ = [];            // in drawing order
    private UIInheritCreate? ui_inherit_create_;

    private enum State
    {
        NONE,       // a window or a callback is awaited
        LOAD,
        START,
        MAIN,
        INQUERY,
        START_UP,
        RESOURCE_CHECK,
        FADE_IN,
        FADE_OUT,
        QUIT,
        SE_INIT,
        USER_DELETE_CONFIRM,
        USER_DELETE,
        INHERIT_CREATE,
        TERMS_INIT,
        TERMS_INIT2,
        TERMS,
    }

    /// <summary>Everything has come in and can be tapped.</summary>
    public bool IsOpen => state_ == State.MAIN;

    /// <summary>Begins to load the picture and the music, while the logos are shown.</summary>
    public static void Prepare()
    {
        prepared_ = Loader.PkgAtlas.LoadAsync(Id.PkgAtlas.Title);
        music_ = Qxam.Loader.LoadAsync(Id.Bgm.BGM_OP_SHORT);
    }

    /// <summary>The assets that ship with the program go: a restart loads them anew.</summary>
    public static void Forget() => (prepared_, music_) = (null, null);

    public override void UpdateMain()
    {
        SetBusy(state_ is State.START_UP or State.TERMS_INIT or State.TERMS_INIT2 or State.INQUERY);
        switch (state_)
        {
            case State.START when atlas_.Settled && Popup.OneWindow.Atlas.Settled:
                SoundUtil.BgmPlay(Id.Bgm.BGM_OP_SHORT);
                music_?.Release();      // the player of the music has its own share
                music_ = null;
                Load();
                state_ = State.LOAD;
                break;
            case State.LOAD when !Qxam.Loader.Loading:
                SetUp();
                LoaderScreen.In(LoaderScreen.Mode.None);
                state_ = State.FADE_IN;
                break;
            case State.FADE_IN when !LoaderScreen.IsBusy && ae_.EndFrame:
                Repeat(ae_, "Loop");
                state_ = State.MAIN;
                break;
            case State.MAIN:
                UpdateTaps();
                break;
            case State.START_UP:
                UpdateStartUp();
                break;
            case State.RESOURCE_CHECK when Qxam.Installer.Installed:
                state_ = State.SE_INIT;
                break;
            case State.RESOURCE_CHECK:
                state_ = State.NONE;
                GameUtil.DownloadConfirmDialog(BackToMain, () =>
                {
                    FullInstall.NextScene = next_scene_;
                    Leave("FullInstall", LoaderScreen.Mode.Screen);
                });
                break;
            case State.SE_INIT:
                Leave(next_scene_, LoaderScreen.Mode.Screen);
                break;
            case State.INHERIT_CREATE:
                UpdateInheritCreate();
                break;
            case State.USER_DELETE_CONFIRM:
                AskForDeletion(TITLE_USER_DELETE_CONFIRM2, State.USER_DELETE);
                break;
            case State.USER_DELETE:
                DeleteUser();
                break;
            case State.TERMS_INIT:
                UpdateVersion();
                break;
            case State.TERMS_INIT2 when MasterData.Ready:
                Qxam.Installer.TimeOut = MasterData.Constants[Id.CONSTANTS.INSTALLER_TIMEOUT];
                UserData.Init();
                ae_terms_.Play("In", "Loop");
                state_ = State.TERMS;
                break;
            case State.TERMS:
                UpdateTerms();
                break;
            case State.INQUERY when Network.System.Ready:       // it knows the address
                state_ = State.NONE;
                GameUtil.InqueryOpen(() => state_ = State.MAIN);
                break;
            case State.FADE_OUT when !LoaderScreen.IsBusy:
                state_ = State.QUIT;
                break;
            case State.QUIT:
                Qx.SceneManager.LoadScene(next_scene_);
                state_ = State.NONE;
                break;
        }
        foreach (var ae in all_)
        {
            ae.Disp();
        }
        if (ui_inherit_create_ is { Ready: true })
        {
            ui_inherit_create_.Disp();
        }
    }

    protected override void Start()
    {
        is_known_ = UserData.IsUserExist;
        next_scene_ = is_known_ ? "UserCreate" : "Tutorial";
        UserData.GetAllId();
        atlas_ = prepared_ ?? Loader.PkgAtlas.LoadAsync(Id.PkgAtlas.Title);
        prepared_ = null;
        state_ = State.START;
    }

    protected override void Destroyed()
    {
        foreach (var ae in all_)
        {
            ae.Delete();
        }
        all_ = [];
        atlas_?.Delete();
        ui_inherit_create_?.Delete();
        ui_inherit_create_ = null;
        SetBusy(false);
    }

    private void Load()
    {
        ae_ = Loader.PkgAePlayer.Load(Id.PkgAe.TitleMain, atlas_);
        ae_u_ = Loader.PkgAePlayer.Load(Id.PkgAe.TitleUpper, atlas_);
        ae_r_ = Loader.PkgAePlayer.Load(Id.PkgAe.TitleRight, atlas_);
        ae_b_ = Loader.PkgAePlayer.Load(Id.PkgAe.TitleBottom, atlas_);
        ae_lb_ = Loader.PkgAePlayer.Load(Id.PkgAe.TitleLeftBottom, atlas_);
        ae_lu_ = Loader.PkgAePlayer.Load(Id.PkgAe.TitleLeftUpper, atlas_);
        ae_terms_ = Loader.PkgAePlayer.Load(Id.PkgAe.SysWindow_Terms, Popup.OneWindow.Atlas);
        ae_bg_ = Loader.PkgAePlayer.Load(Id.PkgAe.TitleBg, atlas_);
        all_ = [ae_bg_, ae_, ae_r_, ae_u_, ae_b_, ae_lu_, ae_lb_, ae_terms_];
    }

    private void SetUp()
    {
        PlayOnce(ae_, "In");
        foreach (var ae in (ReadOnlySpan<Qx.AePlayer>)[ae_r_, ae_b_, ae_u_, ae_lb_, ae_bg_])
        {
            ae.Play("In", "Loop");
        }
        if (is_known_)
        {
            ae_lu_.Play("In", "Loop");
            ae_lu_[AeId.TitleLeftUpper.TextUserID].String = UserData.InquiryId ?? "";
            ShowInheritId();
        }
        foreach (var tool in (ReadOnlySpan<int>)
            [
                AeId.TitleUpper.ClearAccArea, AeId.TitleUpper.ClearAccButton, AeId.TitleUpper.CacheClearArea, AeId.TitleUpper.CacheClearButton,
                AeId.TitleUpper.TakeOverArea, AeId.TitleUpper.TakeOverButton,
            ])
        {
            ae_u_[tool].Visible = is_known_;
        }
        ae_r_[AeId.TitleRight.TextAppVer].String = Qx.Define.VERSION;
        ae_r_[AeId.TitleRight.TextResoVer].String = SaveLoad.Data.ResVer;

        ae_terms_[AeId.SysWindow_Terms.TextTitle].String = UserText.Get(TITLE_TERM_CONFIRM_TITLE);
        ae_terms_[AeId.SysWindow_Terms.TextMain].String = UserText.Get(TITLE_TERM_CONFIRM_MSG);
        ae_terms_[AeId.SysWindow_Terms.TextAgree].String = UserText.Get(TITLE_TERM_CONFIRM_CHECK_TEXT);
        ae_terms_[AeId.SysWindow_Terms.TextButton1].String = UserText.QUIT_YES;
        ae_terms_[AeId.SysWindow_Terms.TextButton2].String = UserText.Get(TITLE_TERM_CONFIRM_TERM_BTN);
        ae_terms_[AeId.SysWindow_Terms.TextButton3].String = UserText.Get(TITLE_TERM_CONFIRM_START);
        ae_terms_[AeId.SysWindow_Terms.TextButton3Hold].String = UserText.Get(TITLE_TERM_CONFIRM_START);
        SetAgreed(false);
    }

    private void UpdateTaps()
    {
        if (ae_u_[AeId.TitleUpper.CacheClearButton].Tap || ae_u_[AeId.TitleUpper.CacheClearArea].Tap)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            is_cache_clear_ = true;
            StartUp.Start();
            state_ = State.START_UP;
        }
        else if (ae_u_[AeId.TitleUpper.TakeOverButton].Tap || ae_u_[AeId.TitleUpper.TakeOverArea].Tap)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            is_inherit_ = true;
            StartUp.Start();
            state_ = State.START_UP;
        }
        else if (ae_u_[AeId.TitleUpper.ContactButton].Tap || ae_u_[AeId.TitleUpper.ContactArea].Tap)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            state_ = State.INQUERY;
        }
        else if (ae_u_[AeId.TitleUpper.ClearAccButton].Tap || ae_u_[AeId.TitleUpper.ClearAccArea].Tap)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            AskForDeletion(TITLE_USER_DELETE_CONFIRM1, State.USER_DELETE_CONFIRM);
        }
        else if (Qx.Touch.CheckTap(0, -108, 1920, 972, 0))
        {
            Sound.Se.Play(Id.Se.SE_001_TitleTap);
            PlayOnce(ae_b_, "Out");
            if (is_known_)
            {
                StartUp.Start();
                state_ = State.START_UP;
            }
            else
            {
                state_ = State.TERMS_INIT;
            }
        }
    }

    // ---- a known player

    private void UpdateStartUp()
    {
        if (!StartUp.Ready)
        {
            return;
        }
        if (StartUp.Version.IsMaintenance)
        {
            is_cache_clear_ = is_inherit_ = false;
            StartUp.Version.Init();
            BackToMain();
            return;
        }
        ae_r_[AeId.TitleRight.TextResoVer].String = SaveLoad.Data.ResVer = Qx.Define.RES_VERSION;
        SaveLoad.Save();
        if (is_cache_clear_)
        {
            AskForCacheClear();
        }
        else if (is_inherit_)
        {
            is_inherit_ = false;
            ui_inherit_create_ ??= new UIInheritCreate();
            ui_inherit_create_.Open(null);
            state_ = State.INHERIT_CREATE;
        }
        else
        {
            state_ = State.RESOURCE_CHECK;
        }
    }

    private void AskForCacheClear()
    {
        state_ = State.NONE;
        Popup.YesNoWindow.Create(MasterData.TextSystem[Id.SYSTEM_TEXT.TITLE_CACHE_CLEAR_CAPTION], MasterData.TextSystem[Id.SYSTEM_TEXT.TITLE_CACHE_CLEAR_CONFIRM], () =>
        {
            is_cache_clear_ = false;
            state_ = State.MAIN;
        }, () =>
        {
            Restart.LocalCacheDelete = true;
            Leave("Restart", LoaderScreen.Mode.Fade);
        });
    }

    private void UpdateInheritCreate()
    {
        var form = ui_inherit_create_!;
        form.UpdateMain();
        if (form.TapDecide)
        {
            form.Close(RequestTransferCode);
        }
        else if (form.TapBack)
        {
            form.Close(() => state_ = State.MAIN);
        }
    }

    private void RequestTransferCode()
    {
        state_ = State.NONE;
        var pass = ui_inherit_create_!.InheritPass1Str ?? "";
        Network.System.SetUserId(Preferences.Get(Config.USER_ID_KEY));      // nobody has logged in yet
        WebUtility.Connect(new Network.ApiMakeTransferCode(pass), result =>
        {
            var code = result.code ?? "";
            Preferences.Set(Config.INHERIT_ID_KEY, code);       // kept before it is shown: the player may write it down and close the game
            Preferences.Flush(() =>
            {
                UserData.GetAllId();
                ShowInheritId();
                Popup.OkWindow.Create(
                    MasterData.TextSystem[Id.SYSTEM_TEXT.INHERIT_CREATE_ID_CAPTION], GameUtil.Text(Id.SYSTEM_TEXT.INHERIT_CREATE_ID_CREATE, code, pass), () => state_ = State.MAIN);
            });
        });
    }

    private void ShowInheritId()
        => ae_lu_[AeId.TitleLeftUpper.TextTakeOverID].String = string.IsNullOrEmpty(UserData.InheritId) ? UserText.Get(TITLE_INHERIT_ID_UNDEFINED) : UserData.InheritId;

    private void AskForDeletion(Id.USER_TEXT question, State yes)
    {
        state_ = State.NONE;
        Popup.YesNoWindow.Create(UserText.Get(TITLE_USER_DELETE_CAPTION), UserText.Get(question), () => state_ = State.MAIN, () => state_ = yes);
    }

    private void DeleteUser()
    {
        state_ = State.NONE;
        Preferences.DeleteAll();
        SaveLoad.Clear();
        Network.System.SetUserId("");
        Network.System.SetSessionId("");
        Preferences.Flush(() => Popup.OkWindow.Create(
            UserText.Get(TITLE_USER_DELETE_COMPLETE_CAPTION), UserText.Get(TITLE_USER_DELETE_COMPLETE), () => Leave("Restart", LoaderScreen.Mode.Fade)));
    }

    // ---- a new player

    private void UpdateVersion()
    {
        StartUp.Version.Update();
        if (StartUp.Version.Active)
        {
            return;
        }
        if (StartUp.Version.IsMaintenance)
        {
            StartUp.Version.Init();
            BackToMain();
            return;
        }
        ServerSetting.SetupUrl();
        MasterData.Init();
        state_ = State.TERMS_INIT2;
    }

    private void UpdateTerms()
    {
        if (ae_terms_[AeId.SysWindow_Terms.CheckBox].Tap)
        {
            Sound.Se.Play(Id.Se.SE_004_Tap);
            SetAgreed(!ae_terms_[AeId.SysWindow_Terms.CheckMark].Visible);
        }
        else if (ae_terms_[AeId.SysWindow_Terms.Button1].Tap)
        {
            Sound.Se.Play(Id.Se.SE_003_Cancel);
            CloseTerms(BackToMain);
        }
        else if (ae_terms_[AeId.SysWindow_Terms.Button2].Tap)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            state_ = State.NONE;
            _ = new DialogWebView(UserText.Get(TITLE_TERM_CONFIRM_TERM_BTN), MasterData.TextSystem[Id.SYSTEM_TEXT.URL_TERMS], () => state_ = State.TERMS);
        }
        else if (ae_terms_[AeId.SysWindow_Terms.Button3].Tap)
        {
            Sound.Se.Play(Id.Se.SE_002_Decision);
            CloseTerms(() => Leave(next_scene_, LoaderScreen.Mode.Screen));
        }
    }

    private void SetAgreed(bool agreed)
    {
        ae_terms_[AeId.SysWindow_Terms.CheckMark].Visible = agreed;
        ae_terms_[AeId.SysWindow_Terms.Button3].Visible = ae_terms_[AeId.SysWindow_Terms.TextButton3].Visible = agreed;     // or it shines through
        ae_terms_[AeId.SysWindow_Terms.Button3Hold].Visible = !agreed;
        ae_terms_[AeId.SysWindow_Terms.TextButton3Hold].Visible = !agreed;
    }

    private void CloseTerms(Action on_end)
    {
        state_ = State.NONE;
        QxUtil.ExtensionMethod.Play(ae_terms_, "Out", () =>
        {
            ae_terms_.Stop();
            Tutorial.TutorialStart();
            on_end();
        });
    }

    // ---- both

    /// <summary>Something is seen to happen after every tap. Requests in between turn the sign off; a window that asks something needs none.</summary>
    private void SetBusy(bool busy)
    {
        busy &= !Popup.System.Active;
        if (busy || is_busy_)
        {
            Network.Icon.Active = is_busy_ = busy;
        }
    }

    private void BackToMain()
    {
        Repeat(ae_b_, "Loop");
        state_ = State.MAIN;
    }

    private void Leave(string scene, LoaderScreen.Mode mode)
    {
        next_scene_ = scene;
        LoaderScreen.Out(mode);
        state_ = State.FADE_OUT;
    }

    /// <summary>Its last frame stays.</summary>
    private static void PlayOnce(Qx.AePlayer ae, string marker)
    {
        ae.Play(marker, null);
        ae.Loop = false;
    }

    private static void Repeat(Qx.AePlayer ae, string marker)
    {
        ae.Play(marker, null);
        ae.Loop = true;
    }
}
