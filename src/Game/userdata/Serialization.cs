/// <summary>A list as the local save stores it: an object around the array.</summary>
public sealed class Serialization<T>
{
    public List<T>? target;

    public Serialization()
    {
    }

    public Serialization(List<T> target) => this.target = target;

    public List<T> ToList() => target ?? [];
}

/// <summary>A dictionary as the local save stores it: keys and values side by side.</summary>
public sealed class Serialization<TKey, TValue> where TKey : notnull
{
    public List<TKey>? keys;
    public List<TValue>? values;

    private Dictionary<TKey, TValue> target_ = [];

    public Serialization()
    {
    }

    public Serialization(Dictionary<TKey, TValue> target) => target_ = target;

    public Dictionary<TKey, TValue> ToDictionary() => target_;

    public void OnBeforeSerialize()
    {
        keys = [.. target_.Keys];
        values = [.. target_.Values];
    }

    public void OnAfterDeserialize()
    {
        target_ = [];
        for (var i = 0; i < Math.Min(keys?.Count ?? 0, values?.Count ?? 0); i++)
        {
            target_[keys![i]] = values![i];
        }
    }
}
