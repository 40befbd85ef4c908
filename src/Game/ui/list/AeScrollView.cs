namespace QxUtil;

/// <summary>
/// The grid list: any number of elements over a fixed pool of cells, which are bound anew when another row comes to the top.
/// </summary>
public class AeScrollView : ScrollList
{
    private const float PLACE_INSET = 9, PLACE_CORNER = 14, PLACE_LINE = 2;

    private static readonly Qx.ColorEx PLACE = new(0xFFFFFF0Au), PLACE_EDGE = new(0xE8D6A470u);

    private readonly List<ElementBase> elm_list_ = [];
    private AeScrollElement[] ae_elm_list_ = [];
    private float cell_width_;
    private float cell_height_;
    private int row_;
    private int col_ = 1;
    private int current_line_;
    private int prev_current_line_;
    private bool is_leaving_;

    public IReadOnlyList<ElementBase> ElmList => elm_list_;

    public IReadOnlyList<AeScrollElement> AeElmList => ae_elm_list_;

    /// <summary>Filled, but its cells are still loading.</summary>
    public bool IsComing { get; private set; }

    public bool IsFit { get; set; }

    /// <summary>The cells fade with the area layer.</summary>
    public bool IsAeAnimation { get; set; }

    /// <summary>Where nothing lies yet, the place for it is outlined: on the page of an album, on a board.</summary>
    public bool HasPlaces { get; set; }

    /// <summary>What such a place looks like, if it is more than an outline: an empty tray, an unwritten line. Cells must have their size.</summary>
    public Qx.Atlas.Texture? Place
    {
        get;
        set => field = value?.Fit(cell_width_, cell_height_);
    }

    /// <summary>Fewer entries than columns stand in the middle.</summary>
    public bool IsCentred { get; set; }

    /// <summary>An empty list of several columns still has one row.</summary>
    public int RowMax => (elm_list_.Count - 1) / col_ + 1;

    public bool Ready
    {
        get
        {
            foreach (var cell in ae_elm_list_)
            {
                if (!cell.Ready)
                {
                    return false;
                }
            }
            return true;
        }
    }

    /// <summary>As many columns as the area takes, and enough rows to scroll through it.</summary>
    /// <param name="ae">The owner's animation.</param>
    /// <param name="area">Its layer where the list stands.</param>
    /// <param name="bar">The one where its bar stands.</param>
    /// <param name="cell">The one that is as large as a cell.</param>
    /// <param name="ae_id">The cell's animation.</param>
    /// <param name="atlas">Its pictures.</param>
    /// <param name="child">Animations that each cell gets for itself, with their pictures.</param>
    public void Init(Qx.AePlayer ae, int area, int bar, int cell, Id.Ae ae_id, Qx.Atlas[] atlas, params (Id.Ae Ae, Qx.Atlas Atlas)[] child)
    {
        ae.UpdatePos();
        var (view, size) = (ae[area], ae[cell]);
        Init(
            ae, area, ae_id, atlas, size.W, size.H, (int)MathF.Ceiling(view.H / size.H) + 1, Math.Max(1, (int)(view.W / size.W)), bar,
            child is [] ? null : Array.ConvertAll(child, static part => part.Ae), child is [] ? null : Array.ConvertAll(child, static part => part.Atlas));
    }

    public void Init(
        Qx.AePlayer ae, int area, Id.Ae ae_id, Qx.Atlas atlas, float size_x, float size_y, int row, int col,
        int bar_area = -1, Id.Ae[]? ae_child_id = null, Qx.Atlas[]? atlas_child = null, int mask_area = -1)
        => Init(ae, area, ae_id, [atlas], size_x, size_y, row, col, bar_area, ae_child_id, atlas_child, mask_area);

    public void Init(
        Qx.AePlayer ae, int area, Id.Ae ae_id, Qx.Atlas[] atlas, float size_x, float size_y, int row, int col,
        int bar_area = -1, Id.Ae[]? ae_child_id = null, Qx.Atlas[]? atlas_child = null, int mask_area = -1)
    {
        if (size_x <= 0 || size_y <= 0)
        {
            throw new ArgumentException($"Cells of {size_x} x {size_y}: is the layer measured before UpdatePos?");
        }
        DeleteCells();
        elm_list_.Clear();
        (current_line_, prev_current_line_) = (0, 0);
        (cell_width_, cell_height_, row_, col_) = (size_x, size_y, row, col);
        Install(ae, area, bar_area, mask_area);
        ae_elm_list_ = new AeScrollElement[row * col];
        for (var i = 0; i < ae_elm_list_.Length; i++)
        {
            ae_elm_list_[i] = new AeScrollElement();
            ae_elm_list_[i].Init(ae_id, atlas, size_x, size_y, ae_child_id, atlas_child);
        }
        UpdateContentHeight();
    }

