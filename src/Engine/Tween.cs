using System.Collections;

namespace Engine;

/// <summary>Moves a value over time, once a frame, in scaled time.</summary>
public sealed class Tween
{
    private const float OVERSHOOT = 1.70158f;

    private readonly Routine routine_;

    private Tween(Routine routine) => routine_ = routine;

    public bool Running => !routine_.Done;

    public static Tween Start(float from, float to, float seconds, Func<float, float> ease, Action<float> set)
        => new(Routines.Start(Steps(from, to, seconds, ease, set)));

    /// <summary>Leaves the value where it is.</summary>
    public void Kill() => routine_.Stop();

    public static float OutQuad(float t) => t * (2 - t);

    /// <summary>Shoots a little past the end and comes back.</summary>
    public static float OutBack(float t) => 1 + (OVERSHOOT + 1) * MathF.Pow(t - 1, 3) + OVERSHOOT * MathF.Pow(t - 1, 2);

    /// <summary>Swings about the end before it rests there.</summary>
    public static float OutElastic(float t) => 1 - MathF.Pow(2, -10 * t) * MathF.Cos(t * MathF.Tau / 0.3f);

    /// <summary>Draws back a little before it starts.</summary>
    public static float InBack(float t) => (OVERSHOOT + 1) * t * t * t - OVERSHOOT * t * t;

    private static IEnumerator Steps(float from, float to, float seconds, Func<float, float> ease, Action<float> set)
    {
        for (float time = 0; time < seconds; time += Clock.DeltaTime)
        {
            set(from + (to - from) * ease(time / seconds));
            yield return null;
        }
        set(to);
    }
}
