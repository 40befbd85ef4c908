/// <summary>A row that two of its fields name together.</summary>
public interface IMasterPair : IMasterItem
{
    (int, int) Pair { get; }
}

/// <summary>A table looked up by a pair, such as a card and its star rank.</summary>
public abstract class MasterPairs<T> : MasterBase<T> where T : class, IMasterPair
{
    private Dictionary<(int, int), T> pairs_ = [];

    protected override void Create(T[] rows)
    {
        Keep(rows);
        pairs_ = new Dictionary<(int, int), T>(Count);
        foreach (var row in Values)
        {
            if (!pairs_.TryAdd(row.Pair, row))
            {
                throw new InvalidDataException($"{GetType().Name} has two rows {row.Pair}");
            }
        }
    }

    protected T? Find(int first, int second) => pairs_.GetValueOrDefault((first, second));
}
