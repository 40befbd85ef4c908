/*
 * Owns the life of Bgm, Se and Voice, which are static and do nothing by themselves. Create puts
 * this component on a persistent node and lets each kind build its tracks there. From then on the
 * engine's Update steps them, and destroying the node shuts them down.
 */
using Engine;

namespace Sound;

/// <summary>All sound of the game: one persistent object with every track, stepped once a frame.</summary>
public class System : Component
{
    private static System? instance_;
    private static float volume_ = 1;

    public static bool Active { get; private set; }

    public static System? Instance => instance_;

    /// <summary>Master volume, 0 to 1.</summary>
    public static float Volume
    {
        get => volume_;
        set
        {
            if (volume_ != value)
            {
                // Stored before the calls, because the tracks read it back while they work out
                // their volumes.
                volume_ = value;
                Bgm.ChangeVolume();
                Se.ChangeVolume();
                Voice.ChangeVolume();
            }
        }
    }

    public static void Create(int se_track_count, int voice_track_count)
    {
        // A second call changes nothing, even if it asks for other track counts.
        if (instance_ != null)
        {
            return;
        }
        var node = new Node("Sound");
        node.Persist();
        instance_ = node.Add<System>();
        Bgm.Init(node);
        Se.Init(node, se_track_count);
        Voice.Init(node, voice_track_count);
    }

    public static void Delete()
    {
        instance_?.Node.Destroy();
        instance_ = null;
    }

    /// <summary>
    /// Not yet true when Create returns, unlike Instance, which is set by then.
    /// </summary>
    protected override void Start() => Active = true;

    protected override void Update()
    {
        Bgm.Update();
        Se.Update();
        Voice.Update();
    }

    protected override void Destroyed()
    {
        Bgm.OnDestroy();
        Se.OnDestroy();
        Voice.OnDestroy();
        Active = false;
        instance_ = null;
    }
}
