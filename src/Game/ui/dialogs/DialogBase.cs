/// <summary>
/// A feature dialog: loads, comes in, runs its own step, goes out and tells its creator whether it ended or was cancelled. It stands on
/// the window stack. <see cref="Delete"/> runs twice on a dialog that ends by itself.
/// </summary>
public class DialogBase : Popup.BaseWindow
{
    private readonly Parts parts_ = new();
    private BaseState base_state_ = BaseState.Load;
    private bool cancel_;

    protected enum BaseState
    {
        None,
        Load,
        In,
        Main,
        Out,
    }

    public DialogBase(Action? on_end, Action? on_no)
        : base(on_end)
    {
        OnCancel = on_no;
        if (Black)      // the subclass's own answer: it must not depend on what its constructor sets
        {
            ae_black_ = Loader.AePlayer.LoadAsync(Id.Ae.DialogDitailBlack, Loader.Atlas.LoadAsync(Id.Atlas.Dialog));
        }
    }

    /// <summary>The animation that is the dialog. None for a few, which draw otherwise.</summary>
    protected Qx.AePlayer ae_ { get; set; } = null!;

    protected Qx.AePlayer? ae_black_ { get; set; }

    /// <summary>Lent: the scene's cache frees it.</summary>
    protected Qx.Atlas atlas_ { get; set; } = null!;

    /// <summary>Tells whether the in or out animation is over; none counts as over.</summary>
    protected Func<bool>? CheckFunc { get; set; }

    protected Action? OnCancel { get; set; }

    protected virtual string InName => "In";

    protected virtual string LoopName => "Loop";

    protected virtual string OutName => "Out";

    protected virtual bool Ready => parts_.IsEmpty ? !Loader.System.Loading : Qx.Loadable.AllReady(ae_, atlas_) && parts_.Ready && ae_black_ is null or { Ready: true };

    protected virtual int InSe => -1;

    protected virtual int OutSe => -1;

    protected virtual Qx.Layer DispLayer => Qx.Layer.FRONT;

    /// <summary>A dark backdrop behind the dialog.</summary>
    protected virtual bool Black => false;

    /// <summary>A tap on the dialog's frame.</summary>
    protected virtual bool DialogTap => false;

    /// <summary>A tap on the dark layer, which lies under the frame too.</summary>
    protected virtual bool BlackTap => false;

    public override void Update()
    {
        switch (base_state_)
        {
            case BaseState.Load when Ready:
                parts_.BeginLists();
                DispIn();
                if (InSe > 0)
                {
                    Sound.Se.Play((Id.Se)InSe);
                }
                base_state_ = BaseState.In;
                break;
            case BaseState.In when IsFinished():
                DispLoop();
                base_state_ = BaseState.Main;
                break;
            case BaseState.Main:
                parts_.StepLists();
                if (!AutoClose())
                {
                    UpdateUI();
                }
                break;
            case BaseState.Out when IsFinished():
                End();
                return;
        }
        if (base_state_ is BaseState.In or BaseState.Main or BaseState.Out)
        {
            Disp();
        }
    }

    public void Close(bool cancel)
    {
        cancel_ = cancel;
        if (base_state_ == BaseState.Load)
        {
            End();      // nobody has seen it yet
            return;
        }
        DispOut();
        parts_.EndLists();
        base_state_ = BaseState.Out;
    }

    public override void Delete()
    {
        base.Delete();
        parts_.Delete();
        ae_?.Delete();
        ae_black_?.Delete();
        (ae_, ae_black_, atlas_) = (null!, null, null!);
    }

    protected virtual void UpdateUI() { }

    /// <summary>An animation of the dialog: it is ready before the dialog comes in, and deleted with it.</summary>
    /// <inheritdoc cref="UIPanel.Part"/>
    protected Qx.AePlayer Part(Id.Ae id, params Qx.Atlas[] atlases) => Own(Loader.AePlayer.LoadAsync(id, atlases is [] ? [atlas_, Loader.Atlas.LoadAsync(Id.Atlas.Com)] : atlases));

    /// <inheritdoc cref="Parts.Own"/>
    protected T Own<T>(T part) where T : IPart => parts_.Own(part);

    /// <inheritdoc cref="Parts.Borrow"/>
    protected Qx.Atlas Borrow(Id.Atlas id) => parts_.Borrow(id);

    /// <inheritdoc cref="UIPanel.List"/>
    protected T List<T>(string name) where T : QxUtil.ScrollList, new() => parts_.List<T>(name);

    protected virtual void DispIn()
    {
        CheckFunc = null;
        if (ae_ == null)
        {
            return;
        }
        if (Black)
        {
            ae_black_!.Play("In", "Loop");
        }
        PlayOnce(ae_, InName);
        CheckFunc = IsEndFrame;
    }

    protected virtual void DispLoop()
    {
        if (ae_ != null)
        {
            ae_.Play(LoopName, null);
            ae_.Loop = true;
        }
    }

    protected virtual void DispOut()
    {
        CheckFunc = null;
        if (ae_ == null)
        {
            return;
        }
        if (Black)
        {
            PlayOnce(ae_black_!, "Out");
        }
        PlayOnce(ae_, OutName);
        CheckFunc = IsEndFrame;
    }

    protected virtual void DispStop()
    {
        ae_?.Stop();
        ae_black_?.Stop();
    }

    protected virtual void Disp()
    {
        using var layer = Qx.Graphic.On(DispLayer);
        ae_black_?.Disp();
        ae_?.Disp();
    }

    /// <summary>A tap beside the frame closes the dialog as a cancel.</summary>
    protected virtual bool AutoClose()
    {
        if (!BlackTap || DialogTap)
        {
            return false;
        }
        Close(true);
        return true;
    }

    private static void PlayOnce(Qx.AePlayer ae, string marker)
    {
        ae.Play(marker, null);
        ae.LoopCount = 1;
    }

    private bool IsFinished() => CheckFunc == null || CheckFunc();

    private bool IsEndFrame() => ae_ == null || ae_.EndFrame;

    private void End()
    {
        DispStop();
        base_state_ = BaseState.None;
        Engine.Mistakes.Answer(cancel_ ? OnCancel : OnEnd);
        Delete();
        Qx.Graphic.Clear();
        Qx.Memory.Clear();
        OnEnd = null;       // the stack must not call a second time
        OnCancel = null;
        Done = true;
    }
}
