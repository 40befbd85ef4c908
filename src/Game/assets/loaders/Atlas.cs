namespace Loader;

/// <summary>Atlases of the asset store. A scene gets one atlas for an id, however often it asks; the cache only lends it.</summary>
public static class Atlas
{
    private static readonly Dictionary<Id.Atlas, Qx.Atlas> list_ = [];

    public static Qx.Atlas LoadAsync(Id.Atlas id) => list_.TryGetValue(id, out var cached) ? cached : Load(id);

    public static Qx.Atlas LoadAsync(string name) => LoadAsync((Id.Atlas)Qxam.Loader.GetAtlasId(name));

    /// <summary>The next one who asks gets a new atlas; the old one stays usable.</summary>
    public static void Clear(Id.Atlas id) => list_.Remove(id);

    public static void Clear(string name) => Clear((Id.Atlas)Qxam.Loader.GetAtlasId(name));

    public static void ChangeScene() => list_.Clear();

    /// <summary>PERF: apart, because what a callback captures is made wherever its method begins. Icons of lists ask for the same atlases again and again.</summary>
    private static Qx.Atlas Load(Id.Atlas id)
    {
        var atlas = Qx.Atlas.Create();
        list_[id] = atlas;
        var source = Qxam.Loader.LoadAsync(id);
        System.Add(source, [], atlas, bytes =>
        {
            atlas.SetDataAsync(bytes);
            source.Release();
        });
        return atlas;
    }
}
