using Engine;

namespace Qxam;

/// <summary>Requests for items of the store. Within a scene, whoever asks for an item gets the same request.</summary>
public static class AssetBundle
{
    private static readonly Dictionary<(Type kind, int grp, int id), Request> cache_ = [];

    public static T Create<T>(int grp, int id) where T : Request, new()
    {
        if (cache_.TryGetValue((typeof(T), grp, id), out var cached))
        {
            cached.Share();
            return (T)cached;
        }
        var items = Loader.GetItems(grp);
        if ((uint)id >= (uint)items.Length || !items[id].Active)
        {
            var missing = new T { Group = grp, Id = id, Source = MissingItem.Instance };
            Loader.RequestManager.Run(missing);
            return missing;
        }
        var request = new T { Group = grp, Id = id, Source = new AssetBundleLoader() };
        cache_[(typeof(T), grp, id)] = request;
        Loader.RequestManager.Entry(request);
        return request;
    }

    /// <summary>For callers that know a clip by group and number only.</summary>
    public static class AudioClip
    {
        public static Qxam.AudioClip Create(int grp, int id) => Create<Qxam.AudioClip>(grp, id);
    }

    internal static void Init() => Scenes.ActiveSceneChanged += ChangeScene;

    internal static void ReleaseAll()
    {
        Scenes.ActiveSceneChanged -= ChangeScene;
        cache_.Clear();
    }

    internal static void Forget(Request request)
    {
        var key = (request.GetType(), request.Group, request.Id);
        if (cache_.TryGetValue(key, out var cached) && cached == request)
        {
            cache_.Remove(key);
        }
    }

    private static void ChangeScene(Scene old_scene, Scene new_scene)
    {
        foreach (var (key, request) in cache_)
        {
            if (!request.Loading && request.EndsWithScene)
            {
                cache_.Remove(key);
            }
        }
    }

    /// <summary>For ids that the list does not have: data may name a voice that nobody recorded. The request ends without an asset.</summary>
    private sealed class MissingItem : IAssetSource
    {
        public static readonly MissingItem Instance = new();

        public object? Asset => null;

        public Exception Error { get; } = new KeyNotFoundException("not in the asset list");

        public bool Step(Request owner) => true;
    }

    /// <summary>Reads an item with the lent reader and turns it into its object.</summary>
    private sealed class AssetBundleLoader : IAssetSource
    {
        private enum State { START, LOADING, CREATE_ASSETBUNDLE }

        private State state_ = State.START;
        private AssetFile? bundle_;

        public object? Asset => bundle_!.Asset;

        public Exception? Error => bundle_!.Error;

        public bool Step(Request owner)
        {
            switch (state_)
            {
                case State.START:
                    owner.Reader!.LoadAsync(owner.Group, owner.Id);
                    state_ = State.LOADING;
                    break;
                case State.LOADING when !owner.Reader!.Loading:
                    bundle_ = AssetFile.LoadAsync(owner.Reader.Bytes!);
                    Loader.RequestManager.ReturnReader(owner);
                    state_ = State.CREATE_ASSETBUNDLE;
                    break;
                case State.CREATE_ASSETBUNDLE:
                    return bundle_!.Done;
            }
            return false;
        }
    }
}
