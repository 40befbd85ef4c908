using System.Diagnostics.CodeAnalysis;
using System.Text;

namespace QxUtil;

public static partial class ExtensionMethod
{
    public static string ToFraction(this (int A, int B) pair) => $"{pair.A}/{pair.B}";

    public static string ToFraction(this (string A, string B) pair) => $"{pair.A}/{pair.B}";

    /// <summary>A quantity, or the largest one that is shown and a "+".</summary>
    public static string ToDispQty(this int num, bool comma)
    {
        var max = MasterData.Constants[Id.CONSTANTS.ITEM_DISP_MAX];
        var shown = Math.Min(num, max);
        return (comma ? shown.ToComma() : shown.ToString()) + (num > max ? "+" : "");
    }

    /// <summary>Cuts a name that is longer than <paramref name="length"/> and puts <paramref name="add"/> in place of the rest.</summary>
    public static string NameOmitted(this string name, int length, string add) => name.Length > length ? name[..Math.Max(0, length - 1)] + add : name;

    /// <summary>Breaks lines every so many characters, not counting the small kana over "#p漢字#sかんじ#r".</summary>
    public static string LineFormat2(this string str, int n)
    {
        var lines = new StringBuilder(str.Length + str.Length / n);
        var count = 0;
        var mark = '\0';
        for (var i = 0; i < str.Length; i++)
        {
            var character = str[i];
            lines.Append(character);
            if (character == '#')
            {
                mark = '#';
            }
            else if (mark == '#')
            {
                mark = character;
            }
            else if (mark != 's' && ++count == n && i + 1 < str.Length)
            {
                lines.Append('\n');
                count = 0;
            }
        }
        return lines.ToString();
    }

    public static bool IsNullOrEmpty([NotNullWhen(false)] this string? text) => string.IsNullOrEmpty(text);

    public static int ToInt(this bool b) => b ? 1 : 0;

    public static bool ToBool(this int i) => i == 1;

    public static bool Even(this int i) => (i & 1) == 0;

    public static bool Odd(this int i) => (i & 1) != 0;

    public static void AddOw<K, V>(this Dictionary<K, V> dictionary, K key, V value) where K : notnull => dictionary[key] = value;

    /// <summary>Removes every pair that meets the condition.</summary>
    public static void Remove<K, V>(this Dictionary<K, V> dictionary, Func<K, V, bool> condition) where K : notnull
    {
        foreach (var (key, value) in dictionary)
        {
            if (condition(key, value))
            {
                dictionary.Remove(key);     // allowed while walking
            }
        }
    }
}
