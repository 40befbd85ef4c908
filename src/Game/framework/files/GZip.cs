using System.IO.Compression;
using System.Text;

namespace QxUtil;

/// <summary>Texts packed with gzip.</summary>
public static class GZip
{
    public static string Decompress(byte[] compressedData)
    {
        using var packed = new GZipStream(new MemoryStream(compressedData, writable: false), CompressionMode.Decompress);
        using var text = new MemoryStream();
        packed.CopyTo(text);
        return Encoding.UTF8.GetString(text.GetBuffer(), 0, (int)text.Length);
    }

    public static byte[] Compress(string rawString)
    {
        using var packed = new MemoryStream();
        using (var gzip = new GZipStream(packed, CompressionMode.Compress))
        {
            gzip.Write(Encoding.UTF8.GetBytes(rawString));
        }
        return packed.ToArray();
    }
}
