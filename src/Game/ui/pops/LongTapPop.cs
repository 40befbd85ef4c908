/// <summary>
/// Information that stands beside an icon as long as the finger rests on it: a dark backdrop, the icon once more, and a panel on the other
/// half of the screen. It runs and deletes itself, and nothing else can be touched meanwhile.
/// </summary>
public class LongTapPop : CommonBaseWindow
{
    private const float PANEL_X = 450;
    private const float PANEL_Y = 200;
    private const float PANEL_W = 916;      // with its shadow

    protected readonly Qx.Atlas atlas_;
    protected readonly Qx.AePlayer ae_;
    protected State state_ = State.Load;

    private readonly Parts parts_ = new();
    private readonly Qx.AePlayer ae_black_;

    protected LongTapPop(Action? end_action, Id.Ae ae) : base(end_action, null)
    {
        atlas_ = Borrow(Id.Atlas.Dialog);
        ae_black_ = Part(Id.Ae.DialogDitailBlack, atlas_);
        ae_ = Part(ae, atlas_);
        Qx.Touch.Enable = false;
    }

    protected enum State
    {
        None,
        Load,       // until the panel is filled and placed
    }

    /// <summary>The icon under the finger, set by the opener.</summary>
    public Qx.AePlayer? SelectAe { get; set; }

    protected virtual string LoopName => "Loop";

    protected virtual bool EndProc => !Qx.Touch.Push(0);

    public override void Update()
    {
        Qx.Touch.Enable = true;
        if (EndProc)
        {
            Qx.Touch.Enable = !Popup.System.Active && !Network.System.HoldsTouch;
            ae_black_.Stop();
            ae_.Stop();
            var end = endAction;
            endAction = null;
            end?.Invoke();
            Done = true;
            Delete();
            return;
        }
        Qx.Touch.Enable = false;
        if (state_ == State.Load)
        {
            if (!parts_.Ready)
            {
                return;
            }
            DispIn();
            ae_black_.Play("Loop", null);
            ae_.Play(LoopName, null);
            var aside = MathF.Min(PANEL_X, (Qx.Graphic.ScreenW - PANEL_W) / 2) * ae_.Scale.X;      // narrow screens have less beside the icon
            ae_.X = Qx.Touch.StartX(0) <= 0 ? aside : -aside;
            var covers_icon = MathF.Abs(Qx.Touch.StartX(0) - ae_.X) < PANEL_W / 2 * ae_.Scale.X;
            var above = (PANEL_Y - Qx.Graphic.OverH) * ae_.Scale.Y;     // low ones less above it
            ae_.Y = covers_icon && Qx.Touch.StartY(0) > 0 ? -above : above;
            state_ = State.None;
        }
        using var layer = Qx.Graphic.On(Qx.Layer.FRONT);
        ae_black_.Disp();
        SelectAe?.Redisp();
        ae_.Disp();
    }

    public override void Delete()
    {
        parts_.Delete();
        base.Delete();
    }

    /// <summary>An animation of the pop-up: it is ready before the pop-up comes in, and deleted with it.</summary>
    protected Qx.AePlayer Part(Id.Ae id, Qx.Atlas atlas) => parts_.Own(Loader.AePlayer.LoadAsync(id, atlas));

    /// <inheritdoc cref="Parts.Borrow"/>
    protected Qx.Atlas Borrow(Id.Atlas id) => parts_.Borrow(id);

    /// <summary>Fills the panel, once everything is loaded.</summary>
    protected virtual void DispIn() { }

    /// <summary>Puts an icon into a panel's place for it.</summary>
    protected static void SetIcon(Qx.AePlayer ae, int layer, Qx.AePlayer ae_icon)
    {
        ae[layer] = new Qx.AeLayerAe(ae_icon);
        ae_icon.Play();
    }
}
