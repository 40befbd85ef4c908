namespace Popup;

/// <summary>
/// A titled message with one button; the windows with more derive from it. The animation of n buttons has the layers Button1,
/// TextButton1, Button2, ... from <see cref="FIRST_BUTTON"/> on, then caution, text and title.
/// </summary>
public class OneWindow : BaseWindow
{
    private const int FIRST_BUTTON = AeId.SysWindow_01.Button1;

    private const int LOW_LINES = 2;            // no more, and the window is low

    private static readonly Id.PkgAe[] ANIMATIONS = [Id.PkgAe.SysWindow_01, Id.PkgAe.SysWindow_02, Id.PkgAe.SysWindow_03, Id.PkgAe.SysWindow_04];
    private static readonly byte[][] files_ = new byte[ANIMATIONS.Length][];
    private static Qx.Atlas? atlas_;

    private readonly string title_;
    private readonly string text_;
    private readonly string caution_;
    private readonly string[] buttons_;
    private State state_ = State.START;
    private Qx.AePlayer? ae_;
    private int pressed_ = -1;
    private string size_ = "";      // of the window: what its sections' names end in

    private enum State
    {
        START,
        CREATE,
        MAIN,
        IN,
        OUT,
        END,
    }

    protected OneWindow(string title, string text, string caution, Action? on_end, params string[] buttons)
        : base(on_end)
    {
        (title_, text_, caution_, buttons_) = (title, text, caution, buttons);
    }

    /// <summary>Everything that system windows are made of; loaded from the program's start.</summary>
    public static Qx.Atlas Atlas => atlas_!;

    /// <summary>What the text speaks of, above it. Only a window with one button has room for it.</summary>
    public Qx.Atlas? Picture { get; init; }

    public string Title => title_;

    public string Text => text_;

    public IReadOnlyList<string> Buttons => buttons_;

    /// <summary>Set while the buttons are shown, it closes the window as a tap on the first one.</summary>
    public bool Close
    {
        get => pressed_ == 0;
        set => pressed_ = value ? 0 : -1;
    }

    /// <summary>The button that ended the window, from 0.</summary>
    protected int Button { get; private set; }

    public static OneWindow Create(string title, string text, string button, Action? on_end, string caution)
        => new(title, text, caution, on_end, button);

    public static void Init()
    {
        for (var i = 0; i < ANIMATIONS.Length; i++)
        {
            files_[i] = Qxam.Loader.Load(ANIMATIONS[i]);
        }
        atlas_ = Qx.Atlas.CreateAsync(Qxam.Loader.GetPath(Id.PkgAtlas.SysWindow));      // windows wait for it
    }

    public static void OnDestroy()
    {
        atlas_?.Delete();
        atlas_ = null;
    }

    public override void Update()
    {
        switch (state_)
        {
            case State.START:
                ae_ = Qx.AePlayer.CreateAsync(files_[buttons_.Length - 1], atlas_!, false);
                state_ = State.CREATE;
                return;
            case State.CREATE when Qx.Loadable.AllReady(ae_) && Picture is null or { Settled: true } && !Qx.Touch.Push(0):
                Sound.Se.Play(Id.Se.SE_005_WindowPopup);
                ae_!.UnscaleTime = true;
                SetTexts(ae_);
                ae_.Play("In" + size_, null);
                state_ = State.IN;
                break;
            case State.CREATE:
                return;
            case State.IN when ae_!.EndFrame:
                ae_.Play("Loop" + size_, null);
                state_ = State.MAIN;
                break;
            case State.MAIN when FindTap(ae_!) is var button and >= 0 && !MayEnd(button):
                pressed_ = -1;
                break;
            case State.MAIN when FindTap(ae_!) is var button and >= 0:
                Sound.Se.Play(button == 0 && buttons_.Length > 1 ? Id.Se.SE_003_Cancel : Id.Se.SE_002_Decision);
                Button = button;
                ae_!.Play("Out" + size_, null);
                state_ = State.OUT;
                break;
            case State.OUT when ae_!.EndFrame:
                ae_.Delete();
                ae_ = null;
                Done = true;
                state_ = State.END;
                return;
            case State.END:
                return;
        }
        using var layer = Qx.Graphic.On(Qx.Layer.FRONT);
        ae_!.Disp();
        DispOver(ae_);
    }

    public override void Delete()
    {
        ae_?.Delete();
        ae_ = null;
    }

    /// <summary>Ends the window as a tap on that button.</summary>
    protected void Press(int button) => pressed_ = button;

    /// <summary>Asked once for each press: a window that says no stays.</summary>
    protected virtual bool MayEnd(int button) => true;

    /// <summary>Draws over the window's own layers.</summary>
    protected virtual void DispOver(Qx.AePlayer ae) { }

    private void SetTexts(Qx.AePlayer ae)
    {
        for (var i = 0; i < buttons_.Length; i++)
        {
            ae[FIRST_BUTTON + i * 2 + 1].String = buttons_[i];
        }
        if (Picture is { Ready: true })
        {
            ae[AeId.SysWindow_01.Picture].Texture = Picture[0];
        }
        var texts = FIRST_BUTTON + buttons_.Length * 2;
        ae[texts].String = caution_;
        Write((Qx.AeLayerText)ae[texts + 1]);
        ae[texts + 2].String = title_;
        ae[AeId.SysWindow_01.ObiNaka].Visible = title_.Length == 0;     // the band is never empty
    }

    /// <summary>A caution takes a line from the text; one or two lines without it make a low window.</summary>
    private void Write(Qx.AeLayerText layer)
    {
        layer.String = text_;
        layer.Room = layer.Room with { Lines = layer.Room.Lines - (caution_.Length > 0 ? 1 : 0) };
        size_ = Picture is { Ready: true } ? "View" : text_.Length > 0 && caution_.Length == 0 && buttons_.Length < ANIMATIONS.Length && layer.Lines <= LOW_LINES ? "Low" : "";
    }

    private int FindTap(Qx.AePlayer ae)
    {
        for (var i = 0; i < buttons_.Length; i++)
        {
            if (ae[FIRST_BUTTON + i * 2].Tap || pressed_ == i)
            {
                return i;
            }
        }
        return -1;
    }
}
