namespace QxUtil;

/// <summary>Any number of entries of several kinds and heights, stacked from the top, over a few cells of each kind.</summary>
public sealed class AeScrollRoll : ScrollList
{
    private readonly List<RollElement> entries_ = [];
    private readonly List<float> tops_ = [];        // below the upper end, one for each entry
    private AeScrollElement[][] cells_ = [];        // by kind
    private int first_;     // the entries in view: from this one
    private int last_;      // up to this one, without it

    /// <summary>Filled, but its cells are still loading.</summary>
    public bool IsComing { get; private set; }

    public IReadOnlyList<RollElement> ElmList => entries_;

    private bool Ready => Array.TrueForAll(cells_, static kind => Array.TrueForAll(kind, static cell => cell.Ready));

    /// <param name="ae">The owner's animation.</param>
    /// <param name="area">Its layer where the list stands.</param>
    /// <param name="bar">The one where its bar stands.</param>
    /// <param name="lowest">No entry is lower.</param>
    /// <param name="atlas">The cells' pictures.</param>
    /// <param name="kinds">The animation of each kind, with one that each of its cells gets for itself, if any.</param>
    public void Init(Qx.AePlayer ae, int area, int bar, float lowest, Qx.Atlas atlas, params (Id.Ae Cell, (Id.Ae Ae, Qx.Atlas Atlas)? Child)[] kinds)
    {
        DeleteCells();
        Install(ae, area, bar, -1);
        cells_ = Array.ConvertAll(kinds, kind =>
        {
            var cells = new AeScrollElement[(int)MathF.Ceiling(Scroll.H / lowest) + 1];
            for (var i = 0; i < cells.Length; i++)
            {
                cells[i] = new AeScrollElement();
                cells[i].Init(kind.Cell, [atlas], Scroll.W, 0, kind.Child is { } one ? [one.Ae] : null, kind.Child is { } child ? [child.Atlas] : null);
            }
            return cells;
        });
    }

    /// <summary>Takes these entries in place of those it had. A hidden list shows itself once its cells are there.</summary>
    /// <param name="entries">What it shows.</param>
    /// <param name="kept">The one that stays where it is seen. Without it the list shows its lower end.</param>
    /// <param name="top">Where that one lay until now.</param>
    public void Fill(IEnumerable<RollElement> entries, int kept = -1, float top = 0)
    {
        Unbind();
        entries_.Clear();
        tops_.Clear();
        entries_.AddRange(entries);
        var height = 0f;
        foreach (var entry in entries_)
        {
            tops_.Add(height);
            height += entry.Height;
        }
        Scroll.ContentHeight = height;
        var offset = kept < 0 ? height : tops_[kept] - top + Scroll.Offset;
        ScrollPos = IsNonScroll ? 1 : Math.Max(0, 1 - offset / (height - Scroll.H));
        IsComing = !Visible;
    }

    /// <summary>How far an entry lies below the upper end.</summary>
    public float TopOf(RollElement entry) => tops_[entries_.IndexOf(entry)];

    /// <summary>The entry in view of which the finger meets this button.</summary>
    public T? Find<T>(Func<T, bool> button) where T : RollElement
    {
        if (Touched)
        {
            for (var i = first_; i < last_; i++)
            {
                if (entries_[i] is T { Ready: true } entry && button(entry))
                {
                    return entry;
                }
            }
        }
        return null;
    }

    internal override bool StepEntries()
    {
        if (IsComing && Ready)
        {
            IsComing = false;
            Visible = true;
        }
        return !IsComing;
    }

    protected override void Destroyed() => DeleteCells();

    protected override void DispContent()
    {
        ShowRange();
        for (var i = first_; i < last_; i++)
        {
            if (entries_[i].AeElement is { } cell)
            {
                (cell.X, cell.Y) = (Scroll.X, Scroll.Top + Scroll.Offset - tops_[i] - entries_[i].Height / 2);
                cell.Disp();
            }
        }
    }

    /// <summary>Who leaves the view gives the cell back before others ask for one.</summary>
    private void ShowRange()
    {
        var first = FindFirst(Scroll.Offset);
        var last = first;
        while (last < entries_.Count && tops_[last] < Scroll.Offset + Scroll.H)
        {
            last++;
        }
        if (first == first_ && last == last_)
        {
            return;
        }
        for (var i = first_; i < last_; i++)
        {
            if (i < first || i >= last)
            {
                Free(entries_[i]);
            }
        }
        (first_, last_) = (first, last);
        for (var i = first; i < last; i++)
        {
            if (entries_[i].AeElement == null)
            {
                Bind(entries_[i]);
            }
        }
    }

    /// <summary>The entry that lies at this height.</summary>
    private int FindFirst(float offset)
    {
        var place = tops_.BinarySearch(offset);
        return Math.Max(0, place >= 0 ? place : ~place - 1);
    }

    private void Bind(RollElement entry)
    {
        foreach (var cell in cells_[entry.Kind])
        {
            if (cell.ElementBase == null)
            {
                cell.FastIn();
                entry.Apply(cell);
                return;
            }
        }
        throw new InvalidOperationException($"An entry is lower than the list was told: no cell of kind {entry.Kind} is left");
    }

    private static void Free(RollElement entry)
    {
        if (entry.AeElement is { } cell)
        {
            cell.ElementBase = null;
            entry.AeElement = null;
        }
    }

    private void Unbind()
    {
        for (var i = first_; i < last_; i++)
        {
            Free(entries_[i]);
        }
        first_ = last_ = 0;
    }

    private void DeleteCells()
    {
        Unbind();
        foreach (var kind in cells_)
        {
            foreach (var cell in kind)
            {
                cell.Delete();
            }
        }
        cells_ = [];
    }
}
