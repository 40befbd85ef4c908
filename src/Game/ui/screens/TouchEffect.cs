/// <summary>A ripple wherever the first finger touches the screen, also while input is blocked.</summary>
public class TouchEffect : Engine.Component
{
    public const int SIZE = 4;

    /// <summary>
    /// A ring of players that are reused in turn. The slots are null until Create fills them, and
    /// both Disp and OnDestroy go through all of them.
    /// </summary>
    private static readonly Qx.AePlayer[] ae_ = new Qx.AePlayer[SIZE];
    private static Engine.Node? game_object_;
    private static Qx.Task? task_;
    private static int index_;

    public static void Create()
    {
        game_object_ = new Engine.Node("TouchEffect");
        game_object_.Persist();
        game_object_.Add<TouchEffect>();
        index_ = 0;
        var atlas = Loader.PkgAtlas.Load(Id.PkgAtlas.TouchEffect);
        for (var i = 0; i < SIZE; i++)
        {
            ae_[i] = Loader.PkgAePlayer.Load(Id.PkgAe.TouchEffect, atlas);
        }
        task_ = new Qx.Task(Disp, Qx.Priority.USER_TAP_EFFECT);
    }

    public static void OnDestroy()
    {
        // The node doubles as the mark that Create has run, so a call before it or a second call
        // ends here, before the players are touched.
        if (game_object_ == null)
        {
            return;
        }
        task_?.Clear();
        task_ = null;
        foreach (var ae in ae_)
        {
            ae.Delete();
        }
        game_object_.Destroy();
        game_object_ = null;
    }

    protected override void Update()
    {
        var enable = Qx.Touch.Enable;
        // Touch is switched on just for the reads below and put back at the end, so input that was
        // blocked stays blocked for everyone else.
        Qx.Touch.Enable = true;
        if (Qx.Touch.Edge(0))
        {
            var ae = ae_[index_];
            ae.X = Qx.Touch.X(0);
            ae.Y = Qx.Touch.Y(0);
            ae.Loop = false;
            ae.UnscaleTime = true;
            ae.Play();
            // The index runs 0, 1, 2, 3, 0, so a fifth touch restarts the oldest ripple.
            index_ = (index_ + 1) % SIZE;
        }
        Qx.Touch.Enable = enable;
    }

    private static void Disp()
    {
        using var layer = Qx.Graphic.On(Qx.Layer.FRONT);
        foreach (var ae in ae_)
        {
            ae.Disp();
        }
    }
}
