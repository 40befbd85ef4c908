namespace Engine;

public enum TouchPhase
{
    BEGAN,
    MOVED,
    STATIONARY,
    ENDED,
    CANCELED,
}

/// <summary>One finger in one frame; pixels from the bottom-left corner of the screen.</summary>
public record struct Touch(int Finger, TouchPhase Phase, float X, float Y);

/// <summary>Keys that text entry and lists need; characters arrive as <see cref="Input.Typed"/>.</summary>
public enum Key
{
    BACKSPACE,
    DELETE,
    LEFT,
    RIGHT,
    HOME,
    END,
    ENTER,
    TAB,
    SELECT_ALL,
    CUT,
    COPY,
    PASTE,
}

/// <summary>
/// What the player did in this frame. The mouse is finger 0. A finger changes its phase once a frame at most, so that a press and
/// a release between two frames are still seen as two.
/// </summary>
public static class Input
{
    private const int MAX_FINGERS = 10;

    private static readonly Finger[] fingers_ = new Finger[MAX_FINGERS];
    private static readonly List<Touch> pending_ = [];
    private static readonly List<Touch> touches_ = [];
    private static readonly List<Key> keys_ = [];
    private static readonly List<Key> pending_keys_ = [];
    private static string pending_text_ = "";
    private static float pending_wheel_;
    private static (float X, float Y) wheel_place_;
    private static bool pending_back_;

    private struct Finger
    {
        public bool Down;
        public float X;
        public float Y;
    }

    public static IReadOnlyList<Touch> Touches => touches_;

    /// <summary>The back key (Escape) went down.</summary>
    public static bool Back { get; private set; }

    /// <summary>Notches of the mouse wheel, up positive.</summary>
    public static float Wheel { get; private set; }

    /// <summary>Where the pointer was when the wheel turned, as a <see cref="Touch"/> has it.</summary>
    public static (float X, float Y) WheelPlace => wheel_place_;

    /// <summary>Characters entered while <see cref="Host.TextInput"/> is on.</summary>
    public static string Typed { get; private set; } = "";

    /// <summary>What an input method is composing; not yet entered.</summary>
    public static string Composition { get; internal set; } = "";

    public static IReadOnlyList<Key> Keys => keys_;

    /// <summary>A finger event; tests call this as the window does.</summary>
    public static void Send(int finger, TouchPhase phase, float x, float y)
    {
        if (finger is >= 0 and < MAX_FINGERS)
        {
            pending_.Add(new Touch(finger, phase, x, y));
        }
    }

    /// <summary>Takes every finger off where it is.</summary>
    public static void CancelTouches()
    {
        for (var i = 0; i < MAX_FINGERS; i++)
        {
            Send(i, TouchPhase.CANCELED, 0, 0);
        }
    }

    public static void SendBack() => pending_back_ = true;

    public static void SendText(string text) => pending_text_ += text;

    public static void SendKey(Key key) => pending_keys_.Add(key);

    public static void SendWheel(float notches, float x, float y)
    {
        pending_wheel_ += notches;
        wheel_place_ = (x, y);
    }

    internal static void Step()
    {
        touches_.Clear();
        Span<bool> turned = stackalloc bool[MAX_FINGERS];       // began or ended in this frame: the rest waits
        var kept = 0;
        for (var i = 0; i < pending_.Count; i++)
        {
            var touch = pending_[i];
            ref var finger = ref fingers_[touch.Finger];
            var moves = touch.Phase is TouchPhase.MOVED or TouchPhase.STATIONARY;
            if (turned[touch.Finger])
            {
                pending_[kept++] = touch;
                continue;
            }
            if (moves)
            {
                if (finger.Down)
                {
                    (finger.X, finger.Y) = (touch.X, touch.Y);
                    SetTouch(touch);
                }
                continue;
            }
            var down = touch.Phase == TouchPhase.BEGAN;
            if (down == finger.Down)
            {
                continue;
            }
            if (touch.Phase == TouchPhase.CANCELED)
            {
                touch = touch with { X = finger.X, Y = finger.Y };      // whoever took it away doesn't know where it was
            }
            finger = new Finger { Down = down, X = touch.X, Y = touch.Y };
            turned[touch.Finger] = true;
            SetTouch(touch);
        }
        pending_.RemoveRange(kept, pending_.Count - kept);
        for (var i = 0; i < MAX_FINGERS; i++)
        {
            if (fingers_[i].Down && !Has(i))
            {
                touches_.Add(new Touch(i, TouchPhase.STATIONARY, fingers_[i].X, fingers_[i].Y));
            }
        }

        (Back, pending_back_) = (pending_back_, false);
        (Wheel, pending_wheel_) = (pending_wheel_, 0);
        (Typed, pending_text_) = (pending_text_, "");
        keys_.Clear();
        keys_.AddRange(pending_keys_);
        pending_keys_.Clear();
    }

    internal static void Reset()
    {
        Array.Clear(fingers_);
        pending_.Clear();
        touches_.Clear();
        keys_.Clear();
        pending_keys_.Clear();
        (pending_text_, Typed, Composition) = ("", "", "");
        (Back, pending_back_, Wheel, pending_wheel_) = (false, false, 0, 0);
    }

    private static void SetTouch(Touch touch)
    {
        for (var i = 0; i < touches_.Count; i++)
        {
            if (touches_[i].Finger == touch.Finger)
            {
                touches_[i] = touch;
                return;
            }
        }
        touches_.Add(touch);
    }

    private static bool Has(int finger)
    {
        for (var i = 0; i < touches_.Count; i++)
        {
            if (touches_[i].Finger == finger)
            {
                return true;
            }
        }
        return false;
    }
}
