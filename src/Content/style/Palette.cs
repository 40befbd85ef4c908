/*
 * Keeps the fixed colours that drawings share, finds them by name and derives new ones by mixing
 * and fading. Palette.Find answers null for a name it doesn't know, so callers must provide for
 * that, while Sky.Find always gives a sky. The skies take some of their colours from Palette, so a
 * change there reaches them too.
 */
using SkiaSharp;

namespace Content.Style;

/// <summary>The colours of the whole game. Paper and ink carry everything; gold marks what is precious; one accent a screen says "here".</summary>
public static class Palette
{
    /// <summary>
    /// The values run alpha, red, green, blue; the leading FF makes each colour opaque.
    /// </summary>
    public static readonly SKColor Paper = new(0xFFF8F1E1);
    public static readonly SKColor PaperLight = new(0xFFFFFBF0);
    public static readonly SKColor PaperShade = new(0xFFEADFC8);
    public static readonly SKColor PaperEdge = new(0xFFCDBB97);
    public static readonly SKColor Ink = new(0xFF2B2C3C);
    public static readonly SKColor InkSoft = new(0xFF5F5D6B);
    public static readonly SKColor InkFaint = new(0xFF9A958F);
    public static readonly SKColor Gold = new(0xFFC79A3E);
    public static readonly SKColor GoldLight = new(0xFFF3DC9A);
    public static readonly SKColor GoldDeep = new(0xFF8C6421);
    public static readonly SKColor Red = new(0xFFD5452F);
    public static readonly SKColor RedDeep = new(0xFFB03020);
    public static readonly SKColor Indigo = new(0xFF394372);
    public static readonly SKColor IndigoDeep = new(0xFF262C52);
    public static readonly SKColor Amber = new(0xFFE59A35);
    public static readonly SKColor Violet = new(0xFF6B4A86);
    public static readonly SKColor Silver = new(0xFFC6D0E2);
    public static readonly SKColor Green = new(0xFF5F8F5A);
    public static readonly SKColor Water = new(0xFF4C86A8);

    /// <summary>Names that descriptions of screens use.</summary>
    public static SKColor? Find(string name) => name switch
    {
        "ink" => Ink,
        "soft" => InkSoft,
        "faint" => InkFaint,
        "paper" => PaperLight,
        "white" => SKColors.White,
        "gold" => Gold,
        "lightgold" => GoldLight,
        "red" => Red,
        "indigo" => Indigo,
        "amber" => Amber,
        "violet" => Violet,
        "silver" => Silver,
        "green" => Green,
        "water" => Water,
        "black" => SKColors.Black,
        _ => name.Length == 7 && name[0] == '#' && SKColor.TryParse(name, out var color) ? color : null,
    };

    /// <summary>
    /// Moves every channel, alpha included, along a straight line: part 0 gives the first colour, 1
    /// the second. The casts drop fractions, so 0 to 255 at 0.5 gives 127. Keep part within 0 to 1,
    /// or a channel can leave the range of a byte.
    /// </summary>
    public static SKColor Mix(SKColor from, SKColor to, float part)
        => new((byte)(from.Red + (to.Red - from.Red) * part), (byte)(from.Green + (to.Green - from.Green) * part),
            (byte)(from.Blue + (to.Blue - from.Blue) * part), (byte)(from.Alpha + (to.Alpha - from.Alpha) * part));

    /// <summary>
    /// Scales the alpha the colour already has instead of setting it, so fading by 0.5 twice takes
    /// 255 to 127 and then to 63. Expects alpha from 0 to 1.
    /// </summary>
    public static SKColor Fade(this SKColor color, float alpha) => color.WithAlpha((byte)(color.Alpha * alpha));
}

/// <summary>The three skies: each tints what belongs to it.</summary>
public sealed record Sky(string Name, SKColor Accent, SKColor Deep, SKColor Light, SKColor Top, SKColor Horizon)
{
    public static readonly Sky Day = new("day", Palette.Red, Palette.RedDeep, new(0xFFFFE9C9), new(0xFF8FC4D8), new(0xFFFFF3DA));
    public static readonly Sky Twilight = new("twilight", Palette.Amber, Palette.Violet, new(0xFFFFD9A0), new(0xFF4D3A78), new(0xFFFFB45E));
    public static readonly Sky Night = new("night", Palette.Silver, Palette.IndigoDeep, new(0xFFE8EEFA), new(0xFF131A3D), new(0xFF5D6FA8));

    /// <summary>
    /// The match is exact and in lower case; every other name, the empty one included, gives Day.
    /// </summary>
    public static Sky Find(string name) => name switch { "twilight" => Twilight, "night" => Night, _ => Day };
}
