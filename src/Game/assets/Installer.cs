using Engine;

namespace Qxam;

/// <summary>
/// Downloads items and writes them, still scrambled, into the store. Finished downloads gather while a worker writes the batch before
/// them. An item counts as installed only after its bytes are written.
/// </summary>
public static class Installer
{
    public const int SimultaneousInstallCount = 16;

    private const float CLOSE_SECONDS = 1;
    private const int MAX_HELD = 32 << 20;       // a full install is many times that

    private static readonly Dictionary<int, Request> dic_ = [];     // by item index: whoever asks for an item shares its download
    private static readonly List<Request> download_ = [];
    private static List<Request> reserve_ = [];
    private static List<Request> write_ = [];
    private static string[] server_paths_ = [];
    private static Writer? writer_;
    private static bool write_failed_;
    private static float close_time_;

    /// <summary>There is something to download or to write.</summary>
    public static bool Installing { get; private set; }

    /// <summary>Seconds after which a silent download fails; 0: never. The master data may change it once they are there.</summary>
    public static int TimeOut { get; set; } = 30;

    public static InstallData InstallData { get; private set; } = new();

    public static bool Installed => InstallData.Installed;

    public static void Init() => Installing = false;

    /// <summary>Null when the item is there already.</summary>
    public static Request? InstallAsync(int grp, int id)
    {
        ref readonly var item = ref Loader.GetItems(grp)[id];
        if (Check(item.index))
        {
            return null;
        }
        if (dic_.TryGetValue(item.index, out var request) && request.Loading)
        {
            return request;
        }
        request = new Request(item, server_paths_[grp] + item.name + ".bin?v=" + item.hash.GetString());
        dic_[item.index] = request;
        download_.Add(request);
        Installing = true;
        return request;
    }

    /// <summary>Also true for an id that the group leaves out: nothing is missing.</summary>
    public static bool Check(int grp, int id) => Loader.GetItems(grp)[id] is not { Active: true } item || Check(item.index);

    public static bool Check(int index) => InstallData.Get(index);

    /// <summary>Forgets one install in memory; the bitmap file follows when the item is written again.</summary>
    public static void Reset(int index) => InstallData.Reset(index);

    public static void ClearCache()
    {
        for (var grp = 0; grp < Loader.GroupCount; grp++)
        {
            foreach (var item in Loader.GetItems(grp))
            {
                if (item.Active)
                {
                    Reset(item.index);
                }
            }
        }
        InstallData.Write(Loader.StoragePath + Setting.INST_FILE);
    }

    /// <summary>Bytes in memory: those that wait for the writer and those that are on their way.</summary>
    public static int Held
    {
        get
        {
            var held = 0;
            foreach (var request in reserve_)
            {
                held += request.Held;
            }
            foreach (var request in write_)
            {
                held += request.Held;
            }
            for (var i = 0; i < Math.Min(SimultaneousInstallCount, download_.Count); i++)
            {
                held += download_[i].Held;
            }
            return held;
        }
    }

    internal static void SetStore(InstallData install_data, string[] server_paths)
    {
        InstallData = install_data;
        server_paths_ = server_paths;
    }

    internal static void Update()
    {
        if (!Installing)
        {
            if (writer_ != null && (close_time_ -= Clock.UnscaledDeltaTime) <= 0)
            {
                CloseWriter();
            }
            return;
        }
        if (writer_ is { Running: true, Ended: true })
        {
            FinishBatch(writer_);
        }
        if (write_failed_)
        {
            if (Loader.Error)
            {
                return;     // no further downloads for a disk that takes none
            }
            write_failed_ = false;
            StartWriter();
        }
        StepDownloads();
        if (writer_ is { Running: true })
        {
            return;
        }
        if (reserve_.Count > 0)
        {
            (reserve_, write_) = (write_, reserve_);
            StartWriter();
        }
        else if (download_.Count == 0)
        {
            Installing = false;
            close_time_ = CLOSE_SECONDS;
        }
    }

    internal static void Release()
    {
        foreach (var request in download_)
        {
            request.Abort();
        }
        download_.Clear();
        reserve_ = [];
        write_ = [];        // a batch that is being written keeps its list
        CloseWriter();
        dic_.Clear();
        InstallData = new InstallData();
        server_paths_ = [];
        Installing = false;
        write_failed_ = false;
        close_time_ = 0;
    }

    private static void StepDownloads()
    {
        var kept = 0;
        var held = Held;
        var visited = Math.Min(SimultaneousInstallCount, download_.Count);
        for (var i = 0; i < visited; i++)
        {
            var request = download_[i];
            if (request.Held == 0 && held >= MAX_HELD)
            {
                download_[kept++] = request;        // the writer first
                continue;
            }
            held -= request.Held;
            request.Update();
            held += request.Held;
            if (request.Bytes != null)
            {
                reserve_.Add(request);
            }
            else
            {
                download_[kept++] = request;
            }
        }
        download_.RemoveRange(kept, visited - kept);
    }

    private static void StartWriter()
    {
        writer_ ??= new Writer(Loader.StoragePath, InstallData);
        writer_.Start(write_);
    }

