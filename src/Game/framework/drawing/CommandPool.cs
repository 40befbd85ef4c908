namespace Qx;

/// <summary>Draw commands handed out anew every frame; grows to the busiest frame's need.</summary>
internal sealed class CommandPool<T> where T : DrawObject, new()
{
    private readonly List<T> commands_ = [];
    private int use_;

    public CommandPool(int size)
    {
        for (var i = 0; i < size; i++)
        {
            commands_.Add(new T());
        }
    }

    /// <summary>What was handed out in this frame.</summary>
    public ReadOnlySpan<T> Used => System.Runtime.InteropServices.CollectionsMarshal.AsSpan(commands_)[..use_];

    public T Get()
    {
        if (use_ == commands_.Count)
        {
            commands_.Add(new T());
        }
        return commands_[use_++];
    }

    public void Rewind() => use_ = 0;
}
