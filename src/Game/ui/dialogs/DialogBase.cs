/// <summary>
/// A feature dialog: loads, comes in, runs its own step, goes out and tells its creator whether it ended or was cancelled. It stands on
/// the window stack. <see cref="Delete"/> runs twice on a dialog that ends by itself.
/// </summary>
public class DialogBase : Popup.BaseWindow
{
    private readonly Parts parts_ = new();
    private readonly InOut in_out_;
    private bool cancel_;

    public DialogBase(Action? on_end, Action? on_no)
        : base(on_end)
    {
        OnCancel = on_no;
        in_out_ = new InOut(() => Ready, () => IsFinished, Enter, DispLoop, Step, DispStop);
        in_out_.Wait();     // until the subclass has named its parts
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

    /// <inheritdoc cref="UIBaseInOut.IsFinished"/>
    protected virtual bool IsFinished => ae_ is not { Active: true, EndFrame: false };

    protected Action? OnCancel { get; set; }

    protected virtual string InName => "In";

    protected virtual string LoopName => "Loop";

    protected virtual string OutName => "Out";

    /// <summary>All parts are there. Whatever else the dialog can't do without is asked for too.</summary>
    protected virtual bool Ready => parts_.Ready && ae_black_ is null or { Ready: true };

    protected virtual int InSe => -1;

    protected virtual int OutSe => -1;

    protected virtual Qx.Layer DispLayer => Qx.Layer.FRONT;

    /// <summary>A dark backdrop behind the dialog.</summary>
    protected virtual bool Black => false;

    /// <summary>The layer of the dialog's frame, if a tap anywhere beside it closes the dialog.</summary>
    protected virtual int FrameLayer => -1;

    /// <summary>A tap on the dialog's frame.</summary>
    protected virtual bool DialogTap => FrameLayer >= 0 && ae_[FrameLayer].Tap;

    /// <summary>A tap on the dark layer, which lies under the frame too.</summary>
    protected virtual bool BlackTap => FrameLayer >= 0 && GameUtil.DisplayTap;

    public override void Update()
    {
        if (Done)
        {
            return;     // closed before it came
        }
        if (in_out_.Update() && !in_out_.IsMain)
        {
            parts_.EndLists();
            End();
        }
        else if (in_out_.IsShown)
        {
            Disp();
        }
    }

    public void Close(bool cancel)
    {
        cancel_ = cancel;
        if (!in_out_.IsShown)
        {
            End();      // nobody has seen it yet
            return;
        }
        DispOut();
        parts_.LeaveLists();
        in_out_.Close();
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

    /// <inheritdoc cref="CommonErrorMsg.Refuse"/>
    protected static void Refuse(string reason) => CommonErrorMsg.Refuse(reason);

    protected static void Refuse(Id.SYSTEM_TEXT reason) => Refuse(MasterData.TextSystem[reason]);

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
        if (ae_ == null)
        {
            return;
        }
        ae_black_?.Play("In", "Loop");
        PlayOnce(ae_, InName);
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
        if (ae_ == null)
        {
            return;
        }
        if (ae_black_ != null)
        {
            PlayOnce(ae_black_, "Out");
        }
        PlayOnce(ae_, OutName);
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

    private void Enter()
    {
        parts_.BeginLists();
        DispIn();
        if (InSe > 0)
        {
            Sound.Se.Play((Id.Se)InSe);
        }
    }

    private void Step()
    {
        parts_.StepLists();
        if (!AutoClose())
        {
            UpdateUI();
        }
    }

    private void End()
    {
        Engine.Mistakes.Answer(cancel_ ? OnCancel : OnEnd);
        Delete();
        Qx.Graphic.Clear();
        Qx.Memory.Clear();
        OnEnd = null;       // the stack must not call a second time
        OnCancel = null;
        Done = true;
    }
}
