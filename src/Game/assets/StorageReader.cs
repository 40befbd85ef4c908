namespace Qxam;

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
