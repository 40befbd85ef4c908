using Engine;

namespace Network;

/// <summary>The busy indicator: drawn in front of everything while somebody waits for the network, and a moment longer.</summary>
public static class Icon
{
    private const float LINGER_SECONDS = 0.2f;

    private static bool disp_;
    private static float time_;

    /// <summary>Somebody waits; set and cleared by whoever does.</summary>
    public static bool Active { get; set; }

    public static void Init()
    {
    }

    public static void OnDestroy()
    {
    }

    internal static void Update()
    {
        if (Active)
        {
            (disp_, time_) = (true, LINGER_SECONDS);
        }
        if (!disp_)
        {
            return;
        }
        Hooks.DrawBusyIcon();
        time_ -= Clock.DeltaTime;
        disp_ = time_ >= 0;
    }
}
