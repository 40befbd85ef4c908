namespace Engine;

/// <summary>
/// Files that ship with the program, below <see cref="Folders.Package"/>. A path such as "Tex/title" names the file of that name with
/// any ending or none.
/// </summary>
public static class Resources
{
    public static bool Exists(string path) => Find(path) != null;

    /// <summary>The whole file; throws when the package has none of that name.</summary>
    public static byte[] Read(string path) => File.ReadAllBytes(Find(path) ?? throw Missing(path));

    /// <summary>Reads on a worker; the caller polls <see cref="ResourceRead.Done"/>.</summary>
    public static ResourceRead ReadAsync(string path) => new(path);

    internal static FileNotFoundException Missing(string path) => new($"The package {Folders.Package} has no \"{path}\"");

    internal static string? Find(string path)
    {
        var exact = Folders.Package + path;
        if (File.Exists(exact))
        {
            return exact;
        }
        var folder = Path.GetDirectoryName(exact)!;
        return Directory.Exists(folder) ? Directory.EnumerateFiles(folder, Path.GetFileName(exact) + ".*").Order(StringComparer.Ordinal).FirstOrDefault() : null;
    }
}

/// <summary>One read of a packaged file that is under way.</summary>
public sealed class ResourceRead
{
    private volatile bool done_;

    internal ResourceRead(string path) => ThreadPool.QueueUserWorkItem(_ => Run(path));

    public bool Done => done_;

    /// <summary>The file, once done; null when it could not be read.</summary>
    public byte[]? Data { get; private set; }

    /// <summary>Why it could not be read.</summary>
    public Exception? Error { get; private set; }

    private void Run(string path)
    {
        try
        {
            Data = Resources.Read(path);
        }
        catch (Exception error)     // whatever it was, the one who waits must hear of it
        {
            Error = error;
        }
        finally
        {
            done_ = true;
        }
    }
}
