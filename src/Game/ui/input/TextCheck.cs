using System.Globalization;
using System.Text;

namespace QxUtil;

/// <summary>Kinds of characters that an entry allows; none allows all.</summary>
[Flags]
public enum TextType
{
    None = 0,
    Hiragana = 1,
    Katakana = 2,
    Alphabet = 4,
    Digit = 8,
    Kanji = 16,
    Symbol = 32,
}

/// <summary>What an entered text must pass before the game takes it.</summary>
public static class TextCheck
{
    /// <summary>False for characters that take two code units, such as most emoji.</summary>
    public static bool SurrogateCheck(string text) => !text.Any(char.IsSurrogate);

    public static bool TextTypeCheck(string text, TextType type) => type == TextType.None || text.All(character => IsAllowed(character, type));

    /// <summary>Ids and passwords are the same however they were typed: in the wide letters of an input method, or pasted with the space beside them.</summary>
    public static string Plain(string text, TextType type)
        => type != TextType.None && (type & ~(TextType.Alphabet | TextType.Digit)) == 0 ? text.Trim().Normalize(NormalizationForm.FormKC) : text;

    /// <summary>"#" starts markup in shown texts.</summary>
    public static string ReplaceSymbol(string text) => text.Replace('#', '＃');

    public static bool IsHiragana(char c) => c is >= '\u3041' and <= '\u309F' or '\u30A0' or '\u30FC';

    public static bool IsKatakana(char c) => c is >= '\u30A0' and <= '\u30FF' or >= '\u31F0' and <= '\u31FF' or >= '\u3099' and <= '\u309C';

    public static bool IsLetter(char c) => char.IsAsciiLetter(c) || c is >= '\uFF21' and <= '\uFF3A' or >= '\uFF41' and <= '\uFF5A';

    public static bool IsDigit(char c) => char.IsAsciiDigit(c) || c is >= '\uFF10' and <= '\uFF19';

    public static bool IsKanji(char c) => c is >= '\u4E00' and <= '\u9FCF' or >= '\uF900' and <= '\uFAFF' or >= '\u3400' and <= '\u4DBF';

    public static bool IsSymbol(char c) => char.GetUnicodeCategory(c)
        is UnicodeCategory.MathSymbol or UnicodeCategory.CurrencySymbol or UnicodeCategory.ModifierSymbol or UnicodeCategory.OtherSymbol;

    private static bool IsAllowed(char c, TextType type)
        => (type.HasFlag(TextType.Hiragana) && IsHiragana(c))
        || (type.HasFlag(TextType.Katakana) && IsKatakana(c))
        || (type.HasFlag(TextType.Alphabet) && IsLetter(c))
        || (type.HasFlag(TextType.Digit) && IsDigit(c))
        || (type.HasFlag(TextType.Kanji) && IsKanji(c))
        || (type.HasFlag(TextType.Symbol) && IsSymbol(c));
}
