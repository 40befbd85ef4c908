using Engine;

namespace QxUtil;

/// <summary>A row of cells that scrolls sideways, such as the map of a hunt: each a ready player of the owner, with room at both ends so that the outer ones can be centred.</summary>
public sealed class TreasureScroll : ScrollList
{
    private readonly List<AeScrollAreaElement> ae_elm_list_ = [];
    private float offset_;
    private Tween? tw_;

    /// <summary>Before the first cell and behind the last one.</summary>
    private float Margin => offset_ == 0 || ae_elm_list_.Count == 0 ? 0 : Scroll.W * offset_ - ae_elm_list_[0].Width / 2;

    /// <param name="ae">The owner's animation.</param>
    /// <param name="area">Its layer where the row is seen.</param>
    /// <param name="offset">Where the first cell's middle stands at the start, as a part of the view's width; 0 without room at the ends.</param>
    public void Init(Qx.AePlayer ae, int area, float offset)
    {
        Scroll.Horizontal = true;
        offset_ = offset;
        Install(ae, area, -1, -1);
        Clear();
    }

    public void Add(Qx.AePlayer ae, float width, float height)
    {
        ae_elm_list_.Add(new AeScrollAreaElement(ae, width, height, 0));
        Scroll.ContentHeight = Margin * 2 + ae_elm_list_.Sum(static cell => cell.Width);
    }

    /// <summary>The players stay with their owner.</summary>
    public void Clear()
    {
        tw_?.Kill();
        ae_elm_list_.Clear();
        Scroll.ContentHeight = 0;
    }

    /// <summary>Brings a cell to where the first one stands at the start.</summary>
    public Tween SetFocus(int index, float time)
    {
        tw_?.Kill();
        var offset = Math.Min(ae_elm_list_.Take(index).Sum(static cell => cell.Width), Math.Max(Scroll.ContentHeight - Scroll.W, 0));
        Scroll.Velocity = 0;
        return tw_ = Tween.Start(Scroll.Offset, offset, time, Smooth, value => Scroll.Offset = value);
    }

    /// <summary>Where the middle of a cell stands now.</summary>
    public (float X, float Y) PlaceOf(int index)
    {
        var x = Scroll.X - Scroll.W / 2 + Margin - Scroll.Offset;
        for (var i = 0; i < index; i++)
        {
            x += ae_elm_list_[i].Width;
        }
        return (x + ae_elm_list_[index].Width / 2, Scroll.Y);
    }

    protected override void DispContent()
    {
        for (var i = 0; i < ae_elm_list_.Count; i++)
        {
            var (x, y) = PlaceOf(i);
            ae_elm_list_[i].Disp(x, y);
        }
    }

    protected override void Destroyed() => tw_?.Kill();

    private static float Smooth(float t) => t * t * (3 - 2 * t);
}
