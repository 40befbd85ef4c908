/// <summary>Which motion a unit is in and how far. The figures on the screen follow it.</summary>
public sealed class BattleMotionManager(BattleUnit unit, BattleUnitData data)
{
    public enum MOTION
    {
        IDLE_START,
        IDLE_LOOP,
        ATTACK,
        DAMAGE,
        RUN,
        DOWN,
        SKILL1,
        SKILL2,
        WIN,
        MAX,
    }

    /// <summary>Names of the motions in the figures' templates.</summary>
    public static IReadOnlyList<string> Names { get; } = ["idle_start", "idle_loop", "attack", "damage", "run", "down", "skill1", "skill2", "win"];

    public MOTION Motion { get; private set; } = MOTION.IDLE_LOOP;

    /// <summary>Seconds since it began.</summary>
    public float Time { get; private set; }

    public bool IsEnd => Time >= data.Motions[(int)Motion];

    public static bool IsLoop(MOTION motion) => motion is MOTION.IDLE_LOOP or MOTION.RUN;

    /// <summary>False when the figure lacks the motion.</summary>
    public bool Set(MOTION motion)
    {
        (Motion, Time) = (motion, 0);
        return data.Motions[(int)motion] >= 0;
    }

    internal void Update()
    {
        Time += unit.Battle.Timer.WaveStep;
        if (Motion == MOTION.IDLE_START && IsEnd)
        {
            Set(MOTION.IDLE_LOOP);
        }
    }
}
