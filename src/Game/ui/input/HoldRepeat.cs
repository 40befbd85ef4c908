using Engine;

namespace QxUtil;

/// <summary>A pair of buttons that count up and down: one step a tap, and more and more steps while one is held.</summary>
public sealed class HoldRepeat
{
    private const float FIRST_WAIT = 0.3f;
    private const float ACCEL = 0.85f;

    private float wait_;
    private float timer_;

    /// <summary>Once a frame: 1, -1 or 0.</summary>
    public int Step(Qx.AeLayer plus, Qx.AeLayer minus)
    {
        if (Qx.Touch.Edge(0))
        {
            (wait_, timer_) = (FIRST_WAIT, 0);
        }
        if (plus.Tap || minus.Tap)
        {
            return plus.Tap ? 1 : -1;
        }
        var way = plus.Push ? 1 : minus.Push ? -1 : 0;
        if (way == 0)
        {
            return 0;
        }
        timer_ += Clock.DeltaTime;
        if (timer_ < wait_)
        {
            return 0;
        }
        (wait_, timer_) = (wait_ * ACCEL, 0);
        return way;
    }
}
