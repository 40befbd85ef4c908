namespace Engine;

/// <summary>
/// A mistake of ours costs the step that it happens in, never the frame: each component, routine, task and draw command runs inside
/// <see cref="Contain"/>. Frames stepped by hand let mistakes through unless <see cref="Contained"/> is set, so that tests see them.
/// </summary>
public static class Mistakes
{
    private const int PATIENCE = 60;        // frames in a row

    private static readonly Dictionary<object, Streak> streaks_ = [];
    private static readonly HashSet<string> told_ = [];
    private static bool hopeless_;

    private record struct Streak(long Frame, int Length);

    /// <summary>Raised between two frames when something fails in frame after frame, or failed that comes only once: the game won't go on by itself.</summary>
    public static event Action? Hopeless;

    /// <summary>Mistakes are written to the console and survived.</summary>
    public static bool Contained { get; set; }

    /// <summary>Runs a step; false when it failed. A static lambda allocates nothing. What comes only <paramref name="once"/> has no second chance.</summary>
    public static bool Contain<T>(T owner, Action<T> step, bool once = false) where T : notnull
    {
        try
        {
            step(owner);
            return true;
        }
        catch (Exception error) when (Contained)
        {
            Report(owner, error, once);
            return false;
        }
    }

    /// <summary>Calls back whoever waits for it. It comes only once: a failure leads out of a game that would stand still.</summary>
    public static void Answer(Action? callback)
    {
        if (callback != null)
        {
            Contain(callback, static callback => callback(), once: true);
        }
    }

    internal static void FinishFrame()
    {
        foreach (var (owner, streak) in streaks_)
        {
            if (streak.Frame < Clock.FrameCount)
            {
                streaks_.Remove(owner);
            }
        }
        if (hopeless_ && Hopeless is { } hopeless)
        {
            hopeless_ = false;
            Contain(hopeless, static hopeless => hopeless());
        }
    }

    internal static void Reset()
    {
        streaks_.Clear();
        hopeless_ = false;
        Hopeless = null;
    }

    private static void Report(object owner, Exception error, bool once)
    {
        if (told_.Add(error.ToString()))
        {
            Console.Error.WriteLine(error);
        }
        hopeless_ |= once;
        if (streaks_.GetValueOrDefault(owner) is var streak && streak.Frame < Clock.FrameCount)     // several mistakes of one frame count as one
        {
            streaks_[owner] = new Streak(Clock.FrameCount, streak.Length + 1);
            hopeless_ |= (streak.Length + 1) % PATIENCE == 0;
        }
    }
}
