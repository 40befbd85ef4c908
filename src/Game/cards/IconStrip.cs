using QxUtil;

/// <summary>The column of icons through which a screen of one card or seal pages. Arrows tell that there are more above or below.</summary>
/// <param name="list">The screen's.</param>
/// <param name="begins_anew">The selected icon can be selected again.</param>
public sealed class IconStrip(AeScrollView list, bool begins_anew = false)
{
    private const int ROWS = 6;

    private Qx.AePlayer? ae_;
    private int up_;
    private int down_;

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
        list.Init(ae, area, Id.Ae.IconChara128, Loader.Atlas.LoadAsync(Id.Atlas.Icon), ae[size].W, ae[size].H, ROWS, 1);
        list.ScrollBarVisible(false);
        (ae[up].Visible, ae[down].Visible) = (false, false);
    }

    /// <summary>Takes other icons, the selected one in the middle.</summary>
    public void Fill(IEnumerable<ElementBase> icons, int selected)
    {
        list.Fill(icons, selected, center: true);
        Select(selected);
    }

    /// <summary>The icons show their records as they are now.</summary>
    public void Refresh() => list.ApplyData();

    /// <summary>Once a frame while it takes taps.</summary>
    /// <returns>An icon was selected.</returns>
    public bool Step()
    {
        list.ShowArrows(ae_![up_], ae_[down_]);
        if (list.FindTap() is not { } icon)
        {
            return false;
        }
        Sound.Se.Play(Id.Se.SE_004_Tap);
        if (icon.Select && !begins_anew)
        {
            return false;
        }
        Select(list.ElmList.ToList().IndexOf(icon));
        Center();
        return true;
    }

    /// <summary>The selected icon comes back into the middle, however far the player has scrolled.</summary>
    public void Center() => list.SetScrollPosition(Selected, center: true);

    private void Select(int index)
    {
        Selected = index;
        for (var i = 0; i < list.ElmList.Count; i++)
        {
            list.ElmList[i].Select = i == index;
        }
    }
}
