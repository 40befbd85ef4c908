namespace QxUtil;

/// <summary>Calls back with the first value and with every change after it.</summary>
public sealed class ValueObserve<T>(Action<T>? on_change)
{
    private Action<T>? on_change_ = on_change;
    private T value_ = default!;
    private bool init_;

    public T Value
    {
        get => value_;
        set
        {
            var changed = !init_ || !EqualityComparer<T>.Default.Equals(value, value_);
            (value_, init_) = (value, true);
            if (changed)
            {
                on_change_?.Invoke(value);
            }
        }
    }

    public void Delete() => on_change_ = null;
}
