using Engine;
using Qx;

namespace QxUtil;

/// <summary>A quad whose look is the material's own affair.</summary>
internal sealed class DrawMaterialSquare : DrawObject
{
    public Material? Mat;

    private Position4 pos_;
    private ColorEx col_;

    public void Set(ref Position4 pos, ColorEx col) => (pos_, col_) = (pos, col);

    public override void Draw()
    {
        if (Mat == null)
        {
            return;
        }
        SetMaterial(Mat, Mat.MainTexture, Mat.GetTexture("_AlphaTex"), 0);
        var quad = Graphics.Quads(1);
        quad[0] = new Vertex(pos_.X0, pos_.Y0, 0, col_, 0, 0);
        quad[1] = new Vertex(pos_.X1, pos_.Y1, 0, col_, 1, 0);
        quad[2] = new Vertex(pos_.X2, pos_.Y2, 0, col_, 1, 1);
        quad[3] = new Vertex(pos_.X3, pos_.Y3, 0, col_, 0, 1);
    }
}
