namespace Qxam;

/// <summary>
/// Reads items out of the store, one at a time: a worker reads, unscrambles and checks. An item that is missing is installed first, one
/// that turns out damaged is installed again after the player has seen the error.
/// </summary>
public sealed class Reader : IThreadPoolWorkItem
{
    private enum State { NONE, THREAD, INSTALL, ERROR }

    private readonly Lock mut_ = new();     // held by a read: the file is never closed under it
    private StorageReader? reader_ = new(Loader.StoragePath + Setting.DATA_FILE);
    private volatile bool thread_;
    private Item item_;
    private Installer.Request? req_;        // the install whose copy is read instead of the store
    private State state_;

    public bool Loading { get; private set; }

    /// <summary>The plain bytes, once no longer loading.</summary>
    public byte[]? Bytes { get; private set; }

    public void LoadAsync(int grp, int id)
    {
        Loading = true;
        item_ = Loader.GetItems(grp)[id];
        StartLoad();
    }

    public void Update()
    {
        switch (state_)
        {
            case State.INSTALL when !req_!.Loading:
                StartThread();
                break;
            case State.THREAD when !thread_:
                Finish();
                break;
            case State.ERROR when !Loader.Error:
                StartLoad();
                break;
        }
    }

    public void Release()
    {
        lock (mut_)
        {
            reader_?.Close();
            reader_ = null;
            req_ = null;
            Bytes = null;
            Loading = false;
            state_ = State.NONE;
        }
    }

    void IThreadPoolWorkItem.Execute()
    {
        lock (mut_)
        {
            try
            {
                Bytes = reader_ == null ? null : Read(reader_);
            }
            catch (Exception e) when (e is IOException or ObjectDisposedException)
            {
                Bytes = null;       // a store that is cut short: the item is damaged like any other
            }
            finally
            {
                req_ = null;
                thread_ = false;
            }
        }
    }

    private void StartLoad()
    {
        Bytes = null;
        req_ = Installer.InstallAsync(item_.grp, item_.id);
        if (req_ != null)
        {
            state_ = State.INSTALL;
        }
        else
        {
            StartThread();
        }
    }

    private void Finish()
    {
        if (Bytes != null)
        {
            state_ = State.NONE;
            Loading = false;
            return;
        }
        state_ = State.ERROR;
        Installer.Reset(item_.index);
        Loader.SetError($"data error ({item_.name})");
    }

    private void StartThread()
    {
        thread_ = true;
        state_ = State.THREAD;
        ThreadPool.UnsafeQueueUserWorkItem(this, preferLocal: false);
    }

    private byte[]? Read(StorageReader reader)
    {
        var bin = GC.AllocateUninitializedArray<byte>(item_.size);
        var source = req_?.Bytes;
        if (source == null)
        {
            reader.Seek(item_.pos);
            reader.Read(bin, item_.size);
            source = bin;
        }
        return Crypto.Decode(source, bin, item_.hash) == item_.hash ? bin : null;
    }
}
