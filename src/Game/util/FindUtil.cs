using Engine;

public static class FindUtil
{
    /// <summary>The node at a name or path of names below <paramref name="obj"/>, nearest parents first, else depth first; null when there is none.</summary>
    public static Node? ChildObject(Node? obj, string name)
    {
        if (obj == null)
        {
            return null;
        }
        if (obj.Find(name) is { } direct)
        {
            return direct;
        }
        foreach (var child in obj.Children)
        {
            if (ChildObject(child, name) is { } found)
            {
                return found;
            }
        }
        return null;
    }

    /// <summary>Moves the node behind its siblings, so that it is drawn above them. (The name is historical.)</summary>
    public static void AsFirstSibling(Node? obj) => obj?.SetAsLastSibling();
}
