using Engine;
using QxUtil;

/// <summary>Makes the picture of a five-star card glitter, if that card can. The template that lends the material stays until another card needs another.</summary>
public sealed class CardFoil : IPart
{
    private const Id.Prefab NONE = (Id.Prefab)(-1);
    private const int STARS = 5;

    private Id.Prefab id_ = NONE;
    private Qx.Prefab? prefab_;
    private Node? obj_;         // never seen
    private AeLayerKiraCard? layer_;
    private Qx.Task? task_;

    /// <summary>Nobody waits for the glitter.</summary>
    public bool Ready => true;

    /// <param name="layer">Where the card's picture is.</param>
    /// <param name="rank">Of the card, in stars.</param>
    /// <param name="template">Of the glitter in this size; negative for none.</param>
    public void Set(AeLayerKiraCard layer, int rank, Id.Prefab template)
    {
        layer.Mat = null;
        if (template < 0 || rank != STARS)
        {
            Delete();
            return;
        }
        if (template != id_)
        {
            Delete();
            (id_, prefab_) = (template, Loader.Prefab.LoadAsync(template));
        }
        layer_ = layer;
        task_ ??= Qx.Task.Create(Update, Qx.Priority.USER_SCENE_MAIN);
    }

    public void Delete()
    {
        EndTask();
        obj_?.Destroy();
        (id_, prefab_, obj_, layer_) = (NONE, null, null, null);
    }

    private void Update()
    {
        if (!prefab_!.Settled)
        {
            return;
        }
        EndTask();
        if (prefab_.Ready)
        {
            obj_ ??= prefab_.GetObject();
            obj_.SetActive(false);
            layer_!.Mat = obj_.GetInTree<SpriteRenderer>()?.SharedMaterial;
        }
    }

    private void EndTask()
    {
        task_?.Clear();
        task_ = null;
    }
}
