namespace Qx;

/// <summary>
/// A quad. In an axis-aligned one corner 0 is left bottom, 1 right bottom, 2 right top, 3 left top.
/// </summary>
public struct Position4(float x0, float y0, float x1, float y1, float x2, float y2, float x3, float y3)
{
    /// <summary>The whole texture, as texture coordinates.</summary>
    public static readonly Position4 INIT = new(0, 0, 1, 1);

    public float X0 = x0;
    public float Y0 = y0;
    public float X1 = x1;
    public float Y1 = y1;
    public float X2 = x2;
    public float Y2 = y2;
    public float X3 = x3;
    public float Y3 = y3;

    public Position4(float x, float y, float w, float h) : this(x, y, x + w, y, x + w, y + h, x, y + h) { }

    /// <summary>Where a part of an atlas lies in its box, given by the box's left bottom corner and size.</summary>
    internal static Position4 InBox(float x, float y, float w, float h, Atlas.Texture texture)
        => new(x + texture.X0 * w, y + texture.Y0 * h, (texture.X1 - texture.X0) * w, (texture.Y1 - texture.Y0) * h);

    public void Add(float x, float y)
    {
        X0 += x;
        Y0 += y;
        X1 += x;
        Y1 += y;
        X2 += x;
        Y2 += y;
        X3 += x;
        Y3 += y;
    }

    public void Mul(float x, float y)
    {
        X0 *= x;
        Y0 *= y;
        X1 *= x;
        Y1 *= y;
        X2 *= x;
        Y2 *= y;
        X3 *= x;
        Y3 *= y;
    }

    /// <summary>Whether a point lies in the quad, whichever way round its corners go. The edges 0-1 and 2-3 are outside.</summary>
    public readonly bool CheckHit(float x, float y)
    {
        var side01 = Cross(x, y, X0, Y0, X1, Y1);
        var side12 = Cross(x, y, X1, Y1, X2, Y2);
        var side20 = Cross(x, y, X2, Y2, X0, Y0);
        if ((side01 > 0 && side12 >= 0 && side20 >= 0) || (side01 < 0 && side12 <= 0 && side20 <= 0))
        {
            return true;
        }
        var side02 = -side20;
        var side23 = Cross(x, y, X2, Y2, X3, Y3);
        var side30 = Cross(x, y, X3, Y3, X0, Y0);
        return (side02 >= 0 && side23 > 0 && side30 >= 0) || (side02 <= 0 && side23 < 0 && side30 <= 0);
    }

    private static float Cross(float x, float y, float ax, float ay, float bx, float by) => (x - ax) * (y - by) - (y - ay) * (x - bx);
}
