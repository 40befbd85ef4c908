using System.IO.Compression;
using System.Text;
using SkiaSharp;

namespace Engine;

/// <summary>What an asset file holds, and so what it becomes when it is loaded. The values are part of the file format.</summary>
public enum AssetKind : byte
{
    /// <summary>Becomes a byte array.</summary>
    BYTES = 0,

    /// <summary>UTF-8, becomes a string.</summary>
    TEXT = 1,

    /// <summary>PNG, JPEG or WebP, becomes a <see cref="Texture"/>.</summary>
    PICTURE = 2,

    /// <summary>Ogg Vorbis or WAV, becomes an <see cref="AudioClip"/>.</summary>
    SOUND = 3,

    /// <summary>JSON, deflated: the pictures in it are Base64. Becomes a <see cref="Template"/>.</summary>
    TEMPLATE = 4,
}

/// <summary>An asset file, one byte for its kind and then the content on its way to the object it holds: a worker decodes it.</summary>
public sealed class AssetFile
{
    private readonly Job<object> decoding_;
    private Texture? picture_;

    private AssetFile(byte[] file) => decoding_ = Job<object>.Start(() => Decode(file));

    public bool Done => decoding_.Done;

    /// <summary>Why there is no asset; known once done.</summary>
    public Exception? Error => decoding_.Error;

    /// <summary>The object, once done; null when the content was broken. Main thread only: pictures go to the graphics card here.</summary>
    public object? Asset
    {
        get
        {
            if (!Done || decoding_.Result is not SKBitmap bitmap)
            {
                return Done ? decoding_.Result : null;
            }
            if (picture_ == null)
            {
                picture_ = Texture.FromBitmap(bitmap);
                bitmap.Dispose();
            }
            return picture_;
        }
    }

    public static byte[] Pack(AssetKind kind, ReadOnlySpan<byte> content)
    {
        using var file = new MemoryStream();
        file.WriteByte((byte)kind);
        using (Stream body = kind == AssetKind.TEMPLATE ? new DeflateStream(file, CompressionLevel.Optimal, leaveOpen: true) : file)
        {
            body.Write(content);
        }
        return file.ToArray();
    }

    public static AssetFile LoadAsync(byte[] file) => new(file);

    private static object Decode(byte[] file)
    {
        var content = file.AsMemory(1);
        switch ((AssetKind)file[0])
        {
            case AssetKind.BYTES:
                return content.ToArray();
            case AssetKind.TEXT:
                return Encoding.UTF8.GetString(content.Span);
            case AssetKind.PICTURE:
                using (var data = SKData.CreateCopy(content.Span))
                {
                    return SKBitmap.Decode(data) ?? throw new InvalidDataException("Not a picture that can be decoded");
                }
            case AssetKind.SOUND:
                return AudioClip.Decode(content);
            case AssetKind.TEMPLATE:
                using (var json = new MemoryStream())
                using (var body = new DeflateStream(new MemoryStream(file, 1, file.Length - 1), CompressionMode.Decompress))
                {
                    body.CopyTo(json);
                    return Template.Parse(json.GetBuffer().AsMemory(0, (int)json.Length));
                }
            default:
                throw new InvalidDataException($"An asset file of the unknown kind {file[0]}");
        }
    }
}
