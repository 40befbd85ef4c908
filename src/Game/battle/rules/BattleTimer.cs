using Engine;

/// <summary>
/// The battle's clocks. The rules always go on by the same <see cref="STEP"/>, whatever the frame rate and the chosen speed: at double speed there
/// are twice as many steps. What is drawn moves by the time of the frame.
/// </summary>
public sealed class BattleTimer
{
    public const float STEP = 1f / 60;
    public const float MAX_TIME = 90;       // seconds of a wave
    private const float SLOW_SPEED = 0.2f;

    private readonly BattleConfig config_;

    public BattleTimer(BattleConfig config)
    {
        config_ = config;
        Reset();
    }

    public enum SPEED
    {
        X1_0,
        X2_0,
        X4_0,
        MAX,
    }

    public enum TIMESCALE_TYPE
    {
        NORMAL,
        SPECIAL_CUTIN,
        SPECIAL_ACT,
    }

    /// <summary>What the playing timeline makes of the time; 1 without one.</summary>
    public float TimeScaleTimeLine { get; set; }

    /// <summary>A boss gathers itself: the wave's own time stands still.</summary>
    public bool IsTragedy { get; internal set; }

    public bool IsPause { get; private set; }

    public bool IsSlow { get; private set; }

    public float TimeElapsed { get; private set; }

    public float TragedyTimeElapsed { get; private set; }

    public TIMESCALE_TYPE TimeScaleType { get; private set; }

    /// <summary>0 while a special move is shown, else 1.</summary>
    public float TimeScaleWave => TimeScaleType == TIMESCALE_TYPE.NORMAL ? 1 : 0;

    public float TimeScaleSpecial => 1;

    /// <summary>What the engine's time is to be scaled by; the scene sets it every frame.</summary>
    public float EngineTimeScale
        => IsPause ? 0 : (config_.Speed switch { SPEED.X4_0 => 4, SPEED.X2_0 => 2, _ => 1 }) * (IsSlow ? SLOW_SPEED : 1) * TimeScaleTimeLine;

    public float TimeRemining => MathF.Max(0, MAX_TIME - TimeElapsed);

    public bool TimeUp => TimeRemining <= 0;

    /// <summary>Seconds that one step of the rules lasts for everything that stands still during special moves.</summary>
    internal float WaveStep => STEP * TimeScaleWave;

    // seconds of the frame, for what is drawn

    public float TimeDeltaWave => Clock.DeltaTime * TimeScaleWave;

    public float TimeDeltaUI => Clock.DeltaTime * TimeScaleSpecial;

    public float TimeDeltaEngine => Clock.DeltaTime;

    public void Reset()
    {
        IsTragedy = false;
        Pause(false);
        TimeScaleType = TIMESCALE_TYPE.NORMAL;
        TimeScaleTimeLine = 1;
        TimeElapsed = TragedyTimeElapsed = 0;
    }

    public void StartWave() => Reset();

    /// <summary>Going on also ends slow motion.</summary>
    public void Pause(bool pause)
    {
        IsPause = pause;
        if (!pause)
        {
            IsSlow = false;
        }
    }

    public void SetSpeed(SPEED speed, bool slow)
    {
        config_.Speed = speed;
        IsSlow = slow;
    }

    public float TragedyTimeRemining(float length) => MathF.Max(0, length - TragedyTimeElapsed);

    internal void SetTimeScaleType(TIMESCALE_TYPE type) => TimeScaleType = type;

    internal void ResetTargedy() => TragedyTimeElapsed = 0;

    /// <summary>One step of the fight.</summary>
    internal void Update()
    {
        if (IsTragedy)
        {
            TragedyTimeElapsed += WaveStep;
        }
        else
        {
            TimeElapsed += WaveStep;
        }
    }
}