    /// <summary>Takes these entries in place of those it had. A hidden list shows itself with the next step in which its cells are there.</summary>
    /// <param name="entries">What it shows.</param>
    /// <param name="first">The entry that comes into view.</param>
    /// <param name="center">In the middle, not at the top.</param>
    public void Fill(IEnumerable<ElementBase> entries, int first = 0, bool center = false)
    {
        Clear();
        elm_list_.AddRange(entries);
        UpdateContentHeight();
        SetScrollPosition(Math.Max(first, 0), center);
        IsComing = !Visible;
        if (Visible)
        {
            Show();
        }
    }

    /// <summary>Takes these entries, but the player stays where he was in the list: something was taken out of it, or has changed.</summary>
    public void Refill(IEnumerable<ElementBase> entries)
    {
        var offset = Scroll.Offset;
        Clear();
        elm_list_.AddRange(entries);
        UpdateContentHeight();
        ScrollPos = IsNonScroll ? 1 : Math.Max(0, 1 - offset / (Scroll.ContentHeight - Scroll.H));
        Show();
    }

    public void Add(ElementBase elm_base)
    {
        elm_list_.Add(elm_base);
        UpdateContentHeight();
    }

    /// <summary>Empties the list; the elements belong to it only until now.</summary>
    public virtual void Clear()
    {
        foreach (var cell in ae_elm_list_)
        {
            cell.ChildStop();
        }
        elm_list_.Clear();
        Scroll.ContentHeight = 0;
    }

    /// <summary>Shows what the elements hold now.</summary>
    public void ApplyData()
    {
        Unbind();
        for (var i = 0; i < ae_elm_list_.Length; i++)
        {
            var cell = ae_elm_list_[i];
            if (!cell.Ready)
            {
                continue;
            }
            var index = i + col_ * current_line_;
            if (index < elm_list_.Count)
            {
                elm_list_[index].Apply(cell);
                cell.Ae!.Visible = true;
            }
            else
            {
                cell.Ae!.Visible = false;
            }
        }
    }

    /// <summary>The entry that was tapped in this frame, if any. What is scrolled out of view takes no taps.</summary>
    public ElementBase? FindTap() => Find<ElementBase>(static element => element.Tap);

    /// <summary>The entry that is held long.</summary>
    public ElementBase? FindLongTap() => Find<ElementBase>(static element => element.LongTap);

    /// <summary>
    /// For entries with several buttons: the one in view of which the finger meets this one, as in
    /// <c>list.Find&lt;GiftElement&gt;(static gift => gift.TakeTap)</c>.
    /// </summary>
    public T? Find<T>(Func<T, bool> button) where T : ElementBase
    {
        if (!Touched)
        {
            return null;
        }
        foreach (var cell in ae_elm_list_)
        {
            if (cell.ElementBase is T element && button(element))
            {
                return element;
            }
        }
        return null;
    }

    public void ResetScrollPosition()
    {
        ScrollPos = 1;
        (current_line_, prev_current_line_) = (0, 0);
        UpdateScrollPosition();
        ApplyData();
    }

    public void SetScrollPosition(int index, bool center) => Scroll.ShowRow(index, cell_height_, center);

    /// <summary>Puts the cells where the content stands now.</summary>
    public void UpdateScrollPosition()
    {
        var columns = IsCentred ? Math.Clamp(elm_list_.Count, 1, col_) : col_;
        for (var i = 0; i < ae_elm_list_.Length; i++)
        {
            var line = i / col_ + current_line_;
            ae_elm_list_[i].X = Scroll.X + (i % col_ - (columns - 1) / 2f) * cell_width_;
            ae_elm_list_[i].Y = Scroll.Top + Scroll.Offset - (line + 0.5f) * cell_height_;
        }
    }

    /// <summary>One step of the list and its elements, once a frame; screens and windows do it for the lists that are theirs.</summary>
    public virtual void UpdateMain()
    {
        if (IsComing && Ready)
        {
            Show();
        }
        for (var i = 0; i < elm_list_.Count; i++)
        {
            elm_list_[i].Step();
        }
    }

