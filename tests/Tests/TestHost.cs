using Engine;
using SkiaSharp;

namespace Tests;

/// <summary>Tests that draw or step frames share one window-less host and the framework's statics: they run one after the other.</summary>
[CollectionDefinition("Host")]
public sealed class HostCollection;

/// <summary>
/// A freshly started framework for one test, without any display. Frames pass only when the test says so; touches and colours are given
/// in virtual coordinates. Tests that use it stand in a class with [Collection("Host")] and are not async: drawing belongs to a thread.
/// </summary>
public sealed class TestHost : IDisposable
{
    public const float FRAME = 1f / 60;

    private SKBitmap? picture_;
    private Qx.Task? draw_;

    private TestHost(int width, int height)
    {
        if (!Host.IsOpen)
        {
            Host.Open(new HostOptions { Headless = true, Width = width, Height = height });
        }
        else
        {
            Host.TakeDrawing();
            Host.Resize(width, height);
        }
        var root = new Node("root");
        root.Persist();
        Qx.Sys.Create(root);
        Qx.Fade.In(0);
    }

    public static TestHost Open(int width = 960, int height = 540) => new(width, height);

    /// <summary>Runs inside every frame where a scene would queue what it draws.</summary>
    public Action? OnDraw
    {
        set
        {
            draw_?.Clear();
            draw_ = value == null ? null : Qx.Task.Create(new Qx.Task.Func(value), Qx.Priority.QX_SCENE_MAIN);
        }
    }

    public void Step(int frames = 1, bool draw = false, float seconds = FRAME)
    {
        for (var i = 0; i < frames; i++)
        {
            Host.Step(seconds, draw);
        }
    }

    /// <summary>Steps, without drawing, until something holds; fails when game time runs out.</summary>
    public void StepUntil(Func<bool> holds, float seconds = 10)
    {
        for (var left = seconds; !holds(); left -= FRAME)
        {
            Assert.True(left > 0, $"Still not so after {seconds} seconds of the game");
            Step();
        }
    }

    /// <summary>One frame with everything that <paramref name="queue"/> draws; look at it with <see cref="Color"/>.</summary>
    public void Draw(Action queue)
    {
        OnDraw = queue;
        Step(draw: true);
        OnDraw = null;
        picture_?.Dispose();
        picture_ = Screen.Read();
    }

    /// <summary>0xRRGGBB at a place of the last <see cref="Draw"/>.</summary>
    public uint Color(float x, float y)
    {
        Qx.Graphic.ChangePositionVirtualToOrginal(ref x, ref y);
        var color = picture_!.GetPixel((int)x, picture_.Height - 1 - (int)y);
        return (uint)(color.Red << 16 | color.Green << 8 | color.Blue);
    }

    public void Touch(TouchPhase phase, float x, float y, int finger = 0)
    {
        Qx.Graphic.ChangePositionVirtualToOrginal(ref x, ref y);
        Input.Send(finger, phase, x, y);
    }

    /// <summary>Finger down for a few frames, then up, and the frame that sees it.</summary>
    public void Tap(float x, float y)
    {
        Touch(TouchPhase.BEGAN, x, y);
        Step(3);
        Touch(TouchPhase.ENDED, x, y);
        Step(2);
    }

    /// <summary>Stores the last picture, to look at while a test is being written.</summary>
    public void Save(string path)
    {
        using var data = picture_!.Encode(SKEncodedImageFormat.Png, 90);
        File.WriteAllBytes(path, data.ToArray());
    }

    public void Dispose()
    {
        picture_?.Dispose();
        Host.Reset();
        Host.GiveUpDrawing();       // the next test may run on another thread
    }
}
