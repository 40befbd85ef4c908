using System.Buffers.Binary;
using System.Text;

namespace Qxam;

/// <summary>Little-endian cursor over the bytes of an asset list.</summary>
public sealed class BinaryReader
{
    private byte[] data_ = [];
    private int pos_;

    public BinaryReader() { }

    public BinaryReader(byte[] data) => SetData(data);

    public bool Ready { get; private set; }

    public int Size => data_.Length;

    public byte[] Data => data_;

    public int Pos
    {
        get => pos_;
        set => pos_ = Math.Clamp(value, 0, data_.Length);
    }

    public byte this[int i]
    {
        get => data_[i];
        set => data_[i] = value;
    }

    public void SetData(byte[] data)
    {
        data_ = data;
        pos_ = 0;
        Ready = true;
    }

    public bool GetBool() => GetByte() != 0;

    public byte GetByte() => Take(1)[0];

    public short GetShort() => BinaryPrimitives.ReadInt16LittleEndian(Take(2));

    public int GetInt() => BinaryPrimitives.ReadInt32LittleEndian(Take(4));

    public uint GetUint() => BinaryPrimitives.ReadUInt32LittleEndian(Take(4));

    public long GetLong() => BinaryPrimitives.ReadInt64LittleEndian(Take(8));

    public ulong GetUlong() => BinaryPrimitives.ReadUInt64LittleEndian(Take(8));

    public float GetFloat() => BinaryPrimitives.ReadSingleLittleEndian(Take(4));

    public byte[] GetByteArray(int size) => Take(size).ToArray();

    /// <summary>Up to a zero byte; each byte is one character.</summary>
    public string GetStringAscii()
    {
        var length = data_.AsSpan(pos_).IndexOf((byte)0);
        if (length < 0)
        {
            throw new InvalidDataException($"A text at {pos_} without its end");
        }
        return Encoding.Latin1.GetString(Take(length + 1)[..length]);
    }

    /// <summary>UTF-16 up to a zero unit.</summary>
    public string GetString()
    {
        var text = new StringBuilder();
        for (char unit; (unit = (char)GetShort()) != 0;)
        {
            text.Append(unit);
        }
        return text.ToString();
    }

    private ReadOnlySpan<byte> Take(int size)
    {
        if (size < 0 || size > data_.Length - pos_)
        {
            throw new InvalidDataException($"{size} bytes wanted at {pos_} of {data_.Length}");
        }
        pos_ += size;
        return data_.AsSpan(pos_ - size, size);
    }
}
