/// <summary>The screen of those whom the player follows, over whatever asked for it.</summary>
public sealed class DialogFollowTop : DialogBase
{
    private readonly UIFollowTop ui_ = new(true);

    public DialogFollowTop(Action? end_action)
        : base(end_action, end_action)
        => Own(ui_).Load();

    protected override Qx.Layer DispLayer => Qx.Layer.TOP;

    protected override void DispIn()
    {
        base.DispIn();
        ui_.Open(null);
    }

    protected override void UpdateUI()
    {
        // The dialog drives the screen itself. IsEnd is asked after the update, so an end reached
        // in this frame closes the dialog at once.
        ui_.UpdateMain();
        if (ui_.IsEnd)
        {
            Close(false);
        }
    }

    protected override void Disp()
    {
        // Takes the place of the base's drawing: only the screen is drawn, on the dialog's layer,
        // until the using ends.
        using var layer = Qx.Graphic.On(DispLayer);
        ui_.Disp();
    }
}
