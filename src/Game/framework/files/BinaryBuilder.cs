using System.Buffers.Binary;
using System.Runtime.InteropServices;

namespace Qx;

/// <summary>Writes what <see cref="BinaryReader"/> reads.</summary>
public sealed class BinaryBuilder
{
    private readonly List<byte> data_ = [];

    public int Size => data_.Count;

    public void Clear() => data_.Clear();

    public void Add(bool value) => Add((byte)(value ? 1 : 0));

    public void Add(byte value) => data_.Add(value);

    public void Add(short value) => BinaryPrimitives.WriteInt16LittleEndian(Grow(2), value);

    public void Add(ushort value) => Add((short)value);

    public void Add(char value) => Add((short)value);

    public void Add(int value) => BinaryPrimitives.WriteInt32LittleEndian(Grow(4), value);

    public void Add(uint value) => Add((int)value);

    public void Add(long value) => BinaryPrimitives.WriteInt64LittleEndian(Grow(8), value);

    public void Add(float value) => BinaryPrimitives.WriteSingleLittleEndian(Grow(4), value);

    public void Add(ReadOnlySpan<byte> values) => data_.AddRange(values);

    public void Add(string text)
    {
        foreach (var character in text)
        {
            Add(character);
        }
        Add('\0');
    }

    public void AddAscii(string text)
    {
        foreach (var character in text)
        {
            Add((byte)character);
        }
        Add((byte)0);
    }

    public byte[] GetArray() => [.. data_];

    private Span<byte> Grow(int size)
    {
        var start = data_.Count;
        CollectionsMarshal.SetCount(data_, start + size);
        return CollectionsMarshal.AsSpan(data_)[start..];
    }
}
