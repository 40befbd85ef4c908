/*
 * Holds a colour in four bytes that share their memory with one uint, so setting a channel changes
 * v and the other way round. The offsets put alpha in the lowest byte, which matches 0xRRGGBBAA on
 * little-endian machines only. Conversions from floats cut off the fraction: 0.5 becomes 127.
 */
using System.Numerics;
using System.Runtime.InteropServices;

namespace Qx;

/// <summary>A colour packed as 0xRRGGBBAA.</summary>
[StructLayout(LayoutKind.Explicit)]
public struct ColorEx : IEquatable<ColorEx>
{
    public static readonly ColorEx White = new(0xFFFFFFFF);
    public static readonly ColorEx Black = new(0x000000FF);

    [FieldOffset(0)] public uint v;
    [FieldOffset(0)] public byte a;
    [FieldOffset(1)] public byte b;
    [FieldOffset(2)] public byte g;
    [FieldOffset(3)] public byte r;

    public ColorEx(uint v) => this.v = v;

    public ColorEx(byte r, byte g, byte b, byte a) => (this.r, this.g, this.b, this.a) = (r, g, b, a);

    /// <summary>Channels from 0 to 1.</summary>
    public ColorEx(float r, float g, float b, float a) : this((byte)(r * 255), (byte)(g * 255), (byte)(b * 255), (byte)(a * 255)) { }

    public static implicit operator ColorEx(uint v) => new(v);

    public static implicit operator uint(ColorEx color) => color.v;

    public static implicit operator ColorEx(Vector4 color) => new(color.X, color.Y, color.Z, color.W);

    public static implicit operator Vector4(ColorEx color) => new Vector4(color.r, color.g, color.b, color.a) / 255;

    /// <summary>
    /// Adding 1 lets 255 leave a channel as it is: 200 * 256 &gt;&gt; 8 = 200, while 128 * 129
    /// &gt;&gt; 8 = 64.
    /// </summary>
    public static ColorEx operator *(ColorEx c1, ColorEx c2)
        => new((byte)(c1.r * (c2.r + 1) >> 8), (byte)(c1.g * (c2.g + 1) >> 8), (byte)(c1.b * (c2.b + 1) >> 8), (byte)(c1.a * (c2.a + 1) >> 8));

    public static ColorEx Alpha(float a) => Alpha((byte)(a * 255));

    /// <summary>
    /// White with this alpha, so multiplying a colour by it changes only the transparency.
    /// </summary>
    public static ColorEx Alpha(byte a) => new(0xFFFFFF00 | a);

    public readonly bool Equals(ColorEx other) => v == other.v;

    public override readonly bool Equals(object? other) => other is ColorEx color && Equals(color);

    public override readonly int GetHashCode() => (int)v;

    public override readonly string ToString() => $"#{v:X8}";
}
