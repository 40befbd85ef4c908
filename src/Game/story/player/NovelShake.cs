using Engine;

[Flags]
public enum ShakeType
{
    SHAKE_RANDOM = 1,
    SHAKE_LEFT = 2,
    SHAKE_RIGHT = 4,
    SHAKE_UP = 8,
    SHAKE_DOWN = 16,
}

/// <param name="time_length">Seconds; 0 or less is for ever.</param>
/// <param name="type">RANDOM, LEFT, RIGHT, UP or DOWN; anything else stands still.</param>
/// <param name="range">How far, in units.</param>
/// <param name="period">Seconds of one swing.</param>
public sealed class ShakeSetting(float time_length, string type, float range, float period)
{
    public float TimeLength { get; } = time_length;

    public ShakeType Type { get; } = type switch
    {
        "RANDOM" => ShakeType.SHAKE_RANDOM,
        "LEFT" => ShakeType.SHAKE_LEFT,
        "RIGHT" => ShakeType.SHAKE_RIGHT,
        "UP" => ShakeType.SHAKE_UP,
        "DOWN" => ShakeType.SHAKE_DOWN,
        _ => 0,
    };

    public float Range { get; } = range;

    public float Period { get; } = period > 0 ? period : 1;
}

/// <summary>
/// One running shake: an offset for the camera or a person. It swings along a line, or glides from point to point of a circle. Its owner steps it.
/// </summary>
public sealed class NovelShake(ShakeSetting set, Action? end_action)
{
    private const int TURN = 65536;

    private readonly NovelWait stop_ = new();
    private Action? end_action_ = end_action;
    private Action? stop_action_;
    private float time_;
    private float old_phase_;
    private int from_ = -1;     // degrees; none in the first period, which begins in the middle
    private int to_ = Qx.Rand.Get(360);
    private bool over_;         // ends with the next step
    private float range_ = set.Range;       // from which it calms down

    public float X { get; private set; }

    public float Y { get; private set; }

    public bool Ended { get; private set; }

    private float Range => range_ * (stop_.Running ? 1 - stop_.Rate : 1);

    /// <summary>Calms it down over <paramref name="time"/> seconds. What doesn't shake is calm already.</summary>
    public static void Stop(NovelShake? shake, float time, Action? stop_action)
    {
        if (shake is not { Ended: false })
        {
            stop_action?.Invoke();
            return;
        }
        var before = shake.stop_action_;
        shake.stop_action_ = stop_action;
        shake.range_ = shake.Range;     // it may be calming down already
        shake.stop_.Start(time, null);
        before?.Invoke();
    }

    public void Update()
    {
        if (Ended)
        {
            return;
        }
        (X, Y) = (0, 0);
        if (stop_.Running)
        {
            stop_.Update(Clock.DeltaTime);
            over_ |= !stop_.Running;
        }
        if (over_)
        {
            Delete();
        }
        else if (set.Type.HasFlag(ShakeType.SHAKE_RANDOM))
        {
            Glide();
        }
        else
        {
            Swing();
        }
    }

    /// <summary>Also ends it early: whoever waits for it goes on.</summary>
    public void Delete()
    {
        (Ended, X, Y) = (true, 0, 0);
        var (end_action, stop_action) = (end_action_, stop_action_);
        (end_action_, stop_action_) = (null, null);
        end_action?.Invoke();
        stop_action?.Invoke();
    }

    private void Swing()
    {
        if (!Step(Clock.DeltaTime))
        {
            return;
        }
        var way = Qx.Math.Sin(time_ % set.Period * TURN / set.Period) * Range;
        X = set.Type switch { ShakeType.SHAKE_LEFT => way, ShakeType.SHAKE_RIGHT => -way, _ => 0 };
        Y = set.Type switch { ShakeType.SHAKE_DOWN => way, ShakeType.SHAKE_UP => -way, _ => 0 };
    }

    private void Glide()
    {
        if (!Step(Clock.UnscaledDeltaTime))
        {
            return;
        }
        var phase = time_ % set.Period;
        if (phase < old_phase_)
        {
            (from_, to_) = (to_, (to_ + 90 + Qx.Rand.Get(180)) % 360);
        }
        old_phase_ = phase;
        var part = Qx.Math.Sin(phase * TURN / 4 / set.Period);
        var rest = from_ < 0 ? 0 : 1 - part;
        X = Range * (Qx.Math.Sin(to_ * TURN / 360) * part + Qx.Math.Sin(from_ * TURN / 360) * rest);
        Y = Range * (Qx.Math.Cos(to_ * TURN / 360) * part + Qx.Math.Cos(from_ * TURN / 360) * rest);
    }

    private bool Step(float seconds)
    {
        time_ += seconds;
        over_ = set.TimeLength > 0 && time_ >= set.TimeLength;
        return !over_;
    }
}
