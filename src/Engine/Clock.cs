using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>The game's time. The host advances it once a frame; tests advance it by hand.</summary>
public static partial class Clock
{
    /// <summary>A pause of the whole program (a dragged window, a debugger) must not become one giant step.</summary>
    private const float LONGEST_FRAME = 1f / 3;

    private const int BOOT_TIME = 7;        // CLOCK_BOOTTIME: what passes while the computer sleeps counts

    private static double last_seconds_;

    /// <summary>Seconds of this frame, scaled by <see cref="TimeScale"/>.</summary>
    public static float DeltaTime { get; private set; }

    /// <summary>Seconds of this frame in real time.</summary>
    public static float UnscaledDeltaTime { get; private set; }

    public static float TimeScale { get; set; } = 1;

    /// <summary>Scaled seconds since the start.</summary>
    public static double Time { get; private set; }

    /// <summary>Real seconds since the start, read once a frame; a pause of the program counts whole.</summary>
    public static double RealTime { get; private set; }

    public static long FrameCount { get; private set; }

    internal static void Tick()
    {
        var now = Now();
        var seconds = (float)(now - last_seconds_);
        last_seconds_ = now;
        Advance(MathF.Min(seconds, LONGEST_FRAME));
        RealTime += MathF.Max(0, seconds - LONGEST_FRAME);
    }

    internal static void Advance(float seconds)
    {
        UnscaledDeltaTime = seconds;
        DeltaTime = seconds * TimeScale;
        Time += DeltaTime;
        RealTime += seconds;
        FrameCount++;
    }

    internal static void Reset()
    {
        last_seconds_ = Now();
        TimeScale = 1;
        DeltaTime = UnscaledDeltaTime = 0;
        Time = RealTime = 0;
        FrameCount = 0;
    }

    /// <summary>On Linux the runtime's own clocks stand still while the computer sleeps.</summary>
    private static double Now()
    {
        if (OperatingSystem.IsLinux() && ReadClock(BOOT_TIME, out var time) == 0)
        {
            return time.Seconds + time.Nanoseconds / 1e9;
        }
        return Stopwatch.GetTimestamp() / (double)Stopwatch.Frequency;
    }

    [LibraryImport("libc", EntryPoint = "clock_gettime")]
    private static partial int ReadClock(int clock, out TimeSpec time);

    private readonly record struct TimeSpec(nint Seconds, nint Nanoseconds);
}
