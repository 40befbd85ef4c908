namespace Engine;

/// <summary>
/// Files that ship with the program, below <see cref="Folders.Package"/>. A path such as "Tex/title" names the file of that name with
/// any ending or none.
/// </summary>
public static class Resources
{
    public static bool Exists(string path) => Find(path) != null;

    /// <summary>The whole file; throws when the package has none of that name.</summary>
    public static byte[] Read(string path) => File.ReadAllBytes(Find(path) ?? throw new FileNotFoundException($"The package {Folders.Package} has no \"{path}\""));

    public static Job<byte[]> ReadAsync(string path) => Job<byte[]>.Start(() => Read(path));

    private static string? Find(string path)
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
