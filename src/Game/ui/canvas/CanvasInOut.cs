using Engine;

/// <summary>How panels without an animation of their own come in and go out: they grow and appear, shrink and fade.</summary>
public sealed class CanvasInOut(Action<float> set_scale, Action<float> set_alpha)
{
    public const float IN_TIME = 0.25f;
    public const float OUT_TIME = 0.2f;

    private const float SMALL = 0.8f;

    private Tween? tw_;
    private float seconds_;
    private float timer_;
    private bool is_out_;

    /// <summary>The way that began last is over. Asked once a frame: each time it goes on.</summary>
    public bool IsFinished
    {
        get
        {
            timer_ += Clock.DeltaTime;
            var part = Math.Min(timer_ / seconds_, 1);
            set_alpha(is_out_ ? 1 - part : part);
            return timer_ > seconds_;
        }
    }

    public void In(float seconds) => Start(false, SMALL, 1, seconds, Tween.OutBack);

    public void Out(float seconds) => Start(true, 1, SMALL, seconds, Tween.InBack);

    public void Kill() => tw_?.Kill();

    private void Start(bool is_out, float from, float to, float seconds, Func<float, float> ease)
    {
        Kill();
        (is_out_, seconds_, timer_) = (is_out, seconds, 0);
        set_alpha(is_out ? 1 : 0);
        tw_ = Tween.Start(from, to, seconds, ease, set_scale);
    }
}
