using Engine;
using QxUtil;

/// <summary>
/// Hands out living figures by the number of their template and takes them back for reuse. A figure may still be loading when it is handed out:
/// ask whether it is ready, or at least settled. Every change of scene empties the pool.
/// </summary>
public static class SpinePool
{
    /// <summary>The maker that templates of figures name.</summary>
    public const string MAKER = "figure";

    private static readonly Dictionary<Id.Prefab, List<SpineObject>> dic_ = [];
    private static readonly List<LoadData> load_list_ = [];
    private static Node? parent_;
    private static Qx.Task? load_task_;

    private readonly record struct LoadData(Id.Prefab Id, Qx.Prefab Prefab, SpineObject SpineObj);

    /// <summary>How many figures there are, idle ones too.</summary>
    public static int Count => dic_.Values.Sum(static list => list.Count);

    private static Node Parent
    {
        get
        {
            if (parent_ is not { Alive: true })
            {
                Init();
            }
            return parent_!;
        }
    }

    public static void Init()
    {
        SkeletonRenderer.Register(MAKER);
        dic_.Clear();
        load_list_.Clear();
        load_task_?.Clear();
        load_task_ = null;
        parent_ = new Node("SpinePool");
        parent_.Persist();
    }

    public static void OnDestroy()
    {
        Clear();
        parent_?.Destroy();
        parent_ = null;
    }

    public static T Get<T>(Id.Prefab id)
        where T : SpineObject, new()
    {
        _ = Parent;
        if (!dic_.TryGetValue(id, out var list))
        {
            dic_.Add(id, list = []);
        }
        if (list.Find(static spine => !spine.Use) is T idle)
        {
            idle.GameObj?.SetActive(true);
            idle.Use = true;
            return idle;
        }
        var spine = new T { PrefabId = id };
        list.Add(spine);
        var prefab = Loader.Prefab.LoadAsync(id);
        if (prefab.Settled)
        {
            Instantiate(new LoadData(id, prefab, spine));
        }
        else
        {
            load_list_.Add(new LoadData(id, prefab, spine));
            load_task_ ??= Qx.Task.Create(Load, Qx.Priority.USER_SPINE_LOAD);
        }
        return spine;
    }

    public static T Get<T>(string name)
        where T : SpineObject, new() => Get<T>((Id.Prefab)Qxam.Loader.GetPrefabId(name));

    public static void Release(SpineObject spine_obj)
    {
        spine_obj.Use = false;
        spine_obj.Clear();
        if (spine_obj.GameObj is { Alive: true } instance)
        {
            Store(instance);
        }
    }

    public static void Clear(SpineObject spine)
    {
        load_list_.RemoveAll(load => load.SpineObj == spine);
        if (!dic_.TryGetValue(spine.PrefabId, out var list) || !list.Remove(spine))
        {
            return;
        }
        Delete(spine);
        if (list.Count == 0)
        {
            Loader.Prefab.Clear(spine.PrefabId);
        }
    }

    public static void Clear(Id.Prefab id)
    {
        Loader.Prefab.Clear(id);
        load_list_.RemoveAll(load => load.Id == id);
        if (dic_.TryGetValue(id, out var list))
        {
            list.ForEach(Delete);
            list.Clear();
        }
    }

    public static void Clear(string prefab_name)
    {
        if (Qxam.Loader.Active)
        {
            Clear((Id.Prefab)Qxam.Loader.GetPrefabId(prefab_name));
        }
    }

    public static void Clear()
    {
        load_list_.Clear();
        load_task_?.Clear();
        load_task_ = null;
        foreach (var list in dic_.Values)
        {
            list.ForEach(Delete);
        }
        dic_.Clear();
    }

    private static void Load()
    {
        for (var i = load_list_.Count - 1; i >= 0; i--)
        {
            var load = load_list_[i];
            if (load.Prefab.Settled)
            {
                load_list_.RemoveAt(i);
                Instantiate(load);
            }
        }
        if (load_list_.Count == 0)
        {
            load_task_?.Clear();
            load_task_ = null;
        }
    }

    private static void Instantiate(in LoadData load)
    {
        if (load.Prefab.Error is { } error)
        {
            load.SpineObj.Fail(error);
            return;
        }
        var instance = load.Prefab.GetObject();
        instance.SetParent(Parent, keep_world: false);
        instance.RemoveClone();
        load.SpineObj.Init(instance, load.Id);
        if (!load.SpineObj.Use)
        {
            Store(instance);        // given back while it was loading
        }
    }

    private static void Store(Node instance)
    {
        instance.SetActive(false);
        instance.SetParent(Parent, keep_world: false);
        instance.SetLayerAll((int)Qx.Layer.MAIN);
    }

    private static void Delete(SpineObject spine)
    {
        var instance = spine.GameObj;
        spine.Delete();
        instance?.Destroy();
    }
}
