using Engine;

namespace Tests;

/// <summary>The drawing of a test without display. Tests that use it belong to the collection "Host", which runs them one at a time.</summary>
public sealed class TestHost : IDisposable
{
    private TestHost() { }

    public static TestHost Open(int width = 960, int height = 540)
    {
        if (Host.IsOpen)
        {
            Host.TakeDrawing();
            Host.Resize(width, height);
        }
        else
        {
            Host.Open(new HostOptions { Headless = true, Width = width, Height = height });
        }
        return new TestHost();
    }

    public void Dispose()
    {
        Host.Reset();
        Host.GiveUpDrawing();       // the next test may run on another thread
    }
}
