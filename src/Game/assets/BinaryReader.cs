using System.Buffers.Binary;

namespace Qxam;

/// <summary>The cursor over an asset list, which also holds unsigned numbers.</summary>
public sealed class BinaryReader : Qx.BinaryReader
{
    public BinaryReader() { }

    public BinaryReader(byte[] data) : base(data) { }

    public uint GetUint() => BinaryPrimitives.ReadUInt32LittleEndian(Take(4));

    public ulong GetUlong() => BinaryPrimitives.ReadUInt64LittleEndian(Take(8));
}
