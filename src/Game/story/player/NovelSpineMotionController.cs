using Engine;

/// <summary>Somebody's face: an expression, now and then a blink, a mouth that moves while they speak; and under it all the breath.</summary>
public sealed class NovelSpineMotionController
{
    private const int MAX_BLINK_TIME = 10;      // seconds, at least 1
    private const int TRACK_FACE = 0;
    private const int TRACK_MOUTH = 1;
    private const int TRACK_BREATH = 2;
    private const string TALK = "talk_loop";
    private const string BREATHE = "idle_loop";

    private static readonly string[] stems_ = Array.ConvertAll(Enum.GetNames<MOTION>(), static name => name.ToLowerInvariant());
    private static readonly string[] loops_ = ["_loop", "_close", "_loop_blush"];
    private static readonly string[] blinks_ = ["_blink", "_close", "_blink_blush"];

    private readonly SpineObject spine_;
    private MOTION motion_;
    private TYPE type_;
    private bool blink_;
    private bool talk_;
    private float blink_wait_time_;

    public enum MOTION
    {
        NORMAL,
        SMILE,
        SINKEN,
        FUAN,
        ODOROKI,
        FUTEKI,
        L5,
    }

    public enum TYPE
    {
        NONE,
        CLOSE,
        BLUSH,
    }

    public NovelSpineMotionController(SpineObject spine)
    {
        spine_ = spine;
        if (spine.CheckExist(BREATHE))
        {
            spine.SetAnimation(BREATHE, true, TRACK_BREATH);
        }
        Set(MOTION.NORMAL, TYPE.NONE);
    }

    private string Loop => stems_[(int)motion_] + loops_[(int)type_];

    private string Blink => stems_[(int)motion_] + blinks_[(int)type_];

    /// <summary>An expression that the figure lacks leaves it as it is.</summary>
    public void Set(MOTION motion, TYPE type)
    {
        if (!spine_.CheckExist(stems_[(int)motion] + loops_[(int)type]))
        {
            return;
        }
        (motion_, type_, blink_) = (motion, type, false);
        WaitForBlink();
        spine_.SetAnimation(Loop, false, TRACK_FACE);
    }

    public void Talk(bool talk)
    {
        if (talk == talk_ || !spine_.CheckExist(TALK))
        {
            return;
        }
        talk_ = talk;
        if (talk)
        {
            spine_.SkeletonAnim!.State.SetAnimation(TRACK_MOUTH, TALK, true);
        }
        else
        {
            spine_.SkeletonAnim!.State.SetEmptyAnimation(TRACK_MOUTH, 0.1f);
        }
    }

    public void Update()
    {
        if (blink_)
        {
            if (spine_.IsEndAnimation)
            {
                blink_ = false;
                spine_.SetAnimation(Loop, true, TRACK_FACE);
            }
            return;
        }
        blink_wait_time_ -= Clock.DeltaTime;
        if (blink_wait_time_ < 0)
        {
            WaitForBlink();
            if (spine_.CheckExist(Blink))
            {
                blink_ = true;
                spine_.SetAnimation(Blink, false, TRACK_FACE);
            }
        }
    }

    private void WaitForBlink() => blink_wait_time_ = Qx.Rand.Get() % MAX_BLINK_TIME + 1;
}
