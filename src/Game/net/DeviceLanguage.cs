using System.Globalization;
using Engine;

namespace Network;

/// <summary>The numbers by which the server knows the languages of devices.</summary>
public static class DeviceLanguage
{
    private const int CHINESE_SIMPLIFIED = 40;
    private const int CHINESE_TRADITIONAL = 41;
    private const int UNKNOWN = 42;

    private static readonly string[] codes_ =
    [
        "af", "ar", "eu", "be", "bg", "ca", "zh", "cs", "da", "nl", "en", "et", "fo", "fi", "fr", "de", "el", "he", "hu", "is", "id",
        "it", "ja", "ko", "lv", "lt", "nb", "pl", "pt", "ro", "ru", "sh", "sk", "sl", "es", "sv", "th", "tr", "uk", "vi",
    ];

    public static int Now => Number(Device.Language);

    public static int Number(CultureInfo language)
    {
        if (language.Name.StartsWith("zh-", StringComparison.Ordinal))
        {
            return language.Name.Contains("Hant") || language.Name is "zh-TW" or "zh-HK" or "zh-MO" ? CHINESE_TRADITIONAL : CHINESE_SIMPLIFIED;
        }
        var code = language.TwoLetterISOLanguageName switch
        {
            "no" or "nn" => "nb",
            "sr" or "hr" or "bs" => "sh",
            var other => other,
        };
        var number = Array.IndexOf(codes_, code);
        return number < 0 ? UNKNOWN : number;
    }
}
