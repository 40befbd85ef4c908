using static Id.USER_TEXT;

/// <summary>
/// The opening of a new game: a story, a battle and a second story, each of which may be skipped, then the change from the assets of the program to
/// the server's. Stories and battle are scenes of their own that come back here, so the step outlives the scene.
/// </summary>
public sealed class Tutorial : GameBaseScene
{
    private static STEP step_ = STEP.PACKAGE;

    private STATE state_;
    private Qx.Atlas atlas_ = null!;
    private Qx.AePlayer ae_bg_ = null!;        // the room in which the questions are asked

    private enum STATE
    {
        NONE,
        FADEIN,
        MAIN,
    }

    private enum STEP
    {
        NONE,
        PACKAGE,
        PROLOGUE1,
        PROLOGUE2,
        BATTLE,
        QXAM_DELETE,
        STARTUP,
        FULLINSTALL,
    }

    public static void TutorialStart() => step_ = STEP.PACKAGE;

    protected override void Start()
    {
        atlas_ = Loader.PkgAtlas.Load(Id.PkgAtlas.WebView);
        ae_bg_ = Loader.PkgAePlayer.Load(Id.PkgAe.Bg, atlas_);
        ae_bg_.Play();
        LoaderScreen.In(LoaderScreen.Mode.None);
        state_ = STATE.FADEIN;
    }

    protected override void Destroyed()
    {
        ae_bg_?.Delete();
        atlas_?.Delete();
        (ae_bg_, atlas_) = (null!, null!);
    }

    protected override void DispScene()
    {
        using var layer = Qx.Graphic.On(Qx.Layer.BACK);
        ae_bg_.Disp();
    }

    protected override void UpdateScene()
    {
        if (state_ == STATE.FADEIN)
        {
            if (LoaderScreen.IsBusy)
            {
                return;
            }
            state_ = STATE.MAIN;
        }
        switch (step_)
        {
            case STEP.PACKAGE when Supplies.Has(Scope.PROLOGUE):
                if (UserEntry.PkgReady)     // on the first start of all, stories and battle came into it while the title was shown
                {
                    Silence();
                    UserEntry.OnDestroyPkg();
                    UserEntry.InitPkg();
                }
                step_ = STEP.PROLOGUE1;
                break;
            case STEP.PROLOGUE1 when UserEntry.PkgReady || UserEntry.Ready:
                SoundUtil.BgmPlay(Id.Bgm.BGM_OP_SHORT);     // the title's goes on
                Ask(SKIP_DIALOG_PROLOGUE1, SKIP_DIALOG_BTN_READ, STEP.BATTLE, () => Read(TutorialAdv.STORY.PROROGE1));
                break;
            case STEP.BATTLE:
                Ask(SKIP_DIALOG_BATTLE_TUTORIAL, SKIP_DIALOG_START, STEP.PROLOGUE2, () =>
                {
                    UserData.SetTutorialData();
                    Battle.NextScene = "Tutorial";
                    Leave("TutorialBattle");
                });
                break;
            case STEP.PROLOGUE2:
                UserData.OnDestroy();       // what the battle lent
                UserData.Init();
                Ask(SKIP_DIALOG_PROLOGUE2, SKIP_DIALOG_BTN_READ, STEP.QXAM_DELETE, () => Read(TutorialAdv.STORY.PROROGE2));
                break;
            case STEP.QXAM_DELETE when !Loader.System.Loading:
                Silence();
                step_ = STEP.STARTUP;
                break;
            case STEP.STARTUP:
                StartUp.Start();
                Network.Icon.Active = true;
                step_ = STEP.FULLINSTALL;
                break;
            case STEP.FULLINSTALL when StartUp.Ready:
                Network.Icon.Active = false;
                UpdateInstall();
                break;
        }
    }

    /// <summary>What sounds belongs to assets that are about to go.</summary>
    private static void Silence()
    {
        Sound.Bgm.Stop(0);
        Sound.Se.Stop(0);
        Sound.Voice.Stop(0);
    }

    private void UpdateInstall()
    {
        if (StartUp.Version.IsMaintenance)
        {
            StartUp.Version.Init();
            step_ = STEP.STARTUP;
            return;
        }
        step_ = STEP.NONE;
        if (Qxam.Installer.Installed)
        {
            ChangeScene("UserCreate", LoaderScreen.Mode.Fade);
            return;
        }
        GameUtil.DownloadConfirmDialog(static () => step_ = STEP.FULLINSTALL, () =>     // there is no way around it: asks again
        {
            FullInstall.NextScene = "UserCreate";
            ChangeScene("FullInstall", LoaderScreen.Mode.Fade);
        });
    }

    /// <summary>Either answer leads to the next step; the second one with a detour.</summary>
    private static void Ask(Id.USER_TEXT question, Id.USER_TEXT play, STEP next, Action on_play)
    {
        step_ = STEP.NONE;
        Popup.TwoWindow.Create(UserText.Get(SKIP_DIALOG_TITLE), UserText.Get(question), UserText.Get(SKIP_DIALOG_SKIP), UserText.Get(play), () => step_ = next, () =>
        {
            step_ = next;
            on_play();
        }, "");
    }

    private void Read(TutorialAdv.STORY story)
    {
        TutorialAdv.Story = story;
        Leave("TutorialAdv");
    }

    private void Leave(string scene)
    {
        Sound.Bgm.Stop(LoaderScreen.FADE_SECONDS);
        ChangeScene(scene, LoaderScreen.Mode.Screen);
    }
}
