using Engine;

/// <summary>Covers the screen for a change of scene and uncovers it again.</summary>
public static class LoaderScreen
{
    public enum Mode
    {
        None,       // for In: as it was covered
        Fade,       // to black
        Screen,     // the loading animation
        FadeW,      // to white
        Count,
    }

    /// <summary>As long as the cover usually takes, and whatever goes with it.</summary>
    public const float FADE_SECONDS = 0.5f;

    private static Qx.Task? task_;
    private static Qx.Atlas? atlas_;
    private static Qx.AePlayer? ae_;
    private static Mode mode_;
    private static float timer_;
    private static float wait_seconds_;
    private static bool is_in_;
    private static bool is_disp_;

    /// <summary>A cover or uncover is under way.</summary>
    public static bool IsBusy { get; set; }

    public static bool Ready => ae_ is { Ready: true } && atlas_ is { Ready: true };

    /// <summary>Some of the cover is visible.</summary>
    public static bool IsDisp => ae_ is { Active: true } || Qx.Fade.Displaying;

    public static void Init()
    {
        task_ = Qx.Task.Create(Update, Qx.Priority.USER_SCREEN_UPDATE);
        atlas_ = Loader.PkgAtlas.Load(Id.PkgAtlas.LoaderScreen);
        ae_ = Loader.PkgAePlayer.Load(Id.PkgAe.LoaderScreen, atlas_);
        ae_.UnscaleTime = true;
        (mode_, timer_, is_in_, is_disp_, IsBusy) = (Mode.Fade, 0, false, false, false);
    }

    public static void OnDestroy()
    {
        task_?.Clear();
        ae_?.Delete();
        atlas_?.Delete();
        (task_, ae_, atlas_, is_disp_) = (null, null, null, false);
    }

    public static void In(Mode mode, float time = FADE_SECONDS)
    {
        if (mode != Mode.None)
        {
            mode_ = mode;
        }
        IsBusy = true;
        is_in_ = true;
        switch (mode_)
        {
            case Mode.FadeW:
                Qx.Fade.In(time, Qx.ColorEx.White);
                break;
            case Mode.Fade:
                Qx.Fade.In(time);
                break;
            case Mode.Screen:
                Qx.Fade.In(0);
                StartRamp(time, alpha: 1, restart: !ae_!.Active);
                break;
        }
    }

    public static void Out(Mode mode, float time = FADE_SECONDS)
    {
        mode_ = mode;
        IsBusy = true;
        is_in_ = false;
        switch (mode_)
        {
            case Mode.FadeW:
                Qx.Fade.Out(time, Qx.ColorEx.White);
                break;
            case Mode.Fade:
                Qx.Fade.Out(time);
                break;
            case Mode.Screen:
                StartRamp(time, alpha: 0, restart: true);
                break;
        }
    }

    private static void StartRamp(float time, float alpha, bool restart)
    {
        wait_seconds_ = time;
        timer_ = 0;
        if (restart)
        {
            ae_!.Play();
        }
        ae_!.Alpha = alpha;
        is_disp_ = true;
    }

    private static void Update()
    {
        if (IsBusy)
        {
            if (mode_ == Mode.Screen)
            {
                Ramp();
            }
            else
            {
                IsBusy = Qx.Fade.Check();
            }
        }
        if (is_disp_)
        {
            using var layer = Qx.Graphic.On(Qx.Layer.FRONT);
            ae_!.Disp();
        }
    }

    private static void Ramp()
    {
        timer_ += Clock.DeltaTime;
        var rate = wait_seconds_ > 0 ? Math.Min(timer_ / wait_seconds_, 1) : 1;
        ae_!.Alpha = is_in_ ? 1 - rate : rate;
        if (rate < 1)
        {
            return;
        }
        IsBusy = false;
        if (is_in_)
        {
            ae_.Stop();
            is_disp_ = false;
        }
    }
}
