using System.Globalization;

namespace Utility;

public static class Number
{
    private static readonly string[] FullPitch = ["０", "１", "２", "３", "４", "５", "６", "７", "８", "９"];

    /// <summary>Splits off the decimal digits, the lowest first, and returns how many there are.</summary>
    public static int Analysis(int number, ref int[] buf)
    {
        var count = 0;
        for (var i = 0; i < buf.Length; i++)
        {
            count += number > 0 ? 1 : 0;
            buf[i] = number > 0 ? number % 10 : 0;
            number /= 10;
        }
        return count;
    }

    /// <summary>Full-width digits, with full-width spaces in front.</summary>
    public static string ToFullPitch(int number, int degit)
    {
        var digits = new int[degit];
        Analysis(number, ref digits);
        var text = "";
        var has_begun = false;
        for (var i = degit - 1; i >= 0; i--)
        {
            has_begun |= digits[i] > 0;
            text += has_begun ? FullPitch[digits[i]] : "\u3000";
        }
        return text;
    }

    /// <summary>0 for what is no number.</summary>
    public static long ToLong(string number)
    {
        try
        {
            return long.Parse(number, NumberStyles.Integer, CultureInfo.InvariantCulture);
        }
        catch (FormatException error)
        {
            Console.Error.WriteLine($"Number.ToLong: string={number} error={error.Message}");
            return 0;
        }
    }

    public static long ToLong(string number, long max) => Math.Min(ToLong(number), max);

    public static long ToLong(string number, long min, long max) => Math.Clamp(ToLong(number), min, max);
}
