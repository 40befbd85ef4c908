using Qx;

namespace QxUtil;

/// <summary>A picture of which only a part is shown, from one of its edges on.</summary>
public class AeLayerGauge(Atlas.Texture? tex) : AeLayerAtlas(tex)
{
    public const int HORIZONTAL = 0;
    public const int VERTICAL = 1;

    public int Direction;

    /// <summary>Fills from the right or the top.</summary>
    public bool IsReverse;

    private float rate_;

    /// <summary>Takes over the picture of a layer.</summary>
    public AeLayerGauge(AeLayer layer) : this(((AeLayerAtlas)layer).Tex) { }

    /// <summary>The visible part, 0 to 1.</summary>
    public float Rate
    {
        get => rate_;
        set => rate_ = System.Math.Clamp(value, 0, 1);
    }

    public override ColorEx Color { get; set; } = ColorEx.White;

    public override void Disp(AePlayer ae, ref AePlayer.FrameData dat)
    {
        if (Tex == null)
        {
            return;
        }
        SetPosAtlas(ae, ref dat, Tex);
        var uv = Tex.Uv;
        Cut(ref pos_);
        Cut(ref uv);
        Sprite.Disp(Tex, pos_, uv, DrawColor(ae, ref dat) * Color, dat.Attr);
    }

    private void Cut(ref Position4 quad)
    {
        switch (Direction, IsReverse)
        {
            case (HORIZONTAL, false):
                (quad.X1, quad.Y1) = (Part(quad.X0, quad.X1), Part(quad.Y0, quad.Y1));
                (quad.X2, quad.Y2) = (Part(quad.X3, quad.X2), Part(quad.Y3, quad.Y2));
                break;
            case (VERTICAL, false):
                (quad.X3, quad.Y3) = (Part(quad.X0, quad.X3), Part(quad.Y0, quad.Y3));
                (quad.X2, quad.Y2) = (Part(quad.X1, quad.X2), Part(quad.Y1, quad.Y2));
                break;
            case (HORIZONTAL, true):
                (quad.X0, quad.Y0) = (Part(quad.X1, quad.X0), Part(quad.Y1, quad.Y0));
                (quad.X3, quad.Y3) = (Part(quad.X2, quad.X3), Part(quad.Y2, quad.Y3));
                break;
            case (VERTICAL, true):
                (quad.X0, quad.Y0) = (Part(quad.X3, quad.X0), Part(quad.Y3, quad.Y0));
                (quad.X1, quad.Y1) = (Part(quad.X2, quad.X1), Part(quad.Y2, quad.Y1));
                break;
        }
    }

    private float Part(float from, float to) => from + (to - from) * rate_;
}
