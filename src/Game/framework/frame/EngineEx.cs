using Engine;

namespace Qx;

/// <summary>Small operations on nodes that may be gone already.</summary>
public static class EngineEx
{
    public static void Delete(Node? node) => node?.Destroy();

    /// <summary>Keeps the place in the world. Null moves to the top level of the scene; a dead parent changes nothing.</summary>
    public static void SetParent(Node? node, Node? parent)
    {
        if (node is { Alive: true } && parent is null or { Alive: true })
        {
            node.SetParent(parent);
        }
    }

    /// <summary>A child or, if none has that name or path, the first node of that name further down.</summary>
    public static Node? FindChild(Node? node, string name) => node == null ? null : node.Find(name) ?? Search(node, name);

    public static T Create<T>() where T : Component, new() => Create<T>(typeof(T).Name);

    public static T Create<T>(string name) where T : Component, new() => new Node(name).Add<T>();

    private static Node? Search(Node node, string name)
    {
        foreach (var child in node.Children)
        {
            if (child.Name == name)
            {
                return child;
            }
            if (Search(child, name) is { } found)
            {
                return found;
            }
        }
        return null;
    }
}
