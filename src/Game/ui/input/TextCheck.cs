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

/// <summary>What an entered text must pass before the game takes it. The server asks the same of whatever others will read.</summary>
public static class TextCheck
{
    private const string SIGNS = "–—〜‖−•♡♥♠♣♦☀☁☂☃♫♬";

    /// <summary>The letters that all Japanese fonts share; what is none of them takes no byte.</summary>
    private static readonly Encoding JAPANESE = CodePagesEncodingProvider.Instance.GetEncoding(932, new EncoderReplacementFallback(""), DecoderFallback.ReplacementFallback)!;

    /// <summary>
    /// The same text without what nobody sees: copied ones are full of letters that join, fill or turn others. Any space becomes a plain one, and accents
    /// become one with their letters.
    /// </summary>
    public static string Clean(string text)
    {
        var clean = new StringBuilder(text.Length);
        foreach (var letter in text.EnumerateRunes())
        {
            if (Rune.IsWhiteSpace(letter) && letter.Value is not ('\n' or '\u3000'))
            {
                clean.Append(' ');
            }
            else if (letter.Value == '\n' || !IsHidden(letter))
            {
                clean.Append(letter);
            }
        }
        text = clean.ToString();
        return text.Any(static letter => char.GetUnicodeCategory(letter) == UnicodeCategory.NonSpacingMark) ? text.Normalize() : text;
    }

    /// <summary>Every letter shows as itself wherever the game runs: those of Japan and Europe do, with their signs. Others would be boxes.</summary>
    public static bool IsReadable(string text) => text.All(static letter => SIGNS.Contains(letter) || letter is >= '\u00A1' and <= '\u017F'
        || (JAPANESE.GetByteCount([letter]) > 0 && char.GetUnicodeCategory(letter) is not (UnicodeCategory.PrivateUse or UnicodeCategory.Control)));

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

    private static bool IsHidden(Rune letter) => Rune.GetUnicodeCategory(letter) is UnicodeCategory.Control or UnicodeCategory.Format
        || letter.Value is 0x34F or 0x115F or 0x1160 or 0x2800 or 0x3164 or 0xFFA0          // joins or fills
            or (>= 0xFE00 and <= 0xFE0F) or (>= 0xE0000 and <= 0xE0FFF);                    // chooses between shapes of the letter before it

    private static bool IsAllowed(char c, TextType type)
        => (type.HasFlag(TextType.Hiragana) && IsHiragana(c))
        || (type.HasFlag(TextType.Katakana) && IsKatakana(c))
        || (type.HasFlag(TextType.Alphabet) && IsLetter(c))
        || (type.HasFlag(TextType.Digit) && IsDigit(c))
        || (type.HasFlag(TextType.Kanji) && IsKanji(c))
        || (type.HasFlag(TextType.Symbol) && IsSymbol(c));
}
