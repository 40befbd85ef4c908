using System.Collections.Concurrent;
using System.Xml.Linq;

namespace Server;

/// <summary>The texts of the in-game pages, in two languages.</summary>
public static class PageFiles
{
    private static readonly ConcurrentDictionary<(bool, string), XElement> files_ = [];

    public static XElement Of(bool english, string name) => files_.GetOrAdd((english, name), static key =>
    {
        var (english, name) = key;
        var resource = $"pages/{(english ? "en" : "ja")}/{name}.html";
        using var stream = typeof(PageFiles).Assembly.GetManifestResourceStream(resource) ?? throw new FileNotFoundException($"There is no page {resource}");
        return XElement.Load(stream);
    });
}
