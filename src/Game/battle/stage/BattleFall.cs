using System.Numerics;

/// <summary>
/// What bursts, shakes and sounds while somebody falls: people drop, blots splash, a great foe cracks and bursts. Seconds are those of the fall,
/// which goes slower under the last blow.
/// </summary>
internal sealed class BattleFall(BattleStage stage)
{
    private const string CRACK = "HitLight", BURST = "SpBurst", SPLASH = "HitInkStrong", SHOCK = "GreatSmash", THUD = "HitBlow";

    private static readonly Moment[] person_ = [new(0.45f, THUD, 0, 0, 0.7f, 0.08f), new(1.2f, "")];
    private static readonly Moment[] blot_ = [new(0.6f, SPLASH, 0, 0.2f, 0.8f, 0.1f), new(1.2f, "")];

    /// <summary>The seal on it cracks four times, then nothing holds the ink together.</summary>
    private static readonly Moment[] great_ =
    [
        new(0.12f, CRACK, -0.25f, 0.62f, 1, 0.14f, Id.Se.SE_303_HitLight), new(0.42f, CRACK, 0.22f, 0.4f, 1.2f, 0.16f, Id.Se.SE_303_HitLight),
        new(0.7f, CRACK, 0.05f, 0.75f, 1.4f, 0.2f, Id.Se.SE_303_HitLight), new(0.92f, CRACK, -0.1f, 0.45f, 1.9f, 0.26f, Id.Se.SE_303_HitLight),
        new(1.22f, BURST, 0, 0.5f, 1.3f, 0.7f, Id.Se.SE_305_HitHeavy), new(1.22f, SPLASH, -0.25f, 0.4f, 2.2f, 0, Id.Se.SE_304_HitInk), new(1.27f, SPLASH, 0.3f, 0.65f, 1.8f),
        new(1.3f, SHOCK, 0, 0, 1.2f), new(1.34f, ""),
    ];

    /// <param name="At">Seconds.</param>
    /// <param name="Effect">Its name; empty for the one of everybody who vanishes.</param>
    /// <param name="X">From the middle, in widths.</param>
    /// <param name="Y">From the ground, in heights.</param>
    /// <param name="Size">Of the effect.</param>
    /// <param name="Shake">Of the ground.</param>
    /// <param name="Se">Below 0 for none.</param>
    private readonly record struct Moment(float At, string Effect, float X = 0, float Y = 0, float Size = 1, float Shake = 0, Id.Se Se = (Id.Se)(-1));

    public static IEnumerable<string> Effects => [CRACK, BURST, SPLASH, SHOCK, THUD];

    /// <summary>After the figure has moved.</summary>
    /// <param name="figure">Who falls.</param>
    /// <param name="before">Seconds of its fall until the last frame.</param>
    public void Update(BattleFigure figure, float before)
    {
        var moments = figure.Unit.IsBoss ? great_ : figure.Unit.Type == BattleUnit.TYPE.ALLY ? person_ : blot_;
        foreach (ref readonly var moment in moments.AsSpan())
        {
            if (moment.At < before || moment.At >= figure.FallTime)
            {
                continue;
            }
            if (moment.Effect.Length == 0)
            {
                Sound.Se.Play(Id.Se.SE_218_down);
                if (!figure.Lies)
                {
                    stage.Vanish(figure.Unit);
                }
                continue;
            }
            var place = figure.Foot with { X = figure.Center.X } + new Vector3(moment.X * figure.Unit.SpineWidth, moment.Y * figure.Height, -0.2f);      // the body is thrown back
            if (stage.PrefabMgr.Play(moment.Effect, place, figure.Unit.IsEnemy, moment.Size) is { } effect)
            {
                (effect.IsScene, effect.UnscaledTime) = (true, stage.Finish.IsActive);
            }
            if (moment.Shake > 0)
            {
                stage.Camera.Shake(moment.Shake, 0.2f + moment.Shake);
            }
            if (moment.Se >= 0)
            {
                Sound.Se.Play(moment.Se);
            }
        }
    }
}
