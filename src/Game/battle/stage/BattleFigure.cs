using System.Numerics;
using Engine;
using static BattleMotionManager;

/// <summary>
/// A fighter as it is seen: the rules say which motion it is in; light, the short stop of a blow, the way to its target and the fall are added here.
/// Where it stands between its blows is its <see cref="BattleFooting"/>.
/// </summary>
public sealed class BattleFigure
{
    private const float CATCH_UP = 2.2f;        // how much faster than the battle a figure makes up for a stop
    private const float CARD_SIZE = 0.8f;
    private const float BURST = 0.72f;          // of its fall, when a great foe is ink again
    private const float LIE_SECONDS = 0.3f;     // after the fall of others,
    private const float FADE_SECONDS = 0.5f;    // then it is gone
    private const float LEAP_HIGH = 1.1f;
    private const float LIE_NEARER = -0.45f;    // before the feet of those who stand
    private const float IMPACT = 0.07f;         // seconds into its motion a hit is felt most: there a blow's short stop finds it
    private const string FALL = "down", GREAT_FALL = "fall";

    private readonly SpineObject spine_;
    private readonly float size_;
    private readonly BattleTrail? trail_;
    private readonly Bone? tip_, hilt_;
    private readonly BattleFooting footing_;
    private MOTION motion_ = MOTION.MAX;
    private float shown_;           // seconds of the motion that are seen
    private float hold_;
    private bool is_felt_;          // a hit that the rules have done with
    private string act_ = "", then_ = "";
    private float fall_seconds_;

    internal BattleFigure(BattleUnit unit, SpineObject spine, Node parent)
    {
        (Unit, spine_, size_, footing_) = (unit, spine, unit.Type == BattleUnit.TYPE.ALLY ? CARD_SIZE : 1, new BattleFooting(unit));
        spine.Trans!.SetParent(parent, keep_world: false);
        SpineCamera.Set(spine.Trans);
        spine.SkeletonAnim!.Enabled = false;        // stepped here
        spine.FlipX = unit.IsEnemy;
        tip_ = Find("weapon_tip");
        hilt_ = Find("weapon");
        if (unit.Data.Armed && tip_ != null && hilt_ != null)
        {
            var node = new Node("trail", parent);
            SpineCamera.Set(node);
            node.Add(trail_ = new BattleTrail(unit.Data.Color));
        }
        Update(0, 0, 0, Vector3.One);
        Height = spine.Size.Y * size_;
        var (head, hair) = (Reach(spine.SkeletonAnim.BoundsOf("head")), Reach(spine.SkeletonAnim.BoundsOf("back_hair")));
        Face = Reach(spine.SkeletonAnim.BoundsOf("hurt"));
        Hides = unit.Type == BattleUnit.TYPE.ALLY ? (MathF.Max(head.Ahead, hair.Ahead), MathF.Max(head.Back, hair.Back)) : Reach(spine.SkeletonAnim.Bounds);
    }

    public BattleUnit Unit { get; }

    /// <summary>On the ground between its feet.</summary>
    public Vector3 Foot { get; private set; }

    /// <summary>Where it stands between its blows.</summary>
    public float Home => footing_.X;

    public Vector3 Center => Foot + Of(spine_.BoneCenter);

    /// <summary>Where its blows begin.</summary>
    public Vector3 Hand => Foot + Of(spine_.EfRoot.Count > 1 ? spine_.EfRoot[^1] : spine_.BoneCenter);

    /// <summary>As it stands, whatever it does now.</summary>
    public float Height { get; }

    /// <summary>From its foot, ahead and back: where its face is,</summary>
    public (float Ahead, float Back) Face { get; }

    /// <summary>and what whoever stands behind it isn't seen through: of people the hair.</summary>
    public (float Ahead, float Back) Hides { get; }

    /// <summary>Less is farther back in the light: others act.</summary>
    public float Light { get; set; } = 1;

    /// <summary>Less leaves the stage to others.</summary>
    public float Presence { get; set; } = 1;

    /// <summary>What is seen of it, 0 to 1.</summary>
    public float Alpha { get; private set; } = 1;

    /// <summary>Whom it strikes from near by; null for who strikes from afar or not at all.</summary>
    public BattleFigure? Foe { get; private set; }

    /// <summary>One of the places before its foe, from 0; two never share one.</summary>
    public int Lane { get; private set; }

    /// <summary>It has begun to fall, whatever the rules still wait for, or lies and is gone.</summary>
    public bool IsFallen { get; private set; }

    /// <summary>Seconds of its fall, which has a time of its own.</summary>
    public float FallTime { get; private set; }

    /// <summary>It stays where it fell: nobody fights on who would need the room.</summary>
    public bool Lies { get; set; }

    /// <summary>Which seconds of its action passed in this frame; none without one.</summary>
    public (float From, float To) Acted { get; private set; }

    /// <summary>It acts: it comes before everybody else.</summary>
    public bool StepsOut { get; set; }

    /// <summary>Larger than in the fight: it has the picture for itself.</summary>
    public float Zoom { get; set; } = 1;

