/*
 * Works out a particle's half side and colour from its age and writes them as one quad. Age has to
 * run before Draw, which only uses the stored values.
 */
using Engine;

namespace Qx;

/// <summary>Size and colour of a particle, which change evenly over its life.</summary>
internal struct ParticleLook(float size, float growth, ColorEx from, ColorEx to)
{
    private ColorEx color_;

    /// <summary>Half a side.</summary>
    public float Size { get; private set; }

    public readonly ColorEx Color => color_;

    public void Age(float age, float alpha)
    {
        // Age runs from 0 to 1: size 10 with growth 4 gives 12 at 0.5.
        Size = size + growth * age;
        // Opacity comes from the caller alone; the alpha of both end colours is ignored.
        color_ = new ColorEx(Channel(from.r, to.r, age), Channel(from.g, to.g, age), Channel(from.b, to.b, age), (byte)System.Math.Clamp(alpha * 255, 0, 255));
    }

    public readonly void Draw(float x, float y, float z)
    {
        var quad = Graphics.Quads(1);
        quad[3] = new Vertex(x - Size, y + Size, z, color_, 0, 1);
        quad[0] = new Vertex(x - Size, y - Size, z, color_, 0, 0);
        quad[1] = new Vertex(x + Size, y - Size, z, color_, 1, 0);
        quad[2] = new Vertex(x + Size, y + Size, z, color_, 1, 1);
    }

    private static byte Channel(byte from, byte to, float age) => (byte)System.Math.Clamp(from + (to - from) * age, 0, 255);
}
