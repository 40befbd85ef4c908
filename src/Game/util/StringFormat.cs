using System.Globalization;

/// <summary>Fills numbered places like {0} and leaves every other brace alone: the wording may contain some.</summary>
public static class StringFormat
{
    /// <summary>A null second or third text leaves its place as it stands.</summary>
    public static string Format(string format, string? text0, string? text1 = null, string? text2 = null)
    {
        var text = format.Replace("{0}", text0);
        text = text1 == null ? text : text.Replace("{1}", text1);
        return text2 == null ? text : text.Replace("{2}", text2);
    }

    public static string Format(string format, string?[] texts)
    {
        for (var i = 0; i < texts.Length; i++)
        {
            format = format.Replace("{" + i.ToString(CultureInfo.InvariantCulture) + "}", texts[i]);
        }
        return format;
    }
}
