namespace Qxam;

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
