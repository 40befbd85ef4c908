using Engine;

namespace QxUtil;

/// <summary>
/// A column with a focus line: it comes to rest on whole rows, and every frame tells the owner how far down each cell stands, to be scaled,
/// faded or bent by.
/// </summary>
public class AeScrollDeform : ScrollList
{
    private const float SNAP_SECONDS = 0.25f;

    private readonly List<ElementBase> elm_list_ = [];
    private AeScrollElement[] ae_elm_list_ = [];
    private float cell_height_;
    private float offset_y_;
    private int current_line_;
    private bool is_drag_;
    private Tween? tw_;

    /// <summary>Units a second below which a released list snaps.</summary>
    public float VelocityMin { get; set; } = 300;

    /// <summary>Gets each cell with its place: 0 at the top of the view, 1 at its bottom.</summary>
    public Action<AeScrollElement, float>? ApplyPosition { get; set; }

    public IReadOnlyList<ElementBase> ElmList => elm_list_;

    public IReadOnlyList<AeScrollElement> AeElmList => ae_elm_list_;

    public int RowMax => elm_list_.Count;

    public bool Ready => Array.TrueForAll(ae_elm_list_, static cell => cell.Ready);

    public void Init(Qx.AePlayer ae, int area, Id.Ae ae_id, Qx.Atlas atlas, float size_x, float size_y, int row, float offset)
        => Init(ae, area, ae_id, [atlas], size_x, size_y, row, offset);

    /// <param name="offset">The focus line, as a part of the view's height from its top.</param>
    public void Init(Qx.AePlayer ae, int area, Id.Ae ae_id, Qx.Atlas[] atlas, float size_x, float size_y, int row, float offset)
    {
        DeleteCells();
        elm_list_.Clear();
        cell_height_ = size_y;
        Install(ae, area, -1, -1);
        offset_y_ = Scroll.H * offset;
        ae_elm_list_ = new AeScrollElement[row];
        for (var i = 0; i < row; i++)
        {
            ae_elm_list_[i] = new AeScrollElement();
            ae_elm_list_[i].Init(ae_id, atlas, size_x, size_y, null, null);
        }
    }

    public void Add(ElementBase elm)
    {
        elm_list_.Add(elm);
        Scroll.ContentHeight = offset_y_ + cell_height_ * RowMax;
    }

    public virtual void Clear()
    {
        elm_list_.Clear();
        Scroll.ContentHeight = 0;
    }

    public void ApplyData()
    {
        foreach (var elm in elm_list_)
        {
            elm.AeElement = null;
        }
        for (var i = 0; i < ae_elm_list_.Length; i++)
        {
            var cell = ae_elm_list_[i];
            if (!cell.Ready)
            {
                continue;
            }
            var shown = i + current_line_ < elm_list_.Count;
            cell.Ae!.Visible = shown;
            if (shown)
            {
                elm_list_[i + current_line_].Apply(cell);
            }
        }
    }

    public void ResetScrollPosition()
    {
        ScrollPos = 1;
        current_line_ = 0;
        ApplyData();
    }

    public virtual void UpdateMain()
    {
        foreach (var elm in elm_list_)
        {
            elm.Step();
        }
    }

    /// <summary>Moves the content there.</summary>
    public virtual void SetFocus(float offset)
    {
        Delete();
        tw_ = Tween.Start(Scroll.Offset, offset, SNAP_SECONDS, Tween.OutQuad, value => Scroll.Offset = value);
    }

    public virtual void Delete()
    {
        tw_?.Kill();
        tw_ = null;
    }

    protected override void Attached()
    {
        base.Attached();
        Scroll.Moved += OnScroll;
    }

    protected override void Step()
    {
        base.Step();
        foreach (var cell in ae_elm_list_)
        {
            ApplyPosition?.Invoke(cell, Math.Clamp((Scroll.Top - cell.Y) / Math.Max(Scroll.H, 1), 0, 1));
        }
        is_drag_ |= Push;
        if (is_drag_ && !Qx.Touch.Push(0) && Math.Abs(Scroll.Velocity) < VelocityMin)
        {
            Snap();
        }
    }

    protected override void Destroyed()
    {
        Delete();
        elm_list_.ForEach(static elm => elm.Delete());
        elm_list_.Clear();
        DeleteCells();
    }

    protected override void DispContent()
    {
        for (var i = 0; i < ae_elm_list_.Length; i++)
        {
            var cell = ae_elm_list_[i];
            cell.X = Scroll.X;
            cell.Y = Scroll.Top + Scroll.Offset - offset_y_ - cell_height_ * (i + current_line_);
            cell.MainFunc?.Invoke();
            cell.Disp();
        }
    }

    private void Snap()
    {
        var row = (int)(Scroll.Offset / cell_height_);
        if (Scroll.Offset - row * cell_height_ > cell_height_ / 2 && row < RowMax)
        {
            row++;
        }
        SetFocus(row * cell_height_);
        Scroll.Velocity = 0;
        is_drag_ = false;
    }

    private void OnScroll()
    {
        var line = Math.Max((int)((Scroll.Offset - offset_y_ / 2) / cell_height_), 0);
        if (line != current_line_)
        {
            current_line_ = line;
            ApplyData();
        }
    }

    private void DeleteCells()
    {
        foreach (var cell in ae_elm_list_)
        {
            cell.Delete();
        }
        ae_elm_list_ = [];
    }
}
