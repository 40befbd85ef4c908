using QxUtil;

/// <summary>The column of icons through which a screen of one card or seal pages. Arrows tell that there are more above or below.</summary>
/// <param name="name">Of the list.</param>
/// <param name="begins_anew">The selected icon can be selected again.</param>
public sealed class IconStrip(string name, bool begins_anew = false)
{
    private const int ROWS = 6;

    private readonly AeScrollView list_ = ScrollList.Get<AeScrollView>(name, "CanvasFit");
    private Qx.AePlayer? ae_;
    private int up_;
    private int down_;

    /// <summary>The icons' pictures are there.</summary>
    public bool Ready => list_.Ready;

    public int Selected { get; private set; }

    /// <summary>Once, when the screen's animation is loaded.</summary>
    /// <param name="ae">The screen's animation.</param>
    /// <param name="area">The strip's layer.</param>
    /// <param name="size">A layer as large as one icon.</param>
    /// <param name="up">The arrow above.</param>
    /// <param name="down">The arrow below.</param>
    public void Init(Qx.AePlayer ae, int area, int size, int up, int down)
    {
        (ae_, up_, down_) = (ae, up, down);
        ae.UpdatePos();
        list_.Init(ae, area, Id.Ae.IconChara128, Loader.Atlas.LoadAsync(Id.Atlas.Icon), ae[size].W, ae[size].H, ROWS, 1);
        list_.ScrollBarVisible(false);
        (ae[up].Visible, ae[down].Visible) = (false, false);
    }

    /// <summary>Takes other icons, still unseen.</summary>
    public void Fill(IEnumerable<ElementBase> icons, int selected)
    {
        list_.Node.SetActive(true);
        list_.Visible = false;
        list_.Clear();
        foreach (var icon in icons)
        {
            list_.Add(icon);
        }
        list_.ResetScrollPosition();
        Select(selected);
    }

    /// <summary>Shows the strip with the selected icon in its middle.</summary>
    public void Show()
    {
        list_.SetScrollPosition(Selected, true);
        list_.UpdateScrollPosition();
        list_.ApplyData();
        list_.Visible = true;
    }

    /// <summary>The icons show their records as they are now.</summary>
    public void Refresh() => list_.ApplyData();

    public void Hide()
    {
        list_.Visible = false;
        list_.Node.SetActive(false);
    }

    /// <summary>Once a frame while it takes taps.</summary>
    /// <returns>An icon was selected.</returns>
    public bool Step()
    {
        list_.ShowArrows(ae_![up_], ae_[down_]);
        if (list_.FindTap() is not { } icon)
        {
            return false;
        }
        Sound.Se.Play(Id.Se.SE_004_Tap);
        if (icon.Select && !begins_anew)
        {
            return false;
        }
        Select(list_.ElmList.ToList().IndexOf(icon));
        return true;
    }

    private void Select(int index)
    {
        Selected = index;
        for (var i = 0; i < list_.ElmList.Count; i++)
        {
            list_.ElmList[i].Select = i == index;
        }
    }
}
