using Qx;

namespace Content.Style;

/// <summary>
/// Surfaces that bear nothing themselves are drawn once, in one size, and cut into nine parts: the corners stay, the middle is stretched.
/// So a window of any size costs an atlas no room.
/// </summary>
public static partial class Kit
{
    private sealed record Surface(float W, float H, float Left, float Bottom, float Right, float Top);

    private static readonly Dictionary<string, Surface> Surfaces = new()
    {
        ["window"] = new(820, 560, 200, 170, 130, 150),
        ["panel"] = new(480, 320, 48, 48, 48, 48),
        ["sheet"] = new(240, 100, 28, 28, 28, 24),
        ["dark"] = new(160, 160, 24, 24, 24, 24),
        ["well"] = new(160, 120, 24, 24, 24, 24),
        ["field"] = new(160, 72, 24, 16, 24, 16),
        ["album"] = new(240, 200, 24, 164, 190, 20),
        ["bare"] = new(240, 100, 28, 28, 28, 24),
        ["tray"] = new(160, 160, 30, 34, 30, 30),
        ["plate"] = new(480, 48, 150, 4, 150, 4),
    };

    /// <summary>The picture that serves for this one: for surfaces one of a fixed size.</summary>
    public static Look Serving(Look look) => SurfaceOf(look) is { } surface ? look with { W = surface.W, H = surface.H } : look;

    /// <summary>How broad the edges are that keep their size; null for what is stretched as a whole.</summary>
    public static AtlasEdges? EdgesOf(Look look) => SurfaceOf(look) is { } surface ? new AtlasEdges(surface.Left, surface.Bottom, surface.Right, surface.Top) : null;

    private static Surface? SurfaceOf(Look look)
    {
        if (look.Icon.Length > 0 || look.Text.Length > 0)
        {
            return null;
        }
        // a stroke of the brush is as high as it is: only its length is free
        var surface = look.Kind == "band" ? new Surface(MathF.Ceiling(look.H * 5), look.H, look.H, look.H / 2, look.H * 1.5f, look.H / 2) : Surfaces.GetValueOrDefault(look.Kind);
        return surface != null && look.W >= surface.Left + surface.Right && look.H >= surface.Bottom + surface.Top ? surface : null;
    }
}
