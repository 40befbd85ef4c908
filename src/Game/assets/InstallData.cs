namespace Qxam;

/// <summary>Which items of the list the store holds: one bit each. The install writer and the main thread both change it.</summary>
public sealed class InstallData
{
    private readonly Lock lock_ = new();
    private byte[] bin_ = [];

    public byte[] Bytes => bin_;

    public bool Installed => !bin_.AsSpan().ContainsAnyExcept((byte)0xFF);

    /// <summary>Nothing installed. Spare bits of the last byte are set, so that a full store is all ones.</summary>
    public void Init(ListData list)
    {
        var count = list.ItemList.Length;
        bin_ = new byte[(count + 7) / 8];
        for (var no = count; no < bin_.Length * 8; no++)
        {
            Set(no);
        }
    }

    public bool Read(string path)
    {
        if (Storage.Read(path) is not { } bytes)
        {
            return false;
        }
        bin_ = bytes;
        return true;
    }

    public void Write(string path) => Storage.Write(path, bin_);

    public bool Get(int no) => (bin_[no >> 3] & 1 << (no & 7)) != 0;

    public void Set(int no)
    {
        lock (lock_)
        {
            bin_[no >> 3] |= (byte)(1 << (no & 7));
        }
    }

    public void Reset(int no)
    {
        lock (lock_)
        {
            bin_[no >> 3] &= (byte)~(1 << (no & 7));
        }
    }

    public void Reset() => Array.Clear(bin_);

    public void Release() => bin_ = [];
}
