using System.Numerics;

/// <summary>
/// The way of an attack effect to its target. It arrives exactly when the hit counts; a target that walks on is not followed.
/// </summary>
public struct BattleFlight
{
    private const float HIGH = 3;           // the top of a throw above the straight line
    private const float FALL = 12;          // from so high, and from so far to the side
    private const float FALL_DEPTH = 6;

    private readonly Vector3 from_, to_;
    private readonly float rise_;

    /// <param name="foot">Of the target.</param>
    /// <param name="flip">The one who strikes looks to the left.</param>
    public BattleFlight(BattleEffectType type, Vector3 start, Vector3 foot, Vector3 center, bool flip, float seconds)
    {
        Seconds = seconds;
        (from_, to_, rise_) = type switch
        {
            BattleEffectType.LineCenter => (start, center, 0),
            BattleEffectType.ParaboraCenter => (start, center, HIGH),
            BattleEffectType.ParaboraFoot => (start, foot, HIGH),
            BattleEffectType.FallingDiagonally => (foot + new Vector3(flip ? FALL : -FALL, FALL, 0), foot, 0),
            BattleEffectType.Falling => (foot + new Vector3(0, FALL, FALL_DEPTH), foot, 0),
            _ => (start, start, 0f),
        };
    }

    public float Seconds { get; }

    public float Time { get; set; }

    public readonly Vector3 Place
    {
        get
        {
            var part = Seconds > 0 ? Math.Clamp(Time / Seconds, 0, 1) : 0;
            return Vector3.Lerp(from_, to_, part) + new Vector3(0, 4 * rise_ * part * (1 - part), 0);
        }
    }
}
