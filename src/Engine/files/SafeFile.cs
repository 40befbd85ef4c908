namespace Engine;

/// <summary>
/// Files that hold what nobody can give back: each has an older good copy beside it, and a damaged one is put aside and never overwritten.
/// </summary>
public static class SafeFile
{
    private const string COPY = ".copy";
    private const string BROKEN = ".broken";

    /// <summary>The file is there, if need be from its copy.</summary>
    public static bool Exists(string file)
    {
        if (!File.Exists(file) && File.Exists(file + COPY))
        {
            File.Move(file + COPY, file);       // the program was killed inside Replace, or somebody deleted too much
        }
        return File.Exists(file);
    }

    /// <summary>What was written beside the file takes its place; what stood there becomes the copy. A power cut leaves one or the other whole.</summary>
    public static void Replace(string file, string written)
    {
        ToDisk(written);
        if (File.Exists(file))
        {
            File.Move(file, file + COPY, overwrite: true);
        }
        File.Move(written, file);
    }

    /// <summary>For a file that changes in place: what was written beside it becomes its copy.</summary>
    public static void ReplaceCopy(string file, string written)
    {
        ToDisk(written);
        File.Move(written, file + COPY, overwrite: true);
    }

    /// <summary>Where the copy is; null when there is none.</summary>
    public static string? CopyOf(string file) => File.Exists(file + COPY) ? file + COPY : null;

    /// <summary>Nothing of what the file once held stays in the copy.</summary>
    public static void DeleteCopy(string file) => File.Delete(file + COPY);

    /// <summary>Puts a damaged file aside and its copy in its place; whoever reads it next may find that damaged, too. Returns what to tell.</summary>
    /// <param name="more">Endings of files that belong to it.</param>
    public static Trouble PutAside(string file, params ReadOnlySpan<string> more)
    {
        var aside = file + BROKEN;
        for (var i = 2; File.Exists(aside); i++)
        {
            aside = file + BROKEN + i;
        }
        File.Move(file, aside);
        foreach (var ending in more)
        {
            if (File.Exists(file + ending))
            {
                File.Move(file + ending, aside + ending, overwrite: true);
            }
        }
        return new Trouble(Exists(file) ? TroubleKind.RESTORED : TroubleKind.RENEWED, aside);
    }

    /// <summary>Otherwise a power cut could keep the new name and lose the bytes.</summary>
    private static void ToDisk(string file)
    {
        using var stream = new FileStream(file, FileMode.Open, FileAccess.ReadWrite);
        stream.Flush(flushToDisk: true);
    }
}
