/// <summary>A screen all about one card, beside a strip of icons that leads to others.</summary>
public abstract class UICardInfo : UITitled
{
    public override bool Ready => panel_ is { Ready: true } && base.Ready;

    protected CardInfoPanel? panel_ { get; set; }

    protected IconStrip? strip_ { get; set; }

    public override void Delete()
    {
        base.Delete();
        panel_?.Delete();
        (panel_, strip_) = (null, null);
    }

    public override void DispOut()
    {
        base.DispOut();
        panel_!.Hide();
        strip_!.Hide();
    }

    public override void DispStop()
    {
        base.DispStop();
        panel_!.Stop();
    }

    /// <summary>Once a frame after another card was chosen.</summary>
    /// <returns>Its figure and all icons have come.</returns>
    protected bool Appear()
    {
        if (!panel_!.Appear() || !strip_!.Ready)
        {
            return false;
        }
        strip_.Show();
        return true;
    }
}
