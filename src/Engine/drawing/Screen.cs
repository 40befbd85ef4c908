using Silk.NET.OpenGL;
using SkiaSharp;

namespace Engine;

/// <summary>What the player sees: the window's inside in pixels, or a picture of its own where there is no window.</summary>
public static class Screen
{
    private static readonly List<Action<Texture>> captures_ = [];

    public static int Width { get; internal set; }

    public static int Height { get; internal set; }

    internal static RenderTarget? Target { get; set; }

    /// <summary>Somebody waits for a picture of the next frame.</summary>
    internal static bool IsAwaited => captures_.Count > 0;

    /// <summary>Hands over a picture of this frame when it is complete.</summary>
    public static void Capture(Action<Texture> done) => captures_.Add(done);

    /// <summary>The last frame that was drawn.</summary>
    public static unsafe SKBitmap Read()
    {
        RenderTarget.Select(null);
        var rows = new byte[Width * Height * 4];
        Graphics.Gl.PixelStore(PixelStoreParameter.PackAlignment, 1);
        fixed (byte* data = rows)
        {
            Graphics.Gl.ReadPixels(0, 0, (uint)Width, (uint)Height, PixelFormat.Rgba, PixelType.UnsignedByte, data);
        }
        var bitmap = new SKBitmap(new SKImageInfo(Width, Height, SKColorType.Rgba8888, SKAlphaType.Opaque));
        var pixels = bitmap.GetPixelSpan();
        for (var y = 0; y < Height; y++)
        {
            rows.AsSpan((Height - 1 - y) * Width * 4, Width * 4).CopyTo(pixels[(y * Width * 4)..]);
        }
        return bitmap;
    }

    /// <summary>Copies what is drawn so far into a picture of the screen's size.</summary>
    public static void CopyTo(Texture texture)
    {
        Graphics.Flush();
        texture.Bind();
        Graphics.Gl.CopyTexSubImage2D(TextureTarget.Texture2D, 0, 0, 0, 0, 0, (uint)Width, (uint)Height);
    }

    internal static void Reset() => captures_.Clear();

    internal static void FinishFrame()
    {
        if (!IsAwaited)
        {
            return;
        }
        RenderTarget.Select(null);
        var texture = new Texture(Width, Height, TextureFormat.RGBA32);
        CopyTo(texture);
        var captures = captures_.ToArray();
        captures_.Clear();
        foreach (var capture in captures)
        {
            capture(texture);
        }
    }
}
