namespace Engine;

/// <summary>Something in the tree that cameras draw; lower ranks first, and in a rank lower orders.</summary>
public abstract class Renderer : Component
{
    private static readonly List<Renderer> all_ = [];
    private static bool sorted_ = true;

    private int order_;
    private long sequence_;
    private static long next_sequence_;

    public int Order
    {
        get => order_;
        set
        {
            sorted_ &= order_ == value;
            order_ = value;
        }
    }

    internal static void DrawAll(int layer_mask)
    {
        if (!sorted_)
        {
            all_.Sort(static (a, b) => a.Rank != b.Rank ? a.Rank.CompareTo(b.Rank) : a.order_ != b.order_ ? a.order_.CompareTo(b.order_) : a.sequence_.CompareTo(b.sequence_));
            sorted_ = true;
        }
        for (var i = 0; i < all_.Count; i++)
        {
            var renderer = all_[i];
            if ((layer_mask & 1 << renderer.Node.Layer) != 0 && renderer.Enabled && renderer.Node.ActiveInTree)
            {
                renderer.Draw();
            }
        }
    }

    /// <summary>Set once, while it is attached.</summary>
    protected int Rank { get; set; }

    protected abstract void Draw();

    protected override void Attached()
    {
        sequence_ = next_sequence_++;
        all_.Add(this);
        sorted_ = false;
    }

    protected override void Destroyed() => all_.Remove(this);
}
