using Engine;

namespace Qx;

/// <summary>Queues one picture: by its centre (with its own size or a given one), a rectangle or four corners.</summary>
public static class Sprite
{
    private static CommandPool<DrawSprite> pool_ = null!;

    private sealed class DrawSprite : DrawObject
    {
        public Position4 pos_;
        public Position4 uv_;
        public ColorEx col_;
        public Attribute attr_;
        public Engine.Texture? tex_a_;
        public int pass_;

        public override void Draw()
        {
            SetMaterial(Graphic.MatTable[(int)attr_], Tex, tex_a_, pass_);
            Tex = tex_a_ = null;
            var quad = Graphics.Quads(1);
            quad[3] = new Vertex(pos_.X3, pos_.Y3, 0, col_, uv_.X3, uv_.Y3);
            quad[0] = new Vertex(pos_.X0, pos_.Y0, 0, col_, uv_.X0, uv_.Y0);
            quad[1] = new Vertex(pos_.X1, pos_.Y1, 0, col_, uv_.X1, uv_.Y1);
            quad[2] = new Vertex(pos_.X2, pos_.Y2, 0, col_, uv_.X2, uv_.Y2);
        }

        public override void Clear() => Tex = tex_a_ = null;
    }

    internal static void Init() => pool_ = new CommandPool<DrawSprite>(33);

    internal static void Update() => pool_.Rewind();

    public static void Disp(Engine.Texture tex, float x, float y, Attribute attr) => Disp(tex, x, y, tex.Width, tex.Height, attr);

    public static void Disp(Engine.Texture tex, float x, float y, float w, float h, Attribute attr) => Disp(tex, x, y, w, h, ColorEx.White, attr);

    public static void Disp(Engine.Texture tex, Rect rect, Attribute attr) => Disp(tex, rect, ColorEx.White, attr);

    public static void Disp(Engine.Texture tex, in Position4 pos, Attribute attr) => Disp(tex, pos, ColorEx.White, attr);

    public static void Disp(Engine.Texture tex, float x, float y, in Position4 uv, Attribute attr) => Disp(tex, x, y, uv, ColorEx.White, attr);

    public static void Disp(Engine.Texture tex, float x, float y, float w, float h, in Position4 uv, Attribute attr)
        => Disp(tex, x, y, w, h, uv, ColorEx.White, attr);

    public static void Disp(Engine.Texture tex, Rect rect, in Position4 uv, Attribute attr) => Disp(tex, rect, uv, ColorEx.White, attr);

    public static void Disp(Engine.Texture tex, in Position4 pos, in Position4 uv, Attribute attr) => Disp(tex, pos, uv, ColorEx.White, attr);

    public static void Disp(Engine.Texture tex, float x, float y, ColorEx col, Attribute attr) => Disp(tex, x, y, tex.Width, tex.Height, col, attr);

    public static void Disp(Engine.Texture tex, float x, float y, float w, float h, ColorEx col, Attribute attr)
        => Disp(tex, x, y, w, h, Position4.INIT, col, attr);

    public static void Disp(Engine.Texture tex, Rect rect, ColorEx col, Attribute attr) => Disp(tex, rect, Position4.INIT, col, attr);

    public static void Disp(Engine.Texture tex, in Position4 pos, ColorEx col, Attribute attr) => Disp(tex, pos, Position4.INIT, col, attr);

    public static void Disp(Engine.Texture tex, float x, float y, in Position4 uv, ColorEx col, Attribute attr)
        => Disp(tex, x, y, tex.Width, tex.Height, uv, col, attr);

    public static void Disp(Engine.Texture tex, float x, float y, float w, float h, in Position4 uv, ColorEx col, Attribute attr)
        => Add(tex, null, new Position4(x - w / 2, y - h / 2, w, h), uv, col, attr);

    public static void Disp(Engine.Texture tex, Rect rect, in Position4 uv, ColorEx col, Attribute attr)
        => Add(tex, null, new Position4(rect.X, rect.Y, rect.W, rect.H), uv, col, attr);

    public static void Disp(Engine.Texture tex, in Position4 pos, in Position4 uv, ColorEx col, Attribute attr) => Add(tex, null, pos, uv, col, attr);

    public static void Disp(Atlas.Texture tex, float x, float y, float w, float h, Attribute attr) => Disp(tex, x, y, w, h, ColorEx.White, attr);

    public static void Disp(Atlas.Texture tex, Rect rect, Attribute attr) => Disp(tex, rect, ColorEx.White, attr);

    public static void Disp(Atlas.Texture tex, float x, float y, float w, float h, ColorEx col, Attribute attr)
        => Add(tex.Tex, tex.TexA, Position4.InBox(x - w / 2, y - h / 2, w, h, tex), tex.Uv, col, attr);

    public static void Disp(Atlas.Texture tex, Rect rect, ColorEx col, Attribute attr)
        => Add(tex.Tex, tex.TexA, Position4.InBox(rect.X, rect.Y, rect.W, rect.H, tex), tex.Uv, col, attr);

    public static void Disp(Atlas.Texture tex, in Position4 pos, ColorEx col, Attribute attr)
    {
        if (tex.Cuts is not { } cuts)
        {
            Add(tex.Tex, tex.TexA, pos, tex.Uv, col, attr);
            return;
        }
        for (var i = 0; i < 9; i++)
        {
            if (i == 4 && cuts.IsHollow)
            {
                continue;
            }
            Add(tex.Tex, tex.TexA, cuts.Place(pos, i % 3, i / 3), cuts.Uv(i % 3, i / 3), col, attr);
        }
    }

    public static void Disp(Atlas.Texture tex, in Position4 pos, in Position4 uv, ColorEx col, Attribute attr)
        => Add(tex.Tex, tex.TexA, pos, uv, col, attr);

    private static void Add(Engine.Texture? tex, Engine.Texture? tex_a, in Position4 pos, in Position4 uv, ColorEx col, Attribute attr)
    {
        if (col.a == 0)
        {
            return;     // PERF: invisible in every blend and with depth; screen-sized ones cost a software driver a third of the home screen
        }
        var sprite = pool_.Get();
        sprite.Tex = tex;
        sprite.tex_a_ = tex_a;
        sprite.pos_ = pos;
        sprite.uv_ = uv;
        sprite.col_ = col;
        sprite.attr_ = attr;
        sprite.pass_ = Graphic.AddPass + (tex_a != null ? Shaders.ALPHA_MAP : 0);
        sprite.Disp();
    }
}
