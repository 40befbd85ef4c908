/// <summary>A self-driven overlay on a canvas; subclasses apply <see cref="Alpha"/> and <see cref="Scale"/> to what they show.</summary>
public class CommonInOut_uGUI : CommonInOut
{
    private readonly CanvasInOut in_out_;

    /// <summary>
    /// Both callbacks write through the virtual properties, so a subclass that overrides them
    /// receives each new value and can pass it on to its canvas.
    /// </summary>
    public CommonInOut_uGUI(Action? end_action, Action? no_action)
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
        // The running tween is stopped first, so that it sets no more scales on an overlay that is
        // being deleted.
        in_out_.Kill();
        base.Delete();
    }

    public override void DispIn() => CheckFunc = in_out_.In();

    public override void DispOut() => CheckFunc = in_out_.Out();
}
