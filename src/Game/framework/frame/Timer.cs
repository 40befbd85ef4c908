using System.Diagnostics;

namespace Qx;

/// <summary>A stopwatch.</summary>
public sealed class Timer
{
    private readonly Stopwatch sw_ = new();

    public int Time => (int)sw_.ElapsedTicks;

    public void Start() => sw_.Start();

    public void Stop() => sw_.Stop();

    public void Reset() => sw_.Reset();
}
