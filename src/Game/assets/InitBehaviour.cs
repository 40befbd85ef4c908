namespace Qxam;

/// <summary>
/// Start-up of the asset manager, one step a frame: compares the local list with the server's, takes over a new one without losing
/// what is installed, and builds the tables by which items are found.
/// </summary>
internal sealed class InitBehaviour
{
    private enum State
    {
        HASH_START,
        HASH_READ,
        PACKAGE_INSTALL,
        LIST_START,
        LIST_READ,
        LIST_CREATE,
        LIST_WAIT,
        ITEM_START,
        ITEM_WAIT,
        ERROR,          // repeats the failed download
        HASH_ERROR,     // starts over
        STOP,
    }

    private const string NEW = ".new";

    private readonly string server_path_ = Loader.ServerPath;
    private readonly string storage_path_ = Loader.StoragePath;

    private State state_ = State.HASH_START;
    private State state_return_;
    private string url_ = "";
    private WebReader? www_;

    private volatile bool thread_;
    private string? thread_error_;

    private bool read_i_;                   // the local store is whole
    private ulong hash_i_;
    private ListData? list_i_;
    private InstallData inst_i_ = new();

    private ulong hash_w_;
    private byte[] hash_byte_ = [];
    private byte[] list_byte_ = [];
    private ListData? list_w_;
    private InstallData inst_w_ = new();

    private Item[][] tables_ = [];
    private Dictionary<string, int>[] names_ = [];
    private string[] server_paths_ = [];

    public bool Done { get; private set; }

    public void Update()
    {
        switch (state_)
        {
            case State.HASH_START:
                Start(Setting.HASH_FILE);
                Queue(LoadListThread);
                state_ = State.HASH_READ;
                break;
            case State.HASH_READ:
                if (!thread_ && Read() is { } hash)
                {
                    hash_byte_ = hash;
                    Compare();
                }
                break;
            case State.PACKAGE_INSTALL when !thread_:
                GoOn(State.HASH_START);
                break;
            case State.LIST_START:
                Start(Setting.LIST_FILE);
                state_ = State.LIST_READ;
                break;
            case State.LIST_READ:
                if (Read() is { } list)
                {
                    list_byte_ = list;
                    state_ = State.LIST_CREATE;
                }
                break;
            case State.LIST_CREATE:
                Queue(CreateListThread);
                state_ = State.LIST_WAIT;
                break;
            case State.LIST_WAIT when !thread_:
                GoOn(State.ITEM_START);
                break;
            case State.ITEM_START:
                Queue(StartItemThread);
                state_ = State.ITEM_WAIT;
                break;
            case State.ITEM_WAIT when !thread_:
                GoOn(State.STOP);
                Publish();
                break;
            case State.ERROR when !Loader.Error:
                www_ = new WebReader(url_);
                state_ = state_return_;
                break;
            case State.HASH_ERROR when !Loader.Error:
                state_ = State.HASH_START;
                break;
        }
    }

    /// <summary>Drops a running download; a work item that still runs ends by itself.</summary>
    public void Close() => www_?.Close();

    private void Start(string file)
    {
        url_ = server_path_ + file;
        www_ = new WebReader(url_);
    }

    /// <summary>The finished download's body; null while it runs or after it failed.</summary>
    private byte[]? Read()
    {
        if (www_ is not { Done: true } reader)
        {
            return null;
        }
        reader.Close();
        www_ = null;
        if (reader.Error == null)
        {
            return reader.Bytes;
        }
        state_return_ = state_;
        state_ = State.ERROR;
        Loader.SetError(reader.Error);
        return null;
    }

    private void Queue(Action work)
    {
        thread_ = true;
        thread_error_ = null;
        ThreadPool.QueueUserWorkItem(_ =>
        {
            try
            {
                work();
            }
            catch (Exception e)         // a full disk for one: the player hears of it and start-up begins anew
            {
                thread_error_ = Loader.Explain(e);
            }
            finally
            {
                thread_ = false;
            }
        });
    }

    private void GoOn(State next) => Fail(thread_error_, next);

    private void Fail(string? error, State next = State.HASH_ERROR)
    {
        if (error == null)
        {
            state_ = next;
            return;
        }
        state_ = State.HASH_ERROR;
        Loader.SetError(error);
    }

    private void Compare()
    {
        if (thread_error_ != null || ListData.ReadHash(hash_byte_) is not { } hash)
        {
            Fail(thread_error_ ?? "hash error");
            return;
        }
        hash_w_ = hash;
        if (read_i_ && hash_w_ == hash_i_)
        {
            list_w_ = list_i_;
            inst_w_ = inst_i_;
            state_ = State.ITEM_START;
        }
        else if (Loader.PackageInstall)
        {
            Queue(CopyPackageThread);
            state_ = State.PACKAGE_INSTALL;
        }
        else
        {
            state_ = State.LIST_START;
        }
    }

