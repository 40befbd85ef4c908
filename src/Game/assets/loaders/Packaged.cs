namespace Loader;

/// <summary>Atlases that ship with the program; never cached.</summary>
public static class PkgAtlas
{
    public static Qx.Atlas Load(Id.PkgAtlas id) => Qx.Atlas.Create(Qxam.Loader.Load(id));

    public static Qx.Atlas LoadAsync(Id.PkgAtlas id)
    {
        var atlas = Qx.Atlas.Create();
        System.Add(Qxam.Loader.LoadAsync(id), [], atlas, atlas.SetDataAsync);
        return atlas;
    }
}

/// <summary>Animations that ship with the program.</summary>
public static class PkgAePlayer
{
    public static Qx.AePlayer Load(Id.PkgAe id, Qx.Atlas[] atlas) => Qx.AePlayer.Create(Qxam.Loader.Load(id), atlas, autoplay: false);

    public static Qx.AePlayer Load(Id.PkgAe id, Qx.Atlas atlas) => Load(id, [atlas]);

    public static Qx.AePlayer LoadAsync(Id.PkgAe id, Qx.Atlas[] atlas)
    {
        var ae = Qx.AePlayer.Create();
        System.Add(Qxam.Loader.LoadAsync(id), atlas, ae, bytes => ae.SetDataAsync(bytes, atlas));
        return ae;
    }

    public static Qx.AePlayer LoadAsync(Id.PkgAe id, Qx.Atlas atlas) => LoadAsync(id, [atlas]);
}

/// <summary>Templates that ship with the program.</summary>
public static class PkgPrefab
{
    public static Qx.Prefab Load(Id.PkgPrefab id) => Qx.Prefab.Create(Qxam.Loader.Load(id));

    public static Qx.Prefab LoadAsync(Id.PkgPrefab id)
    {
        var prefab = Qx.Prefab.Create();
        System.Add(Qxam.Loader.LoadAsync(id), [], prefab, prefab.SetPrefab);
        return prefab;
    }
}
