using System.Numerics;
using Engine;
using Qx;

namespace QxUtil;

/// <summary>The painting of the home card with somebody in it who lives. Other pictures lie still.</summary>
public sealed class AeLayerHero(HomeHero hero) : AeLayerKiraCard
{
    private static readonly int FACES = Enum.GetValues<HomeHero.FACE>().Length;        // the first is the painting itself

    private readonly DrawLiving painting_ = new(hero);
    private readonly DrawLiving face_ = new(hero);
    private Atlas? card_;

    /// <summary>The home card's atlas; null for a picture without faces.</summary>
    public Atlas? Card
    {
        set => card_ = value?.Length == FACES ? value : null;
    }

    public override void Disp(AePlayer ae, ref AePlayer.FrameData dat)
    {
        if (card_ == null)
        {
            base.Disp(ae, ref dat);
            return;
        }
        SetPosNormal(ae, ref dat);
        if (!BeginQueue())
        {
            return;
        }
        if (Mat != null)
        {
            Glitter(Mat);
        }
        var (material, color, middle) = (Mat ?? Graphic.MatTable[(int)dat.Attr], DrawColor(ae, ref dat), card_[(int)HomeHero.FACE.LAUGH]);
        painting_.Set(material, pos_, color, card_[0], middle);
        painting_.Disp();
        if (hero.Face != HomeHero.FACE.OWN)
        {
            face_.Set(material, pos_, color, card_[(int)hero.Face], middle);
            face_.Disp();
        }
    }

    /// <summary>
    /// A part of the painting as a net, which the hero pulls at: narrow around the head, wide where little gives way.
    /// PERF: who only breathes moves by a few pixels, and a wide net is enough (home.frame.ms).
    /// </summary>
    private sealed class DrawLiving(HomeHero hero) : DrawObject
    {
        // in widths of the face, seen from its middle
        private static readonly float[] ACROSS = [-4.25f, -2.9f, -2.1f, -1.4f, -0.7f, 0, 0.7f, 1.4f, 2.1f, 2.9f, 4.25f];
        private static readonly float[] UP = [-1.45f, -0.95f, -0.6f, -0.25f, 0.3f, 0.9f, 1.5f, 2, 2.5f];
        private static readonly float[] CALM_ACROSS = [-2.5f, -0.75f, 0.75f, 2.5f];
        private static readonly float[] CALM_UP = [-1.45f, -0.45f, 0.75f, 2.5f];

        private readonly Vertex[] knots_ = new Vertex[(ACROSS.Length + 2) * (UP.Length + 2)];
        private Material material_ = null!;
        private int pass_;
        private Position4 box_;
        private ColorEx color_;
        private Atlas.Texture part_ = null!;
        private Vector2 middle_;        // of the face, in units of the picture
        private float width_;

        public void Set(Material material, in Position4 box, ColorEx color, Atlas.Texture part, Atlas.Texture face)
        {
            (material_, pass_, box_, color_, part_) = (material, Graphic.AddPass, box, color, part);
            middle_ = new Vector2((face.X0 + face.X1) / 2 * face.W, (face.Y0 + face.Y1) / 2 * face.H);
            width_ = (face.X1 - face.X0) * face.W;
        }

        public override void Draw()
        {
            var (across, up) = hero.Calm ? (CALM_ACROSS, CALM_UP) : (ACROSS, UP);
            int columns = across.Length + 1, rows = up.Length + 1;
            var size = new Vector2(part_.W, part_.H);
            var (foot, top) = ((new Vector2(part_.X0, part_.Y0) * size - middle_) / width_, (new Vector2(part_.X1, part_.Y1) * size - middle_) / width_);
            for (var i = 0; i < (columns + 1) * (rows + 1); i++)
            {
                int row = i / (columns + 1), column = i % (columns + 1);
                var place = new Vector2(Line(across, column, foot.X, top.X), Line(up, row, foot.Y, top.Y));
                var part = (place - foot) / (top - foot);
                place = (middle_ + (place + hero.Pull(place)) * width_) / size;
                knots_[i] = new Vertex(
                    box_.X0 + (box_.X1 - box_.X0) * place.X + (box_.X3 - box_.X0) * place.Y, box_.Y0 + (box_.Y1 - box_.Y0) * place.X + (box_.Y3 - box_.Y0) * place.Y, 0, color_,
                    part_.Uv.X0 + (part_.Uv.X1 - part_.Uv.X0) * part.X, part_.Uv.Y0 + (part_.Uv.Y3 - part_.Uv.Y0) * part.Y);
            }
            SetMaterial(material_, part_.Tex, part_.TexA, pass_);
            var quads = Graphics.Quads(columns * rows);
            for (var i = 0; i < columns * rows; i++)
            {
                var knot = i / columns * (columns + 1) + i % columns;
                quads[i * 4] = knots_[knot];
                quads[i * 4 + 1] = knots_[knot + 1];
                quads[i * 4 + 2] = knots_[knot + columns + 2];
                quads[i * 4 + 3] = knots_[knot + columns + 1];
            }
        }

        /// <summary>The lines keep within the part, whose edges are the first and the last.</summary>
        private static float Line(float[] lines, int index, float first, float last)
            => index == 0 ? first : index > lines.Length ? last : float.Clamp(lines[index - 1], first, last);
    }
}
