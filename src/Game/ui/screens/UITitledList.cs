using QxUtil;

/// <summary>A titled screen that is mostly a list.</summary>
public abstract class UITitledList : UITitled
{
    /// <summary>Named with the other parts; hidden at each opening until it is filled.</summary>
    protected AeScrollView scroll_ { get; set; } = null!;

    public override void Delete()
    {
        base.Delete();
        scroll_ = null!;
    }

    /// <inheritdoc cref="AeScrollView.Fill"/>
    protected void Fill(IEnumerable<ElementBase> entries, int first = 0, bool center = false) => scroll_.Fill(entries, first, center);
}
