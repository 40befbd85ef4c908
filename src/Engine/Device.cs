using System.Globalization;
using System.Security.Cryptography;
using System.Text;

namespace Engine;

/// <summary>Facts about the machine that the program runs on.</summary>
public static class Device
{
    private static string? id_;

    /// <summary>The language of the system, whatever the program shows.</summary>
    public static CultureInfo Language { get; } = CultureInfo.InstalledUICulture;

    public static string Model { get; } = $"{Environment.OSVersion.Platform} {Environment.OSVersion.Version}";

    /// <summary>The same on every run, and of no use to recognise the machine outside this program.</summary>
    public static string Id => id_ ??= Hash(MachineName());

    private static string MachineName()
    {
        const string LINUX_ID = "/etc/machine-id";
        return File.Exists(LINUX_ID) ? File.ReadAllText(LINUX_ID) : Environment.MachineName + Environment.UserName;
    }

    private static string Hash(string name)
        => Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(AppDomain.CurrentDomain.FriendlyName + name)))[..32];
}
