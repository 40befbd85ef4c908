/// <summary>A dialog on a canvas; subclasses apply <see cref="Alpha"/> and <see cref="Scale"/> to what they show.</summary>
public class DialogBase_uGUI : DialogBase
{
    private readonly CanvasInOut in_out_;

    public DialogBase_uGUI(Action? end_action, Action? no_action)
        : base(end_action, no_action) => in_out_ = new CanvasInOut(scale => Scale = scale, alpha => Alpha = alpha);

    public float InTime { get; set; } = CanvasInOut.IN_TIME;

    public float OutTime { get; set; } = CanvasInOut.OUT_TIME;

    public virtual float Alpha { get; set; }

    public virtual float Scale { get; set; }

    protected override bool IsFinished => in_out_.IsFinished;

    public override void Delete()
    {
        in_out_.Kill();
        base.Delete();
    }

    protected override void DispIn() => in_out_.In(InTime);

    protected override void DispOut() => in_out_.Out(OutTime);
}
