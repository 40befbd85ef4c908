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

/// <summary>Reads a file that others may be writing.</summary>
public sealed class StorageReader(string filename) : IDisposable
{
    private readonly FileStream file_ = new(filename, FileMode.Open, FileAccess.Read, FileShare.ReadWrite, 0);

    public uint Length => (uint)file_.Length;

    public void Seek(long offset) => file_.Seek(offset, SeekOrigin.Begin);

    public void Read(byte[] data, int size) => Read(data, 0, size);

    /// <summary>Throws when the file ends before.</summary>
    public void Read(byte[] data, int offset, int size) => file_.ReadExactly(data, offset, size);

    public void Close() => file_.Dispose();

    void IDisposable.Dispose() => Close();
}

/// <summary>Writes into a file that others may be reading.</summary>
public sealed class StorageWriter(string filename, bool newfile) : IDisposable
{
    private readonly FileStream file_
        = new(filename, newfile ? FileMode.Create : FileMode.OpenOrCreate, FileAccess.Write, FileShare.ReadWrite, 0);

    public uint Length
    {
        get => (uint)file_.Length;
        set => file_.SetLength(value);
    }

    public void Write(byte[] data) => Write(data, 0, data.Length);

    public void Write(byte[] data, int offset, int size) => file_.Write(data, offset, size);

    /// <summary>A file that is shorter grows to one byte past the offset.</summary>
    public void Seek(long offset)
    {
        if (file_.Length < offset)
        {
            file_.SetLength(offset + 1);
        }
        file_.Seek(offset, SeekOrigin.Begin);
    }

    public void Close() => file_.Dispose();

    void IDisposable.Dispose() => Close();
}
