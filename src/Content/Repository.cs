namespace Content;

/// <summary>Where the descriptions lie and the content goes: everything is found from the folder that holds the solution.</summary>
public static class Repository
{
    public static readonly string Root = Find();

    public static string Source(string path) => Path.Combine(Root, "src", "Content", path);

    public static string Cache => Path.Combine(Root, ".cache", "content");

    private static string Find()
    {
        for (var folder = AppContext.BaseDirectory; folder != null; folder = Path.GetDirectoryName(folder))
        {
            if (File.Exists(Path.Combine(folder, "Game.slnx")))
            {
                return folder;
            }
        }
        throw new DirectoryNotFoundException($"No folder above {AppContext.BaseDirectory} holds Game.slnx");
    }
}
