using Engine;

/// <summary>Lets a timeline choose a character's motion and mirroring by plain values.</summary>
public sealed class SpineTimeline : Component
{
    private static readonly Dictionary<ANIM, string> anim_name_ = Enum.GetValues<ANIM>()
        .Where(static anim => anim is not (ANIM.NONE or ANIM.MAX)).ToDictionary(static anim => anim, static anim => anim.ToString());

    private ANIM before_anim_ = ANIM.NONE;
    private TrackEntry? track_;

    /// <summary>The members are called like the motions.</summary>
    public enum ANIM
    {
        NONE = 0,
        run = 50,
        idle_start = 100,
        idle_loop = 150,
        attack = 200,
        skill1 = 250,
        skill2 = 300,
        special = 350,
        win = 400,
        damage = 450,
        down = 500,
        MAX = 501,
    }

    /// <summary>Found below the node when nobody sets it.</summary>
    public SkeletonAnimation? Skeleton { get; set; }

    public ANIM Anim { get; set; } = ANIM.idle_loop;

    public bool FlipX { get; set; }

    public bool FlipY { get; set; }

    public bool Loop { get; set; } = true;

    protected override void Attached() => Skeleton ??= Node.GetInTree<SkeletonAnimation>();

    protected override void Update()
    {
        if (Skeleton != null)
        {
            Move(Skeleton);
            // A mirrored parent must not mirror the character a second time.
            var mirrored = Node.WorldMatrix.M11 < 0;
            Skeleton.ScaleX = FlipX != mirrored ? -1 : 1;
            Skeleton.ScaleY = FlipY ? -1 : 1;
        }
    }

    private void Move(SkeletonAnimation skeleton)
    {
        if (Anim == before_anim_)
        {
            return;
        }
        before_anim_ = Anim;
        if (track_ != null && skeleton.State.GetCurrent(0) == track_)
        {
            track_.TrackEnd = track_.AnimationEnd = track_.AnimationTime;       // stands still where it is
        }
        if (Anim is ANIM.NONE or ANIM.MAX)
        {
            track_ = skeleton.State.SetEmptyAnimation(0, 0);
        }
        else if (anim_name_.TryGetValue(Anim, out var name) && skeleton.Data.FindMotion(name) != null)
        {
            track_ = skeleton.State.SetAnimation(0, name, Loop);
        }
    }
}
