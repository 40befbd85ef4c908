using Content.Style;
using SkiaSharp;

namespace Content.Layout;

/// <summary>
/// The pictures of each atlas: those that code asks for, at their fixed numbers, and whatever the screens that use the atlas show besides.
/// </summary>
public sealed class AtlasPlan
{
    private const float ROOM = 10_000_000;      // pixels that surely find a place
    private const string SIGNS = "0123456789.-";

    private readonly SortedDictionary<string, Look> more_ = new(StringComparer.Ordinal);
    private readonly SortedSet<string> digits_ = new(StringComparer.Ordinal);

    public required string Name { get; init; }

    public int Package { get; init; } = -1;

    public int Download { get; init; } = -1;

    /// <summary>Described in pictures.txt, ascending numbers.</summary>
    public List<Layer> Named { get; } = [];

    /// <summary>Takes up a look and returns its name in the atlas.</summary>
    public string Add(Look look)
    {
        look = Kit.Serving(look);
        var name = $"{look.Kind}.{Hash(look.Key):x8}";
        lock (more_)
        {
            more_[name] = look;
        }
        return name;
    }

    public void Add(string name, Look look)
    {
        look = Kit.Serving(look);
        lock (more_)
        {
            more_[name] = look;
        }
    }

    public string AddDigits(string tone)
    {
        lock (more_)
        {
            digits_.Add(tone);
        }
        return $"digit.{tone}.0";
    }

    /// <summary>All pictures in the order of their numbers: gaps are filled, so that no number stands for nothing.</summary>
    public List<(string Name, Look Look)> Pictures()
    {
        lock (more_)
        {
            return List();
        }
    }

    private List<(string Name, Look Look)> List()
    {
        var pictures = new List<(string Name, Look Look)>();
        var names = Named.Select(picture => picture.Name).ToHashSet();
        var more = new Queue<(string, Look)>(more_.Where(pair => !names.Contains(pair.Key)).Select(pair => (pair.Key, pair.Value)));
        foreach (var picture in Named)
        {
            while (pictures.Count < picture.Number)
            {
                pictures.Add(more.Count > 0 ? more.Dequeue() : ($"spare.{pictures.Count}", new Look()));
            }
            pictures.Add((picture.Name, picture.Look with { W = picture.W, H = picture.H }));
        }
        pictures.AddRange(more);
        foreach (var tone in digits_)
        {
            for (var i = 0; i < SIGNS.Length; i++)
            {
                pictures.Add(($"digit.{tone}.{i}", new Look { Kind = "digit", Tone = tone, Label = SIGNS[i].ToString(), W = 56, H = 72 }));
            }
        }
        return pictures;
    }

    /// <summary>How many pixels a unit of its large pictures gets: they are smooth, so an atlas with many of them gives them fewer.</summary>
    public float Sharpness()
    {
        var pictures = Pictures();
        var large = pictures.Where(picture => IsLarge(picture.Look)).Sum(picture => picture.Look.W * picture.Look.H);
        var room = ROOM - pictures.Where(picture => !IsLarge(picture.Look)).Sum(picture => picture.Look.W * picture.Look.H);
        return Math.Clamp(MathF.Sqrt(room / MathF.Max(1, large)), 0.4f, 1);
    }

    /// <summary>Draws them all; the screens that use the atlas must have been made before.</summary>
    public byte[] Write(bool english)
    {
        var pictures = Pictures();
        var names = Named.Select(static picture => picture.Name).ToHashSet();       // code puts them in, in their own size
        var fine = Sharpness();
        var writer = new Qx.AtlasWriter();
        foreach (var (name, look) in pictures)
        {
            using var picture = look.Kind.Length > 0 ? Kit.Draw(look with { English = english }, IsLarge(look) ? fine : 1) : new SKBitmap(4, 4);
            writer.Add(name, picture, look.W > 0 ? look.W / picture.Width : 1, names.Contains(name) ? null : Kit.EdgesOf(look));
        }
        if (pictures.Count == 0)
        {
            using var empty = new SKBitmap(4, 4);
            writer.Add("Empty", empty);
        }
        return writer.Write();
    }

    private static bool IsLarge(Look look) => look.W * look.H > 200_000;

    private static uint Hash(string text)
    {
        var hash = 2166136261u;
        foreach (var letter in text)
        {
            hash = (hash ^ letter) * 16777619;
        }
        return hash;
    }
}
