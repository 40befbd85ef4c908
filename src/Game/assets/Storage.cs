namespace Qxam;

/// <summary>The few file operations of the store, on absolute paths.</summary>
public static class Storage
{
    public static bool Exist(string filename) => File.Exists(filename);

    public static void Delete(string filename)
    {
        if (File.Exists(filename))
        {
            File.Delete(filename);
        }
    }

    /// <summary>The whole file; null when there is none or it cannot be opened.</summary>
    public static byte[]? Read(string filename)
    {
        try
        {
            return File.ReadAllBytes(filename);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            return null;
        }
    }

    /// <summary>Replaces the file; one that cannot be opened stays as it is. A full disk throws.</summary>
    public static void Write(string filename, byte[] data)
    {
        FileStream file;
        try
        {
            file = new FileStream(filename, FileMode.Create, FileAccess.Write, FileShare.None, 0);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            return;
        }
        using (file)
        {
            file.Write(data);
        }
    }

    public static int GetSize(string filename) => (int)new FileInfo(filename).Length;

    public static bool ExistDirectory(string path) => Directory.Exists(path);

    public static void CreateDirectory(string path) => Directory.CreateDirectory(path);

    public static void ClearReadOnlyDirectory(string path) => ClearReadOnly(new DirectoryInfo(path));

    public static void ClearReadOnlyFile(string path) => ClearReadOnly(new FileInfo(path));

    private static void ClearReadOnly(FileSystemInfo entry)
    {
        if ((entry.Attributes & FileAttributes.ReadOnly) != 0)
        {
            entry.Attributes &= ~FileAttributes.ReadOnly;
        }
    }
}
