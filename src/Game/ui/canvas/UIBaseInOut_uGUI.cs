/// <summary>A panel on a canvas; subclasses apply <see cref="Alpha"/> and <see cref="Scale"/> to what they show.</summary>
public abstract class UIBaseInOut_uGUI : UIBaseInOut
{
    private readonly CanvasInOut in_out_;

    protected UIBaseInOut_uGUI() => in_out_ = new CanvasInOut(scale => Scale = scale, alpha => Alpha = alpha);

    public override bool Ready => true;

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

    public override void DispIn() => in_out_.In(InTime);

    public override void DispOut() => in_out_.Out(OutTime);
}
