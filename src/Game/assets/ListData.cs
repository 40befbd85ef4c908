using System.Buffers.Binary;

namespace Qxam;

/// <summary>The asset list, checked against its hash and parsed.</summary>
public sealed class ListData
{
    private const int SMALLEST_GROUP = 5;       // bytes of its record
    private const int SMALLEST_ITEM = 27;
    private const int BIGGEST_GROUP = 1 << 20;      // ids may be left out, so the items don't limit it

    /// <param name="data">The scrambled list; null gives an empty one.</param>
    /// <param name="outdata">Takes the plain list: <paramref name="data"/> itself or an array of the same length.</param>
    /// <param name="hash">What the plain list must hash to.</param>
    public ListData(byte[]? data, byte[] outdata, ulong hash)
    {
        if (data == null)
        {
            return;
        }
        Hash = Crypto.Decode(data, outdata, Setting.DecodeKey);
        if (Hash != hash)
        {
            Fail("hash error");
            return;
        }
        try
        {
            Parse(new BinaryReader(outdata));
        }
        catch (InvalidDataException)        // packed wrongly: the hash is right, the content is not
        {
            Fail("list error");
        }
    }

    /// <summary>0 after a failure.</summary>
    public ulong Hash { get; private set; }

    public string? Error { get; private set; }

    public GroupData[] GroupData { get; private set; } = [];

    /// <summary>In ascending order of position.</summary>
    public Item[] ItemList { get; private set; } = [];

    /// <summary>Length of the data file that holds every item.</summary>
    public uint DataLength => ItemList.Length == 0 ? 0 : (uint)(ItemList[^1].pos + ItemList[^1].size);

    /// <summary>The hash in a hash file; null when the file is cut short.</summary>
    public static ulong? ReadHash(byte[]? file)
        => file is { Length: >= sizeof(ulong) } ? BinaryPrimitives.ReadUInt64LittleEndian(file) : null;

    private void Fail(string error)
    {
        Error = error;
        Hash = 0;
        GroupData = [];
        ItemList = [];
    }

    private void Parse(BinaryReader reader)
    {
        GroupData = new GroupData[GetCount(reader, SMALLEST_GROUP)];
        for (var i = 0; i < GroupData.Length; i++)
        {
            GroupData[i] = new GroupData { Size = reader.GetInt(), Path = reader.GetStringAscii() };
            if (GroupData[i].Size is < 0 or > BIGGEST_GROUP)
            {
                throw new InvalidDataException($"{GroupData[i].Size} items in {GroupData[i].Path}");
            }
        }
        ItemList = new Item[GetCount(reader, SMALLEST_ITEM)];
        for (var i = 0; i < ItemList.Length; i++)
        {
            ItemList[i] = new Item
            {
                name = reader.GetStringAscii(),
                grp = reader.GetShort(),
                id = reader.GetInt(),
                pos = reader.GetLong(),
                size = reader.GetInt(),
                hash = reader.GetUlong(),
                index = i,
            };
        }
        Check();
    }

    /// <summary>Whoever uses the items indexes tables and sizes the data file by them.</summary>
    private void Check()
    {
        var end = 0L;
        foreach (ref readonly var item in ItemList.AsSpan())
        {
            var (known, placed) = ((uint)item.grp < (uint)GroupData.Length, item.size >= 0 && item.pos >= end && item.pos <= uint.MaxValue - item.size);
            if (!known || (uint)item.id >= (uint)GroupData[item.grp].Size || !placed)
            {
                throw new InvalidDataException($"{item.name} cannot be number {item.id} of group {item.grp}, {item.size} bytes at {item.pos}");
            }
            end = item.pos + item.size;
        }
    }

    private static int GetCount(BinaryReader reader, int smallest)
    {
        var count = reader.GetInt();
        if (count < 0 || count > (reader.Size - reader.Pos) / smallest)
        {
            throw new InvalidDataException($"{count} records in {reader.Size - reader.Pos} bytes");
        }
        return count;
    }
}
