using System.Globalization;
using System.Text;

namespace Qx;

/// <summary>A text that is built up, taken apart and filled with numbers of fixed width. Main thread only.</summary>
public sealed class StringMaker
{
    private readonly StringBuilder str_;

    public StringMaker() => str_ = new StringBuilder();

    public StringMaker(int capacity) => str_ = new StringBuilder(capacity);

    public StringMaker(string text) => str_ = new StringBuilder(text);

    public StringMaker(string text, int capacity) => str_ = new StringBuilder(text, capacity);

    public int Length
    {
        get => str_.Length;
        set => str_.Length = value;
    }

    public char this[int i]
    {
        get => str_[i];
        set => str_[i] = value;
    }

    public static implicit operator string(StringMaker maker) => maker.ToString();

    public static implicit operator StringBuilder(StringMaker maker) => maker.str_;

    public void Set(string text)
    {
        Clear();
        Add(text);
    }

    public void Add(string text) => str_.Append(text);

    public void Add(char character) => str_.Append(character);

    public void Add(int a, string text) => str_.Insert(a, text);

    public void Clear() => str_.Clear();

    public void Clear(int a) => str_.Length = a;

    /// <summary>Fills %d, %x, %f and %s, with a width (%4d) and zeros (%04d) for whole numbers.</summary>
    public void Format(string s, object?[] args)
    {
        Clear();
        var number = new StringMaker(16);
        var used = 0;
        for (var i = 0; i < s.Length; i++)
        {
            if (s[i] != '%')
            {
                Add(s[i]);
                continue;
            }
            var zero = s[++i] == '0';
            var width = 0;
            for (; char.IsAsciiDigit(s[i]); i++)
            {
                width = width * 10 + s[i] - '0';
            }
            var arg = used < args.Length ? args[used++] : null;
            number.Clear();
            switch (s[i])
            {
                case 'd' when width > 0:
                    number.Change(ToInt(arg), width, zero);
                    break;
                case 'd':
                    number.Change(ToInt(arg));
                    break;
                case 'x' when width > 0:
                    number.ChangeX((uint)ToInt(arg), width, zero);
                    break;
                case 'x':
                    number.ChangeX((uint)ToInt(arg));
                    break;
                case 'f':
                    number.Change((float)ToDouble(arg));
                    break;
                case 's' when arg is string text:
                    Add(text);
                    break;
                case 's' when arg is bool flag:
                    Add(flag ? "true" : "false");
                    break;
            }
            str_.Append(number.str_);
        }
    }

    /// <summary>A sign or a space, then the digits.</summary>
    public void Change(int da) => Set((da < 0 ? "-" : " ") + Digits(da));

    /// <summary>Exactly so many characters; what doesn't fit is lost on the left.</summary>
    public void Change(int da, int digit, bool zero) => SetFixed(Digits(da), digit, zero, da < 0 ? "-" : "", digit, zero);

    public void ChangeX(uint da) => Set($"0x{da:x}");

    public void ChangeX(uint da, int digit, bool zero) => SetFixed($"{da:x}", digit, zero, "0x", digit + 2, mark_first: false);

    /// <summary>A sign or a space, then eight digits, cut off and not rounded.</summary>
    public void Change(float f)
    {
        if (!float.IsFinite(f))
        {
            Set(float.IsNaN(f) ? " NAN      " : f < 0 ? "-INF      " : " INF      ");
            return;
        }
        var value = System.Math.Abs((double)f);
        var whole = value < 10 ? 1 : (int)System.Math.Floor(System.Math.Log10(value)) + 1;
        var decimals = System.Math.Max(8 - whole, 0);
        var unit = System.Math.Pow(10, decimals);
        var text = (System.Math.Truncate(value * unit) / unit).ToString("F" + decimals, CultureInfo.InvariantCulture);
        Set((f < 0 ? "-" : " ") + text + (decimals == 0 ? ".0" : ""));
    }

    /// <summary>The whole number that the text begins with.</summary>
    public int Change()
    {
        var negative = str_[0] == '-';
        var value = 0;
        for (var i = negative ? 1 : 0; i < Length && char.IsAsciiDigit(str_[i]); i++)
        {
            value = value * 10 + str_[i] - '0';
        }
        return negative ? -value : value;
    }

    public uint ChangeX()
    {
        var value = 0u;
        for (var i = Length > 2 && str_[0] == '0' && str_[1] == 'x' ? 2 : 0; i < Length && char.IsAsciiHexDigit(str_[i]); i++)
        {
            value = value << 4 | (uint)Convert.ToInt32(str_[i].ToString(), 16);
        }
        return value;
    }

    public float ChangeF()
    {
        var end = str_[0] == '-' ? 1 : 0;
        for (var point = false; end < Length && (char.IsAsciiDigit(str_[end]) || (str_[end] == '.' && !point)); end++)
        {
            point |= str_[end] == '.';
        }
        return float.TryParse(str_.ToString(0, end), NumberStyles.Float, CultureInfo.InvariantCulture, out var value) ? value : 0;
    }

    public void Change(string a, string b)
    {
        if (a != "")
        {
            str_.Replace(a, b);
        }
    }

    /// <summary>The first word; it stays.</summary>
    public string Word()
    {
        var end = 0;
        while (end < Length && str_[end] > ' ')
        {
            end++;
        }
        return str_.ToString(0, end);
    }

    /// <summary>Removes the first word and the space after it.</summary>
    public void Next()
    {
        var end = Word().Length;
        while (end < Length && str_[end] <= ' ')
        {
            end++;
        }
        str_.Remove(0, end);
    }

    /// <summary>Takes the first line out, with its line feed.</summary>
    public string Line()
    {
        var text = ToString();
        var line = text[..(text.IndexOf('\n') is >= 0 and var end ? end + 1 : text.Length)];
        str_.Remove(0, line.Length);
        return line;
    }

    public bool Equals(StringMaker other) => str_.Equals(other.str_);

    public bool Equals(string other) => str_.Equals(other);

    public override string ToString() => str_.ToString();

    private void SetFixed(string digits, int digit, bool zero, string mark, int width, bool mark_first)
    {
        digits = digits.Length > digit ? digits[^digit..] : digits;
        var text = digits.PadLeft(width, zero ? '0' : ' ').ToCharArray();
        var at = mark_first ? 0 : System.Math.Max(0, width - digits.Length - mark.Length);
        mark.CopyTo(text.AsSpan(at));
        Set(new string(text));
    }

    private static string Digits(int da) => System.Math.Abs((long)da).ToString(CultureInfo.InvariantCulture);

    private static int ToInt(object? arg) => arg switch
    {
        uint value => (int)value,
        _ => (int)ToDouble(arg),
    };

    private static double ToDouble(object? arg) => arg switch
    {
        bool value => value ? 1 : 0,
        sbyte or byte or short or ushort or int or uint or float or double => Convert.ToDouble(arg, CultureInfo.InvariantCulture),
        _ => 0,
    };
}
