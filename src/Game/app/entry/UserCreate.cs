/// <summary>
/// Hosts the login. A new player sees its forms before a background; a known one only the overlay that the title left. Afterwards it settles what
/// the first login opens, and the home screen follows.
/// </summary>
public sealed class UserCreate : Qx.BaseScene
{
    private STEP step_;
    private bool is_create_;
    private Login login_ = null!;
    private Qx.Atlas atlas_bg_ = null!;
    private Qx.AePlayer ae_bg_ = null!;

    private enum STEP
    {
        NONE,
        LOAD,
        LOGIN,
        FADE_IN,
        FADE_OUT,
        QUIT,
    }

    public override void UpdateMain()
    {
        switch (step_)
        {
            case STEP.LOAD when !Loader.System.Loading:
                LoaderScreen.In(LoaderScreen.Mode.None);
                login_.Open();
                ae_bg_[0].Texture = atlas_bg_[0];
                ae_bg_.Play();
                ae_bg_.Loop = false;        // it comes in once
                step_ = STEP.FADE_IN;
                break;
            case STEP.FADE_IN when !LoaderScreen.IsBusy:
                step_ = STEP.LOGIN;
                break;
            case STEP.LOGIN:
                login_.UpdateMain();
                if (login_.Done)
                {
                    Settle();
                    step_ = is_create_ ? STEP.FADE_OUT : STEP.QUIT;
                    if (is_create_)
                    {
                        LoaderScreen.Out(LoaderScreen.Mode.Screen);
                    }
                }
                break;
            case STEP.FADE_OUT when !LoaderScreen.IsBusy:
                step_ = STEP.QUIT;
                break;
            case STEP.QUIT:
                Qx.SceneManager.LoadScene("Home");
                step_ = STEP.NONE;
                break;
        }
        if (ae_bg_ is { Ready: true })
        {
            using var layer = Qx.Graphic.On(Qx.Layer.BACK);
            ae_bg_.Disp();
        }
    }

    protected override void Start()
    {
        is_create_ = !UserData.IsUserExist;
        login_ = Login.Create();
        if (!is_create_)
        {
            login_.Open();
            step_ = STEP.LOGIN;
            return;
        }
        MasterData.SceneBgm.BgmPlay(Node.Name, null);
        atlas_bg_ = Loader.Atlas.LoadAsync(Id.Atlas.Home_HomeBg0001);
        ae_bg_ = Loader.AePlayer.LoadAsync(Id.Ae.HomeBg, atlas_bg_);
        step_ = STEP.LOAD;
    }

    protected override void Destroyed()
    {
        ae_bg_?.Delete();
        (ae_bg_, atlas_bg_) = (null!, null!);
    }

    private static void Settle()
    {
        if (!UserData.Flags[Id.FLAGS.TUTORIAL_GACHA])
        {
            foreach (var gacha in UserData.Gacha.Values)
            {
                if (gacha is { IsActive: true, Md.type: Id.GACHA_TYPE.TUTORIAL_GACHA })
                {
                    UserData.Gacha.JumpGachaId = gacha.GachaId;
                    break;
                }
            }
            Home.StartSubScene = Home.SubScene.Gacha;
        }
        CallApi.ApiStoryComplete(MasterData.Constants[Id.CONSTANTS.TUTORIAL_STORY1]);
        CallApi.ApiStoryComplete(MasterData.Constants[Id.CONSTANTS.TUTORIAL_STORY2]);
        foreach (var flag in MasterData.Flags.Values)
        {
            if (flag.type == Id.FLAG_TYPES.SCHEDULE_OPEN && !UserData.Flags[flag.id]
                && MasterData.EventSchedule.ContainsKey(flag.param1) && MasterData.EventSchedule[flag.param1].IsActive)
            {
                UserData.Flags.Complete(flag.id, null);
            }
        }
        if (!UserData.Flags[Id.FLAGS.TUTORIAL_MISSION_INHERIT] && !string.IsNullOrEmpty(UserData.InheritId))
        {
            UserData.Flags.Complete((int)Id.FLAGS.TUTORIAL_MISSION_INHERIT, null);
        }
    }
}
