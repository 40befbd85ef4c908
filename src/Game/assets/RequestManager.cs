namespace Qxam;

public partial class Loader
{
    /// <summary>Lends the readers to waiting requests in the order they came, and steps the running ones.</summary>
    public static class RequestManager
    {
        private static readonly Queue<Request> waiting_ = [];
        private static readonly List<Request> running_ = [];
        private static readonly Stack<Reader> readers_ = [];
        private static Reader[] reader_all_ = [];

        /// <summary>For requests from the store: they wait for a reader.</summary>
        public static void Entry(Request obj)
        {
            waiting_.Enqueue(obj);
            Loading = true;
        }

        /// <summary>For requests from the package, which need none.</summary>
        public static void Run(Request obj)
        {
            running_.Add(obj);
            Loading = true;
        }

        public static void ReturnReader(Request obj)
        {
            readers_.Push(obj.Reader!);
            obj.Reader = null;
        }

        internal static void Init()
        {
            reader_all_ = new Reader[Setting.SimultaneousLoadCount];
            for (var i = 0; i < reader_all_.Length; i++)
            {
                reader_all_[i] = new Reader();
                readers_.Push(reader_all_[i]);
            }
        }

        internal static void Update()
        {
            if (!Loading)
            {
                return;
            }
            while (readers_.Count > 0 && waiting_.TryDequeue(out var request))
            {
                request.Reader = readers_.Pop();
                running_.Add(request);
            }
            var kept = 0;
            var count = running_.Count;     // a step may start further requests
            for (var i = 0; i < count; i++)
            {
                var request = running_[i];
                request.Update();
                request.Reader?.Update();
                if (request.Loading)
                {
                    running_[kept++] = request;
                }
            }
            running_.RemoveRange(kept, count - kept);
            Loading = running_.Count > 0 || waiting_.Count > 0;
        }

        internal static void Release()
        {
            waiting_.Clear();
            running_.Clear();
            readers_.Clear();
            foreach (var reader in reader_all_)
            {
                reader.Release();
            }
            reader_all_ = [];
        }
    }
}
