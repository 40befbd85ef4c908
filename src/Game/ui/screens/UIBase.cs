/// <summary>
/// A panel with one animation, loaded on demand and stepped by its owner: <see cref="UpdateMain"/>, then <see cref="Disp"/> on the
/// panel's drawing layer.
/// </summary>
public abstract class UIBase
{
    private bool load_check_;
    private bool init_;
    private BaseState base_state_;

    private enum BaseState
    {
        None,
        Load,
        Main,
    }

    /// <summary>Screens that load more ask for it too: <c>AllReady(ae_more_) &amp;&amp; base.Ready</c>.</summary>
    public virtual bool Ready => load_check_ && AllReady(ae_, atlas_);

    public bool IsLoadRequest => load_check_;

    public bool Active => base_state_ == BaseState.Main;

    protected Qx.AePlayer? ae_ { get; set; }

    /// <summary>Lent: the scene's cache frees it.</summary>
    protected Qx.Atlas? atlas_ { get; set; }

    /// <summary>Subclasses start their loads, then call this.</summary>
    public virtual void Load() => load_check_ = true;

    public virtual void Delete()
    {
        load_check_ = false;
        ae_?.Delete();
        ae_ = null;
        atlas_ = null;
    }

    /// <summary>Layers, texts and nested players, once everything is loaded.</summary>
    public virtual void Init() { }

    public virtual void Disp()
    {
        if (Ready)
        {
            ae_?.Disp();
        }
    }

    public virtual void DispIn() => ae_?.Play();

    public virtual void DispOut() => ae_?.Stop();

    public void Open()
    {
        if (!Ready)
        {
            if (!load_check_)
            {
                Load();
            }
            base_state_ = BaseState.Load;
            return;
        }
        Start();
    }

    public void Close()
    {
        DispOut();
        base_state_ = BaseState.None;
    }

    public virtual void UpdateMain()
    {
        switch (base_state_)
        {
            case BaseState.Load when Ready:
                Start();
                break;
            case BaseState.Main:
                UpdateUI();
                break;
        }
    }

    /// <inheritdoc cref="Qx.Loadable.AllReady"/>
    protected static bool AllReady(params ReadOnlySpan<Qx.Loadable?> parts) => Qx.Loadable.AllReady(parts);

    protected virtual void UpdateUI() { }

    private void Start()
    {
        if (!init_)
        {
            Init();
            init_ = true;
        }
        DispIn();
        base_state_ = BaseState.Main;
    }
}
