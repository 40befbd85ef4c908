namespace Engine;

/// <summary>The top-level nodes that live and die together.</summary>
public sealed class Scene(string name)
{
    private readonly List<Node> roots_ = [];

    public string Name { get; } = name;

    public IReadOnlyList<Node> Roots => roots_;

    internal void Add(Node node) => roots_.Add(node);

    internal void Remove(Node node) => roots_.Remove(node);
}
