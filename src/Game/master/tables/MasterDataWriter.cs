using System.IO.Compression;
using System.Text.Json;
using Engine;

/// <summary>Writes the file that <see cref="MasterDataFile"/> reads.</summary>
public static class MasterDataWriter
{
    public static byte[] Write(MasterData.MasterDatas datas)
    {
        using var packed = new MemoryStream();
        using (var gzip = new GZipStream(packed, CompressionLevel.SmallestSize))
        {
            gzip.Write(WritePlain(datas));
        }
        var file = packed.ToArray();
        SecretCode.Convert(file);
        return file;
    }

    /// <summary>The JSON itself.</summary>
    public static byte[] WritePlain(MasterData.MasterDatas datas) => JsonSerializer.SerializeToUtf8Bytes(datas, Json.Options);
}