    private static void FinishBatch(Writer writer)
    {
        writer.Running = false;
        foreach (var request in write_)
        {
            if (request.Damaged)
            {
                request.Repeat();
                download_.Add(request);
                continue;
            }
            if (request.Loading)
            {
                continue;       // not written
            }
            request.Forget();
            if (dic_.TryGetValue(request.Item.index, out var current) && current == request)
            {
                dic_.Remove(request.Item.index);
            }
        }
        write_.RemoveAll(static request => request.Bytes == null);
        if (writer.Error is { } error)
        {
            CloseWriter();
            write_failed_ = true;       // what is left is written again after the retry
            Loader.SetError(error);
        }
    }

    private static void CloseWriter()
    {
        writer_?.Close();
        writer_ = null;
    }

    /// <summary>One item on its way from the server into the store.</summary>
    public sealed class Request
    {
        private enum State { START, LOAD, ERROR, END }

        private readonly string url_;
        private volatile bool loading_ = true;
        private State state_ = State.START;
        private WebReader? web_reader_;

        internal Request(in Item item, string url)
        {
            Item = item;
            url_ = url;
        }

        public Item Item { get; }

        /// <summary>As downloaded: scrambled. Null until the download is complete, and again once the store has them.</summary>
        public byte[]? Bytes { get; private set; }

        public float Progress { get; private set; }

        internal int Held => web_reader_ != null || Bytes != null ? Item.size : 0;

        /// <summary>The writer found other bytes than the list promises, and wrote nothing.</summary>
        internal bool Damaged { get; set; }

        /// <summary>False once the bytes are in the store.</summary>
        public bool Loading
        {
            get => loading_;
            internal set => loading_ = value;
        }

        internal void Update()
        {
            if (state_ == State.ERROR && !Loader.Error)
            {
                state_ = State.START;
            }
            if (state_ == State.START)
            {
                web_reader_ = new WebReader(url_);
                state_ = State.LOAD;
            }
            if (state_ == State.LOAD)
            {
                Load(web_reader_!);
            }
        }

        internal void Abort()
        {
            web_reader_?.Close();
            web_reader_ = null;
        }

        /// <summary>A full install would else hold everything that it has downloaded.</summary>
        internal void Forget() => Bytes = null;

        /// <summary>After damage: another download, once the player has seen the error.</summary>
        internal void Repeat()
        {
            Damaged = false;
            Fail($"data error ({Item.name})");
        }

        private void Fail(string error)
        {
            Bytes = null;
            state_ = State.ERROR;
            Loader.SetError(error);
        }

        private void Load(WebReader reader)
        {
            Progress = reader.Progress;
            if (!reader.Done)
            {
                return;
            }
            Abort();
            // a body of another length would run over the item's neighbours in the store
            var error = reader.Error ?? (reader.Bytes.Length == Item.size ? null : $"size error ({Item.name})");
            if (error != null)
            {
                Fail(error);
                return;
            }
            Bytes = reader.Bytes;
            Progress = 1;
            state_ = State.END;
        }
    }

    /// <summary>The open store files and the worker that writes one batch at a time into them.</summary>
    private sealed class Writer(string storage_path, InstallData install_data)
    {
        private readonly Lock lock_ = new();        // held for one item, so that closing waits for no more than that
        private readonly byte[] inst_bytes_ = new byte[1];
        private StorageWriter? data_;
        private StorageWriter? inst_;
        private bool closed_;
        private volatile bool ended_;

        /// <summary>From the start of a batch until the main thread has seen its end.</summary>
        public bool Running { get; set; }

        public bool Ended => ended_;

        public string? Error { get; private set; }

        public void Start(List<Request> batch)
        {
            Running = true;
            ended_ = false;
            ThreadPool.QueueUserWorkItem(_ => Run(batch));
        }

        public void Close()
        {
            lock (lock_)
            {
                closed_ = true;
                data_?.Close();
                inst_?.Close();
            }
        }

        private void Run(List<Request> batch)
        {
            try
            {
                foreach (var request in batch)
                {
                    lock (lock_)
                    {
                        if (closed_)
                        {
                            return;
                        }
                        Write(request);
                    }
                }
            }
            catch (Exception e)     // a full disk, most likely
            {
                Error = Loader.Explain(e);
            }
            finally
            {
                ended_ = true;
            }
        }

        private void Write(Request request)
        {
            if (Crypto.Decode(request.Bytes!, new byte[request.Item.size], request.Item.hash) != request.Item.hash)
            {
                request.Damaged = true;
                return;
            }
            data_ ??= new StorageWriter(storage_path + Setting.DATA_FILE, newfile: false);
            inst_ ??= new StorageWriter(storage_path + Setting.INST_FILE, newfile: false);
            data_.Seek(request.Item.pos);
            data_.Write(request.Bytes!);
            install_data.Set(request.Item.index);
            inst_bytes_[0] = install_data.Bytes[request.Item.index / 8];
            inst_.Seek(request.Item.index / 8);
            inst_.Write(inst_bytes_);
            request.Loading = false;
        }
    }
}
