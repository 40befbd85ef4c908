namespace QxUtil;

/// <summary>
/// How a list moves under a finger: drag, inertia, elastic ends, wheel and bar. All in virtual units; the offset is 0 at the top and
/// grows as the player scrolls down.
/// </summary>
public sealed class ScrollBox
{
    private const float DRAG_START = 10;            // a finger that trembles does not scroll
    private const float SPEED_LEFT_AFTER_SECOND = 0.135f;
    private const float SLOWEST = 10;
    private const float SPRING = 12;                // how fast a pulled end comes back
    private const float WHEEL_STEP = 120;

    private bool pressed_;
    private bool dragging_;
    private bool on_bar_;
    private float grip_;
    private float reported_;

    /// <summary>The content moved.</summary>
    public event Action? Moved;

    public float X { get; set; }

    public float Y { get; set; }

    public float W { get; set; }

    public float H { get; set; }

    public float ContentHeight { get; set; }

    public float Offset { get; set; }

    public float Velocity { get; set; }

    public bool Vertical { get; set; } = true;

    /// <summary>Sideways instead: the offset grows as the player moves on to the right.</summary>
    public bool Horizontal { get; set; }

    /// <summary>Where the bar stands, for fingers that take it; empty without a bar.</summary>
    public Qx.Rect Bar { get; set; }

    public float Top => Y + H / 2;

    /// <summary>1 at the top, 0 at the bottom.</summary>
    public float NormalizedPosition
    {
        get => Room > 0 ? 1 - Offset / Room : 1;
        set
        {
            Offset = Math.Max(Room, 0) * (1 - value);
            Velocity = 0;
            Report();       // at once: the next frame may be drawn before the next step
        }
    }

    private float Length => Horizontal ? W : H;

    private float Room => ContentHeight - Length;

    /// <summary>The finger along the way of scrolling.</summary>
    private float Finger => Horizontal ? -Qx.Touch.X(0) : Qx.Touch.Y(0);

    private float FingerStart => Horizontal ? -Qx.Touch.StartX(0) : Qx.Touch.StartY(0);

    /// <summary>Place and length of the bar's handle, 0 to 1 from the top.</summary>
    public (float From, float To) Handle
    {
        get
        {
            var length = Math.Clamp(H / Math.Max(ContentHeight, 1), 0.06f, 1);
            var from = Math.Clamp(1 - NormalizedPosition, 0, 1) * (1 - length);
            return (from, from + length);
        }
    }

    /// <summary>Brings a row to the top of the view or to its middle.</summary>
    /// <param name="index">Of the row.</param>
    /// <param name="height">That every row has.</param>
    /// <param name="center">In the middle, not at the top.</param>
    public void ShowRow(int index, float height, bool center)
    {
        var offset = height * index + (center ? (height - Length) / 2 : 0);
        NormalizedPosition = Room > 0 ? Math.Clamp(1 - offset / Room, 0, 1) : 1;
    }

    public void Step(float seconds)
    {
        if (Vertical)
        {
            Drag(seconds);
        }
        else
        {
            pressed_ = dragging_ = false;
        }
        if (!dragging_)
        {
            Coast(seconds);
        }
        Report();
    }

    private void Report()
    {
        if (Offset != reported_)
        {
            reported_ = Offset;
            Moved?.Invoke();
        }
    }

    private void Drag(float seconds)
    {
        if (Qx.Touch.Edge(0))
        {
            on_bar_ = Bar.W > 0 && Qx.Touch.CheckEdge(Bar, 0);
            pressed_ = on_bar_ || Qx.Touch.CheckEdge(X, Y, W, H, 0);
            dragging_ = false;
            if (pressed_)
            {
                Velocity = 0;
            }
        }
        if (pressed_ && !Qx.Touch.Push(0))
        {
            pressed_ = dragging_ = false;
        }
        if (Room > 0 && Qx.Touch.Wheel(X, Y, W, H) is var notches and not 0)
        {
            Offset = Math.Clamp(Offset - notches * WHEEL_STEP, 0, Room);
        }
        if (!pressed_)
        {
            return;
        }
        if (on_bar_)
        {
            var place = (Bar.Y + Bar.H - Qx.Touch.Y(0)) / Math.Max(Bar.H, 1);
            NormalizedPosition = 1 - Math.Clamp(place, 0, 1);
            return;
        }
        var way = Finger - FingerStart;
        if (!dragging_ && Math.Abs(way) > DRAG_START)
        {
            dragging_ = true;
            grip_ = FingerStart + Math.Sign(way) * DRAG_START - Offset;
        }
        if (!dragging_)
        {
            return;
        }
        var wanted = Finger - grip_;
        var inside = Math.Clamp(wanted, 0, Math.Max(Room, 0));
        var before = Offset;
        Offset = inside + Stretch(wanted - inside);
        if (seconds > 0)
        {
            Velocity += ((Offset - before) / seconds - Velocity) * Math.Min(1, seconds * 10);
        }
    }

    /// <summary>Past an end the content follows the finger less and less.</summary>
    private float Stretch(float over) => over == 0 ? 0 : Math.Sign(over) * (1 - 1 / (Math.Abs(over) * 0.55f / Math.Max(Length, 1) + 1)) * Length;

    private void Coast(float seconds)
    {
        var over = Offset - Math.Clamp(Offset, 0, Math.Max(Room, 0));
        if (over != 0)
        {
            Velocity = 0;
            Offset -= Math.Abs(over) < 0.5f ? over : over * Math.Min(1, seconds * SPRING);
            return;
        }
        if (Velocity == 0)
        {
            return;
        }
        Velocity *= MathF.Pow(SPEED_LEFT_AFTER_SECOND, seconds);
        if (Math.Abs(Velocity) < SLOWEST)
        {
            Velocity = 0;
        }
        Offset += Velocity * seconds;
    }
}
