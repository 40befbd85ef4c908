using System.Buffers.Binary;
using System.Runtime.InteropServices;
using System.Text;
using Engine;

namespace Qx;

/// <summary>A cursor over little-endian data; every binary format of the game is read through it. Reading past the end throws <see cref="InvalidDataException"/>.</summary>
public class BinaryReader : Loadable
{
    private byte[] data_ = [];
    private int pos_;

    public BinaryReader() { }

    public BinaryReader(byte[] data) => SetData(data);

    /// <summary>Reads the packaged resource of that name at once.</summary>
    public BinaryReader(string name) : this(Resources.Read(name)) { }

    public int Size => data_.Length;

    public byte[] Data => data_;

    public int Pos
    {
        get => pos_;
        set => pos_ = System.Math.Clamp(value, 0, Size);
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
        Finish();
    }

    public byte GetByte() => Take(1)[0];

    public bool GetBool() => GetByte() != 0;

    public short GetShort() => BinaryPrimitives.ReadInt16LittleEndian(Take(2));

    public int GetInt() => BinaryPrimitives.ReadInt32LittleEndian(Take(4));

    public long GetLong() => BinaryPrimitives.ReadInt64LittleEndian(Take(8));

    public float GetFloat() => BinaryPrimitives.ReadSingleLittleEndian(Take(4));

    public byte[] GetByteArray(int size) => Take(size).ToArray();

    /// <summary>One byte a character, up to a zero byte.</summary>
    public string GetStringAscii()
    {
        var text = Encoding.Latin1.GetString(Take(Terminator(data_.AsSpan(pos_).IndexOf((byte)0))));
        pos_++;
        return text;
    }

    /// <summary>Two bytes a character, up to a zero character.</summary>
    public string GetString()
    {
        var characters = MemoryMarshal.Cast<byte, char>(data_.AsSpan(pos_));
        var text = new string(characters[..Terminator(characters.IndexOf('\0'))]);
        pos_ += (text.Length + 1) * 2;
        return text;
    }

    /// <summary>The next bytes where they lie, not copied.</summary>
    public ReadOnlySpan<byte> Take(int size)
    {
        if (size < 0 || size > data_.Length - pos_)
        {
            throw new InvalidDataException($"{size} bytes wanted at {pos_} of {data_.Length}");
        }
        pos_ += size;
        return data_.AsSpan(pos_ - size, size);
    }

    private int Terminator(int index)
        => index >= 0 ? index : throw new InvalidDataException($"The text at {pos_} of {Size} bytes has no end");
}
