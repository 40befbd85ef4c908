using System.Globalization;

namespace Content.Style;

/// <summary>
/// What a picture shows, as words: "primary 300x96 icon=check "決定|OK"". Equal looks of one size are drawn once. The words are those of the
/// files in screens/ and of pictures.txt; docs/style.md lists them.
/// </summary>
public sealed record Look
{
    /// <summary>Which of the kit's drawings; empty for none.</summary>
    public string Kind { get; init; } = "";

    public float W { get; init; }

    public float H { get; init; }

    public string Icon { get; init; } = "";

    /// <summary>Lettering in Japanese and English, parted by '|'; one alone serves both.</summary>
    public string Label { get; init; } = "";

    /// <summary>A colour, sky, rarity or other variant.</summary>
    public string Tone { get; init; } = "";

    /// <summary>"", "on" (pressed), "act" (chosen) or "hold" (greyed).</summary>
    public string State { get; init; } = "";

    /// <summary>Where the sun of a scene stands, right otherwise: "left", "middle" or "none".</summary>
    public string Sun { get; init; } = "";

    public bool English { get; init; }

    public string Text => Label.Length == 0 ? "" : Label.Split('|') is [var ja, var en] ? English ? en : ja : Label;

    public string Key => string.Create(CultureInfo.InvariantCulture, $"{Kind} {W}x{H} {Icon} {Tone} {State}{Sun} {Text}");
}
