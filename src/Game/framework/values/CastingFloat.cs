using System.Runtime.InteropServices;

namespace Qx;

/// <summary>A float and its four bytes, the lowest first.</summary>
[StructLayout(LayoutKind.Explicit)]
public struct CastingFloat
{
    [FieldOffset(0)] public float f;
    [FieldOffset(0)] public byte d0;
    [FieldOffset(1)] public byte d1;
    [FieldOffset(2)] public byte d2;
    [FieldOffset(3)] public byte d3;

    public CastingFloat(byte d0, byte d1, byte d2, byte d3) => (this.d0, this.d1, this.d2, this.d3) = (d0, d1, d2, d3);

    public CastingFloat(float f) => this.f = f;
}
