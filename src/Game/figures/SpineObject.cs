using System.Numerics;
using Engine;

/// <summary>A living figure as screens and the battle use it. Its instance is there once it is ready.</summary>
public class SpineObject : Qx.Loadable
{
    public const string BONE_EFFECT_ROOT = "effect_root";
    public const string BONE_CENTER = "center_bone";
    public const int DEFAULT_ORDER = 900;

    private const int TRACK_POSE = 3;       // above face, mouth and breath

    private SkeletonAnimation? skelton_anim_;
    private SkeletonRenderer? mesh_renderer_;
    private TrackEntry? track_entry_;
    private Qx.ColorEx col_ = Qx.ColorEx.White;
    private bool flip_;

    public Id.Prefab PrefabId { get; set; }

    public Bone? BoneCenter { get; private set; }

    /// <summary>Where effects attach.</summary>
    public List<Bone> EfRoot { get; } = [];

    /// <summary>Somebody holds it; otherwise it waits in the pool.</summary>
    public bool Use { get; set; } = true;

    public Node? GameObj { get; private set; }

    public Node? Trans { get; private set; }

    /// <summary>For the holder's own use.</summary>
    public Node? Parent { get; set; }

    public Action<TrackEntry, SkeletonEvent>? EventFunc { get; set; }

    public SkeletonRenderer? meshRenderer => mesh_renderer_;

    public SkeletonAnimation? SkeletonAnim => skelton_anim_;

    /// <summary>The player tapped the figure.</summary>
    public virtual bool Tap
    {
        get
        {
            if (!GameUtil.DisplayTap)
            {
                return false;
            }
            var (x, y, w, h) = skelton_anim_!.Bounds;
            var place = skelton_anim_.Node.WorldMatrix.Translation;
            return Qx.Touch.CheckTap(place.X + x + w / 2, place.Y + y + h / 2, w, h, 0);
        }
    }

    public Vector2 Size => skelton_anim_!.Bounds is var bounds ? new Vector2(bounds.Width, bounds.Height) : default;

    public int SortingOrder
    {
        get => mesh_renderer_!.Order;
        set => mesh_renderer_!.Order = value;
    }

    public bool Visible
    {
        get => mesh_renderer_!.Enabled;
        set => mesh_renderer_!.Enabled = value;
    }

    public bool FlipX
    {
        get => flip_;
        set
        {
            flip_ = value;
            skelton_anim_!.ScaleX = value ? -1 : 1;
        }
    }

    public Qx.ColorEx Col
    {
        get => col_;
        set
        {
            col_ = value;
            if (skelton_anim_ != null)
            {
                skelton_anim_.Color = value;
            }
        }
    }

    public float Alpha
    {
        get => Col.a / 255f;
        set => Col = Col with { a = (byte)Math.Clamp(value * 255, 0, 255) };
    }

    /// <summary>Seconds since the last motion given here began.</summary>
    public float TrackTime
    {
        set
        {
            if (track_entry_ != null)
            {
                track_entry_.TrackTime = value;
            }
        }
    }

    /// <summary>The last motion given here is at once that far, without a glide from the one before.</summary>
    public void Snap(float seconds)
    {
        TrackTime = seconds;
        track_entry_?.EndMix();
    }

    public float AnimationTime => track_entry_?.AnimationTime ?? 0;

    public float AnimationEnd => track_entry_?.AnimationEnd ?? 0;

    public bool IsEndAnimation => track_entry_ == null || track_entry_.AnimationTime >= track_entry_.AnimationEnd;

    public virtual void Init(Node spine_obj, Id.Prefab id)
    {
        (GameObj, Trans, PrefabId) = (spine_obj, spine_obj, id);
        skelton_anim_ = spine_obj.GetInTree<SkeletonAnimation>() ?? throw new ArgumentException($"{spine_obj.Name} is no figure");
        mesh_renderer_ = spine_obj.GetInTree<SkeletonRenderer>()!;
        mesh_renderer_.Order = DEFAULT_ORDER;
        skelton_anim_.State.Event += OnEvent;
        Finish();
        foreach (var bone in skelton_anim_.Bones)
        {
            if (bone.Name.StartsWith(BONE_EFFECT_ROOT, StringComparison.Ordinal))
            {
                EfRoot.Add(bone);
            }
            else if (bone.Name.StartsWith(BONE_CENTER, StringComparison.Ordinal))
            {
                BoneCenter = bone;
            }
        }
    }

    /// <summary>Lets go of the instance, which its owner destroys.</summary>
    public virtual void Delete()
    {
        if (skelton_anim_ != null)
        {
            skelton_anim_.State.Event -= OnEvent;
        }
        (GameObj, Parent, EventFunc, skelton_anim_, mesh_renderer_, track_entry_) = (null, null, null, null, null, null);
        Begin();
    }

    /// <summary>As it was when it was made, for the next one who needs it.</summary>
    public void Clear()
    {
        track_entry_ = null;
        EventFunc = null;
        if (skelton_anim_ != null)
        {
            skelton_anim_.State.ClearTracks();
            FlipX = false;
            Col = Qx.ColorEx.White;
        }
        if (mesh_renderer_ != null)
        {
            (mesh_renderer_.Enabled, mesh_renderer_.Order, mesh_renderer_.Material) = (true, DEFAULT_ORDER, null);
        }
        if (Trans != null)
        {
            (Trans.Scale, Trans.Position, Trans.Rotation) = (Vector3.One, Vector3.Zero, Quaternion.Identity);
        }
    }

    public void SetAnimation(string anim_name, bool loop, int track_index = 0)
        => track_entry_ = skelton_anim_!.State.SetAnimation(track_index, anim_name, loop);

    public void AddAnimation(string anim_name, bool loop, float deley, int track_index = 0)
        => track_entry_ = skelton_anim_!.State.AddAnimation(track_index, anim_name, loop, deley);

    /// <summary>Until told otherwise. Who does not know the pose, as figures that fight, goes on.</summary>
    /// <param name="pose">As <see cref="POSE"/> or a story names it.</param>
    /// <param name="after">Seconds from the last one that they were told.</param>
    public void Hold(string pose, float after = 0)
    {
        if (!CheckExist(pose))
        {
            return;
        }
        if (after > 0)
        {
            skelton_anim_!.State.AddAnimation(TRACK_POSE, pose, true, after);
        }
        else
        {
            skelton_anim_!.State.SetAnimation(TRACK_POSE, pose, true);
        }
    }

    public void SetEmptyAnimation(int track_index, float mix_duration)
        => track_entry_ = skelton_anim_!.State.SetEmptyAnimation(track_index, mix_duration);

    public bool CheckAnimation(string name) => skelton_anim_?.State.GetCurrent(0)?.Motion?.Name == name;

    public bool CheckExist(string name) => skelton_anim_!.Data.FindMotion(name) != null;

    public float EndAnimation(string name) => skelton_anim_!.Data.FindMotion(name)!.Duration;

    public bool CheckExistEvent(string name) => skelton_anim_!.Data.HasEvent(name);

    private void OnEvent(TrackEntry entry, SkeletonEvent moment) => EventFunc?.Invoke(entry, moment);
}
