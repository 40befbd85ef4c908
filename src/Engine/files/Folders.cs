namespace Engine;

/// <summary>Where the program keeps its files; every path ends in "/". Set by the start program and by tests before anything else runs.</summary>
public static class Folders
{
    private static string data_ = Slash(Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), AppDomain.CurrentDomain.FriendlyName));
    private static string cache_ = Slash(Path.Combine(Path.GetTempPath(), AppDomain.CurrentDomain.FriendlyName));
    private static string package_ = Slash(AppContext.BaseDirectory);

    /// <summary>What the program keeps from run to run.</summary>
    public static string Data
    {
        get => data_;
        set => data_ = Slash(value);
    }

    /// <summary>What may be lost at any time.</summary>
    public static string Cache
    {
        get => cache_;
        set => cache_ = Slash(value);
    }

    /// <summary>What ships with the program, read only: see <see cref="Resources"/>.</summary>
    public static string Package
    {
        get => package_;
        set => package_ = Slash(value);
    }

    private static string Slash(string path) => Path.GetFullPath(path).TrimEnd('/') + "/";
}
