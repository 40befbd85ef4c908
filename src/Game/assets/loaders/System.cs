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
    /// <param name="target">The object that was given out: it settles in any case.</param>
    /// <param name="fill">Hands it the asset.</param>
    internal static void Add<T>(Qxam.Request<T> source, Qx.Atlas[] atlases, Loadable target, Action<T> fill) where T : class
    {
        pending_.Add(new Request<T>(source, atlases, target, fill));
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

    private sealed class Request<T>(Qxam.Request<T> source, Qx.Atlas[] atlases, Loadable target, Action<T> fill) : Request where T : class
    {
        private bool filled_;

        public override bool Step()
        {
            if (!filled_ && !Fill())
            {
                return false;
            }
            if (target.Error is { } error && source.Error == null)
            {
                Console.Error.WriteLine($"Asset {source.Group}/{source.Id}: {error.Message}");
            }
            return target.Settled;
        }

        private bool Fill()
        {
            if (!source.Settled || !Array.TrueForAll(atlases, static atlas => atlas.Settled))
            {
                return false;
            }
            if (source.Error is { } missing)
            {
                target.Fail(missing);       // the asset manager has told it
            }
            else
            {
                fill(source.Asset!);
            }
            return filled_ = true;
        }
    }
}
