using System.Numerics;
using Engine;

/// <summary>The last blow: the music holds its breath, time slows down, the camera glides to the fallen enemy, and lines burst from it.</summary>
public sealed class BattleFinish(BattleTimer timer, BattleCamera camera, BattlePrefabManager prefab_mgr, BattleBgm bgm)
{
    public const string EFFECT = "ef_ConcentrationLine";
    public const float SLOW_FALL = 0.3f;        // of its usual pace: thrown up, he hangs in the air
    private const float GREAT_FALL = 0.82f;     // a great foe takes its time by itself
    private const float FOCUS_TIME = 0.3f;      // of the slowed battle
    private const float FALL_SECONDS = 0.8f;    // then, at the usual pace, he falls
    private const float ZOOM_RATIO = 0.76f;
    private const float BESIDE = 2.4f;          // from the fallen to the picture's middle: the winners are in it too
    private const float SILENCE = 0.45f;        // seconds in which nothing but the blow is heard
    private const float AFTERWARDS = 0.5f;      // of the music
    private const float ASIDE = 4;              // so far from the fallen nothing is slow: no cloud hides the winners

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
        timer.SetSpeed(BattleTimer.SPEED.X1_0, slow: true);
        cam_pos_default_ = camera.Place;
        cam_pos_target_ = new Vector3(Math.Clamp(fallen.Foot.X + (fallen.Unit.IsEnemy ? -BESIDE : BESIDE), -BattleCamera.RANGE, BattleCamera.RANGE), cam_pos_default_.Y * ZOOM_RATIO, cam_pos_default_.Z * ZOOM_RATIO);
        bgm.Hush(SILENCE, AFTERWARDS);
        Sound.Se.Play(Id.Se.SE_020_FinishKO);
        prefab_mgr.Hurry(fallen.Center, ASIDE);
        effect_ = prefab_mgr.Play(EFFECT, fallen.Center, false);
        if (effect_ != null)
        {
            effect_.UnscaledTime = true;
        }
        camera.Shake(0.35f, 0.12f);
    }

    public void Update()
    {
        if (IsActive)
        {
            time_ += Clock.DeltaTime;
            camera.Place = Vector3.Lerp(cam_pos_default_, cam_pos_target_, MathF.Min(time_ / FOCUS_TIME, 1));
            if (time_ > FOCUS_TIME && timer.IsSlow)
            {
                timer.SetSpeed(BattleTimer.SPEED.X1_0, slow: false);
            }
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
        timer.SetSpeed(speed_, slow: false);
        camera.Place = cam_pos_default_;
    }
}
