using Engine;
using QxUtil;

/// <summary>Draws the characters of screens and battle, which stand on a layer of their own. Sits on a camera's node.</summary>
public class SpineCamera : Component
{
    private const float DEPTH = 45;

    /// <summary>The one made last.</summary>
    public static Camera? Cam { get; private set; }

    public static float Depth
    {
        get => Cam!.Depth;
        set => Cam!.Depth = value;
    }

    public static void Set(Node gobj) => gobj.SetLayer((int)Qx.Layer.MAIN2_SPINE);

    /// <summary>For a screen or dialog that shows figures: z = 0 is the virtual screen. Whoever makes it destroys its node.</summary>
    public static Camera Create(Qx.Layer layer, float depth)
    {
        var camera = new Node("SpineCamera").Add<Camera>();
        (camera.Depth, camera.LayerMask, camera.ClearMode) = (depth, 1 << (int)layer, ClearMode.DEPTH);
        camera.Resize();
        return camera;
    }

    protected override void Attached()
    {
        Cam = SetUp(Node, Qx.Layer.MAIN2_SPINE);
        Cam.Depth = DEPTH;
    }

    /// <summary>Over the screen lower cameras drew what must stay; a picture of its own begins empty.</summary>
    internal static Camera SetUp(Node node, Qx.Layer layer)
    {
        var camera = node.Get<Camera>() ?? throw new InvalidOperationException($"{node.Name} has no camera");
        node.Add<GameCamera>();
        camera.LayerMask = 1 << (int)layer;
        camera.ClearMode = camera.Target == null ? ClearMode.DEPTH : ClearMode.COLOR_AND_DEPTH;
        return camera;
    }
}