    internal override bool StepEntries()
    {
        UpdateMain();
        return !IsComing;
    }

    /// <summary>Its cells go with the window, not before it.</summary>
    internal override void Leave()
    {
        ScrollEventSystem(false);
        is_leaving_ = Visible;
    }

    protected override void Attached()
    {
        base.Attached();
        Scroll.Moved += OnScroll;
    }

    protected override void Destroyed()
    {
        foreach (var elm in elm_list_)
        {
            elm.Delete();
        }
        elm_list_.Clear();
        DeleteCells();
    }

    protected override void DispContent()
    {
        UpdateScrollPosition();
        if (IsAeAnimation || is_leaving_)
        {
            foreach (var cell in ae_elm_list_)
            {
                cell.Ae!.Alpha = scroll_layer_!.Alpha;
            }
        }
        for (var i = Math.Max(0, elm_list_.Count - col_ * current_line_); HasPlaces && i < ae_elm_list_.Length; i++)
        {
            DispPlace(ae_elm_list_[i], Place, scroll_layer_!.Alpha);
        }
        foreach (var cell in ae_elm_list_)
        {
            cell.MainFunc?.Invoke();
            cell.Disp();
        }
        foreach (var cell in ae_elm_list_)
        {
            cell.DispEnd();
        }
    }

    /// <summary>Without a picture, a card's outline, whose corners are cut.</summary>
    private static void DispPlace(AeScrollElement cell, Qx.Atlas.Texture? picture, float alpha)
    {
        if (picture != null)
        {
            var box = Qx.Position4.InBox(cell.X - cell.Width / 2, cell.Y - cell.Height / 2, cell.Width, cell.Height, picture);
            Qx.Sprite.Disp(picture, box, Qx.ColorEx.White with { a = (byte)(byte.MaxValue * alpha) }, Qx.Attribute.NORMAL);
            return;
        }
        Qx.ColorEx ground = PLACE with { a = (byte)(PLACE.a * alpha) }, edge = PLACE_EDGE with { a = (byte)(PLACE_EDGE.a * alpha) };
        const float cut = PLACE_CORNER;
        float x = cell.X, y = cell.Y, w = cell.Width - 2 * PLACE_INSET, h = cell.Height - 2 * PLACE_INSET;
        Qx.Fig.Square.Disp(x, y, w - 2 * cut, h, ground);
        for (var side = -1; side <= 1; side += 2)
        {
            float right = side * w / 2, top = side * h / 2;
            Qx.Fig.Square.Disp(x + right - side * cut / 2, y, cut, h - 2 * cut, ground);
            Qx.Fig.Square.Disp(x, y + top, w - 2 * cut, PLACE_LINE, edge);
            Qx.Fig.Square.Disp(x + right, y, PLACE_LINE, h - 2 * cut, edge);
            for (var end = -1; end <= 1; end += 2)
            {
                Qx.Fig.Square.Disp(x + right - side * cut, y + end * (h - cut) / 2, PLACE_LINE, cut, edge);
                Qx.Fig.Square.Disp(x + right - side * cut / 2, y + end * (h / 2 - cut), cut, PLACE_LINE, edge);
            }
        }
    }

    private void OnScroll()
    {
        var line = (int)(Scroll.Offset / cell_height_);
        if (line < 0)
        {
            current_line_ = 0;
            return;
        }
        current_line_ = line;
        if (line != prev_current_line_)
        {
            prev_current_line_ = line;
            ApplyData();
        }
    }

    /// <summary>As it stands, without the fade of its cells.</summary>
    public void Show()
    {
        IsComing = is_leaving_ = false;
        foreach (var cell in ae_elm_list_)
        {
            cell.FastIn();
        }
        UpdateScrollPosition();
        ApplyData();
        Visible = true;
    }

    private void UpdateContentHeight() => Scroll.ContentHeight = cell_height_ * RowMax;

    /// <summary>From the cells' side, so that elements which have left the list are let go too.</summary>
    private void Unbind()
    {
        foreach (var cell in ae_elm_list_)
        {
            if (cell.ElementBase is { } elm)
            {
                elm.AeElement = elm.AeElement == cell ? null : elm.AeElement;
                cell.ElementBase = null;
            }
        }
    }

    private void DeleteCells()
    {
        Unbind();
        foreach (var cell in ae_elm_list_)
        {
            cell.Delete();
        }
        ae_elm_list_ = [];
    }
}
