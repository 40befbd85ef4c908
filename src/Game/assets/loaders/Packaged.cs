namespace Loader;

/// <summary>Atlases that ship with the program; never cached.</summary>
public static class PkgAtlas
{
    public static Qx.Atlas Load(Id.PkgAtlas id) => Qx.Atlas.Create(Qxam.Loader.Load(id));

    public static Qx.Atlas LoadAsync(Id.PkgAtlas id)
    {
        var atlas = Qx.Atlas.Create();
        System.Add(Qxam.Loader.LoadAsync(id), [], atlas.SetDataAsync, () => atlas.Ready || atlas.Error != null);
        return atlas;
    }
}

/// <summary>Templates that ship with the program.</summary>
public static class PkgPrefab
{
    public static Qx.Prefab Load(Id.PkgPrefab id) => Qx.Prefab.Create(Qxam.Loader.Load(id));

    public static Qx.Prefab LoadAsync(Id.PkgPrefab id)
    {
        var prefab = Qx.Prefab.Create();
        System.Add(Qxam.Loader.LoadAsync(id), [], prefab.SetPrefab, () => prefab.Ready);
        return prefab;
    }
}
