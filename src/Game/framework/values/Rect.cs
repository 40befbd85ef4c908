namespace Qx;

/// <summary>A rectangle from its corner with the smallest coordinates.</summary>
public struct Rect(float x, float y, float w, float h)
{
    public float X = x;
    public float Y = y;
    public float W = w;
    public float H = h;
}
