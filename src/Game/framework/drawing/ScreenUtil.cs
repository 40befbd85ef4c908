using Engine;
using Qx;

/// <summary>Chooses the pictures beside the design by the shape of the screen.</summary>
public static class ScreenUtil
{
    private const string FOLDER = "Tex/letterbox_";

    private static bool? base_h_;       // the shape whose pictures are loaded

    public static bool iPhoneX => false;

    public static bool Active => Offscreen.Active;

    public static void Init()
    {
        base_h_ = Graphic.BaseH;
        // The first picture belongs to the left or the lower bar.
        var (first, second) = Graphic.BaseH ? ("down", "top") : ("left", "right");
        Offscreen.SetTexture(Load(first), Load(second));
    }

    public static void OnDestroy() { }

    /// <summary>A resized window may have got bars at its other sides.</summary>
    internal static void Resize()
    {
        if (base_h_ is { } loaded && loaded != Graphic.BaseH)
        {
            Init();
        }
    }

    private static Engine.Texture? Load(string side) => Resources.Exists(FOLDER + side) ? Engine.Texture.FromImage(Resources.Read(FOLDER + side)) : null;
}
