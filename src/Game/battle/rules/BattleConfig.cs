/// <summary>How the running battle is to be played.</summary>
public sealed class BattleConfig
{
    public enum KIND
    {
        NORMAL,
        PVP,
    }

    /// <summary>When special moves are played without their presentation.</summary>
    public enum SKIP_TYPE
    {
        NONE,
        ONCE,       // after the first showing of the day
        EVERY,
    }

    public KIND Kind { get; init; }

    public BattleTimer.SPEED Speed { get; set; }

    /// <summary>Allies fire their special moves themselves. Players change it through <see cref="BattleRules.SetAuto"/>.</summary>
    public bool Auto { get; internal set; }

    public bool LockSpeed { get; set; }

    public bool LockAuto { get; set; }

    /// <summary>Players change it through <see cref="BattleRules.SetSpecialSkip"/>.</summary>
    public SKIP_TYPE SpecialSkip { get; internal set; }

    public int MaxWave { get; internal set; }
}
