using System.Runtime.InteropServices;
using SDL;
using Silk.NET.OpenGL;
using SkiaSharp;
using static SDL.SDL3;

namespace Engine;

public sealed record HostOptions
{
    public string Title { get; init; } = "";

    /// <summary>By which the desktop knows the program.</summary>
    public string Name { get; init; } = "";

    /// <summary>For the task bar; RGBA. It may be drawn while the window opens, which takes it from there.</summary>
    public Task<SKBitmap>? Icon { get; init; }

    public int Width { get; init; } = 1280;

    public int Height { get; init; } = 720;

    /// <summary>Draws into a picture without any display; frames come from <see cref="Host.Step"/>.</summary>
    public bool Headless { get; init; }
}

/// <summary>Owns the window and runs the frames: input, clock, scenes, routines, drawing, sound.</summary>
public static unsafe class Host
{
    private static SDL_Window* window_;
    private static SDL_GLContextState* context_;
    private static bool headless_;
    private static bool text_input_;
    private static volatile bool quit_;
    private static readonly List<ulong> real_fingers_ = [];     // 0: the place is free
    private static ulong next_frame_;
    private static bool skips_;

    public static bool IsOpen => window_ != null;

    /// <summary>What stands above the window.</summary>
    public static string Title { get; private set; } = "";

    /// <summary>The window lost the player's attention (true) or has it again (false).</summary>
    public static event Action<bool>? Paused;

    /// <summary>The program ends: last chance to save.</summary>
    public static event Action? Quitting;

    /// <summary>While on, keys arrive as text, through the system's input method.</summary>
    public static bool TextInput
    {
        get => text_input_;
        set
        {
            text_input_ = value;
            Input.Composition = "";     // a word that was left unfinished is gone
            if (window_ != null && !headless_)
            {
                _ = value ? SDL_StartTextInput(window_) : SDL_StopTextInput(window_);
            }
        }
    }

    /// <summary>Where the field stands, in pixels from its lower left corner: the input method puts its list of words beside it.</summary>
    public static void PlaceTextInput(float x, float y, float width, float height)
    {
        if (window_ != null && !headless_)
        {
            var density = SDL_GetWindowPixelDensity(window_);
            var area = new SDL_Rect { x = (int)(x / density), y = (int)((Screen.Height - y - height) / density), w = (int)(width / density), h = (int)(height / density) };
            SDL_SetTextInputArea(window_, &area, 0);
        }
    }

    /// <summary>While on, the system neither dims the display nor goes to sleep.</summary>
    public static bool KeepAwake
    {
        set => _ = value ? SDL_DisableScreenSaver() : SDL_EnableScreenSaver();
    }

    public static string Clipboard
    {
        get => SDL_GetClipboardText() ?? "";
        set => SDL_SetClipboardText(value);
    }

