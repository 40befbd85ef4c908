using Engine;

namespace Qx;

/// <summary>A picture that stands in depth, in front of or behind others of its kind.</summary>
public class AeLayerAtlas3d(Atlas.Texture? tex) : AeLayerAtlas(tex)
{
    private readonly DrawObject3d draw_ = new();

    public override bool ZTest
    {
        get => draw_.ZTest;
        set => draw_.ZTest = value;
    }

    public override void Disp(AePlayer ae, ref AePlayer.FrameData dat)
    {
        UpdatePos(ae, ref dat);
        if (Tex != null)
        {
            draw_.Set(Tex, pos_, ref dat, DrawColor(ae, ref dat));
            Queue(draw_);
        }
    }

    private sealed class DrawObject3d : DrawObject
    {
        private readonly Vertex[] corners_ = new Vertex[4];
        private Engine.Texture? tex_a_;
        private Attribute attr_;

        public bool ZTest { get; set; } = true;

        public void Set(Atlas.Texture tex, in Position4 pos, ref AePlayer.FrameData dat, ColorEx col)
        {
            (Tex, tex_a_, attr_) = (tex.Tex, tex.TexA, dat.Attr);
            var (left, right) = (dat.WZ + dat.XZ * tex.X0, dat.WZ + dat.XZ * tex.X1);
            var (low, high) = (dat.YZ * tex.Y0, dat.YZ * tex.Y1);
            ref readonly var uv = ref tex.Uv;
            corners_[0] = new Vertex(pos.X0, pos.Y0, left + low, col, uv.X0, uv.Y0);
            corners_[1] = new Vertex(pos.X1, pos.Y1, right + low, col, uv.X1, uv.Y1);
            corners_[2] = new Vertex(pos.X2, pos.Y2, right + high, col, uv.X2, uv.Y2);
            corners_[3] = new Vertex(pos.X3, pos.Y3, left + high, col, uv.X3, uv.Y3);
        }

        public override void Draw()
        {
            SetMaterial(Graphic.MatTable[(int)attr_], Tex, tex_a_, (ZTest ? Shaders.DEPTH : 0) + (tex_a_ != null ? Shaders.ALPHA_MAP : 0));
            corners_.CopyTo(Graphics.Quads(1));
        }

        public override void Clear() => Tex = tex_a_ = null;
    }

    public sealed class Anime3d(Atlas atlas, int no, int size, int frame) : AeLayerAtlas3d(atlas[no])
    {
        private FlipBook book_ = new(atlas, no, size, frame);

        public Anime3d(Anime3d other) : this(other.book_.Atlas, other.book_.No, other.book_.Size, other.book_.Interval) { }

        public override void Disp(AePlayer ae, ref AePlayer.FrameData dat)
        {
            Tex = book_.Next(ae.Pause);
            base.Disp(ae, ref dat);
        }

        public override void Reset() => book_.Reset();
    }
}