    /// <summary>A staged scene moves it from its place.</summary>
    public Vector3 ActOffset { get; set; }

    /// <summary>It fights in this wave.</summary>
    public bool Visible
    {
        get => spine_.Visible;
        set => spine_.Visible = value;
    }

    /// <summary>Nobody breathes in step.</summary>
    private float Breath => Unit.FormIdx * 0.37f;

    public static int OrderOf(float z) => (int)(z * -100);

    /// <inheritdoc cref="BattleFooting.Stand"/>
    public void Stand(float back, float depth, bool at_once) => footing_.Stand(back, depth, at_once);

    /// <inheritdoc cref="BattleFooting.Wait"/>
    public void Wait(float back) => footing_.Wait(back);

    /// <summary>The blow is felt: everything stands still for a moment.</summary>
    public void Hold(float seconds) => hold_ = MathF.Max(hold_, seconds);

    /// <summary>It is thrown back a little.</summary>
    public void Hurt(float width) => footing_.Push(width);

    /// <summary>Where its next blow takes it; nobody for one that needs no way.</summary>
    public void Leap(BattleFigure? foe, int lane) => (Foe, Lane) = (foe, lane);

    public void Fall()
    {
        (IsFallen, FallTime, act_, Foe, Lies) = (true, IMPACT, "", null, false);
        spine_.SetAnimation(Unit.IsBoss && spine_.CheckExist(GREAT_FALL) ? GREAT_FALL : FALL, false);
        spine_.Snap(IMPACT);
        fall_seconds_ = spine_.AnimationEnd;
    }

    /// <summary>The fight is over, and the fallen celebrate too.</summary>
    public void Rise() => (IsFallen, motion_) = (false, MOTION.MAX);

    /// <summary>A motion of a staged scene in place of the battle's; empty gives the figure back.</summary>
    /// <param name="motion">Its name.</param>
    /// <param name="loop">It goes on until another comes.</param>
    /// <param name="then">What goes on after it.</param>
    public void Act(string motion, bool loop = false, string then = "")
    {
        if (IsFallen || (act_.Length == 0 && motion.Length == 0))
        {
            return;
        }
        (act_, then_) = (motion.Length > 0 && spine_.CheckExist(motion) ? motion : "", then);
        (shown_, motion_) = (0, MOTION.MAX);
        if (act_.Length > 0)
        {
            spine_.SetAnimation(act_, loop);
            if (act_ == Names[(int)MOTION.DAMAGE])
            {
                spine_.Snap(IMPACT);
            }
        }
    }

    /// <summary>Others act: it stands in its place and breathes, whatever it was about to do or still felt.</summary>
    public void Rest()
    {
        Act(Names[(int)MOTION.IDLE_LOOP], loop: true);
        spine_.TrackTime = Breath;
    }

    /// <param name="seconds">That passed in the battle; 0 while a special move is shown.</param>
    /// <param name="scene_seconds">That passed for what is staged.</param>
    /// <param name="fall_seconds">That passed for the fallen.</param>
    /// <param name="light">Of the place, over all colours.</param>
    public void Update(float seconds, float scene_seconds, float fall_seconds, Vector3 light)
    {
        var all = IsFallen ? fall_seconds : scene_seconds;
        var step = IsFallen || act_.Length > 0 ? all : Follow(seconds);
        if (hold_ > 0)
        {
            hold_ -= all;
            step = 0;
        }
        spine_.SkeletonAnim!.Step(step);
        shown_ += step;
        Acted = !IsFallen && act_.Length == 0 && motion_ is MOTION.ATTACK or MOTION.SKILL1 or MOTION.SKILL2 ? (shown_ - step, shown_) : default;
        if (then_.Length > 0 && spine_.IsEndAnimation)
        {
            Act(then_, loop: true);
        }
        FallTime += IsFallen ? step : 0;
        Place(all);
        Shine(light);
        if (trail_ != null)
        {
            trail_.Order = spine_.SortingOrder + 1;
            trail_.Node.Position = Foot;
            trail_.Add(Of(hilt_!), Of(tip_!), all, !IsFallen && (act_.Length > 0 || motion_ is MOTION.ATTACK or MOTION.SKILL1 or MOTION.SKILL2));
        }
    }

    /// <summary>How far the figure is to go in its motion, which the rules may have changed.</summary>
    private float Follow(float seconds)
    {
        var now = Unit.MotionMgr;
        if (motion_ == MOTION.DAMAGE && now.Motion is MOTION.IDLE_START or MOTION.IDLE_LOOP && shown_ < Unit.Data.Motions[(int)MOTION.DAMAGE])
        {
            is_felt_ = true;        // the rules are done with a hit at once, but it is seen to its end
            return seconds;
        }
        var motion = footing_.Steps && now.Motion == MOTION.IDLE_LOOP ? MOTION.RUN : footing_.Waits && now.Motion == MOTION.RUN ? MOTION.IDLE_LOOP : now.Motion;
        if (motion != motion_ || is_felt_ || (!IsLoop(motion_) && now.Time + 0.2f < shown_))
        {
            (motion_, shown_, is_felt_) = (motion, 0, false);
            if (spine_.CheckExist(Names[(int)motion_]))
            {
                spine_.SetAnimation(Names[(int)motion_], IsLoop(motion_));
            }
            if (motion_ == MOTION.DAMAGE)
            {
                spine_.Snap(shown_ = IMPACT);
            }
            if (motion_ == MOTION.IDLE_LOOP)
            {
                spine_.TrackTime = Breath;
            }
        }
        return IsLoop(motion_) ? seconds : Math.Clamp(now.Time - shown_, 0, MathF.Max(seconds, 0.001f) * CATCH_UP);
    }

