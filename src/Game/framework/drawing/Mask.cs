using Engine;

namespace Qx;

/// <summary>
/// Shows what is queued between <see cref="Start"/> and <see cref="End"/> only inside the shapes given to Disp. Depth does it: a fill in
/// front of everything, shapes cut through it to behind everything. One section a frame for each Mask; sections don't nest.
/// </summary>
public sealed class Mask
{
    private static float far_;
    private static float rate_;
    private static float near_;
    private static float near_w_;
    private static float near_h_;

    private readonly CommandPool<DrawSprite> pool_spr_ = new(1);
    private readonly DrawClearDepth clear_depth_ = new();
    private readonly DrawSetDepth set_depth_ = new();

    private sealed class DrawSprite : DrawObject
    {
        public Position4 pos_;
        public Position4 uv_;
        public int pass_;
        public Engine.Texture? tex_a_;

        public override void Draw()
        {
            SetMaterial(Graphic.MatMask, Tex, tex_a_, pass_);
            var quad = Graphics.Quads(1);
            quad[0] = new Vertex(pos_.X0 * rate_, pos_.Y0 * rate_, far_, ColorEx.White, uv_.X0, uv_.Y0);
            quad[1] = new Vertex(pos_.X1 * rate_, pos_.Y1 * rate_, far_, ColorEx.White, uv_.X1, uv_.Y1);
            quad[2] = new Vertex(pos_.X2 * rate_, pos_.Y2 * rate_, far_, ColorEx.White, uv_.X2, uv_.Y2);
            quad[3] = new Vertex(pos_.X3 * rate_, pos_.Y3 * rate_, far_, ColorEx.White, uv_.X3, uv_.Y3);
        }

        public override void Clear() => Tex = tex_a_ = null;
    }

    private sealed class DrawSetDepth : DrawObject
    {
        public override void Draw()
        {
            SetMaterial(Graphic.MatMask, 4);
            var (w, h) = (near_w_, near_h_);
            var quad = Graphics.Quads(1);
            quad[0] = new Vertex(-w, -h, near_, ColorEx.White, 0, 0);
            quad[1] = new Vertex(w, -h, near_, ColorEx.White, 0, 0);
            quad[2] = new Vertex(w, h, near_, ColorEx.White, 0, 0);
            quad[3] = new Vertex(-w, h, near_, ColorEx.White, 0, 0);
        }
    }

    private sealed class DrawClearDepth : DrawObject
    {
        public override void Draw()
        {
            SetMaterialNull();
            Graphics.ClearDepth();
        }
    }

    internal static void Init(bool three_d)
        => (far_, rate_, near_, near_w_, near_h_) = three_d
            ? (Graphic.ScreenLength, 2, -0.75f * Graphic.ScreenLength, 240, 135)
            : (1, 1, -1, 960, 540);

    public void Start()
    {
        Graphic.AddPass = Shaders.MASKED;
        pool_spr_.Rewind();
        set_depth_.Disp();
    }

    /// <summary>Ends the section; without it everything that follows in this frame stays clipped.</summary>
    public void End()
    {
        clear_depth_.Disp();
        Graphic.AddPass = 0;
    }

    /// <summary>Adds a shape by centre and size; with <paramref name="disp"/> it is also drawn.</summary>
    public void Disp(Engine.Texture tex, float x, float y, float w, float h, bool disp)
        => Add(tex, null, new Position4(x - w / 2, y - h / 2, w, h), Position4.INIT, disp);

    public void Disp(Engine.Texture tex, ref Position4 pos, bool disp) => Add(tex, null, pos, Position4.INIT, disp);

    public void Disp(Atlas.Texture tex, float x, float y, float w, float h, bool disp)
        => Add(tex.Tex, tex.TexA, Position4.InBox(x - w / 2, y - h / 2, w, h, tex), tex.Uv, disp);

    public void Disp(Atlas.Texture tex, ref Position4 pos, bool disp) => Add(tex.Tex, tex.TexA, pos, tex.Uv, disp);

    private void Add(Engine.Texture? tex, Engine.Texture? tex_a, in Position4 pos, in Position4 uv, bool disp)
    {
        var shape = pool_spr_.Get();
        (shape.Tex, shape.tex_a_, shape.pos_, shape.uv_) = (tex, tex_a, pos, uv);
        shape.pass_ = (disp ? 1 : 0) + (tex_a != null ? 2 : 0);
        shape.Disp();
    }
}
