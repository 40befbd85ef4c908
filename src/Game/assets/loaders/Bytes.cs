namespace Loader;

/// <summary>Raw data of the asset store.</summary>
public static class Bytes
{
    public static Qx.BinaryReader LoadAsync(Id.Bytes id)
    {
        var reader = new Qx.BinaryReader();
        System.Add(Qxam.Loader.LoadAsync(id), [], reader, reader.SetData);
        return reader;
    }

    public static Qx.BinaryReader LoadAsync(string name) => LoadAsync((Id.Bytes)Qxam.Loader.GetBytesId(name));
}
