using Engine;

/// <summary>The same for the characters of stories.</summary>
public sealed class SpineCameraAdv : Component
{
    /// <summary>The one made last.</summary>
    public static Camera? Cam { get; private set; }

    public static float Depth
    {
        get => Cam!.Depth;
        set => Cam!.Depth = value;
    }

    public static void Set(Node gobj) => gobj.SetLayer((int)Qx.Layer.ADV_SPINE);

    protected override void Attached() => Cam = SpineCamera.SetUp(Node, Qx.Layer.ADV_SPINE);
}
