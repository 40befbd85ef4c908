using System.Text.Json;

public static class JsonHelper
{
    private static readonly JsonSerializerOptions options_ = new() { IncludeFields = true };

    /// <summary>A list of records; a single record counts as a list of one.</summary>
    public static T[] FromJsonList<T>(string json)
        => json.AsSpan().TrimStart().StartsWith("[")
            ? JsonSerializer.Deserialize<T[]>(json, options_)!
            : [JsonSerializer.Deserialize<T>(json, options_)!];
}
