/// <summary>How often today's battles have shown a card's special move.</summary>
public sealed class SpecialCountData
{
    public int Id;      // card
    public int Count;
}

/// <summary>Lets battles skip a special move after its first showing of the day. Lies in the local save.</summary>
public static class SpecialCountDataList
{
    private static Dictionary<int, SpecialCountData> dic_ = [];

    public static void Load(List<SpecialCountData> data)
    {
        dic_ = [];
        foreach (var element in data)
        {
            dic_.TryAdd(element.Id, element);
        }
    }

    public static List<SpecialCountData> Save() => [.. dic_.Values];

    public static void Clear() => dic_.Clear();

    public static int GetSpecialViewCount(int card_id) => dic_.TryGetValue(card_id, out var data) ? data.Count : 0;

    public static void AddSpecialViewCount(int card_id, int count)
    {
        if (!dic_.TryGetValue(card_id, out var data))
        {
            dic_.Add(card_id, data = new SpecialCountData { Id = card_id });
        }
        data.Count += count;
    }
}
