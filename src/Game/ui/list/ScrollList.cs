using Engine;

namespace QxUtil;

/// <summary>
/// What all lists share: a scroll box that follows a layer of the owner's animation, a layer installed there that draws the list's
/// content clipped to it, and the bar. A list is found by its name under a canvas of the scene and starts hidden.
/// </summary>
public abstract class ScrollList : Component
{
    private const float EDGE = 0.01f;       // of the way: so close it counts as the end

    private static readonly Qx.ColorEx TRACK = new(0x00000030u);
    private static readonly Qx.ColorEx HANDLE = new(0x8C6A3CD0u);

    private bool visible_ = true;
    private bool pause_;
    private bool scroll_bar_on_ = true;
    private bool scroll_bar_shown_ = true;
    private bool touch_;        // the owner saw touch when it drew the list: lists in windows scroll, those below don't

    public ScrollBox Scroll { get; } = new();

    public bool Visible
    {
        get => visible_;
        set
        {
            visible_ = value;
            ScrollEventSystem(value);
            if (value)
            {
                UpdateArea();
            }
        }
    }

    /// <summary>Stops scrolling; the list stays on the screen.</summary>
    public bool Pause
    {
        get => pause_;
        set
        {
            pause_ = value;
            Scroll.Vertical = !value;
        }
    }

    /// <summary>1 at the top, 0 at the bottom.</summary>
    public float ScrollPos
    {
        get => Scroll.NormalizedPosition;
        set => Scroll.NormalizedPosition = value;
    }

    public bool IsNonScroll => Scroll.ContentHeight <= Scroll.H;

    public bool Push => ae_?[area_].Push ?? false;

    public bool Tap => ae_?[area_].Tap ?? false;

    /// <summary>
    /// The finger went down in what is seen of the list and is still there, or was released there in this frame: only then may an entry
    /// answer it.
    /// </summary>
    protected bool Touched
    {
        get
        {
            if (!visible_ || !Node.ActiveInTree || scroll_layer_ is not { } view)
            {
                return false;
            }
            var place = view.Pos;
            return Qx.Touch.CheckTapPush(ref place, 0);
        }
    }

    /// <summary>The owner's player; not ours.</summary>
    protected Qx.AePlayer? ae_ { get; private set; }

    protected int area_ { get; private set; }

    protected int bar_area_ { get; private set; } = -1;

    protected AeLayerScrollRect? scroll_layer_ { get; private set; }

    /// <summary>The list of that name; made on the first call in a scene.</summary>
    public static T Get<T>(string name, string canvas_name)
        where T : ScrollList, new()
        => Find<T>(name, canvas_name);

    internal static T Find<T>(string name, string canvas_name)
        where T : Component, new()
    {
        var canvas = Scenes.Active.Roots.FirstOrDefault(root => root.Alive && root.Name == canvas_name) ?? new Node(canvas_name);
        return (canvas.Find(name) ?? new Node(name, canvas)) is var node && node.Get<T>() is { } list ? list : node.Add<T>();
    }

    /// <summary>Lets the list scroll or not; off, its bar is hidden too.</summary>
    public void ScrollEventSystem(bool active)
    {
        Scroll.Vertical = active;
        scroll_bar_shown_ = scroll_bar_on_ && active;
    }

    /// <summary>Whether a bar is wanted at all.</summary>
    public void ScrollBarVisible(bool active)
    {
        scroll_bar_on_ = active;
        scroll_bar_shown_ = active;
    }

    /// <summary>At its upper end a finger still pulls it down by that much, or the wheel still turns: the player wants what comes before.</summary>
    public bool IsPulled(float range)
    {
        if (!visible_ || ScrollPos < 1)
        {
            return false;
        }
        float x = Qx.Touch.X(0) - Qx.Touch.StartX(0), y = Qx.Touch.Y(0) - Qx.Touch.StartY(0);
        return Qx.Touch.Wheel(Scroll.X, Scroll.Y, Scroll.W, Scroll.H) > 0 || (Qx.Touch.CheckDrag(Scroll.X, Scroll.Y, Scroll.W, Scroll.H, 0) && y <= -range && -y >= Math.Abs(x));
    }

    /// <summary>Shows the arrows that tell where there is more; once a frame.</summary>
    public void ShowArrows(Qx.AeLayer up, Qx.AeLayer down)
    {
        up.Visible = !IsNonScroll && ScrollPos < 1 - EDGE;
        down.Visible = !IsNonScroll && ScrollPos > EDGE;
    }

    /// <summary>Follows the area layer, which the owner's animation may move.</summary>
    public void UpdateArea()
    {
        if (ae_ is not { Ready: true })
        {
            return;
        }
        Place();
        Scroll.Bar = default;
        if (bar_area_ >= 0)
        {
            var bar = ae_[bar_area_];
            Scroll.Bar = new Qx.Rect(bar.X, Scroll.Y - Scroll.H / 2, bar.W, Scroll.H);
        }
    }

    protected void Install(Qx.AePlayer ae, int area, int bar_area, int mask_area)
    {
        (ae_, area_, bar_area_) = (ae, area, bar_area);
        ae.UpdatePos();
        Place();
        ScrollPos = 1;      // tells the box: the same place later on is a movement
        scroll_layer_ = new AeLayerScrollRect(DispRect);
        ae[mask_area == -1 ? area : mask_area] = scroll_layer_;
    }

    protected override void Attached() => Node.SetActive(false);

    protected override void Update()
    {
        var enable = Qx.Touch.Enable;
        Qx.Touch.Enable = touch_;
        touch_ = false;
        Step();
        Qx.Touch.Enable = enable;
    }

    /// <summary>Once a frame, before the owner asks its entries for taps.</summary>
    /// <returns>Nothing that it was filled with still waits for its cells.</returns>
    internal virtual bool StepEntries() => true;

    /// <summary>The window that owns it begins to go.</summary>
    internal virtual void Leave() => Visible = false;

    protected virtual void Step() => Scroll.Step(Clock.UnscaledDeltaTime);

    /// <summary>Draws the content, which is clipped.</summary>
    protected abstract void DispContent();

    private void Place()
    {
        var area = ae_![area_];
        Scroll.X = area.X + area.W / 2;
        Scroll.Y = area.Y + area.H / 2;
        Scroll.W = area.W;
        Scroll.H = area.H;
    }

    private void DispRect(float x, float y, float w, float h)
    {
        if (!visible_)
        {
            return;
        }
        touch_ = Qx.Touch.Enable;
        using (Qx.Clip.To(x, y, w, h))
        {
            DispContent();
        }
        UpdateArea();
        DispBar();
    }

    private void DispBar()
    {
        if (Scroll.Bar.W <= 0 || !scroll_bar_shown_ || IsNonScroll)
        {
            return;
        }
        var bar = Scroll.Bar;
        var (from, to) = Scroll.Handle;
        var width = Math.Min(bar.W, 10);
        var x = bar.X + (bar.W - width) / 2;
        var alpha = scroll_layer_!.Alpha;
        Qx.Fig.Square.Disp(new Qx.Rect(x, bar.Y, width, bar.H), TRACK with { a = (byte)(TRACK.a * alpha) });
        Qx.Fig.Square.Disp(new Qx.Rect(x, bar.Y + bar.H * (1 - to), width, bar.H * (to - from)), HANDLE with { a = (byte)(HANDLE.a * alpha) });
    }
}
