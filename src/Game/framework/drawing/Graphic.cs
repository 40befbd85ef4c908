using System.Numerics;
using Engine;

namespace Qx;

/// <summary>How a draw command's colours meet what lies below.</summary>
public enum Attribute
{
    NORMAL,
    PLUS,
    SCREEN,
    SEPIA,
    MONOCHROME,
    MAX,
}

/// <summary>Layer numbers of the engine; cameras of the framework exist for BACK, MAIN, TOP, CARD and FRONT.</summary>
public enum Layer
{
    MAIN2_SPINE = 8,
    CUTIN = 9,
    BG = 10,
    POST_EFFECT = 11,
    DEBUG_UI = 12,
    ADV_SPINE = 13,
    TOP = 14,
    UI_EFFECT = 15,
    TUTORIAL_SPINE = 16,
    CARD = 17,
    BACK = 29,
    MAIN = 30,
    FRONT = 31,
}

/// <summary>
/// Drawing over the virtual screen: 1920 x 1080 units around (0, 0), y up, fitted to the device. Commands queue into the target layer
/// during the frame; each layer's camera draws its queue.
/// </summary>
public static class Graphic
{
    private const float AspectRate = 16f / 9;

    private static readonly LayerObject?[] layer_ = new LayerObject?[32];
    private static (int W, int H) screen_wh_;
    private static float otv_x_;
    private static float otv_y_;
    private static float vto_x_;
    private static float vto_y_;

    /// <summary>Where drawing went before; disposed, it goes there again.</summary>
    public readonly ref struct Loan(LayerObject? layer, int pass)
    {
        public void Dispose() => (TargetLayer, AddPass) = (layer, pass);
    }

    /// <summary>From a layer's camera to the plane of the virtual screen.</summary>
    public static float ScreenLength { get; private set; }

    /// <summary>The visible area in virtual units.</summary>
    public static float ScreenW { get; private set; }

    public static float ScreenH { get; private set; }

    /// <summary>What of the design is cut off at each side.</summary>
    public static float OverW { get; private set; }

    public static float OverH { get; private set; }

    /// <summary>The scale that fits the whole design into the visible area.</summary>
    public static float FitScaleW { get; private set; }

    public static float FitScaleH { get; private set; }

    /// <summary>Offsets that anchor a fitted design at the edges.</summary>
    public static float FitW { get; private set; }

    public static float FitH { get; private set; }

    /// <summary>The device is at most 16:9 wide.</summary>
    public static bool BaseH { get; private set; }

    public static LayerObject? TargetLayer { get; set; }

    /// <summary>Materials by <see cref="Attribute"/>.</summary>
    public static Material[] MatTable { get; private set; } = [];

    public static Material MatColor { get; private set; } = null!;

    public static Material MatText { get; private set; } = null!;

    public static Material MatMask { get; private set; } = null!;

    /// <summary>Added to the pass of what is queued: 0, 1 inside a mask section, 3 for drawing with depth.</summary>
    public static int AddPass { get; set; }

    public static void Init()
    {
        Shaders.Register();
        MatTable =
        [
            new Material(Shader.Find("Qx/QxNormal")),
            new Material(Shader.Find("Qx/QxPlus")),
            new Material(Shader.Find("Qx/QxScreen")),
            new Material(Shader.Find("Qx/QxSepia")),
            new Material(Shader.Find("Qx/QxMonochrome")),
        ];
        MatColor = new Material(Shader.Find("Qx/QxColor"));
        MatText = new Material(Shader.Find("Qx/QxText"));
        MatMask = new Material(Shader.Find("Qx/QxMask"));
        ScreenLength = 2666.5024f;
        AddPass = 0;
        Array.Clear(layer_);
        SetSize();
        CreateLayer(Layer.BACK, 0, ClearMode.COLOR_AND_DEPTH, Define.THREE_D_CAMERA);
        CreateLayer(Layer.MAIN, 50, ClearMode.NOTHING, Define.THREE_D_CAMERA);
        CreateLayer(Layer.FRONT, 90, ClearMode.NOTHING, Define.THREE_D_CAMERA);
        SetLayer(Layer.MAIN);
        Sprite.Init();
        Text.Init();
        Fig.Init();
        Clip.Init();
        AeParticleData.Init();
        Mask.Init(Define.THREE_D_CAMERA);
    }

    internal static void Update()
    {
        if (screen_wh_ != (Engine.Screen.Width, Engine.Screen.Height))
        {
            Resize();
        }
        foreach (var layer in layer_)
        {
            layer?.Clear();
        }
        ResetTarget();
        Sprite.Update();
        Text.Update();
        Fig.Update();
        Clip.Update();
        Engine.Texture.ReleaseUnused();
    }