    /// <summary>Opens window, drawing and sound; throws with a message for the player where there can be no picture.</summary>
    public static void Open(HostOptions options)
    {
        headless_ = options.Headless;
        Title = options.Title;
        if (headless_)
        {
            SDL_SetHint("SDL_VIDEO_DRIVER", "offscreen");
            SDL_SetHint("SDL_AUDIO_DRIVER", "dummy");
        }
        SDL_SetHint("SDL_TOUCH_MOUSE_EVENTS", "0");
        SDL_SetHint("SDL_MOUSE_TOUCH_EVENTS", "0");
        SDL_SetAppMetadata(options.Title, null, options.Name);
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO))
        {
            throw new InvalidOperationException($"There is no display to open a window on: {SDL_GetError()}");
        }
        KeepAwake = false;      // from the start it would be on
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, (int)SDL_GL_CONTEXT_PROFILE_CORE);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_DEPTH_SIZE, 24);
        var flags = SDL_WindowFlags.SDL_WINDOW_OPENGL | SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY;
        var scale = headless_ ? 1 : FindScale(options.Width, options.Height);
        window_ = SDL_CreateWindow(options.Title, (int)(options.Width * scale), (int)(options.Height * scale), flags);
        context_ = window_ == null ? null : SDL_GL_CreateContext(window_);
        if (context_ == null)
        {
            var reason = SDL_GetError();
            SDL_Quit();
            window_ = null;
            throw new InvalidOperationException($"No OpenGL 3.3 drawing here (a driver such as Mesa is needed): {reason}");
        }
        SDL_GL_SetSwapInterval(headless_ ? 0 : 1);
        Graphics.Init(GL.GetApi(name => SDL_GL_GetProcAddress(name)));
        if (headless_)
        {
            Resize(options.Width, options.Height);
        }
        else
        {
            ReadSize();
            SDL_SetWindowMinimumSize(window_, (int)(options.Width * scale / 2), (int)(options.Height * scale / 2));
            if (options.Icon is { } icon)
            {
                SetIcon(icon);
            }
            Graphics.Clear(0x000000FF);     // no remains of another window until something is drawn
            SDL_GL_SwapWindow(window_);
        }
        Clock.Reset();
    }

    /// <summary>Another size for the picture of a headless host, or for the window.</summary>
    public static void Resize(int width, int height)
    {
        if (!headless_)
        {
            SDL_SetWindowSize(window_, width, height);
            return;
        }
        Screen.Target?.Delete();
        Screen.Target = width > 0 && height > 0 ? new RenderTarget(width, height) : null;
        (Screen.Width, Screen.Height) = (width, height);
    }

    /// <summary>The next frame comes at once and draws nothing: for who polls workers while nothing moves on the screen.</summary>
    public static void SkipAhead() => skips_ = true;

    /// <summary>Frames until the player closes the window or <see cref="Quit"/> is called.</summary>
    public static void Run()
    {
        quit_ = false;
        using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, QuitBySignal);
        using var terminate = PosixSignalRegistration.Create(PosixSignal.SIGTERM, QuitBySignal);
        using var hang_up = PosixSignalRegistration.Create(PosixSignal.SIGHUP, QuitBySignal);
        Mistakes.Contained = true;
        while (!quit_)
        {
            AudioDevice.PollEvents(PollEvents);
            Clock.Tick();
            if (!headless_)
            {
                AudioDevice.Step(Clock.UnscaledDeltaTime);
            }
            var draw = !skips_ && IsVisible();
            skips_ = false;
            Mistakes.Contain(draw, Frame);
            Mistakes.FinishFrame();
            if (draw)
            {
                SDL_GL_SwapWindow(window_);
            }
            KeepPace();
        }
        Mistakes.Contained = false;
        Quitting?.Invoke();
    }

    /// <summary>One frame by hand: <paramref name="seconds"/> pass, whatever the real time. It is drawn in any case when somebody waits for its picture.</summary>
    public static void Step(float seconds = 1f / 60, bool draw = true)
    {
        Clock.Advance(seconds);
        Frame((draw || Screen.IsAwaited) && Screen.Width > 0 && Screen.Height > 0);
        Mistakes.FinishFrame();
    }

    public static void Quit() => quit_ = true;

    /// <summary>What losing and regaining the window's focus does.</summary>
    public static void SendPause(bool paused) => Paused?.Invoke(paused);

    /// <summary>Opens a web page in the player's browser; anything but http and https is refused.</summary>
    public static bool OpenAddress(string address)
        => Uri.TryCreate(address, UriKind.Absolute, out var uri) && uri.Scheme is "http" or "https" && SDL_OpenURL(uri.AbsoluteUri);

    /// <summary>Destroys every scene, routine and node; window and driver stay. For tests and for a full restart.</summary>
    public static void Reset()
    {
        Routines.Reset();
        Scenes.Reset();
        Input.Reset();
        Screen.Reset();
        Font.Reset();
        Clock.Reset();
        Mistakes.Reset();
        Paused = null;
        Quitting = null;
        TextInput = false;
    }

    public static void Close()
    {
        if (window_ == null)
        {
            return;
        }
        Reset();
        Screen.Target?.Delete();
        Screen.Target = null;
        AudioDevice.Close();
        SDL_GL_DestroyContext(context_);
        SDL_DestroyWindow(window_);
        SDL_Quit();
        window_ = null;
        context_ = null;
    }

    /// <summary>Ctrl+C in the terminal, or its end, closes the window like any other way, with its last chance to save.</summary>
    private static void QuitBySignal(PosixSignalContext signal)
    {
        signal.Cancel = true;
        quit_ = true;
    }

    private static void Frame(bool draw)
    {
        Input.Step();
        Scenes.Step();
        Routines.Step();
        Scenes.FinishFrame();
        if (draw)
        {
            Graphics.BeginFrame();
            Camera.RenderAll();
            Screen.FinishFrame();
        }
        AudioSource.StepAll(Clock.UnscaledDeltaTime);
    }

    /// <summary>What nobody sees is not drawn; steps and sound go on.</summary>
    private static bool IsVisible()
    {
        const SDL_WindowFlags UNSEEN = SDL_WindowFlags.SDL_WINDOW_MINIMIZED | SDL_WindowFlags.SDL_WINDOW_HIDDEN | SDL_WindowFlags.SDL_WINDOW_OCCLUDED;
        return Screen.Width > 0 && Screen.Height > 0 && (headless_ || (SDL_GetWindowFlags(window_) & UNSEEN) == 0);
    }

    /// <summary>Where nothing waits for the display, or it is faster than 60 a second, the loop waits itself.</summary>
    private static void KeepPace()
    {
        const ulong FRAME_NANOSECONDS = 1_000_000_000 / 60;
        const ulong TOLERANCE = 2_000_000;      // a 60 Hz display comes a little early now and then
        if (skips_)
        {
            SDL_Delay(1);       // the workers' turn
            return;
        }
        var now = SDL_GetTicksNS();
        if (now + TOLERANCE < next_frame_)
        {
            SDL_DelayPrecise(next_frame_ - now);
        }
        next_frame_ = Math.Max(next_frame_, now) + FRAME_NANOSECONDS;
    }

    /// <summary>A dense display asks for a window of more pixels; there must be room for it, and for its frame.</summary>
    private static float FindScale(int width, int height)
    {
        const float SHARE = 0.9f;
        SDL_Rect room;
        var display = SDL_GetPrimaryDisplay();
        var wanted = SDL_GetDisplayContentScale(display);
        return wanted > 0 && SDL_GetDisplayUsableBounds(display, &room) ? Math.Min(wanted, Math.Min(SHARE * room.w / width, SHARE * room.h / height)) : 1;
    }

    private static void SetIcon(Task<SKBitmap> drawing)
    {
        using var icon = drawing.GetAwaiter().GetResult();
        var surface = SDL_CreateSurfaceFrom(icon.Width, icon.Height, SDL_PixelFormat.SDL_PIXELFORMAT_ABGR8888, icon.GetPixels(), icon.RowBytes);
        SDL_SetWindowIcon(window_, surface);
        SDL_DestroySurface(surface);
    }

    private static void ReadSize()
    {
        int width, height;
        SDL_GetWindowSizeInPixels(window_, &width, &height);
        (Screen.Width, Screen.Height) = (width, height);
    }

    private static void PollEvents()
    {
        SDL_Event e;
        while (SDL_PollEvent(&e))
        {
            switch (e.Type)
            {
                case SDL_EventType.SDL_EVENT_QUIT:
                    quit_ = true;
                    break;
                case SDL_EventType.SDL_EVENT_WINDOW_PIXEL_SIZE_CHANGED:
                    ReadSize();
                    break;
                case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST:
                    Input.CancelTouches();      // their releases would go to another window
                    SendPause(true);
                    break;
                case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED:
                    SendPause(false);
                    break;
                case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN when e.button.Button == SDLButton.SDL_BUTTON_LEFT:
                    SendMouse(TouchPhase.BEGAN, e.button.x, e.button.y);
                    break;
                case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when e.button.Button == SDLButton.SDL_BUTTON_LEFT:
                    SendMouse(TouchPhase.ENDED, e.button.x, e.button.y);
                    break;
                case SDL_EventType.SDL_EVENT_MOUSE_MOTION:
                    SendMouse(TouchPhase.MOVED, e.motion.x, e.motion.y);
                    break;
                case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                    var (wheel_x, wheel_y) = ToPixels(e.wheel.mouse_x, e.wheel.mouse_y);
                    Input.SendWheel(e.wheel.y, wheel_x, wheel_y);
                    break;
                case SDL_EventType.SDL_EVENT_FINGER_DOWN:
                    SendFinger(TouchPhase.BEGAN, e.tfinger);
                    break;
                case SDL_EventType.SDL_EVENT_FINGER_MOTION:
                    SendFinger(TouchPhase.MOVED, e.tfinger);
                    break;
                case SDL_EventType.SDL_EVENT_FINGER_UP:
                    SendFinger(TouchPhase.ENDED, e.tfinger);
                    break;
                case SDL_EventType.SDL_EVENT_FINGER_CANCELED:
                    SendFinger(TouchPhase.CANCELED, e.tfinger);
                    break;
                case SDL_EventType.SDL_EVENT_TEXT_INPUT:
                    Input.SendText(e.text.GetText() ?? "");
                    Input.Composition = "";
                    break;
                case SDL_EventType.SDL_EVENT_TEXT_EDITING:
                    Input.Composition = e.edit.GetText() ?? "";
                    break;
                case SDL_EventType.SDL_EVENT_KEY_DOWN:
                    SendKey(e.key);
                    break;
                case SDL_EventType.SDL_EVENT_AUDIO_DEVICE_REMOVED when !e.adevice.recording:
                    AudioDevice.Lose();
                    break;
            }
        }
    }

    private static void SendMouse(TouchPhase phase, float x, float y)
    {
        (x, y) = ToPixels(x, y);
        Input.Send(0, phase, x, y);
    }

    /// <summary>From the window's own units, y down.</summary>
    private static (float X, float Y) ToPixels(float x, float y)
    {
        var density = SDL_GetWindowPixelDensity(window_);
        return (x * density, Screen.Height - y * density);
    }

    private static void SendFinger(TouchPhase phase, in SDL_TouchFingerEvent finger)
    {
        var id = (ulong)finger.fingerID + 1;
        var index = real_fingers_.IndexOf(id);
        if (index < 0)
        {
            index = real_fingers_.IndexOf(0);
            if (index < 0)
            {
                index = real_fingers_.Count;
                real_fingers_.Add(0);
            }
            real_fingers_[index] = id;
        }
        Input.Send(index, phase, finger.x * Screen.Width, (1 - finger.y) * Screen.Height);
        if (phase is TouchPhase.ENDED or TouchPhase.CANCELED)
        {
            real_fingers_[index] = 0;
        }
    }

    private static void SendKey(in SDL_KeyboardEvent key)
    {
        var control = (key.mod & SDL_Keymod.SDL_KMOD_CTRL) != 0;
        switch (key.key)
        {
            case SDL_Keycode.SDLK_ESCAPE when !key.repeat:
                Input.SendBack();
                break;
            case SDL_Keycode.SDLK_BACKSPACE:
                Input.SendKey(Key.BACKSPACE);
                break;
            case SDL_Keycode.SDLK_DELETE:
                Input.SendKey(Key.DELETE);
                break;
            case SDL_Keycode.SDLK_LEFT:
                Input.SendKey(Key.LEFT);
                break;
            case SDL_Keycode.SDLK_RIGHT:
                Input.SendKey(Key.RIGHT);
                break;
            case SDL_Keycode.SDLK_HOME:
                Input.SendKey(Key.HOME);
                break;
            case SDL_Keycode.SDLK_END:
                Input.SendKey(Key.END);
                break;
            case SDL_Keycode.SDLK_F11 when !key.repeat:
            case SDL_Keycode.SDLK_RETURN when !key.repeat && (key.mod & SDL_Keymod.SDL_KMOD_ALT) != 0:
                SDL_SetWindowFullscreen(window_, (SDL_GetWindowFlags(window_) & SDL_WindowFlags.SDL_WINDOW_FULLSCREEN) == 0);
                break;
            case SDL_Keycode.SDLK_RETURN or SDL_Keycode.SDLK_KP_ENTER when (key.mod & SDL_Keymod.SDL_KMOD_ALT) == 0:
                Input.SendKey(Key.ENTER);
                break;
            case SDL_Keycode.SDLK_TAB:
                Input.SendKey(Key.TAB);
                break;
            case SDL_Keycode.SDLK_A when control:
                Input.SendKey(Key.SELECT_ALL);
                break;
            case SDL_Keycode.SDLK_X when control:
                Input.SendKey(Key.CUT);
                break;
            case SDL_Keycode.SDLK_C when control:
                Input.SendKey(Key.COPY);
                break;
            case SDL_Keycode.SDLK_V when control:
                Input.SendKey(Key.PASTE);
                break;
        }
    }
}
