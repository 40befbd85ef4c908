using System.Text.Json;

namespace Engine;

/// <summary>
/// What a node tree is made from, again and again. The file is a JSON object whose "maker" names the code that fills the new node; all
/// else in it is for that maker.
/// </summary>
public sealed class Template
{
    private static readonly Dictionary<string, Action<Node, JsonElement>> makers_ = [];

    private readonly string maker_;

    public Template(string name, string maker, JsonElement data)
    {
        Name = name;
        maker_ = maker;
        Data = data;
    }

    public string Name { get; }

    public JsonElement Data { get; }

    /// <summary>Names the code that fills nodes; a later one of the same name takes its place.</summary>
    public static void Register(string maker, Action<Node, JsonElement> fill) => makers_[maker] = fill;

    /// <summary>Fit for a worker thread.</summary>
    public static Template Parse(ReadOnlyMemory<byte> json)
    {
        using var document = JsonDocument.Parse(json);
        var data = document.RootElement.Clone();
        return new Template(data.GetProperty("name").GetString()!, data.GetProperty("maker").GetString()!, data);
    }

    /// <summary>A new node at the top level of the active scene, or below a parent.</summary>
    public Node Instantiate(Node? parent = null)
    {
        if (!makers_.TryGetValue(maker_, out var fill))
        {
            throw new InvalidOperationException($"The template {Name} wants the maker \"{maker_}\", which nobody registered");
        }
        var node = new Node(Name, parent);
        fill(node, Data);
        return node;
    }
}
