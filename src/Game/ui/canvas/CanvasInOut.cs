using Engine;

/// <summary>How panels without an animation of their own come in and go out: they grow and appear, shrink and fade.</summary>
public sealed class CanvasInOut(Action<float> set_scale, Action<float> set_alpha)
{
    private const float SMALL = 0.8f;

    private Tween? tw_;
    private float timer_;

    public float InTime { get; set; } = 0.25f;

    public float OutTime { get; set; } = 0.2f;

    /// <summary>Starts coming in; the result tells, once a frame, whether it is over.</summary>
    public Func<bool> In()
    {
        Start(SMALL, 1, InTime, Tween.OutBack);
        set_alpha(0);
        return () => Step(InTime, static part => part);
    }

    public Func<bool> Out()
    {
        Start(1, SMALL, OutTime, Tween.InBack);
        set_alpha(1);
        return () => Step(OutTime, static part => 1 - part);
    }

    public void Kill() => tw_?.Kill();

    private void Start(float from, float to, float seconds, Func<float, float> ease)
    {
        Kill();
        timer_ = 0;
        tw_ = Tween.Start(from, to, seconds, ease, set_scale);
    }

    private bool Step(float seconds, Func<float, float> alpha)
    {
        timer_ += Clock.DeltaTime;
        set_alpha(alpha(Math.Min(timer_ / seconds, 1)));
        return timer_ > seconds;
    }
}
