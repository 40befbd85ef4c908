using System.Globalization;
using System.Text;

namespace QxUtil;

/// <summary>What texts and numbers are asked all over the game.</summary>
public static partial class ExtensionMethod
{
    private const int COLOUR_DIGITS = 5;        // of "#" + six, the first is read beforehand

    /// <summary>With thousands separators.</summary>
    public static string ToComma(this int num) => num.ToString("#,0", CultureInfo.InvariantCulture);

    /// <summary>Two decimals and a percent sign, of the value itself or of a hundred times it.</summary>
    public static string ToPercent(this float num, bool hundred) =>
        string.Create(CultureInfo.InvariantCulture, $"{(hundred ? num * 100 : num):f2}%");

    public static int LineCount(this string str) => str.AsSpan().Count('\n') + 1;

    /// <summary>Breaks a text anew every so many characters. Colour marks ("#" and six digits, or "#r") take no room.</summary>
    public static string LineFormat(this string str, int n)
    {
        str = str.Replace("\n", "");
        var lines = new StringBuilder(str.Length + str.Length / n);
        var width = 0;
        for (var i = 0; i < str.Length; i++)
        {
            lines.Append(str[i]);
            if (str[i] == '#' && i + 1 < str.Length)
            {
                var mark = Math.Min(str[i + 1] == 'r' ? 1 : 1 + COLOUR_DIGITS, str.Length - i - 1);
                lines.Append(str, i + 1, mark);
                i += mark;
            }
            else if (++width % n == 0 && i + 1 < str.Length)
            {
                lines.Append('\n');
            }
        }
        return lines.ToString();
    }
}
