using System.Buffers.Binary;
using System.IO.Compression;
using System.Text.Json;
using Engine;

/// <summary>The master data as it travels: JSON with one array of rows for each table, packed with gzip and scrambled.</summary>
public static class MasterDataFile
{
    public const string NAME = "MasterData.bin";

    /// <summary>Reads a file, which is overwritten on the way. Throws on anything that is not whole.</summary>
    /// <param name="is_plain">The file is the JSON itself, as it lies beside the program while developing.</param>
    public static MasterData.MasterDatas Read(byte[] file, bool is_plain)
    {
        if (is_plain)
        {
            return Parse(file);
        }
        SecretCode.Revert(file, file);
        using var packed = new GZipStream(new MemoryStream(file), CompressionMode.Decompress);
        using var json = new MemoryStream(file.Length * 8);
        packed.CopyTo(json);
        if (json.Length != BinaryPrimitives.ReadUInt32LittleEndian(file.AsSpan(^4..)))      // the stream itself overlooks a missing end
        {
            throw new InvalidDataException("The master data is cut short");
        }
        return Parse(json.GetBuffer().AsSpan(0, (int)json.Length));
    }

    private static MasterData.MasterDatas Parse(ReadOnlySpan<byte> json) =>
        JsonSerializer.Deserialize<MasterData.MasterDatas>(json, Json.Options) ?? throw new InvalidDataException("The master data is null");
}
