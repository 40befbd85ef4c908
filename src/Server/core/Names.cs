using System.Globalization;
using System.Text.RegularExpressions;

namespace Server;

/// <summary>Tests texts that other players will read.</summary>
public static partial class Names
{
    public static bool IsEmpty(string? text) => string.IsNullOrWhiteSpace(text);

    // Format characters show nothing, or turn the direction of what stands around them.
    private static bool IsPrintable(char letter) => !char.IsControl(letter) && char.GetUnicodeCategory(letter) != UnicodeCategory.Format;

    /// <summary>Short enough, printable, and no reserved word. An empty text is fit.</summary>
    public static bool IsFit(string? text, int length_max)
        => IsReadable(text, length_max) && !Reserved().IsMatch(text ?? "");

    /// <summary>Short enough and printable: what somebody says under their own name.</summary>
    public static bool IsReadable(string? text, int length_max)
        => text == null || (new StringInfo(text).LengthInTextElements <= length_max && text.Length <= length_max * 4 && text.All(IsPrintable));

    /// <summary>Nobody may pose as the people who run the game; badminton and an official match (公式戦) are nobody. A capital begins a word, too.</summary>
    [GeneratedRegex("運営|公式(?!戦)|(?:(?<![a-z])|(?-i:(?<=[a-z])(?=[A-Z])))(officials?|admin(s|istrators?)?|moderators?)(?:(?![a-z])|(?-i:(?<=[a-z])(?=[A-Z])))", RegexOptions.IgnoreCase | RegexOptions.CultureInvariant)]
    private static partial Regex Reserved();
}
