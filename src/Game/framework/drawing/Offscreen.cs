namespace Qx;

/// <summary>Bars over what is visible past the 1920 x 1080 design, on screens wider than 2:1 or narrower than 4:3.</summary>
public static class Offscreen
{
    private static bool tex_;
    private static Engine.Texture? tex1_;       // left or lower bar
    private static Engine.Texture? tex2_;       // right or upper bar
    private static Rect rect1_;
    private static Rect rect2_;

    public static bool Active { get; set; }

    public static void Init()
    {
        const float W = Define.DISP_W;
        const float H = Define.DISP_H;
        Active = true;
        if (Graphic.ScreenW > W)
        {
            var outside = (Graphic.ScreenW - W) / 2;
            var bar1 = MathF.Max(outside, tex_ ? tex1_!.Width : 0);
            var bar2 = MathF.Max(outside, tex_ ? tex2_!.Width : 0);
            rect1_ = new Rect(-W / 2 - bar1, -H / 2, bar1, H);
            rect2_ = new Rect(W / 2, -H / 2, bar2, H);
        }
        else if (Graphic.ScreenH > H)
        {
            var outside = (Graphic.ScreenH - H) / 2;
            var bar1 = MathF.Max(outside, tex_ ? tex1_!.Height : 0);
            var bar2 = MathF.Max(outside, tex_ ? tex2_!.Height : 0);
            rect1_ = new Rect(-W / 2, -H / 2 - bar1, W, bar1);
            rect2_ = new Rect(-W / 2, H / 2, W, bar2);
        }
        else
        {
            Active = false;
        }
    }

    /// <summary>Pictures for the left and right, or the lower and upper bar; black where one is missing.</summary>
    public static void SetTexture(Engine.Texture? tex1, Engine.Texture? tex2)
    {
        (tex1_, tex2_) = (tex1, tex2);
        tex_ = tex1 != null && tex2 != null;
        Init();
    }

    internal static void Update()
    {
        if (!Active)
        {
            return;
        }
        using var layer = Graphic.On(Layer.FRONT);
        if (tex_)
        {
            Sprite.Disp(tex1_!, rect1_, Attribute.NORMAL);
            Sprite.Disp(tex2_!, rect2_, Attribute.NORMAL);
        }
        else
        {
            Fig.Square.Disp(rect1_, ColorEx.Black);
            Fig.Square.Disp(rect2_, ColorEx.Black);
        }
    }
}
