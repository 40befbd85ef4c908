using Engine;

public static class JsonHelper
{
    /// <summary>A list of records; a single record counts as a list of one.</summary>
    public static T[] FromJsonList<T>(string json)
        => json.AsSpan().TrimStart().StartsWith("[")
            ? Json.FromText<T[]>(json)
            : [Json.FromText<T>(json)];
}
