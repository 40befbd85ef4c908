using Content.Style;
using Engine;

namespace Play;

/// <summary>The game's own look before it has an atlas: pictures drawn on the spot.</summary>
internal static class Print
{
    public const uint INK = 0x2B2C3CFF;

    public static Texture Draw(string kind, float width, float height, string label = "", string state = "", bool english = false)
    {
        using var bitmap = Kit.Draw(new Look { Kind = kind, W = width, H = height, Label = label, State = state, English = english });
        return Texture.FromBitmap(bitmap);
    }

    /// <summary>What covers one side of a window that is wider or narrower than the game.</summary>
    public static Texture DrawBar(string side)
    {
        using var bitmap = Letterbox.Draw(side);
        return Texture.FromBitmap(bitmap);
    }
}
