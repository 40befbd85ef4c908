using System.Numerics;
using Engine;
using Qx;

namespace QxUtil;

/// <summary>The painting of the home card with somebody in it who lives. Other pictures lie still.</summary>
public sealed class AeLayerHero(HomeHero hero) : AeLayerKiraCard
{
    private static readonly int FACES = Enum.GetValues<HomeHero.FACE>().Length;        // the first is the painting itself

    private readonly DrawLiving painting_ = new(hero, 32, 18);
    private readonly DrawLiving face_ = new(hero, 6, 6);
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

    /// <summary>A part of the painting as a net of quads, which the hero pulls at.</summary>
    private sealed class DrawLiving(HomeHero hero, int columns, int rows) : DrawObject
    {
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
            SetMaterial(material_, part_.Tex, part_.TexA, pass_);
            var quads = Graphics.Quads(columns * rows);
            for (var row = 0; row < rows; row++)
            {
                for (var column = 0; column < columns; column++)
                {
                    var quad = quads.Slice((row * columns + column) * 4, 4);
                    quad[0] = Corner(column, row);
                    quad[1] = Corner(column + 1, row);
                    quad[2] = Corner(column + 1, row + 1);
                    quad[3] = Corner(column, row + 1);
                }
            }
        }

        private Vertex Corner(int column, int row)
        {
            var (right, up) = (column / (float)columns, row / (float)rows);
            var place = new Vector2((part_.X0 + (part_.X1 - part_.X0) * right) * part_.W, (part_.Y0 + (part_.Y1 - part_.Y0) * up) * part_.H);
            place += hero.Pull((place - middle_) / width_) * width_;
            place /= new Vector2(part_.W, part_.H);
            return new Vertex(
                box_.X0 + (box_.X1 - box_.X0) * place.X + (box_.X3 - box_.X0) * place.Y, box_.Y0 + (box_.Y1 - box_.Y0) * place.X + (box_.Y3 - box_.Y0) * place.Y, 0, color_,
                part_.Uv.X0 + (part_.Uv.X1 - part_.Uv.X0) * right, part_.Uv.Y0 + (part_.Uv.Y3 - part_.Uv.Y0) * up);
        }
    }
}
