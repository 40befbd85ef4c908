using System.Collections.Immutable;
using System.Runtime.InteropServices;

/// <summary>A row of a master table.</summary>
public interface IMasterItem
{
    int MasterId { get; }
}

/// <summary>A row that asks other tables: those that it was built with.</summary>
public abstract class MasterRow
{
    internal MasterTables Tables
    {
        get => field ?? throw new InvalidOperationException($"{GetType()} is asked outside of its tables");
        set;
    }
}

/// <summary>What is done with every table alike.</summary>
public interface IMasterBase
{
    void Create(MasterTables tables, IMasterItem[] rows);
}

/// <summary>A read-only table of the master data, by id and in the order of the file.</summary>
public abstract class MasterBase<T> : IMasterBase where T : class, IMasterItem
{
    private T[]? rows_;
    private Dictionary<int, T>? dic_;

    protected MasterTables Tables { get; private set; } = null!;     // until they are built nobody holds the table

    public virtual int Count => Values.Length;

    /// <summary>The row; an id that the table lacks throws.</summary>
    public virtual T this[int id] =>
        Dic.TryGetValue(id, out var row) ? row : throw new KeyNotFoundException($"{GetType().Name} has no row {id}");

    /// <summary>The row, null when the table lacks it.</summary>
    public T? Find(int id) => ContainsKey(id) ? this[id] : null;

    public virtual Dictionary<int, T>.KeyCollection Keys => Dic.Keys;

    /// <summary>The rows in the order of the file.</summary>
    public virtual ImmutableArray<T> Values => ImmutableCollectionsMarshal.AsImmutableArray(rows_ ?? throw NotKept);

    private Dictionary<int, T> Dic => dic_ ?? throw NotKept;

    private InvalidOperationException NotKept => new($"{GetType().Name} is read in a way that it doesn't keep");

    public virtual bool ContainsKey(int id) => Dic.ContainsKey(id);

    void IMasterBase.Create(MasterTables tables, IMasterItem[] rows)
    {
        Tables = tables;
        foreach (var row in rows)
        {
            if (row is MasterRow asking)
            {
                asking.Tables = tables;
            }
        }
        Create((T[])rows);
    }

    /// <summary>Takes the rows. Other tables may not be there yet.</summary>
    protected virtual void Create(T[] rows)
    {
        Keep(rows);
        dic_ = new Dictionary<int, T>(Count);
        foreach (var row in Values)
        {
            if (!dic_.TryAdd(row.MasterId, row))
            {
                throw new InvalidDataException($"{GetType().Name} has two rows {row.MasterId}");
            }
        }
    }

    /// <summary>The row at a place of the file's order.</summary>
    public T GetIndex(int index) => Values[index];

    public List<T> SortedValues() => [.. Values.OrderBy(static row => row.MasterId)];

    public List<T> SortedValuesDesc() => [.. Values.OrderByDescending(static row => row.MasterId)];

    /// <summary>Takes the rows without an index by id, for tables that are looked up otherwise.</summary>
    protected void Keep(T[] rows) => rows_ = rows;

    // PERF: the searches take their key beside a static lambda, so that none of them allocates; lists ask them in every frame.

    protected T? First<TKey>(TKey key, Func<T, TKey, bool> match)
    {
        foreach (var row in Values)
        {
            if (match(row, key))
            {
                return row;
            }
        }
        return null;
    }

    protected int CountOf<TKey>(TKey key, Func<T, TKey, bool> match)
    {
        var count = 0;
        foreach (var row in Values)
        {
            count += match(row, key) ? 1 : 0;
        }
        return count;
    }

    protected T[] All<TKey>(TKey key, Func<T, TKey, bool> match) => [.. Values.Where(row => match(row, key))];
}
