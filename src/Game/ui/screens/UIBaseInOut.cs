using Engine;

/// <summary>A panel that comes in when opened, loops until closed, goes out, and tells its owner when each is over.</summary>
public abstract class UIBaseInOut : UIBase
{
    private const int SECOND_CHANCE = 300;      // frames

    private bool init_;
    private BaseState base_state_;
    private Action? on_in_end_;
    private Action? on_out_end_;
    private long failed_ = -SECOND_CHANCE;      // the frame

    private enum BaseState
    {
        None,
        Load,
        In,
        Main,
        Out,
    }

    /// <summary>Closed: true until it is opened and again after the out animation.</summary>
    public bool IsEnd { get; set; } = true;

    public new bool Active => ae_ is { Active: true };

    protected virtual int InSe => -1;

    protected virtual int OutSe => -1;

    /// <summary>Tells whether the in or out animation is over; none counts as over.</summary>
    protected Func<bool>? CheckFunc { get; set; }

    public void Open(Action? on_in_end)
    {
        IsEnd = false;
        on_in_end_ = on_in_end;
        if (Ready)
        {
            if (!init_)
            {
                Init();
            }
            Start();
            return;
        }
        if (!IsLoadRequest)
        {
            Load();
        }
        base_state_ = BaseState.Load;
    }

    public virtual void Close(Action? on_out_end)
    {
        on_out_end_ = on_out_end;
        DispOut();
        PlaySe(OutSe);
        base_state_ = BaseState.Out;
    }

    public override void UpdateMain()
    {
        PreUpdate();
        switch (base_state_)
        {
            case BaseState.Load when Ready:
                Init();     // each time: the player was loaded anew
                Start();
                break;
            case BaseState.In when IsFinished():
                DispLoop();
                base_state_ = BaseState.Main;
                on_in_end_?.Invoke();
                break;
            case BaseState.Main:
                if (!Mistakes.Contain(this, static ui => ui.UpdateUI(), once: Clock.FrameCount - failed_ < SECOND_CHANCE))
                {
                    BeginAnew();
                }
                break;
            case BaseState.Out when IsFinished():
                DispStop();
                base_state_ = BaseState.None;
                on_out_end_?.Invoke();
                Qx.Graphic.Clear();
                Qx.Memory.Clear();
                IsEnd = true;
                break;
        }
    }

    public override void DispIn() => PlayOnce("In");

    public override void DispOut() => PlayOnce("Out");

    public virtual void DispLoop()
    {
        if (ae_ != null)
        {
            ae_.Play("Loop", null);
            ae_.Loop = true;
        }
    }

    public virtual void DispStop() => ae_?.Stop();

    public virtual void DispOutSe() { }

    protected virtual void PreUpdate() { }

    /// <summary>For a screen's other players, which go out with its own.</summary>
    protected static void PlayOut(Qx.AePlayer ae)
    {
        ae.Play("Out", null);
        ae.LoopCount = 1;
    }

    private static void PlaySe(int se)
    {
        if (se > 0)
        {
            Sound.Se.Play((Id.Se)se);
        }
    }

    /// <summary>The step that failed may have left the panel waiting for something that never comes.</summary>
    private void BeginAnew()
    {
        failed_ = Clock.FrameCount;
        if (base_state_ == BaseState.Main)
        {
            on_in_end_ = null;
            Start();
        }
    }

    private void Start()
    {
        init_ = true;
        DispIn();
        PlaySe(InSe);
        base_state_ = BaseState.In;
    }

    private void PlayOnce(string marker)
    {
        CheckFunc = null;
        if (ae_ != null)
        {
            ae_.Play(marker, null);
            ae_.LoopCount = 1;
            CheckFunc = IsEndFrame;
        }
    }

    private bool IsFinished() => CheckFunc == null || CheckFunc();

    private bool IsEndFrame() => ae_ == null || ae_.EndFrame;
}
