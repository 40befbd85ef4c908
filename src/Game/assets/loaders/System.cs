using Engine;
using Qx;

namespace Loader;

/// <summary>Fills the objects that the loaders hand out, once a frame, after every screen's step.</summary>
public static class System
{
    private static readonly List<Request> pending_ = [];
    private static Qx.Task? task_;

    /// <summary>Something that was asked for is not ready yet.</summary>
    public static bool Loading { get; private set; }

    /// <summary>Call when the asset manager is active.</summary>
    public static void Init()
    {
        task_ = Qx.Task.Create(Update, Priority.USER_LOADER_UPDATE);
        Scenes.ActiveSceneChanged += ChangeScene;
    }

    /// <summary>Call before the asset manager is deleted.</summary>
    public static void OnDestroy()
    {
        Scenes.ActiveSceneChanged -= ChangeScene;
        task_?.Clear();
        task_ = null;
        Prefab.Clear();
        SpinePool.Clear();
        Atlas.ChangeScene();
        IconUtil.Clear();
        pending_.Clear();
        Loading = false;
    }

    /// <param name="source">The asset on its way.</param>
    /// <param name="atlases">What must be ready before the asset can be used.</param>
    /// <param name="fill">Hands the asset to the object that was given out.</param>
    /// <param name="ready">That object is ready for use, or never will be.</param>
    /// <param name="missing">Told when the asset does not exist, for objects that others wait for.</param>
    internal static void Add<T>(Qxam.Request<T> source, Qx.Atlas[] atlases, Action<T> fill, Func<bool> ready, Action? missing = null) where T : class
    {
        pending_.Add(new Request<T>(source, atlases, fill, ready, missing));
        Loading = true;
    }

    private static void Update()
    {
        if (!Loading)
        {
            return;
        }
        var kept = 0;
        var count = pending_.Count;
        for (var i = 0; i < count; i++)
        {
            var request = pending_[i];
            if (!request.Step())
            {
                pending_[kept++] = request;
            }
        }
        pending_.RemoveRange(kept, count - kept);
        Loading = pending_.Count > 0;
    }

    private static void ChangeScene(Scene old_scene, Scene new_scene)
    {
        Atlas.ChangeScene();
        Prefab.ChangeScene();
        SpinePool.Clear();
        IconUtil.Clear();
    }

    private abstract class Request
    {
        /// <summary>True at the end.</summary>
        public abstract bool Step();
    }

    private sealed class Request<T>(Qxam.Request<T> source, Qx.Atlas[] atlases, Action<T> fill, Func<bool> ready, Action? missing) : Request where T : class
    {
        private bool filled_;

        public override bool Step()
        {
            if (filled_)
            {
                return ready();
            }
            if (source.Loading || !AtlasesReady())
            {
                return false;
            }
            if (source.Asset == null)
            {
                missing?.Invoke();
                return true;        // reported by the asset manager; nothing more will come
            }
            filled_ = true;
            fill(source.Asset);
            return false;
        }

        private bool AtlasesReady()
        {
            foreach (var atlas in atlases)
            {
                if (!atlas.Ready && atlas.Error == null)        // a damaged one never will be: the player finds that out
                {
                    return false;
                }
            }
            return true;
        }
    }
}
