using System.Numerics;
using Engine;

/// <summary>The last blow: time slows down, the camera glides to the fallen enemy, and lines burst from it.</summary>
public sealed class BattleFinish(BattleStage stage)
{
    public const string EFFECT = "ef_ConcentrationLine";
    public const float SLOW_FALL = 0.3f;        // of its usual pace: thrown up, he hangs in the air
    private const float FOCUS_TIME = 0.3f;      // of the slowed battle
    private const float HANG_TIME = 0.1f;       // of it; then he falls at the usual pace
    private const float ZOOM_RATIO = 0.7f;      // of the way to the camera
    private const float ASIDE = 4;              // so far from the fallen nothing is slow: no cloud hides the winners

    private readonly BattleTimer timer_ = stage.Battle.Timer;
    private readonly BattleCamera camera_ = stage.Camera;
    private Vector3 cam_pos_default_, cam_pos_target_;
    private BattleTimer.SPEED speed_;
    private BattleEffect? effect_;
    private float time_;
    private bool is_great_;         // it takes its time by itself

    /// <summary>From the last blow until the result covers the stage.</summary>
    public bool IsActive { get; private set; }

    /// <summary>How fast the fallen fall, against real time.</summary>
    public float FallPace => is_great_ || time_ > HANG_TIME ? 1 : SLOW_FALL;

    public void Start(BattleFigure fallen, BattleTimer.SPEED speed)
    {
        (IsActive, time_, speed_, is_great_) = (true, 0, speed, fallen.Unit.IsBoss);
        fallen.Hurt(1.1f);
        timer_.SetSpeed(BattleTimer.SPEED.X1_0, slow: true);
        cam_pos_default_ = camera_.Place;
        cam_pos_target_ = new Vector3(Math.Clamp(fallen.Foot.X, -BattleCamera.RANGE, BattleCamera.RANGE), cam_pos_default_.Y * ZOOM_RATIO, cam_pos_default_.Z * ZOOM_RATIO);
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
        }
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
