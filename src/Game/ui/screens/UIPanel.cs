/// <summary>What all panels share: parts that are loaded on demand and drawn by their owner. When they come in and go out is told by those who derive.</summary>
public abstract class UIPanel : IPart
{
    private readonly Parts parts_ = new();
    private bool load_check_;
    private bool init_;
    private bool is_guiding_;

    /// <summary>Whatever else the panel can't do without is asked for too: <c>AllReady(ae_more_) &amp;&amp; base.Ready</c>.</summary>
    public virtual bool Ready => load_check_ && AllReady(ae_, atlas_) && parts_.Ready;

    public bool IsLoadRequest => load_check_;

    /// <summary>Explains the panel to whoever sees it for the first time; the flag remembers that.</summary>
    protected virtual Id.FLAGS? Guide => null;

    /// <summary>The animation that is the panel. None for a few, which draw otherwise.</summary>
    protected Qx.AePlayer ae_ { get; set; } = null!;

    /// <summary>Its pictures. Lent: the scene's cache frees it.</summary>
    protected Qx.Atlas atlas_ { get; set; } = null!;

    /// <summary>Subclasses call this, then name their parts.</summary>
    public virtual void Load() => load_check_ = true;

    public virtual void Delete()
    {
        load_check_ = init_ = false;
        parts_.Delete();
        ae_?.Delete();
        (ae_, atlas_) = (null!, null!);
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

    /// <summary>One step; the owner calls it every frame.</summary>
    public abstract void UpdateMain();

    /// <inheritdoc cref="Qx.Loadable.AllReady"/>
    protected static bool AllReady(params ReadOnlySpan<Qx.Loadable?> parts) => Qx.Loadable.AllReady(parts);

    /// <inheritdoc cref="CommonErrorMsg.Refuse"/>
    protected static void Refuse(string reason) => CommonErrorMsg.Refuse(reason);

    protected static void Refuse(Id.SYSTEM_TEXT reason) => Refuse(MasterData.TextSystem[reason]);

    /// <summary>Asks before something is done that costs or can't be taken back.</summary>
    protected static void Ask(Id.SYSTEM_TEXT caption, string text, Action yes)
    {
        Sound.Se.Play(Id.Se.SE_002_Decision);
        Popup.YesNoWindow.Create(MasterData.TextSystem[caption], text, null, yes);
    }

    protected virtual void UpdateUI() { }

    /// <summary>An animation of the panel: it is ready before the panel is, and deleted with it.</summary>
    /// <param name="id">The animation.</param>
    /// <param name="atlases">Its pictures where they are others than those of the panel and the common ones.</param>
    protected Qx.AePlayer Part(Id.Ae id, params Qx.Atlas[] atlases) => Own(Loader.AePlayer.LoadAsync(id, atlases is [] ? [atlas_, Loader.Atlas.LoadAsync(Id.Atlas.Com)] : atlases));

    /// <inheritdoc cref="Parts.Own"/>
    protected T Own<T>(T part) where T : IPart => parts_.Own(part);

    /// <inheritdoc cref="Parts.Borrow"/>
    protected Qx.Atlas Borrow(Id.Atlas id) => parts_.Borrow(id);

    /// <summary>A list that comes and goes with the panel. It shows itself once it is filled.</summary>
    protected T List<T>(string name) where T : QxUtil.ScrollList, new() => parts_.List<T>(name);

    /// <summary>The first time that everything is there.</summary>
    private protected void InitOnce()
    {
        if (!init_)
        {
            Init();
            init_ = true;
        }
    }

    private protected void BeginLists()
    {
        is_guiding_ = false;
        parts_.BeginLists();
    }

    /// <summary>Once a frame before the panel is asked for taps: its lists, and the guide.</summary>
    /// <returns>It takes taps.</returns>
    private protected virtual bool Prepare()
    {
        var is_shown = parts_.StepLists();
        if (!is_guiding_ && is_shown && Qx.Touch.Enable && Guide is { } guide && !UserData.Flags[guide])
        {
            is_guiding_ = true;
            _ = new TutorialDialogFlow(guide, () => is_guiding_ = false);
        }
        return !is_guiding_;
    }

    private protected void EndLists() => parts_.EndLists();
}
