using Content.Style;
using SkiaSharp;

namespace Content.Layout;

/// <summary>
/// A kind of particles. Times in frames, lengths in units of the screen; <paramref name="Every"/> is the time between two births, 0 for none;
/// <paramref name="Form"/> one of the five pictures that come with the framework.
/// </summary>
public sealed record Recipe(byte Form, float Every, float Life, float Speed, float Fall, float Size, float Growth, SKColor From, SKColor To, byte Fade = 1, bool Glows = false)
{
    private const byte STAR = 0, DISC = 1, SOFT = 2, MIST = 3;

    /// <summary>Paper of two colours that flies off and falls.</summary>
    public static readonly Recipe Sparks = new(STAR, 1.5f, 26, 3.2f, -0.05f, 15, -6, Palette.GoldLight, Palette.Red);

    private static readonly Dictionary<string, Recipe> Recipes = new()
    {
        ["sparks"] = Sparks,
        ["golddust"] = new(STAR, 0.5f, 60, 3, 0.03f, 16, -12, new SKColor(0xFFFFF3C4), Palette.Gold, Glows: true),
        ["embers"] = new(SOFT, 0.6f, 70, 3.5f, -0.05f, 12, -9, new SKColor(0xFFFFB25E), Palette.Red, Glows: true),
        ["ink"] = new(DISC, 0.25f, 34, 17, 0.5f, 15, -11, Palette.IndigoDeep, Palette.IndigoDeep, 0),
        ["smoke"] = new(MIST, 0.8f, 60, 3, -0.02f, 60, 90, Palette.PaperLight, Palette.PaperShade, 2),
        ["snow"] = new(SOFT, 2, 430, 0.7f, 0.013f, 7, 1, SKColors.White, SKColors.White, 4),
        ["petals"] = new(SOFT, 6, 400, 1.4f, 0.015f, 12, -3, new SKColor(0xFFFFE4E2), new SKColor(0xFFF3A0A4), 4),
        ["fireflies"] = new(SOFT, 7, 260, 0.6f, -0.001f, 13, 2, new SKColor(0xFFE8FF9A), new SKColor(0xFF9AD85A), 4, true),
        ["light"] = new(SOFT, 1.2f, 90, 1, -0.01f, 22, 10, Palette.GoldLight, SKColors.White, 4, true),
    };

    /// <summary>How far from the layer's edges they are born is the layer's size.</summary>
    public static Recipe? Find(string name) => Recipes.GetValueOrDefault(name);
}