    /// <summary>Reads the local store; whatever is wrong with it only leads to a new download of the list.</summary>
    private void LoadListThread()
    {
        read_i_ = false;
        list_i_ = null;
        inst_i_ = new InstallData();
        Storage.CreateDirectory(storage_path_);
        FinishCommit();
        if (ListData.ReadHash(Storage.Read(storage_path_ + Setting.HASH_FILE)) is not { } hash
            || Storage.Read(storage_path_ + Setting.LIST_FILE) is not { } list)
        {
            return;
        }
        hash_i_ = hash;
        list_i_ = new ListData(list, list, hash);
        if (list_i_.Error != null)
        {
            return;
        }
        read_i_ = Storage.Exist(storage_path_ + Setting.DATA_FILE) && inst_i_.Read(storage_path_ + Setting.INST_FILE)
            && inst_i_.Bytes.Length == (list_i_.ItemList.Length + 7) / 8;
        if (!read_i_)
        {
            inst_i_.Init(list_i_);
            return;
        }
        var length = new FileInfo(storage_path_ + Setting.DATA_FILE).Length;
        foreach (ref readonly var item in list_i_.ItemList.AsSpan())
        {
            if (item.pos + item.size > length)
            {
                inst_i_.Reset(item.index);      // the data file was cut short
            }
        }
        read_i_ = !Loader.PackageInstall || inst_i_.Installed;      // a package comes whole or not at all
    }

    /// <summary>The hash goes first and comes last: a copy that was cut off counts as none.</summary>
    private void CopyPackageThread()
    {
        var package = new Uri(server_path_).LocalPath;
        var list = File.ReadAllBytes(package + Setting.LIST_FILE);
        var parsed = new ListData(list, new byte[list.Length], hash_w_);
        var installed = new InstallData();
        if (parsed.Error != null || new FileInfo(package + Setting.DATA_FILE).Length < parsed.DataLength
            || !installed.Read(package + Setting.INST_FILE) || installed.Bytes.Length != (parsed.ItemList.Length + 7) / 8 || !installed.Installed)
        {
            throw new InvalidDataException(parsed.Error ?? "package error");
        }
        Storage.Delete(storage_path_ + Setting.HASH_FILE);
        foreach (var file in (ReadOnlySpan<string>)[Setting.LIST_FILE, Setting.DATA_FILE, Setting.INST_FILE])
        {
            File.Copy(package + file, storage_path_ + file, overwrite: true);
        }
        File.WriteAllBytes(storage_path_ + Setting.HASH_FILE, hash_byte_);
    }

    private void CreateListThread()
    {
        var list = new ListData(list_byte_, new byte[list_byte_.Length], hash_w_);
        if (list.Error != null)
        {
            throw new InvalidDataException(list.Error);
        }
        list_w_ = list;
        inst_w_ = new InstallData();
        inst_w_.Init(list);
        if (list_i_ != null)
        {
            Merge(list_i_.ItemList, list.ItemList);
        }
        Commit();
        var data = new StorageWriter(storage_path_ + Setting.DATA_FILE, newfile: false);
        data.Length = list.DataLength;
        data.Close();
    }

    /// <summary>Both lists ascend by position. What lies at the same place with the same hash stays installed; names play no part.</summary>
    private void Merge(Item[] old_items, Item[] new_items)
    {
        var i = 0;
        foreach (ref readonly var old in old_items.AsSpan())
        {
            while (i < new_items.Length && new_items[i].pos < old.pos)
            {
                i++;
            }
            if (i == new_items.Length)
            {
                break;
            }
            if (new_items[i].pos == old.pos)
            {
                if (new_items[i].hash == old.hash && inst_i_.Get(old.index))
                {
                    inst_w_.Set(i);
                }
                i++;
            }
        }
    }

    /// <summary>
    /// Replaces hash, list and bitmap as one: a program that is killed anywhere in between finds either all the old files or, through
    /// <see cref="FinishCommit"/>, all the new ones. The new hash file is the sign that the other two are complete.
    /// </summary>
    private void Commit()
    {
        File.WriteAllBytes(storage_path_ + Setting.LIST_FILE + NEW, list_byte_);
        File.WriteAllBytes(storage_path_ + Setting.INST_FILE + NEW, inst_w_.Bytes);
        File.WriteAllBytes(storage_path_ + Setting.HASH_FILE + NEW + NEW, hash_byte_);
        File.Move(storage_path_ + Setting.HASH_FILE + NEW + NEW, storage_path_ + Setting.HASH_FILE + NEW, overwrite: true);
        FinishCommit();
    }

    private void FinishCommit()
    {
        if (!Storage.Exist(storage_path_ + Setting.HASH_FILE + NEW))
        {
            return;
        }
        foreach (var file in (ReadOnlySpan<string>)[Setting.LIST_FILE, Setting.INST_FILE, Setting.HASH_FILE])
        {
            if (Storage.Exist(storage_path_ + file + NEW))
            {
                File.Move(storage_path_ + file + NEW, storage_path_ + file, overwrite: true);
            }
        }
    }

    private void StartItemThread()
    {
        var groups = list_w_!.GroupData;
        tables_ = new Item[groups.Length][];
        names_ = new Dictionary<string, int>[groups.Length];
        server_paths_ = new string[groups.Length];
        for (var i = 0; i < groups.Length; i++)
        {
            tables_[i] = new Item[groups[i].Size];
            names_[i] = [];
            server_paths_[i] = server_path_ + groups[i].Path + "/";
        }
        foreach (ref readonly var item in list_w_.ItemList.AsSpan())
        {
            tables_[item.grp][item.id] = item;
            names_[item.grp][item.name] = item.id;
        }
    }

    private void Publish()
    {
        if (state_ != State.STOP)
        {
            return;
        }
        Loader.SetVariable(tables_, names_);
        Installer.SetStore(inst_w_, server_paths_);
        Done = true;
    }
}
