using Engine;

/// <summary>A panel that comes in when opened, loops until closed, goes out, and tells its owner when each is over.</summary>
public abstract class UIBaseInOut : UIPanel
{
    private const int SECOND_CHANCE = 300;      // frames

    private bool init_;
    private bool is_guiding_;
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

    public bool Active => ae_ is { Active: true };

    /// <summary>Explains the screen to whoever sees it for the first time; the flag remembers that.</summary>
    protected virtual Id.FLAGS? Guide => null;

    protected virtual int InSe => -1;

    protected virtual int OutSe => -1;

    /// <summary>Tells whether the in or out animation is over; none counts as over.</summary>
    protected Func<bool>? CheckFunc { get; set; }

    /// <summary>The way in or out is over.</summary>
    protected virtual bool IsFinished => CheckFunc == null || CheckFunc();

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
        EndLists();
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
            case BaseState.In when IsFinished:
                DispLoop();
                base_state_ = BaseState.Main;
                Mistakes.Answer(on_in_end_);
                break;
            case BaseState.Main:
                if (!Mistakes.Contain(this, static ui => ui.Step(), once: Clock.FrameCount - failed_ < SECOND_CHANCE))
                {
                    BeginAnew();
                }
                break;
            case BaseState.Out when IsFinished:
                DispStop();
                base_state_ = BaseState.None;
                Mistakes.Answer(on_out_end_);      // the next screen opens in it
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

    private void Step()
    {
        var is_shown = StepLists();
        if (is_guiding_)
        {
            return;
        }
        if (is_shown && Guide is { } guide && !UserData.Flags[guide])
        {
            is_guiding_ = true;
            _ = new TutorialDialogFlow(guide, () => is_guiding_ = false);
            return;
        }
        UpdateUI();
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
        (init_, is_guiding_) = (true, false);
        BeginLists();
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

    private bool IsEndFrame() => ae_ == null || ae_.EndFrame;
}
