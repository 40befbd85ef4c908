namespace QxUtil;

/// <summary>A list of a few entries of different heights, each a ready player of the owner, stacked from the top.</summary>
public class AeScrollArea : ScrollList
{
    private readonly List<AeScrollAreaElement> ae_elm_list_ = [];

    public IReadOnlyList<AeScrollAreaElement> AeElmList => ae_elm_list_;

    public void Init(Qx.AePlayer ae, int area, int bar_area = -1, int mask_area = -1) => Install(ae, area, bar_area, mask_area);

    /// <param name="ae">The entry.</param>
    /// <param name="width">Its size.</param>
    /// <param name="height">The same.</param>
    /// <param name="gap">Room below it.</param>
    public void Add(Qx.AePlayer ae, float width, float height, float gap = 0)
    {
        ae_elm_list_.Add(new AeScrollAreaElement(ae, width, height, gap));
        Scroll.ContentHeight += height + gap;
    }

    /// <summary>Empties the area; the players stay with their owner.</summary>
    public void Clear()
    {
        ae_elm_list_.Clear();
        Scroll.ContentHeight = 0;
    }

    /// <summary>The entry of which that layer was tapped in this frame, if any. What is scrolled out of view takes no taps.</summary>
    public AeScrollAreaElement? FindTap(int layer)
    {
        if (Touched)
        {
            foreach (var element in ae_elm_list_)
            {
                if (element.Ae[layer].Tap)
                {
                    return element;
                }
            }
        }
        return null;
    }

    public void ResetScrollPosition() => ScrollPos = 1;

    /// <summary>Its entries are parts of the owner, which are there.</summary>
    internal override bool StepEntries()
    {
        if (!Visible)
        {
            Visible = true;
        }
        return true;
    }

    protected override void DispContent()
    {
        var top = Scroll.Top + Scroll.Offset;
        foreach (var element in ae_elm_list_)
        {
            element.Disp(Scroll.X, top - element.Height / 2);
            top -= element.Height + element.Gap;
        }
    }
}
