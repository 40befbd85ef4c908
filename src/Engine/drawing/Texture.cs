using System.Collections.Concurrent;
using Silk.NET.OpenGL;
using SkiaSharp;

namespace Engine;

public enum TextureFormat
{
    /// <summary>Four bytes a pixel: red, green, blue, alpha.</summary>
    RGBA32,

    /// <summary>Four bytes a pixel: alpha, red, green, blue.</summary>
    ARGB32,

    /// <summary>One byte a pixel, read as white with that alpha.</summary>
    ALPHA8,

    DXT1,
    DXT5,
}

/// <summary>
/// A picture on the graphics card. The first row of its data is the bottom one (v = 0). Pictures are shared by many who don't know of
/// each other, so one that nothing refers to any more is freed by <see cref="ReleaseUnused"/> after a garbage collection.
/// </summary>
public sealed class Texture
{
    private static readonly ConcurrentQueue<uint> unused_ = [];
    private static int count_;

    private bool repeat_;

    public unsafe Texture(int width, int height, TextureFormat format, ReadOnlySpan<byte> data = default)
    {
        if (width <= 0 || height <= 0 || (!data.IsEmpty && data.Length < ByteCount(width, height, format)))
        {
            GC.SuppressFinalize(this);
            throw new ArgumentException($"A {width} x {height} texture in {format} from {data.Length} bytes");
        }
        Width = width;
        Height = height;
        Format = format;
        Handle = Graphics.Gl.GenTexture();
        count_++;
        Bind();
        fixed (byte* bytes = data)
        {
            if (format is TextureFormat.DXT1 or TextureFormat.DXT5)
            {
                var compressed = format == TextureFormat.DXT1 ? InternalFormat.CompressedRgbaS3TCDxt1Ext : InternalFormat.CompressedRgbaS3TCDxt5Ext;
                Graphics.Gl.CompressedTexImage2D(TextureTarget.Texture2D, 0, compressed, (uint)width, (uint)height, 0,
                    (uint)ByteCount(width, height, format), bytes);
            }
            else
            {
                var (inner, outer, type) = Layout(format);
                Graphics.Gl.PixelStore(PixelStoreParameter.UnpackAlignment, 1);
                Graphics.Gl.TexImage2D(TextureTarget.Texture2D, 0, inner, (uint)width, (uint)height, 0, outer, type, bytes);
            }
        }
        if (format == TextureFormat.ALPHA8)
        {
            ReadOnlySpan<int> swizzle = [(int)GLEnum.One, (int)GLEnum.One, (int)GLEnum.One, (int)GLEnum.Red];
            Graphics.Gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureSwizzleRgba, swizzle);
        }
        Graphics.Gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMaxLevel, 0);
        Graphics.Gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMinFilter, (int)TextureMinFilter.Linear);
        Graphics.Gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMagFilter, (int)TextureMagFilter.Linear);
        ApplyWrap();
    }

    ~Texture() => unused_.Enqueue(Handle);

    /// <summary>One white pixel: what untextured drawing samples.</summary>
    public static Texture White { get; internal set; } = null!;

    /// <summary>How many pictures the graphics card holds.</summary>
    public static int Count => count_;

    public int Width { get; }

    public int Height { get; }

    public TextureFormat Format { get; }

    /// <summary>Coordinates past the edge repeat the picture instead of its edge pixels.</summary>
    public bool Repeat
    {
        get => repeat_;
        set
        {
            repeat_ = value;
            Bind();
            ApplyWrap();
        }
    }

    internal uint Handle { get; }

    /// <summary>Decodes a PNG, JPEG or WebP picture.</summary>
    public static Texture FromImage(ReadOnlySpan<byte> file)
    {
        using var data = SKData.CreateCopy(file);
        using var decoded = SKBitmap.Decode(data) ?? throw new InvalidDataException("Not a picture that can be decoded");
        return FromBitmap(decoded);
    }

    public static Texture FromBitmap(SKBitmap bitmap)
    {
        using var flipped = new SKBitmap(new SKImageInfo(bitmap.Width, bitmap.Height, SKColorType.Rgba8888, SKAlphaType.Unpremul));
        using var pixels = bitmap.Info.ColorType == SKColorType.Rgba8888 && bitmap.Info.AlphaType != SKAlphaType.Premul ? null : Convert(bitmap);
        var source = (pixels ?? bitmap).GetPixelSpan();
        var target = flipped.GetPixelSpan();
        var row = bitmap.Width * 4;
        for (var y = 0; y < bitmap.Height; y++)
        {
            source.Slice(y * row, row).CopyTo(target.Slice((bitmap.Height - 1 - y) * row, row));
        }
        return new Texture(bitmap.Width, bitmap.Height, TextureFormat.RGBA32, target);
    }

    /// <summary>Replaces a part of the picture; rows from the bottom up.</summary>
    public unsafe void Update(int x, int y, int width, int height, ReadOnlySpan<byte> data)
    {
        if (x < 0 || y < 0 || width <= 0 || height <= 0 || x + width > Width || y + height > Height || data.Length < ByteCount(width, height, Format))
        {
            throw new ArgumentException($"{width} x {height} pixels at {x}, {y} of a {Width} x {Height} texture from {data.Length} bytes");
        }
        Graphics.Flush();
        Bind();
        var (_, outer, type) = Layout(Format);
        Graphics.Gl.PixelStore(PixelStoreParameter.UnpackAlignment, 1);
        fixed (byte* bytes = data)
        {
            Graphics.Gl.TexSubImage2D(TextureTarget.Texture2D, 0, x, y, (uint)width, (uint)height, outer, type, bytes);
        }
    }

    /// <summary>Frees the pictures that the garbage collector found unreachable. Main thread only.</summary>
    public static void ReleaseUnused()
    {
        while (unused_.TryDequeue(out var handle))
        {
            if (handle != 0)
            {
                Graphics.Gl.DeleteTexture(handle);
                count_--;
            }
        }
    }

    public static long ByteCount(int width, int height, TextureFormat format) => format switch
    {
        TextureFormat.ALPHA8 => (long)width * height,
        TextureFormat.DXT1 => (width + 3L) / 4 * ((height + 3L) / 4) * 8,
        TextureFormat.DXT5 => (width + 3L) / 4 * ((height + 3L) / 4) * 16,
        _ => (long)width * height * 4,
    };

    internal void Bind()
    {
        Graphics.Gl.ActiveTexture(TextureUnit.Texture0);
        Graphics.Gl.BindTexture(TextureTarget.Texture2D, Handle);
    }

    private static SKBitmap Convert(SKBitmap bitmap)
    {
        var converted = new SKBitmap(new SKImageInfo(bitmap.Width, bitmap.Height, SKColorType.Rgba8888, SKAlphaType.Unpremul));
        using var pixels = bitmap.PeekPixels();
        pixels.ReadPixels(converted.Info, converted.GetPixels(), converted.RowBytes);
        return converted;
    }

    private static (InternalFormat, PixelFormat, PixelType) Layout(TextureFormat format) => format switch
    {
        TextureFormat.ALPHA8 => (InternalFormat.R8, PixelFormat.Red, PixelType.UnsignedByte),
        TextureFormat.ARGB32 => (InternalFormat.Rgba8, PixelFormat.Bgra, PixelType.UnsignedInt8888),      // bytes A, R, G, B
        _ => (InternalFormat.Rgba8, PixelFormat.Rgba, PixelType.UnsignedByte),
    };

    private void ApplyWrap()
    {
        var mode = (int)(repeat_ ? TextureWrapMode.Repeat : TextureWrapMode.ClampToEdge);
        Graphics.Gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapS, mode);
        Graphics.Gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapT, mode);
    }
}
