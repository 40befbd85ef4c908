/*
 * Derives four companion colours from one base: Of measures it in HSL, then multiplies its
 * channels through Times for the darker ones and blends through Mix for light and line. The
 * ready-made tones bypass Of, so changes to its factors don't reach them.
 */
using SkiaSharp;

namespace Content.Figures;

/// <summary>One colour as an illustrator mixes it: shadows lean to violet, lines are dark and coloured, never black.</summary>
public readonly record struct Tone(SKColor Base, SKColor Shade, SKColor Deep, SKColor Light, SKColor Line)
{
    public static Tone Of(SKColor c)
    {
        Times(c, 1, 1, 1).ToHsl(out var h, out var s, out var l);
        // Greyish or very light colours get milder factors, and blue falls least: white's shade
        // becomes 209, 204, 229.
        var pale = s < 18 || l > 88;
        // The light turns hue towards yellow or red and closes 42% of the gap to full lightness
        // (50 becomes 71), before a quarter of cream warms it.
        return new(c,
            pale ? Times(c, .82f, .80f, .90f) : Times(c, .79f, .69f, .80f),
            pale ? Times(c, .66f, .64f, .79f) : Times(c, .58f, .47f, .64f),
            Mix(SKColor.FromHsl(h + (h is > 60 and < 240 ? -6 : 4), Math.Min(100, s * 1.1f), l + (100 - l) * .42f), new SKColor(255, 246, 224), .25f),
            Mix(Times(c, .40f, .27f, .38f), new SKColor(58, 26, 44), .45f));
    }

    /// <summary>
    /// Throws if the text is no colour that SKColor can parse.
    /// </summary>
    public static Tone Of(string hex) => Of(SKColor.Parse(hex));

    /// <summary>
    /// Arguments run base, shade, deep, light, line, each as alpha, red, green, blue.
    /// </summary>
    public static readonly Tone Gold = new(new(0xFFE3B04B), new(0xFFB87A2E), new(0xFF8C5424), new(0xFFFFF0B8), new(0xFF6B3A1E));
    public static readonly Tone Steel = new(new(0xFFD3DCE6), new(0xFF98A6BE), new(0xFF6C7A98), new(0xFFFFFFFF), new(0xFF3C4260));
    public static readonly Tone Wood = new(new(0xFFA8704A), new(0xFF7E4C38), new(0xFF5C3430), new(0xFFD3A274), new(0xFF40222A));
    public static readonly Tone Paper = new(new(0xFFFBF3E0), new(0xFFDCCBBE), new(0xFFB9A29E), new(0xFFFFFFFF), new(0xFF6A4444));
    public static readonly Tone Dark = new(new(0xFF3E3650), new(0xFF2A2440), new(0xFF1C1830), new(0xFF6E6488), new(0xFF17122A));

    /// <summary>
    /// Keeps alpha; the cap stops factors above 1 from wrapping round in the byte.
    /// </summary>
    public static SKColor Times(SKColor c, float r, float g, float b) =>
        new((byte)Math.Min(255, c.Red * r), (byte)Math.Min(255, c.Green * g), (byte)Math.Min(255, c.Blue * b), c.Alpha);

    /// <summary>
    /// Blends alpha too and drops fractions; t belongs within 0 (all a) to 1 (all b), as nothing
    /// clamps it.
    /// </summary>
    public static SKColor Mix(SKColor a, SKColor b, float t) => new(
        (byte)(a.Red + (b.Red - a.Red) * t), (byte)(a.Green + (b.Green - a.Green) * t),
        (byte)(a.Blue + (b.Blue - a.Blue) * t), (byte)(a.Alpha + (b.Alpha - a.Alpha) * t));
}
