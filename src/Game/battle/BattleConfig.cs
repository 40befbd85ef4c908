public sealed class BattleConfig
{
    /// <summary>When special moves are played without their presentation.</summary>
    public enum SKIP_TYPE
    {
        NONE,
        ONCE,       // after the first showing of the day
        EVERY,
    }
}
