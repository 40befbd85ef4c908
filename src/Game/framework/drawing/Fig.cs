/*
 * Queues flat-coloured quads and lines as draw commands. Disp takes a command from its shape's
 * pool, fills in geometry and colour and queues it; Draw runs later, when the layer's camera draws
 * its queue, so the command must keep its values until then. Init has to run before the first
 * Disp, because the pools are null until then.
 */
using Engine;

namespace Qx;

/// <summary>Plain squares and lines. They ignore masks.</summary>
public static class Fig
{
    internal static void Init()
    {
        Square.Init();
        Line.Init();
    }

    /// <summary>
    /// Graphic.Update calls this after emptying the layer queues, so a command is no longer linked
    /// in a queue when its pool hands it out again.
    /// </summary>
    internal static void Update()
    {
        Square.Update();
        Line.Update();
    }

    public static class Square
    {
        private static CommandPool<DrawSquare> pool_ = null!;

        private sealed class DrawSquare : DrawObject
        {
            public Position4 pos_;
            public ColorEx col_;

            public override void Draw()
            {
                // QxColor is registered with a single pass, so 0 is its only index.
                SetMaterial(Graphic.MatColor, 0);
                var quad = Graphics.Quads(1);
                // Each corner goes to the vertex of the same number; swapping two would make the
                // outline cross itself.
                quad[3] = new Vertex(pos_.X3, pos_.Y3, 0, col_, 0, 0);
                quad[0] = new Vertex(pos_.X0, pos_.Y0, 0, col_, 0, 0);
                quad[1] = new Vertex(pos_.X1, pos_.Y1, 0, col_, 0, 0);
                quad[2] = new Vertex(pos_.X2, pos_.Y2, 0, col_, 0, 0);
            }
        }

        internal static void Init() => pool_ = new CommandPool<DrawSquare>(5);

        internal static void Update() => pool_.Rewind();

        /// <summary>By centre and size.</summary>
        public static void Disp(float x, float y, float w, float h, ColorEx col) => Disp(new Position4(x - w / 2, y - h / 2, w, h), col);

        /// <summary>
        /// X and Y are the left bottom corner here, not the centre: X = -960 with W = 100 covers
        /// -960 to -860.
        /// </summary>
        public static void Disp(Rect rect, ColorEx col) => Disp(new Position4(rect.X, rect.Y, rect.W, rect.H), col);

        /// <summary>
        /// Takes the four corners as they are, so the quad may be rotated or skewed.
        /// </summary>
        public static void Disp(in Position4 pos, ColorEx col)
        {
            var square = pool_.Get();
            (square.pos_, square.col_) = (pos, col);
            square.Disp();
        }
    }

    public static class Line
    {
        private static CommandPool<DrawLine> pool_ = null!;

        private sealed class DrawLine : DrawObject
        {
            public float x1_;
            public float y1_;
            public float x2_;
            public float y2_;
            public ColorEx col_;

            public override void Draw()
            {
                SetMaterialLine(Graphic.MatColor, 0);
                var line = Graphics.Lines(1);
                line[0] = new Vertex(x1_, y1_, 0, col_, 0, 0);
                line[1] = new Vertex(x2_, y2_, 0, col_, 0, 0);
            }
        }

        internal static void Init() => pool_ = new CommandPool<DrawLine>(5);

        internal static void Update() => pool_.Rewind();

        /// <summary>
        /// End points are in the target layer's virtual units, with (0, 0) mid-screen and y up.
        /// </summary>
        public static void Disp(float x1, float y1, float x2, float y2, ColorEx col)
        {
            var line = pool_.Get();
            (line.x1_, line.y1_, line.x2_, line.y2_, line.col_) = (x1, y1, x2, y2, col);
            line.Disp();
        }
    }
}
