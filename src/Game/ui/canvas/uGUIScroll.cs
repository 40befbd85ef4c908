using Engine;
using QxUtil;

/// <summary>What the lists of canvas players share. They are found by name like all lists, and start hidden.</summary>
public abstract class uGUIScroll : Component
{
    private bool visible_ = true;

    public ScrollBox Scroll { get; } = new();

    public bool Visible
    {
        get => visible_;
        set
        {
            visible_ = value;
            ScrollEventSystem(value);
            Show(value);
        }
    }

    /// <summary>1 at the top, 0 at the bottom.</summary>
    public virtual float ScrollPos
    {
        get => Scroll.NormalizedPosition;
        set => Scroll.NormalizedPosition = value;
    }

    public static T Get<T>(string name, string canvas_name)
        where T : uGUIScroll, new()
        => ScrollList.Find<T>(name, canvas_name);

    public virtual void ScrollEventSystem(bool active) => Scroll.Vertical = active;

    public void ResetScrollPosition() => ScrollPos = 1;

    protected void SetArea(Qx.Rect area)
    {
        (Scroll.W, Scroll.H) = (area.W, area.H);
        (Scroll.X, Scroll.Y) = (area.X + area.W / 2, area.Y + area.H / 2);
        Node.Position = new global::System.Numerics.Vector3(Scroll.X, Scroll.Y, 0);
        Scroll.NormalizedPosition = 0;
    }

    protected override void Attached() => Node.SetActive(false);

    protected override void Update()
    {
        Scroll.Step(Clock.UnscaledDeltaTime);
        Place();
    }

    protected abstract void Show(bool visible);

    /// <summary>Puts the content where the scroll box has it.</summary>
    protected abstract void Place();
}
