namespace Loader;

/// <summary>Animations of the asset store. Every call gives a new player, which belongs to the caller.</summary>
public static class AePlayer
{
    public static Qx.AePlayer LoadAsync(Id.Ae id, Qx.Atlas[] atlas)
    {
        var ae = Qx.AePlayer.Create();
        System.Add(Qxam.Loader.LoadAsync(id), atlas, ae, bytes => ae.SetDataAsync(bytes, atlas));
        return ae;
    }

    public static Qx.AePlayer LoadAsync(Id.Ae id, Qx.Atlas atlas) => LoadAsync(id, [atlas]);

    public static Qx.AePlayer LoadAsync(string name, Qx.Atlas[] atlas) => LoadAsync((Id.Ae)Qxam.Loader.GetAeId(name), atlas);

    public static Qx.AePlayer LoadAsync(string name, Qx.Atlas atlas) => LoadAsync(name, [atlas]);
}
