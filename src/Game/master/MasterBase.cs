/// <summary>A row of a master table.</summary>
public interface IMasterItem
{
    int MasterId { get; }
}

/// <summary>What the hub does with every table alike.</summary>
public interface IMasterBase
{
    void Create();

    void Destroy();
}

/// <summary>A read-only table of the master data, by id and in the order of the file.</summary>
public abstract class MasterBase<T> : IMasterBase where T : class, IMasterItem
{
    protected Dictionary<int, T>? dic_;
    private T[] order_ = [];        // PERF: walks the rows without an enumerator

    protected abstract T[] Master { get; }

    private Dictionary<int, T> Dic => dic_ ?? throw new InvalidOperationException($"{GetType().Name} is read before it is built");

    public virtual int Count => Dic.Count;

    /// <summary>The row; an id that the table lacks throws.</summary>
    public virtual T this[int id] =>
        Dic.TryGetValue(id, out var row) ? row : throw new KeyNotFoundException($"{GetType().Name} has no row {id}");

    public virtual bool ContainsKey(int id) => Dic.ContainsKey(id);

    public virtual Dictionary<int, T>.KeyCollection Keys => Dic.Keys;

    public virtual Dictionary<int, T>.ValueCollection Values => Dic.Values;

    public virtual void Create()
    {
        dic_ = new Dictionary<int, T>(Master.Length);
        foreach (var row in Master)
        {
            dic_.Add(row.MasterId, row);
        }
        order_ = Master;
    }

    public virtual void Destroy()
    {
        dic_?.Clear();
        dic_ = null;
        order_ = [];
    }

    /// <summary>The row at a place of the file's order.</summary>
    public T GetIndex(int index) => order_[index];

    public List<T> SortedValues() => [.. Dic.Values.OrderBy(row => row.MasterId)];

    public List<T> SortedValuesDesc() => [.. Dic.Values.OrderByDescending(row => row.MasterId)];
}
