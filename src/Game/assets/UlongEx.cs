namespace Qxam;

public static class UlongEx
{
    private const string DIGITS = "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789._";

    /// <summary>Eleven characters that name a version of an item in its address, lowest bits first.</summary>
    public static string GetString(this ulong hash) => string.Create(11, hash, static (text, value) =>
    {
        for (var i = 0; i < text.Length; i++)
        {
            text[i] = DIGITS[(int)(value & 63)];
            value >>= 6;
        }
    });
}
