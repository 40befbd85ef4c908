namespace Engine;

/// <summary>Scenes by name, the one that is active, and the step of everything in them.</summary>
public static class Scenes
{
    private static readonly Dictionary<string, Action> factories_ = [];
    private static readonly Queue<string> loads_ = [];
    private static readonly List<Component> components_ = [];
    private static readonly Queue<Node> dying_ = [];

    /// <summary>The scene of nodes that survive scene changes.</summary>
    public static Scene Persistent { get; private set; } = new("");

    public static Scene Active { get; private set; } = new("");

    /// <summary>Raised after the new scene's nodes exist and the old one's are marked for destruction.</summary>
    public static event Action<Scene, Scene>? ActiveSceneChanged;

    /// <summary>Names a scene; <paramref name="build"/> makes its nodes, which land in the new scene.</summary>
    public static void Register(string name, Action build) => factories_[name] = build;

    public static bool Exists(string name) => factories_.ContainsKey(name);

    /// <summary>The scene replaces the active one at the start of the next frame.</summary>
    public static void LoadAsync(string name)
    {
        if (!Exists(name))
        {
            throw new ArgumentException($"There is no scene \"{name}\"");
        }
        loads_.Enqueue(name);
    }

    internal static void Register(Component component) => components_.Add(component);

    internal static void DestroyLater(Node node) => dying_.Enqueue(node);

    internal static void Step()
    {
        if (loads_.TryDequeue(out var name))
        {
            Activate(name);
        }
        var count = components_.Count;      // what a step adds first runs in the next frame
        for (var i = 0; i < count; i++)
        {
            Mistakes.Contain(components_[i], static component => component.Step());
        }
    }

    internal static void FinishFrame()
    {
        if (dying_.Count == 0)
        {
            return;
        }
        while (dying_.TryDequeue(out var node))     // hooks may destroy more
        {
            node.Dismantle();
        }
        components_.RemoveAll(static component => !component.Alive);
    }

    internal static void Reset()
    {
        loads_.Clear();
        DestroyRoots(Active);
        DestroyRoots(Persistent);
        FinishFrame();
        ActiveSceneChanged = null;
        factories_.Clear();
        Active = new Scene("");
        Persistent = new Scene("");
    }

    private static void Activate(string name)
    {
        var old = Active;
        Active = new Scene(name);
        Mistakes.Contain(factories_[name], static build => build(), once: true);
        DestroyRoots(old);
        ActiveSceneChanged?.Invoke(old, Active);
    }

    private static void DestroyRoots(Scene scene)
    {
        for (var i = 0; i < scene.Roots.Count; i++)
        {
            scene.Roots[i].Destroy();
        }
    }
}
