using Engine;
using Qx;

namespace QxUtil;

/// <summary>A quad whose look is the material's own affair.</summary>
internal sealed class DrawMaterialSquare : DrawObject
{
    public Material? Mat;

    private Position4 pos_;
    private ColorEx col_;
    private Atlas.Texture? picture_;

    /// <param name="picture">None for the material's own texture.</param>
    public void Set(ref Position4 pos, ColorEx col, Atlas.Texture? picture = null) => (pos_, col_, picture_) = (pos, col, picture);

    public override void Draw()
    {
        if (Mat == null)
        {
            return;
        }
        var uv = Position4.INIT;
        if (picture_ == null)
        {
            SetMaterial(Mat, Mat.MainTexture, Mat.GetTexture("_AlphaTex"), 0);
        }
        else
        {
            uv = picture_.Uv;
            SetMaterial(Mat, picture_.Tex, picture_.TexA, picture_.TexA == null ? 0 : Shaders.ALPHA_MAP);
        }
        var quad = Graphics.Quads(1);
        quad[0] = new Vertex(pos_.X0, pos_.Y0, 0, col_, uv.X0, uv.Y0);
        quad[1] = new Vertex(pos_.X1, pos_.Y1, 0, col_, uv.X1, uv.Y1);
        quad[2] = new Vertex(pos_.X2, pos_.Y2, 0, col_, uv.X2, uv.Y2);
        quad[3] = new Vertex(pos_.X3, pos_.Y3, 0, col_, uv.X3, uv.Y3);
    }
}
