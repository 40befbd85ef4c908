using System.Numerics;
using Engine;

/// <summary>The last blow: the music holds its breath, time slows down, the camera glides to the fallen enemy, and lines burst from it.</summary>
public sealed class BattleFinish(BattleStage stage)
{
    public const string EFFECT = "ef_ConcentrationLine";
    public const float SLOW_FALL = 0.3f;        // of its usual pace: thrown up, he hangs in the air
    private const float GREAT_FALL = 0.82f;     // a great foe takes its time by itself
    private const float FOCUS_TIME = 0.3f;      // of the slowed battle
    private const float FALL_SECONDS = 0.8f;    // then, at the usual pace, he falls
    private const float NEAREST = 0.72f;        // of the way to the camera
    private const float AIR = 0.5f;             // at both edges of the picture
    private const float THROWN = 2.6f;          // so far behind where he was struck, who falls lies; a great foe bursts on the spot
    private const float SILENCE = 0.45f;        // seconds in which nothing but the blow is heard
    private const float AFTERWARDS = 0.5f;      // of the music
    private const float ASIDE = 4;              // so far from the fallen nothing is slow: no cloud hides the winners

    private readonly BattleTimer timer_ = stage.Battle.Timer;
    private readonly BattleCamera camera_ = stage.Camera;
    private Vector3 cam_pos_default_, cam_pos_target_;
    private BattleTimer.SPEED speed_;
    private BattleEffect? effect_;
    private float time_;
    private bool is_great_;

    /// <summary>From the last blow until the result covers the stage.</summary>
    public bool IsActive { get; private set; }

    /// <summary>How fast the fallen fall, against real time.</summary>
    public float FallPace => time_ > FOCUS_TIME ? 1 : is_great_ ? GREAT_FALL : SLOW_FALL;

    public bool IsFocusing => IsActive && time_ <= FOCUS_TIME + FALL_SECONDS;

    public void Start(BattleFigure fallen, BattleTimer.SPEED speed)
    {
        (IsActive, time_, speed_, is_great_) = (true, 0, speed, fallen.Unit.IsBoss);
        fallen.Hurt(1.1f);
        timer_.SetSpeed(BattleTimer.SPEED.X1_0, slow: true);
        cam_pos_default_ = camera_.Place;
        cam_pos_target_ = Closer(fallen);
        stage.Bgm.Hush(SILENCE, AFTERWARDS);
        Sound.Se.Play(Id.Se.SE_020_FinishKO);
        stage.PrefabMgr.Hurry(fallen.Center, ASIDE);
        effect_ = stage.PrefabMgr.Play(EFFECT, fallen.Center, false);
        if (effect_ != null)
        {
            effect_.UnscaledTime = true;
        }
        camera_.Shake(0.35f, 0.12f);
    }

    public void Update()
    {
        if (IsActive)
        {
            time_ += Clock.DeltaTime;
            camera_.Place = Vector3.Lerp(cam_pos_default_, cam_pos_target_, MathF.Min(time_ / FOCUS_TIME, 1));
            if (time_ > FOCUS_TIME && timer_.IsSlow)
            {
                timer_.SetSpeed(BattleTimer.SPEED.X1_0, slow: false);
            }
        }
    }

    /// <summary>As near as the fallen and all winners are still seen whole.</summary>
    private Vector3 Closer(BattleFigure fallen)
    {
        var (left, right, depth) = (float.MaxValue, float.MinValue, 0f);
        for (var i = 0; i < stage.Figures.Count; i++)
        {
            var figure = stage.Figures[i];
            if (figure == fallen || (figure.Visible && !figure.IsFallen))
            {
                left = MathF.Min(left, figure.Foot.X - figure.Unit.SpineWidth / 2);
                right = MathF.Max(right, figure.Foot.X + figure.Unit.SpineWidth / 2 + (figure == fallen && !is_great_ ? THROWN : 0));
                depth = MathF.Min(depth, figure.Foot.Z);
            }
        }
        var ratio = Math.Clamp(camera_.Distance(right - left + 2 * AIR, depth), NEAREST, 1);
        return new Vector3(Math.Clamp((left + right) / 2, -BattleCamera.RANGE, BattleCamera.RANGE), cam_pos_default_.Y * ratio, cam_pos_default_.Z * ratio);
    }

    /// <summary>The result has covered the stage: speed and camera are as before.</summary>
    public void Clear()
    {
        if (!IsActive)
        {
            return;
        }
        IsActive = false;
        effect_?.Stop(clear: true);
        timer_.SetSpeed(speed_, slow: false);
        camera_.Place = cam_pos_default_;
    }
}
