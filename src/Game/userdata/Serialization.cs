using System.Text.Json;

/// <summary>A list as the local save stores it: an object around the array.</summary>
public sealed class Serialization<T>
{
    public List<T>? target;

    public Serialization()
    {
    }

    public Serialization(List<T> target) => this.target = target;

    /// <summary>Throws <see cref="JsonException"/> for a record that is missing: readers expect none.</summary>
    public List<T> ToList() => target?.Exists(static element => element is null) == true ? throw new JsonException("null among the records") : target ?? [];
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

    /// <summary>Throws <see cref="JsonException"/> for a missing key or value.</summary>
    public void OnAfterDeserialize()
    {
        target_ = [];
        for (var i = 0; i < Math.Min(keys?.Count ?? 0, values?.Count ?? 0); i++)
        {
            if (keys![i] is null || values![i] is null)
            {
                throw new JsonException("null among the keys and values");
            }
            target_[keys[i]] = values[i];
        }
    }
}
