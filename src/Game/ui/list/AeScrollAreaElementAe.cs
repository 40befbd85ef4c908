namespace QxUtil;

/// <summary>Loads the players of one entry and measures it by one of its layers.</summary>
public class AeScrollAreaElementAe
{
    private readonly Qx.Task task_;
    private readonly int size_layer_;

    public AeScrollAreaElementAe(Id.Ae aeid, Qx.Atlas atlas, int size_layer, Id.Ae[]? child_ae = null, Qx.Atlas[]? child_atlas = null)
    {
        size_layer_ = size_layer;
        Ae = Loader.AePlayer.LoadAsync(aeid, atlas);
        ChildAtlas = child_atlas;
        if (child_ae != null)
        {
            ChildAe = new Qx.AePlayer[child_ae.Length];
            for (var i = 0; i < child_ae.Length; i++)
            {
                ChildAe[i] = Loader.AePlayer.LoadAsync(child_ae[i], child_atlas![i]);
            }
        }
        task_ = Qx.Task.Create(WaitLoad, Qx.Priority.QX_SCENE_MAIN);
    }

    public bool Ready { get; private set; }

    public Qx.AePlayer? Ae { get; private set; }

    public float Width { get; protected set; }

    public float Height { get; protected set; }

    public Qx.AePlayer[]? ChildAe { get; private set; }

    public Qx.Atlas[]? ChildAtlas { get; private set; }

    public void Delete()
    {
        task_.Clear();      // it may still wait for the load
        Ready = false;
        Ae?.Delete();
        foreach (var child in ChildAe ?? [])
        {
            child.Delete();
        }
        (Ae, ChildAe, ChildAtlas) = (null, null, null);
    }

    /// <summary>Fills the player's layers.</summary>
    protected virtual void Init() { }

    protected virtual void CalcSize(int size_layer)
    {
        Width = Ae![size_layer].W;
        Height = Ae[size_layer].H;
    }

    private void WaitLoad()
    {
        if (!Qx.Loadable.AllReady(Ae) || !Qx.Loadable.AllReady(ChildAe))
        {
            return;
        }
        Ready = true;
        Ae!.UpdatePos();
        Init();
        CalcSize(size_layer_);
        task_.Clear();
    }
}
