namespace Loader;

/// <summary>Pools of instances of the store's templates: one pool for an id in a scene, deleted with the scene.</summary>
public static class Prefab
{
    private static readonly Dictionary<Id.Prefab, Qx.Prefab> list_ = [];

    public static Qx.Prefab LoadAsync(Id.Prefab id)
    {
        if (list_.TryGetValue(id, out var cached))
        {
            return cached;
        }
        var prefab = Qx.Prefab.Create();
        list_[id] = prefab;
        var source = Qxam.Loader.LoadAsync(id);
        System.Add(source, [], prefab, template =>
        {
            prefab.SetPrefab(template);
            source.Release();
        });
        return prefab;
    }

    public static Qx.Prefab LoadAsync(string name) => LoadAsync((Id.Prefab)Qxam.Loader.GetPrefabId(name));

    public static void Clear()
    {
        foreach (var prefab in list_.Values)
        {
            prefab.Delete();
        }
        list_.Clear();
    }

    public static void Clear(Id.Prefab id)
    {
        if (list_.Remove(id, out var prefab))
        {
            prefab.Delete();
        }
    }

    public static void Clear(string name) => Clear((Id.Prefab)Qxam.Loader.GetPrefabId(name));

    public static void ChangeScene() => Clear();
}
