/// <summary>A self-driven overlay with load, in, main and out phases; subclasses draw in <see cref="UpdateUI"/>.</summary>
public class CommonInOut(Action? end_action, Action? no_action) : CommonBaseWindow(end_action, no_action)
{
    private bool init_;
    private bool cancel_;
    private BaseState base_state_;

    private enum BaseState
    {
        None,
        Load,
        In,
        Main,
        Out,
    }

    protected Func<bool>? CheckFunc { get; set; }

    public void Start()
    {
        cancel_ = false;
        if (Loader.System.Loading)
        {
            base_state_ = BaseState.Load;
            return;
        }
        if (!init_)
        {
            Init();
        }
        Enter();
    }

    public void Close(bool cancel)
    {
        DispOut();
        base_state_ = BaseState.Out;
        cancel_ = cancel;
    }

    public override void Update()
    {
        switch (base_state_)
        {
            case BaseState.Load when !Loader.System.Loading:
                Init();
                Enter();
                break;
            case BaseState.In when CheckFunc == null || CheckFunc():
                base_state_ = BaseState.Main;
                break;
            case BaseState.Main:
                UpdateUI();
                break;
            case BaseState.Out when CheckFunc == null || CheckFunc():
                DispStop();
                base_state_ = BaseState.None;
                Done = true;
                (cancel_ ? noAction : endAction)?.Invoke();
                break;
        }
    }

    public virtual void UpdateUI() { }

    public virtual void Init() { }

    public virtual void DispIn() { }

    public virtual void DispOut() { }

    public virtual void DispStop() { }

    public virtual void Disp() { }

    private void Enter()
    {
        init_ = true;
        DispIn();
        base_state_ = BaseState.In;
    }
}
