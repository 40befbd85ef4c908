/// <summary>A dialog on a canvas; subclasses apply <see cref="Alpha"/> and <see cref="Scale"/> to what they show.</summary>
public class DialogBase_uGUI : DialogBase
{
    private readonly CanvasInOut in_out_;

    public DialogBase_uGUI(Action? end_action, Action? no_action)
        : base(end_action, no_action) => in_out_ = new CanvasInOut(scale => Scale = scale, alpha => Alpha = alpha);

    public float InTime
    {
        get => in_out_.InTime;
        set => in_out_.InTime = value;
    }

    public float OutTime
    {
        get => in_out_.OutTime;
        set => in_out_.OutTime = value;
    }

    public virtual float Alpha { get; set; }

    public virtual float Scale { get; set; }

    public override void Delete()
    {
        in_out_.Kill();
        base.Delete();
    }

    protected override void DispIn() => CheckFunc = in_out_.In();

    protected override void DispOut() => CheckFunc = in_out_.Out();
}
