/// <summary>A self-driven overlay with load, in, main and out phases; subclasses draw in <see cref="UpdateUI"/>.</summary>
public class CommonInOut : CommonBaseWindow
{
    private readonly InOut in_out_;
    private bool init_;
    private bool cancel_;

    public CommonInOut(Action? end_action, Action? no_action)
        : base(end_action, no_action) => in_out_ = new InOut(static () => !Loader.System.Loading, () => IsFinished, Enter, static () => { }, UpdateUI, DispStop);

    /// <summary>The way in or out is over.</summary>
    protected virtual bool IsFinished => true;

    public void Start()
    {
        cancel_ = false;
        in_out_.Open();
    }

    public void Close(bool cancel)
    {
        DispOut();
        in_out_.Close();
        cancel_ = cancel;
    }

    public override void Update()
    {
        if (in_out_.Update() && !in_out_.IsMain)
        {
            Done = true;
            (cancel_ ? noAction : endAction)?.Invoke();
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
        if (!init_)
        {
            Init();
            init_ = true;
        }
        DispIn();
    }
}
