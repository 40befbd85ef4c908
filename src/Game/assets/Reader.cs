using Engine;

namespace Qxam;

/// <summary>
/// Reads items out of the store, one at a time: a worker reads, unscrambles and checks. An item that is missing is installed first, one
/// that turns out damaged is installed again after the player has seen the error.
/// </summary>
public sealed class Reader : IThreadPoolWorkItem
{
    private enum State { NONE, THREAD, INSTALL, ERROR }

    private static readonly Lock damage_ = new();       // of several readers that meet it, one looks for more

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
                Bytes = Read(item_, req_?.Bytes);
                if (Bytes == null && reader_ != null)
                {
                    ForgetDamaged();
                }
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
        Loader.SetError($"data error ({item_.name})");
    }

    private void StartThread()
    {
        thread_ = true;
        state_ = State.THREAD;
        ThreadPool.UnsafeQueueUserWorkItem(this, preferLocal: false);
    }

    /// <summary>
    /// Damage seldom comes alone: after this one error all that is damaged counts as missing, and is installed again when somebody asks for it.
    /// </summary>
    private void ForgetDamaged()
    {
        lock (damage_)
        {
            if (Loader.PackageInstall)
            {
                CopyPackage();
                return;
            }
            if (!Installer.Check(item_.index))
            {
                return;
            }
            Installer.Reset(item_.index);
            for (var grp = 0; grp < Loader.GroupCount; grp++)
            {
                foreach (ref readonly var item in Loader.GetItems(grp).AsSpan())
                {
                    if (item.Active && Installer.Check(item.index) && Read(item, null) == null)
                    {
                        Installer.Reset(item.index);
                    }
                }
            }
        }
    }

    /// <summary>Nobody hands out the items of a package one by one.</summary>
    private void CopyPackage()
    {
        if (Read(item_, null) != null)
        {
            return;     // another reader was first
        }
        try
        {
            using var store = new StorageWriter(Loader.StoragePath + Setting.DATA_FILE, newfile: false);
            store.Write(File.ReadAllBytes(new Uri(Loader.ServerPath + Setting.DATA_FILE).LocalPath));
        }
        catch (Exception error) when (Trouble.Is(error))
        {
            Loader.Explain(error);
        }
    }

    /// <param name="item">One that is installed.</param>
    /// <param name="source">Its bytes as downloaded; null for those of the store.</param>
    /// <returns>The plain bytes; null when they are damaged, also by a store that was cut short.</returns>
    private byte[]? Read(in Item item, byte[]? source)
    {
        if (reader_ == null)
        {
            return null;
        }
        try
        {
            var bin = GC.AllocateUninitializedArray<byte>(item.size);
            if (source == null)
            {
                reader_.Seek(item.pos);
                reader_.Read(bin, item.size);
                source = bin;
            }
            return Crypto.Decode(source, bin, item.hash) == item.hash ? bin : null;
        }
        catch (IOException)
        {
            return null;
        }
    }
}
