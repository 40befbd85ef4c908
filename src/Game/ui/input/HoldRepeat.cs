using Engine;

namespace QxUtil;

/// <summary>The pulse of a held button: the first beat comes after a moment, each later one sooner than the one before.</summary>
public sealed class HoldRepeat
{
    private const float FIRST_WAIT = 0.3f;
    private const float ACCEL = 0.85f;

    private float wait_ = FIRST_WAIT;
    private float timer_;

    /// <summary>It can't beat any faster.</summary>
    public bool IsFullSpeed => wait_ <= Clock.DeltaTime;

    /// <summary>A finger begins to hold.</summary>
    public void Begin() => (wait_, timer_) = (FIRST_WAIT, 0);

    /// <summary>Once a frame while it holds; true on a beat.</summary>
    public bool Beat()
    {
        timer_ += Clock.DeltaTime;
        if (timer_ < wait_)
        {
            return false;
        }
        (wait_, timer_) = (wait_ * ACCEL, 0);
        return true;
    }

    /// <summary>For a pair of buttons that count up and down, one step a tap, once a frame: 1, -1 or 0.</summary>
    public int Step(Qx.AeLayer plus, Qx.AeLayer minus)
    {
        if (Qx.Touch.Edge(0))
        {
            Begin();
        }
        if (plus.Tap || minus.Tap)
        {
            var has_beaten = wait_ < FIRST_WAIT;
            return has_beaten ? 0 : plus.Tap ? 1 : -1;      // what ends a hold was counted while it lasted
        }
        var way = plus.Push ? 1 : minus.Push ? -1 : 0;
        return way != 0 && Beat() ? way : 0;
    }
}
