using System.Text;
using System.Text.RegularExpressions;
using QxUtil;

namespace Server;

/// <summary>Tests texts that other players will read.</summary>
public static partial class Names
{
    public static bool IsEmpty(string? text) => string.IsNullOrWhiteSpace(text);

    /// <summary>Short enough, readable, and no reserved word, in wide letters neither. An empty text is fit.</summary>
    public static bool IsFit(string? text, int length_max) => IsReadable(text, length_max) && !Reserved().IsMatch(Plain(text));

    /// <summary>Short enough, and as the game's own entry would have left it: what somebody says under their own name.</summary>
    public static bool IsReadable(string? text, int length_max)
        => text == null || (text.Length <= length_max && TextCheck.IsReadable(text) && text == TextCheck.ReplaceSymbol(TextCheck.Clean(text)));

    /// <summary>Nobody could tell them apart when somebody speaks of them.</summary>
    public static bool AreAlike(string? text, string? other) => string.Equals(Plain(text), Plain(other), StringComparison.OrdinalIgnoreCase);

    private static string Plain(string? text) => (text ?? "").Normalize(NormalizationForm.FormKC);

    /// <summary>Nobody may pose as the people who run the game; badminton and an official match (公式戦) are nobody. A capital begins a word, too.</summary>
    [GeneratedRegex("運営|公式(?!戦)|(?:(?<![a-z])|(?-i:(?<=[a-z])(?=[A-Z])))(officials?|admin(s|istrators?)?|moderators?)(?:(?![a-z])|(?-i:(?<=[a-z])(?=[A-Z])))", RegexOptions.IgnoreCase | RegexOptions.CultureInvariant)]
    private static partial Regex Reserved();
}