    public static void Resize()
    {
        SetSize();
        foreach (var layer in layer_)
        {
            layer?.Resize();
        }
        ScreenUtil.Resize();
        Offscreen.Init();
    }

    public static void SetSize()
    {
        screen_wh_ = (Engine.Screen.Width, Engine.Screen.Height);
        float w = screen_wh_.W;
        float h = screen_wh_.H;
        if (w <= 0 || h <= 0)
        {
            if (ScreenW > 0)
            {
                return;     // a minimised window keeps the fit that it comes back to
            }
            (w, h) = (Define.DISP_W, Define.DISP_H);
        }
        var aspect = w / h;
        BaseH = !(aspect > AspectRate);
        ScreenW = BaseH ? w * Define.DISP_W / (h * AspectRate) : Define.DISP_W;
        ScreenH = BaseH ? Define.DISP_H : h * Define.DISP_H / (w * 0.5625f);
        // Beyond these shapes the design stops shrinking and the view grows past it.
        var grow = aspect > Define.EXTEND_ASPECT_MAX ? aspect / Define.EXTEND_ASPECT_MAX
            : aspect < Define.EXTEND_ASPECT_MIN ? Define.EXTEND_ASPECT_MIN / aspect
            : 1;
        ScreenW *= grow;
        ScreenH *= grow;
        OverW = MathF.Max(0, (Define.DISP_W - ScreenW) / 2);
        OverH = MathF.Max(0, (Define.DISP_H - ScreenH) / 2);
        if (BaseH)
        {
            (FitScaleW, FitScaleH) = (ScreenW / Define.DISP_W, 1);
            (FitW, FitH) = (OverW, (FitScaleW * Define.DISP_H - Define.DISP_H) / 2);
        }
        else
        {
            (FitScaleW, FitScaleH) = (1, ScreenH / Define.DISP_H);
            (FitW, FitH) = ((FitScaleH * Define.DISP_W - Define.DISP_W) / 2, OverH);
        }
        (otv_x_, otv_y_) = (ScreenW / w, ScreenH / h);
        (vto_x_, vto_y_) = (w / ScreenW, h / ScreenH);
        Font.Scale = vto_y_;
    }

    public static void CreateLayer(Layer layer, float depth, ClearMode flag, bool three_d)
    {
        var node = new Node("layer", Sys.Object) { Layer = (int)layer };
        var camera = node.Add<Camera>();
        var created = node.Add<LayerObject>();
        layer_[(int)layer] = created;
        created.Init(camera, three_d, layer, depth, flag);
    }

    /// <summary>Makes the plane z = 0 of a perspective camera coincide with the virtual screen as it is now.</summary>
    internal static void Fit(Camera camera)
    {
        camera.Orthographic = false;
        camera.FieldOfView = MathF.Atan2(ScreenH / 2, ScreenLength) * 360 / MathF.PI;
        (camera.Near, camera.Far) = (1, ScreenLength * 4 + 1);
        camera.Node.Position = new Vector3(0, 0, -ScreenLength);
    }

    public static LayerObject? GetLayer(Layer layer) => layer_[(int)layer];

    public static void DeleteLayer(Layer layer)
    {
        layer_[(int)layer]?.Node.Destroy();
        layer_[(int)layer] = null;
    }

    /// <summary>What is queued from now on goes to this layer. Rather borrow it with <see cref="On"/>.</summary>
    public static void SetLayer(Layer layer) => TargetLayer = layer_[(int)layer];

    /// <summary>Borrows a layer: using (Graphic.On(Layer.FRONT)) { ... }</summary>
    public static Loan On(Layer layer)
    {
        var loan = new Loan(TargetLayer, AddPass);
        SetLayer(layer);
        return loan;
    }

    /// <summary>Borrows the pass that is added to what is queued.</summary>
    public static Loan WithPass(int pass)
    {
        var loan = new Loan(TargetLayer, AddPass);
        AddPass = pass;
        return loan;
    }

    /// <summary>Where every frame begins, and where a task goes on after another one failed.</summary>
    internal static void ResetTarget()
    {
        SetLayer(Layer.MAIN);
        AddPass = 0;
    }

    /// <summary>Lets go of the pictures that were drawn last, so that a purge can free them.</summary>
    public static void Clear() => Graphics.ForgetTextures();

    /// <summary>Device pixels, from the bottom-left corner, to virtual units.</summary>
    public static void ChangePositionOrginalToVirtual(ref float x, ref float y)
    {
        x = x * otv_x_ - ScreenW / 2;
        y = y * otv_y_ - ScreenH / 2;
    }

    public static void ChangePositionVirtualToOrginal(ref float x, ref float y)
    {
        x = (x + ScreenW / 2) * vto_x_;
        y = (y + ScreenH / 2) * vto_y_;
    }
}
