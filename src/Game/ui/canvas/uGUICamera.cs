using Engine;

namespace QxUtil;

/// <summary>The drawing layer of canvases; its depth puts them before or behind the layers of the framework.</summary>
public class uGUICamera : Component
{
    private const Qx.Layer UI = (Qx.Layer)5;
    private const float DEPTH = 50;

    private static uGUICamera? inst_;

    public static Camera Cam => Instance.cam_;

    public static float Depth
    {
        get => Cam.Depth;
        set => Cam.Depth = value;
    }

    private static uGUICamera Instance => inst_ ??= new Node("uGUICamera", Qx.Sys.Object).Add<uGUICamera>();

    private Camera cam_ = null!;

    /// <summary>Everything queued by <paramref name="draw"/> lands on the canvases' layer.</summary>
    internal static void Draw(Action draw)
    {
        _ = Instance;
        using var layer = Qx.Graphic.On(UI);
        draw();
    }

    protected override void Attached()
    {
        Qx.Graphic.CreateLayer(UI, DEPTH, ClearMode.NOTHING, true);
        cam_ = Qx.Graphic.GetLayer(UI)!.Camera;
    }

    protected override void Destroyed()
    {
        Qx.Graphic.DeleteLayer(UI);
        inst_ = null;
    }
}
