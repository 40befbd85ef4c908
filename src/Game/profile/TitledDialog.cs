/// <summary>A dark window under a title bar, which is an animation of its own. The bar's button closes it, and so does a tap beside its frame.</summary>
public abstract class TitledDialog(Action? on_end) : DialogBase(on_end, on_end)
{
    private Qx.AePlayer ae_title_ = null!;
    private int back_button_;

    protected override Qx.Layer DispLayer => Qx.Layer.TOP;

    protected override bool Black => true;

    protected override bool BlackTap => GameUtil.DisplayTap;

    protected override void DispIn()
    {
        base.DispIn();
        ae_title_.Play("In", "Loop");
    }

    protected override void DispOut()
    {
        base.DispOut();
        ae_title_.Play("Out", null);
        ae_title_.LoopCount = 1;
    }

    protected override void DispStop()
    {
        base.DispStop();
        ae_title_.Stop();
    }

    protected override void Disp()
    {
        base.Disp();
        using var layer = Qx.Graphic.On(DispLayer);
        ae_title_.Disp();
    }

    protected void TitlePart(Id.Ae id, int back_button) => (ae_title_, back_button_) = (Part(id), back_button);

    /// <summary>The bar lies beside the frame, so its button is asked first.</summary>
    protected override bool AutoClose()
    {
        if (!ae_title_[back_button_].Tap)
        {
            return base.AutoClose();
        }
        Sound.Se.Play(Id.Se.SE_003_Cancel);
        Close(false);
        return true;
    }
}
