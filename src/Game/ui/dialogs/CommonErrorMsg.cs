/// <summary>The one short caution over everything: there for a second, then gone. A new text replaces the old one.</summary>
public class CommonErrorMsg : CommonBaseWindow
{
    public const float DISP_TIME = 1.0f;
    public const float FADE_TIME = 0.3f;

    private static CommonErrorMsg? s_instance_;
    private static long refused_;       // the last frame with something that couldn't be done

    private State state_;
    private float wait_time_;
    private float fade_time_;
    private string msg_ = "";
    private Qx.AePlayer? ae_;

    private enum State
    {
        None,
        Load,
        Main,
        Out,
    }

    private CommonErrorMsg()
        : base(null, null)
    {
        ae_ = Loader.AePlayer.LoadAsync(Id.Ae.DialogCaution, Loader.Atlas.LoadAsync(Id.Atlas.Dialog));
    }

    public static void Open(string msg)
    {
        s_instance_ ??= new CommonErrorMsg();
        s_instance_.Start(msg);
    }

    /// <summary>Says why something can't be done; to a finger that stays only once.</summary>
    public static void Refuse(string reason)
    {
        var is_told = Engine.Clock.FrameCount - refused_ <= 1;
        refused_ = Engine.Clock.FrameCount;
        if (!is_told)
        {
            Sound.Se.Play(Id.Se.SE_003_Cancel);
            Open(reason);
        }
    }

    public void Start(string msg)
    {
        msg_ = msg;
        Done = false;
        wait_time_ = DISP_TIME;
        fade_time_ = FADE_TIME;
        state_ = State.Load;
    }

    public override void Update()
    {
        switch (state_)
        {
            case State.Load when ae_!.Ready:
                ae_[AeId.DialogCaution.TextCaution].String = msg_;
                ae_.Play("Loop", null);
                state_ = State.Main;
                break;
            case State.Main when (wait_time_ -= Engine.Clock.DeltaTime) <= 0:
                state_ = State.Out;
                break;
            case State.Load when ae_!.Error != null:
            case State.Out when (fade_time_ -= Engine.Clock.DeltaTime) <= 0:
                Done = true;
                Delete();
                state_ = State.None;
                break;
        }
        if (ae_ is { Ready: true })
        {
            using var layer = Qx.Graphic.On(Qx.Layer.FRONT);
            ae_.Alpha = fade_time_ / FADE_TIME;
            ae_.Disp();
        }
    }

    public override void Delete()
    {
        base.Delete();
        ae_?.Delete();
        ae_ = null;
        s_instance_ = null;
    }
}
