using QxUtil;

/// <summary>A grid of canvas players, one for each element.</summary>
public class uGUIScrollView : uGUIScroll
{
    private readonly List<ElementBase_uGUI> elm_list_ = [];
    private readonly List<uGUIPlayer> player_list_ = [];
    private Func<uGUIPlayer> make_player_ = null!;
    private float cell_width_;
    private float cell_height_;
    private int col_ = 1;

    public float Top { get; set; }

    public int RowMax => (elm_list_.Count - 1) / col_ + 1;

    /// <param name="make_player">Makes one more instance of the template.</param>
    public void Init(float size_x, float size_y, int col, Qx.Rect area, Func<uGUIPlayer> make_player)
    {
        (cell_width_, cell_height_, col_, make_player_) = (size_x, size_y, col, make_player);
        SetArea(area);
    }

    public void Add(ElementBase_uGUI elm)
    {
        elm_list_.Add(elm);
        Scroll.ContentHeight = Top + cell_height_ * RowMax;
    }

    /// <summary>Empties the list; the players stay until data are applied again.</summary>
    public virtual void Clear()
    {
        elm_list_.Clear();
        Scroll.ContentHeight = 0;
    }

    public void ApplyData()
    {
        player_list_.ForEach(static player => player.Delete());
        player_list_.Clear();
        foreach (var elm in elm_list_)
        {
            var player = make_player_();
            player.Node.SetParent(Node, keep_world: false);
            player_list_.Add(player);
            player.Play();
            elm.Apply(player);
            player.Node.SetActive(Visible);
        }
        Place();
    }

    public void SetScrollPosition(int index, bool center) => Scroll.ShowRow(index, cell_height_, center);

    public float ScrollToBeTop(uGUIPlayer item) => ScrollToCore(item, 1);

    public float ScrollToCentering(uGUIPlayer item) => ScrollToCore(item, 0.5f);

    public float ScrollToBeBottom(uGUIPlayer item) => ScrollToCore(item, 0);

    /// <summary>Shows a player at the top of the view (1), at its bottom (0) or between them.</summary>
    /// <returns>The new place, 0 where nothing scrolls.</returns>
    public float ScrollToCore(uGUIPlayer item, float align)
    {
        Place();
        var room = Scroll.ContentHeight - Scroll.H;
        if (room <= 0)
        {
            return 0;
        }
        var bottom = item.GetPosY() - Scroll.H / 2 - Scroll.Offset;       // from the upper end of the content
        return ScrollPos = Math.Clamp((Scroll.ContentHeight + bottom + (item.H - Scroll.H) * align) / room, 0, 1);
    }

    public virtual void UpdateMain()
    {
        foreach (var elm in elm_list_)
        {
            elm.Step();
        }
    }

    protected override void Show(bool visible) => player_list_.ForEach(player => player.Node.SetActive(visible));

    protected override void Place()
    {
        for (var i = 0; i < player_list_.Count; i++)
        {
            player_list_[i].X = (i % col_ - (col_ - 1) / 2f) * cell_width_;
            player_list_[i].Y = Scroll.H / 2 + Scroll.Offset - Top - (i / col_ + 0.5f) * cell_height_;
        }
    }

    protected override void Destroyed() => elm_list_.ForEach(static elm => elm.Delete());
}
