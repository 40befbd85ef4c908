using System.Text.Json;

namespace Engine;

/// <summary>
/// What a node tree is made from, again and again. The file is a JSON object whose "maker" names the code that fills the new node; all
/// else in it is for that maker.
/// </summary>
public sealed class Template
{
    private static readonly Dictionary<string, Maker> makers_ = new()
    {
        ["particles"] = new Maker(static (node, data) => node.Add(new ParticleSystem((ParticleData)data)), ParticleData.Read),
    };

    private readonly string maker_;
    private readonly object data_;

    private readonly record struct Maker(Action<Node, object> Fill, Func<JsonElement, object>? Prepare);

    private Template(string name, string maker, object data) => (Name, maker_, data_) = (name, maker, data);

    public Template(string name, string maker, JsonElement data)
        : this(name, maker, (object)data) { }

    public string Name { get; }

    /// <summary>Names the code that fills nodes; a later one of the same name takes its place.</summary>
    public static void Register(string maker, Action<Node, JsonElement> fill) => Add(maker, new Maker((node, data) => fill(node, (JsonElement)data), null));

    /// <summary>The same for data that is read once, on the worker that loads the file, and then shared by all instances.</summary>
    public static void Register(string maker, Action<Node, object> fill, Func<JsonElement, object> prepare) => Add(maker, new Maker(fill, prepare));

    /// <summary>Fit for a worker thread.</summary>
    public static Template Parse(ReadOnlyMemory<byte> json)
    {
        using var document = JsonDocument.Parse(json);
        var data = document.RootElement;
        var maker = data.GetProperty("maker").GetString()!;
        return new Template(data.GetProperty("name").GetString()!, maker, Find(maker)?.Prepare is { } prepare ? prepare(data) : data.Clone());
    }

    /// <summary>A new node at the top level of the active scene, or below a parent.</summary>
    public Node Instantiate(Node? parent = null)
    {
        var maker = Find(maker_) ?? throw new InvalidOperationException($"The template {Name} wants the maker \"{maker_}\", which nobody registered");
        var node = new Node(Name, parent);
        maker.Fill(node, data_);
        return node;
    }

    private static void Add(string name, Maker maker)
    {
        lock (makers_)
        {
            makers_[name] = maker;
        }
    }

    private static Maker? Find(string name)
    {
        lock (makers_)
        {
            return makers_.TryGetValue(name, out var maker) ? maker : null;
        }
    }
}
