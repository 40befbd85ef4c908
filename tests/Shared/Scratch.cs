namespace Tests;

/// <summary>Empty folders to work in; all of them go when the program ends.</summary>
public static class Scratch
{
    private static readonly string root_ = Directory.CreateTempSubdirectory("scratch").FullName;
    private static int count_;

    static Scratch() => AppDomain.CurrentDomain.ProcessExit += static (_, _) => Directory.Delete(root_, recursive: true);

    public static string Folder() => Directory.CreateDirectory(Path.Combine(root_, Interlocked.Increment(ref count_).ToString())).FullName;
}
