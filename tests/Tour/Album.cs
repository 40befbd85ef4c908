using System.Security.Cryptography;
using System.Text;
using Tests;

namespace Tour;

/// <summary>The folder of pictures and its index page.</summary>
internal sealed class Album
{
    private readonly string folder_;
    private readonly int width_;
    private readonly int height_;
    private readonly Dictionary<string, string> seen_ = [];
    private readonly List<(string Page, string Name, string File)> pictures_ = [];

    public Album(string folder, int width, int height)
    {
        (folder_, width_, height_) = (folder, width, height);
        Directory.CreateDirectory(folder);
    }

    public required string Content { get; init; }

    public required bool English { get; init; }

    /// <summary>Only the roads count, so the pictures may be too small to tell apart.</summary>
    public bool Checks { get; init; }

    public int Count => pictures_.Count;

    public void Visit(Page page)
    {
        seen_.Clear();      // two pages may well come through the same place
        using var host = TestHost.Open(width_, height_);
        page.Run(new Visit(page, host, this));
    }

    public string GetPath(string file) => Path.Combine(folder_, file);

    /// <summary>Gives the path for a new picture.</summary>
    public string Add(Page page, string name)
    {
        var file = $"{page.Name}-{name}.png";
        pictures_.Add((page.Name, name, file));
        return GetPath(file);
    }

    /// <summary>A picture that shows nothing new on its page was taken before what it is about had come.</summary>
    public void Compare(string path)
    {
        var name = Path.GetFileName(path);
        var look = Convert.ToHexString(SHA256.HashData(File.ReadAllBytes(path)));
        if (!seen_.TryAdd(look, name) && !Checks)
        {
            throw new InvalidOperationException($"{name} shows the same as {seen_[look]}");
        }
    }

    public void WriteIndex()
    {
        var html = new StringBuilder("""
            <!doctype html><meta charset="utf-8"><title>Tour</title>
            <style>body{font:16px sans-serif;margin:2em;background:#f4f1ea}figure{display:inline-block;margin:0 1em 1em 0}img{width:30em;border:1px solid #999}</style>

            """);
        foreach (var page in pictures_.GroupBy(static picture => picture.Page))
        {
            html.AppendLine($"<h2>{System.Net.WebUtility.HtmlEncode(page.Key)}</h2>");
            foreach (var (_, name, file) in page)
            {
                var address = Uri.EscapeDataString(file);
                html.AppendLine($"<figure><a href=\"{address}\"><img src=\"{address}\"></a><figcaption>{System.Net.WebUtility.HtmlEncode(name)}</figcaption></figure>");
            }
        }
        File.WriteAllText(Path.Combine(folder_, "index.html"), html.ToString());
    }
}
