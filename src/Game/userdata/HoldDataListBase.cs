/// <summary>
/// Owned records by key, in the order in which they came. Sorted lists and "the first of..." rest on that order:
/// a replaced record keeps its place, and a new one takes the place that was freed last.
/// </summary>
public abstract class HoldDataListBase<T> where T : HoldDataBase
{
    protected readonly Dictionary<long, T> dic_ = [];

    public int Count => dic_.Count;

    public Dictionary<long, T>.KeyCollection Keys => dic_.Keys;

    public Dictionary<long, T>.ValueCollection Values => dic_.Values;

    /// <summary>A copy of every record under the same keys, for screens that try out a step before it is sent.</summary>
    public Dictionary<long, T> Clone
    {
        get
        {
            var copy = new Dictionary<long, T>(dic_.Count);
            foreach (var (key, record) in dic_)
            {
                copy.Add(key, (T)record.Clone());
            }
            return copy;
        }
    }

    public T this[long key] => dic_[key];

    /// <summary>Null when it is gone.</summary>
    public T? Find(long key) => dic_.GetValueOrDefault(key);

    /// <summary>Keys from 1 are the server's; 0 and below (the tutorial's card, support NPCs) are never given.</summary>
    public T? GetAllowNull(long key) => key < 1 ? null : dic_.GetValueOrDefault(key);

    public bool ContainsKey(long key) => dic_.ContainsKey(key);

    public T GetIndex(int index)
    {
        ArgumentOutOfRangeException.ThrowIfNegative(index);
        ArgumentOutOfRangeException.ThrowIfGreaterThanOrEqual(index, Count);
        foreach (var record in dic_.Values)
        {
            if (index-- == 0)
            {
                return record;
            }
        }
        throw new InvalidOperationException("The list changed while it was read");
    }

    public void Add(long key, T record) => dic_.Add(key, record);

    public void AddOw(long key, T record) => dic_[key] = record;

    public void Replace(Dictionary<long, T> overwrite)
    {
        dic_.Clear();
        foreach (var (key, record) in overwrite)
        {
            AddOw(key, record);
        }
    }

    public virtual void Remove(long key) => dic_.Remove(key);

    public void Clear() => dic_.Clear();

    public virtual void Delete() => dic_.Clear();
}

/// <summary>A list that the server's records of one kind fill, one by one or many at once.</summary>
public abstract class HoldDataListBase<T, TRecord> : HoldDataListBase<T>
    where T : HoldDataBase
    where TRecord : class
{
    public abstract void SetData(TRecord? res);

    public void SetData(TRecord[]? res)
    {
        foreach (var record in res ?? [])
        {
            SetData(record);
        }
    }
}