    /// <summary>Where the rules have it, as it is drawn.</summary>
    private void Place(float seconds)
    {
        footing_.Update(seconds, StepsOut);
        var (side, back, depth) = (Unit.IsEnemy ? -1 : 1, footing_.Pushed, footing_.Depth);
        depth += IsFallen && depth < 0 ? LIE_NEARER * MathF.Min(1, FallTime / LIE_SECONDS) : 0;
        var (near, way) = Way(depth);
        Foot = new Vector3(Home + side * (ActOffset.X - back + way.X * near), ActOffset.Y + LEAP_HIGH * 4 * near * (1 - near) + way.Y * near, depth + ActOffset.Z + way.Z * near);
        spine_.Trans!.Position = Foot;
        // a hit presses the body together and lets it spring back
        var squash = back * 0.16f;
        spine_.Trans.Scale = new Vector3(1 - squash * 0.6f, 1 + squash, 1) * size_ * Zoom;
        spine_.SortingOrder = OrderOf(Foot.Z);
    }

    /// <summary>How much of the way to its foe it has gone, and that way: ahead, up, and into the depth.</summary>
    private (float Part, Vector3 Way) Way(float depth)
    {
        const float NEAR = 0.42f;       // of both widths
        const float STRIDE = 0.7f;      // that the blow itself goes on: who is hit must be seen
        const float LEAVE = 0.24f, ARRIVE = 0.02f, STAY = 0.14f;        // seconds before the first blow and after the last
        const float LANE_BACK = 0.8f, LANE_DEPTH = 1.1f;
        const float ABOVE = 1.2f;       // over the heads of the near row, to strike behind it
        const float BEHIND = 0.4f;      // a great foe, which would hide whom it strikes
        if (Foe == null || act_.Length > 0 || motion_ is not (MOTION.ATTACK or MOTION.SKILL1 or MOTION.SKILL2) || Unit.ProcMgr.Action.NowAction is not { ActData.Strikes: { Length: > 0 } strikes })
        {
            return default;
        }
        var (first, last, end) = (strikes[0], strikes[^1] + STAY, Unit.Data.Motions[(int)motion_]);
        var part = shown_ < last ? (shown_ - first + LEAVE) / (LEAVE - ARRIVE) : 1 - (shown_ - last) / MathF.Max(0.1f, end - last);
        part = Math.Clamp(part, 0, 1);
        var ahead = (Unit.IsEnemy ? -1 : 1) * (Foe.Foot.X - Home) - (Foe.Unit.SpineWidth + Unit.SpineWidth) * NEAR - STRIDE * size_ - LANE_BACK * Lane;
        return (part * part * (3 - 2 * part), new Vector3(MathF.Max(0, ahead), Foe.footing_.Row > 0 && !Foe.Unit.IsBoss && !Unit.IsBoss ? ABOVE : 0,
            Foe.Foot.Z + (Unit.IsBoss ? BEHIND : -0.3f - LANE_DEPTH * Lane) - depth));
    }

    private void Shine(Vector3 light)
    {
        var gone = Unit.IsBoss ? fall_seconds_ * BURST : fall_seconds_ + LIE_SECONDS;
        Alpha = Presence * (IsFallen && !Lies ? 1 - Math.Clamp((FallTime - gone) / FADE_SECONDS, 0, 1) : 1);
        var is_hit = Unit.ProcMgr.Damage.Running && Unit.Battle.Timer.TimeScaleType == BattleTimer.TIMESCALE_TYPE.NORMAL;      // nobody is red in a special move's scene
        var color = is_hit ? new Vector3(255, 0, 0) : light * Light * 255;
        spine_.Col = new Qx.ColorEx((byte)color.X, (byte)color.Y, (byte)color.Z, (byte)(Alpha * 255));
    }

    private (float Ahead, float Back) Reach((float X, float Y, float Width, float Height) box)
        => Unit.IsEnemy ? (-box.X * size_, (box.X + box.Width) * size_) : ((box.X + box.Width) * size_, -box.X * size_);

    private Bone? Find(string name)
    {
        foreach (var bone in spine_.SkeletonAnim!.Bones)
        {
            if (bone.Name == name)
            {
                return bone;
            }
        }
        return null;
    }

    private Vector3 Of(Bone? bone) => bone == null ? Vector3.Zero : new Vector3(bone.Place.X * (Unit.IsEnemy ? -1 : 1), bone.Place.Y, 0) * size_;
}
