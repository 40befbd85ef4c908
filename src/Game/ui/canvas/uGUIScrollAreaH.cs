using Engine;

/// <summary>A row of canvas players that scrolls sideways.</summary>
public class uGUIScrollAreaH : uGUIScroll
{
    private readonly List<uGUIPlayer> ae_list_ = [];
    private float offset_;
    private bool scroll_enable_;
    private Tween? tw_;

    public IReadOnlyList<uGUIPlayer> AeList => ae_list_;

    /// <summary>Scrolls only while the row is longer than the view.</summary>
    public bool Lock { get; set; }

    /// <summary>0 at the left, 1 at the right.</summary>
    public override float ScrollPos
    {
        get => 1 - base.ScrollPos;
        set => base.ScrollPos = 1 - value;
    }

    /// <summary>Free space before the first and after the last player.</summary>
    private float Margin => offset_ == 0 || ae_list_.Count == 0 ? 0 : Scroll.W * offset_ - ae_list_[0].W / 2;

    /// <param name="offset">Where the first player's centre stands at the start, as a part of the view's width; 0 at its edge.</param>
    public void Init(Qx.Rect area, float offset)
    {
        Scroll.Horizontal = true;
        offset_ = offset;
        SetArea(area);
    }

    public void Add(uGUIPlayer ae)
    {
        ae_list_.Add(ae);
        ae.Node.SetParent(Node, keep_world: false);
        Scroll.ContentHeight = Margin * 2 + ae_list_.Sum(static player => player.W);
        scroll_enable_ = Scroll.ContentHeight > Scroll.W;
        ScrollEventSystem(scroll_enable_);
    }

    public void Clear()
    {
        ae_list_.Clear();
        Scroll.ContentHeight = 0;
    }

    /// <summary>Brings a player to the front of the row.</summary>
    public Tween SetFocus(int index, float time)
    {
        tw_?.Kill();
        var offset = Math.Min(ae_list_.Take(index).Sum(static player => player.W), Math.Max(Scroll.ContentHeight - Scroll.W, 0));
        return tw_ = Tween.Start(Scroll.Offset, offset, time, Tween.OutQuad, value => Scroll.Offset = value);
    }

    public override void ScrollEventSystem(bool active) => Scroll.Vertical = active && (!Lock || scroll_enable_);

    protected override void Show(bool visible) => ae_list_.ForEach(player => player.Node.SetActive(visible));

    protected override void Place()
    {
        var left = Margin - Scroll.W / 2 - Scroll.Offset;
        foreach (var player in ae_list_)
        {
            player.X = left + player.W / 2;
            player.Y = 0;
            left += player.W;
        }
    }

    protected override void Destroyed() => tw_?.Kill();
}
