/// <summary>A screen under a title bar, which is an animation of its own that comes and goes with the screen's.</summary>
public abstract class UITitled : UIBaseInOut
{
    public override bool Ready => AllReady(ae_title_) && base.Ready;

    protected Qx.AePlayer? ae_title_ { get; set; }

    public override void Delete()
    {
        base.Delete();
        ae_title_?.Delete();
        ae_title_ = null;
    }

    public override void DispIn()
    {
        base.DispIn();
        ae_title_!.Play("In", "Loop");
    }

    public override void DispOut()
    {
        base.DispOut();
        PlayOut(ae_title_!);
    }

    public override void DispStop()
    {
        base.DispStop();
        ae_title_!.Stop();
    }

    public override void Disp()
    {
        base.Disp();
        if (Ready)
        {
            ae_title_!.Disp();
        }
    }
}
