using Engine;

namespace Qx;

/// <summary>The frame driver: starts the framework and runs its steps once a frame, in a fixed order.</summary>
public sealed class Sys : Component
{
    public const string PlatformName = "Android";
    public const float FRAME_TIME = 1f / 60;
    public const float FRAME_HALF_TIME = 1f / 120;

    private float delta_time_;      // not yet counted as frames; may be negative by half a frame
    private float unscaled_delta_time_;

    public static Sys Instance { get; private set; } = null!;

    /// <summary>The persistent root; everything that must survive scene changes hangs under it.</summary>
    public static Node Object { get; private set; } = null!;

    /// <summary>Whole 1/60 s frames of game time that this update stands for.</summary>
    public static int DeltaFrame { get; private set; }

    /// <summary>The same in real time.</summary>
    public static int UnscaledDeltaFrame { get; private set; }

    public static void Create(Node root) => root.Add<Sys>();

    protected override void Attached()
    {
        Instance = this;
        Object = Node;
        (DeltaFrame, UnscaledDeltaFrame) = (0, 0);
        Task.Reset();
        Touch.Reset();
        Graphic.Init();
        Fade.Init();
        Offscreen.Init();
        SceneManager.Init();
        Sound.Init();
    }

    protected override void Update()
    {
        delta_time_ += Clock.DeltaTime;
        DeltaFrame = CountFrames(ref delta_time_);
        unscaled_delta_time_ = Clock.UnscaledDeltaTime;     // nothing carries over in real time
        UnscaledDeltaFrame = CountFrames(ref unscaled_delta_time_);
        Touch.Update();
        Graphic.Update();
        Task.Update();
        Offscreen.Update();     // after all tasks: the bars lie over everything
        Sound.Update();
    }

    protected override void Destroyed()
    {
        if (Instance == this)
        {
            Object = null!;
        }
    }

    private static int CountFrames(ref float seconds)
    {
        var frames = 0;
        while (seconds >= FRAME_HALF_TIME)
        {
            seconds -= FRAME_TIME;
            frames++;
        }
        return frames;
    }
}
