/// <summary>A screen under a title bar, which is an animation of its own that comes and goes with the screen's.</summary>
public abstract class UITitled : UIBaseInOut
{
    public override bool Ready => AllReady(ae_title_) && AllReady(ae_bars_) && (ae_bg_ == null || AllReady(ae_bg_)) && base.Ready;

    protected Qx.AePlayer? ae_title_ { get; set; }

    /// <summary>The place behind the screen, for those that bring their own.</summary>
    protected Qx.AePlayer? ae_bg_ { get; set; }

    /// <summary>More that comes and goes with the screen: a bar at the bottom, a help button.</summary>
    protected Qx.AePlayer[] ae_bars_ { get; set; } = [];

    public override void Delete()
    {
        base.Delete();
        ae_title_?.Delete();
        ae_title_ = null;
        ae_bg_?.Delete();
        ae_bg_ = null;
        Array.ForEach(ae_bars_, static bar => bar.Delete());
        ae_bars_ = [];
    }

    public override void DispIn()
    {
        base.DispIn();
        ae_title_!.Play("In", "Loop");
        ae_bg_?.Play();
        Array.ForEach(ae_bars_, static bar => bar.Play("In", "Loop"));
    }

    public override void DispOut()
    {
        base.DispOut();
        PlayOut(ae_title_!);
        Array.ForEach(ae_bars_, PlayOut);
    }

    public override void DispStop()
    {
        base.DispStop();
        ae_title_!.Stop();
        ae_bg_?.Stop();
        Array.ForEach(ae_bars_, static bar => bar.Stop());
    }

    public override void Disp()
    {
        if (Ready)
        {
            ae_bg_?.Disp();
        }
        base.Disp();
        if (!Ready)
        {
            return;
        }
        ae_title_!.Disp();
        foreach (var bar in ae_bars_)
        {
            bar.Disp();
        }
    }
}
