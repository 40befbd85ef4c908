using System.Diagnostics;
using Engine;
using SkiaSharp;

namespace Tests;

/// <summary>
/// A freshly started framework without any display, for tests, tour and benchmarks. Frames pass only when the user says so; touches and
/// colours are given in virtual coordinates. Tests that use it stand in a class with [Collection("Host")] and are not async: drawing
/// belongs to a thread.
/// </summary>
public sealed class TestHost : IDisposable
{
    public const float FRAME = 1f / 60;

    private static Thread? thread_;

    private SKBitmap? picture_;
    private Qx.Task? draw_;

    private TestHost(int width, int height)
    {
        if (!Host.IsOpen)
        {
            thread_ = Thread.CurrentThread;
            Host.Open(new HostOptions { Title = "Mitsuzora", Headless = true, Width = width, Height = height });
        }
        else if (thread_ != Thread.CurrentThread)
        {
            throw new InvalidOperationException("Drawing belongs to another thread: tests that draw stand in a class with [Collection(\"Host\")]");
        }
        else
        {
            Host.Reset();       // a test that failed while it was set up has left its scenes behind
            Host.Resize(width, height);
        }
        var root = new Node("root");
        root.Persist();
        Qx.Sys.Create(root);
        Qx.Fade.In(0);
    }

    /// <summary>What <see cref="Look"/> saw, until it looks again.</summary>
    public SKBitmap Picture => picture_ ?? throw new InvalidOperationException("Nobody has looked yet");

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

    /// <summary>Frames pass while sockets, disk and workers do their part in real time; throws when nothing comes of it for so long by the clock and for the game.</summary>
    public static void Await(Func<bool> holds, int seconds = 60, Func<string>? problem = null)
    {
        var watch = Stopwatch.StartNew();
        for (var frames = 0; !holds(); frames++)
        {
            if (watch.Elapsed.TotalSeconds > seconds && frames * FRAME > seconds)
            {
                throw new TimeoutException(problem?.Invoke() ?? Qxam.Loader.ErrorText ?? "Nothing more happens");
            }
            Host.Step(draw: false);
            if (Job.Running > 0 || Network.System.Active)
            {
                Thread.Sleep(1);        // frames would only take their time from those whom the game waits for
            }
        }
    }

    /// <summary>Steps, without drawing, until something holds; throws when game time runs out.</summary>
    public void StepUntil(Func<bool> holds, float seconds = 10)
    {
        for (var left = seconds; !holds(); left -= FRAME)
        {
            if (left <= 0)
            {
                throw new TimeoutException($"Still not so after {seconds} seconds of the game");
            }
            Step();
        }
    }

    /// <summary>One frame with everything that <paramref name="queue"/> draws, to be looked at.</summary>
    public void Draw(Action queue)
    {
        OnDraw = queue;
        Look();
        OnDraw = null;
    }

    /// <summary>Draws one frame and keeps it for <see cref="Color"/> and <see cref="Save"/>.</summary>
    public void Look()
    {
        Step(draw: true);
        picture_?.Dispose();
        picture_ = Screen.Read();
    }

    /// <summary>0xRRGGBB at a place of the picture.</summary>
    public uint Color(float x, float y)
    {
        Qx.Graphic.ChangePositionVirtualToOrginal(ref x, ref y);
        var color = picture_!.GetPixel((int)x, picture_.Height - 1 - (int)y);
        return (uint)(color.Red << 16 | color.Green << 8 | color.Blue);
    }

    /// <summary>The smallest rectangle around all pixels of a colour (0xRRGGBB) in the picture; empty without any.</summary>
    public Qx.Rect Around(uint color)
    {
        var (left, top, right, bottom) = (int.MaxValue, int.MaxValue, -1, -1);
        for (var y = 0; y < picture_!.Height; y++)
        {
            for (var x = 0; x < picture_.Width; x++)
            {
                if (((uint)picture_.GetPixel(x, y) & 0xFFFFFF) == color)
                {
                    (left, top, right, bottom) = (int.Min(left, x), int.Min(top, y), int.Max(right, x + 1), int.Max(bottom, y + 1));
                }
            }
        }
        if (right < 0)
        {
            return default;
        }
        var (x0, y0, x1, y1) = ((float)left, (float)(picture_.Height - bottom), (float)right, (float)(picture_.Height - top));
        Qx.Graphic.ChangePositionOrginalToVirtual(ref x0, ref y0);
        Qx.Graphic.ChangePositionOrginalToVirtual(ref x1, ref y1);
        return new Qx.Rect(x0, y0, x1 - x0, y1 - y0);
    }

    public void Touch(TouchPhase phase, float x, float y, int finger = 0)
    {
        Qx.Graphic.ChangePositionVirtualToOrginal(ref x, ref y);
        Input.Send(finger, phase, x, y);
    }

    /// <summary>Finger down for a few frames, then up, and the frame that sees it.</summary>
    public void Tap(float x, float y, int frames = 3)
    {
        Touch(TouchPhase.BEGAN, x, y);
        Step(frames);
        Touch(TouchPhase.ENDED, x, y);
        Step(2);
    }

    /// <summary>Turns the mouse wheel there, and the frame that sees it.</summary>
    public void Wheel(float notches, float x, float y)
    {
        Qx.Graphic.ChangePositionVirtualToOrginal(ref x, ref y);
        Input.SendWheel(notches, x, y);
        Step();
    }

    /// <summary>Taps the middle of a layer, as the layout places it on this screen.</summary>
    public void Tap(string animation, string layer)
    {
        var (x, y) = Find(animation, layer);
        Tap(x, y);
    }

    /// <summary>Where the middle of a layer is on this screen, in a section that may have a place of its own for it.</summary>
    public static (float X, float Y) Find(string animation, string layer, string section = "")
    {
        var screen = global::Content.Layout.Screen.Find(animation);
        var place = screen.Layers.Find(one => one.Name == layer) ?? throw new ArgumentException($"{animation} has no {layer}");
        place = place.Changes.GetValueOrDefault(section, place);
        var x = screen.Anchor.Contains("left") ? Qx.Graphic.OverW : screen.Anchor.Contains("right") ? -Qx.Graphic.OverW : 0;
        var y = screen.Anchor.Contains("top") ? -Qx.Graphic.OverH : screen.Anchor.Contains("bottom") ? Qx.Graphic.OverH : 0;
        return (place.X + x, place.Y + y);
    }

    /// <summary>Stores the picture as PNG.</summary>
    public void Save(string path)
    {
        using var data = picture_!.Encode(SKEncodedImageFormat.Png, 90);
        File.WriteAllBytes(path, data.ToArray());
    }

    public void Dispose()
    {
        picture_?.Dispose();
        Host.Reset();
    }
}
