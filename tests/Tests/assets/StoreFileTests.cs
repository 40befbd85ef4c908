using System.Buffers.Binary;
using Content.Store;
using Qxam;

namespace Tests.Assets;

public sealed class StoreFileTests : IDisposable
{
    private readonly string folder_ = Scratch.Folder();

    public void Dispose() => Directory.Delete(folder_, recursive: true);

    [Theory]
    [InlineData("", 0xcbf29ce484222325)]
    [InlineData("a", 0xaf63bd4c8601b7be)]
    [InlineData("foobar", 0x340d8765a4dda9c2)]
    public void Scrambled_bytes_come_back_with_the_published_hash_of_the_plain_ones(string text, ulong hash)
    {
        var plain = System.Text.Encoding.ASCII.GetBytes(text);
        var bytes = (byte[])plain.Clone();

        Crypto.Encode(bytes, bytes, 0x0123_4567_89AB_CDEF);

        Assert.True(text == "" || !bytes.SequenceEqual(plain));
        Assert.Equal(hash, Crypto.Decode(bytes, bytes, 0x0123_4567_89AB_CDEF));
        Assert.Equal(plain, bytes);
        Assert.Equal(hash, Hash.GetCode(plain));
    }

    [Fact]
    public void Long_data_hashes_like_byte_by_byte()
    {
        var random = new Random(1);
        for (var length = 1000; length < 9000; length += 333)
        {
            var plain = new byte[length];
            random.NextBytes(plain);
            var expected = plain.Aggregate(0xcbf29ce484222325, static (hash, value) => hash * 0x100000001b3 ^ value);
            var scrambled = new byte[length];
            var key = (ulong)random.NextInt64();
            Crypto.Encode(plain, scrambled, key);
            Assert.Equal(expected, Crypto.Decode(scrambled, scrambled, key));
            Assert.Equal(plain, scrambled);
        }
    }

    /// <summary>Every byte is chosen so that what it adds to one 16-bit digit of the hash has the same sign and is as large as can be.</summary>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(0, -1)]
    [InlineData(32, 1)]
    [InlineData(48, -1)]
    public void The_worst_data_hashes_like_byte_by_byte(int digit, int sign)
    {
        const ulong PRIME = 0x100000001b3;
        var powers = new ulong[1024];
        powers[^1] = 1;
        for (var i = powers.Length - 2; i >= 0; i--)
        {
            powers[i] = powers[i + 1] * PRIME;
        }
        var (hash, data) = (0xcbf29ce484222325, new byte[4096]);
        for (var i = 0; i < data.Length; i++)
        {
            var lowest = (byte)(hash * PRIME);
            var grows = (short)(powers[i % powers.Length] >> digit) * sign > 0;
            data[i] = grows ? (byte)~lowest : lowest;
            hash = hash * PRIME ^ data[i];
        }
        Assert.Equal(hash, Hash.GetCode(data));
    }

    [Theory]
    [InlineData(0, new byte[] { })]
    [InlineData(8, new byte[] { 0x00 })]
    [InlineData(9, new byte[] { 0x00, 0xFE })]
    public void The_install_bitmap_is_full_exactly_when_every_item_is_there(int count, byte[] fresh)
    {
        var install = new InstallData();
        install.Init(Pack([.. Enumerable.Range(0, count).Select(i => Text(Group.Ae, i, $"a{i}", "x"))]));
        Assert.Equal(fresh, install.Bytes);
        for (var i = 0; i < count; i++)
        {
            Assert.False(install.Installed);
            install.Set(i);
        }
        Assert.True(install.Installed);
    }

    [Fact]
    public void A_repacked_list_moves_and_rewrites_only_what_changed()
    {
        StoreItem[] items = [Text(Group.Ae, 0, "first", "1111"), Text(Group.Se, 3, "second", "2222"), Text(Group.Voice, 1, "third", "3333")];
        var before = Pack(items).ItemList.ToDictionary(item => item.name);
        Assert.Equal(4, Pack(items).GroupData[Group.Se].Size);
        Assert.Equal(0, StorePacker.WriteServer(folder_, items));

        items[1] = Text(Group.Se, 3, "second", "2222 and more");
        Assert.Equal(2, StorePacker.WriteServer(folder_, [.. items, Text(Group.Ae, 1, "tiny", "44")]));
        var after = Load();

        var byName = after.ItemList.ToDictionary(item => item.name);
        foreach (var kept in new[] { "first", "third" })
        {
            Assert.Equal((before[kept].pos, before[kept].hash), (byName[kept].pos, byName[kept].hash));
        }
        for (var i = 1; i < after.ItemList.Length; i++)
        {
            Assert.True(after.ItemList[i].pos >= after.ItemList[i - 1].pos + after.ItemList[i - 1].size);
        }
        Assert.Equal(before["second"].pos, byName["tiny"].pos);     // fills the gap that the grown item left
    }

    [Fact]
    public void A_list_that_does_not_match_its_hash_is_empty()
    {
        Pack([Text(Group.Ae, 0, "a", "x")]);
        var list = File.ReadAllBytes(Path.Combine(folder_, Setting.LIST_FILE));
        var parsed = new ListData(list, new byte[list.Length], Hash.GetCode(list));
        Assert.Equal(("hash error", 0ul, 0), (parsed.Error, parsed.Hash, parsed.ItemList.Length));
    }

    [Theory]
    [InlineData(0, 1, -5L)]
    [InlineData(0, 1, 3L)]                  // inside its neighbour
    [InlineData(0, 1, 0x1_0000_0000L)]
    [InlineData(8, 1, 10L)]
    [InlineData(0, 2, 10L)]
    public void A_list_with_an_impossible_item_is_refused_whole(int group, int id, long place)
    {
        Pack([Text(Group.Ae, 0, "a", "four"), Text(Group.Ae, 1, "zz", "four")]);
        var list = File.ReadAllBytes(Path.Combine(folder_, Setting.LIST_FILE));
        Crypto.Decode(list, list, Setting.DecodeKey);
        var item = list.AsSpan().IndexOf("zz\0"u8) + 3;
        BinaryPrimitives.WriteInt16LittleEndian(list.AsSpan(item), (short)group);
        BinaryPrimitives.WriteInt32LittleEndian(list.AsSpan(item + 2), id);
        BinaryPrimitives.WriteInt64LittleEndian(list.AsSpan(item + 6), place);
        var hash = Hash.GetCode(list);
        Crypto.Encode(list, list, Setting.DecodeKey);
        Assert.Equal("list error", new ListData(list, list, hash).Error);
    }

    [Fact]
    public void Seeking_past_the_end_makes_the_file_one_byte_longer_than_the_offset()
    {
        var path = Path.Combine(folder_, "file");
        File.WriteAllBytes(path, new byte[10]);
        var writer = new StorageWriter(path, newfile: false);
        writer.Seek(100);
        Assert.Equal(101u, writer.Length);
        writer.Write([1, 2]);
        writer.Close();
        Assert.Equal(102, Storage.GetSize(path));
    }

    [Fact]
    public void Version_texts_hold_the_lowest_bits_first()
    {
        Assert.Equal("BAAAAAAAAAA", 1ul.GetString());
        Assert.Equal("__________P", ulong.MaxValue.GetString());
    }

    private static StoreItem Text(int group, int id, string name, string text) => new(group, id, name, () => System.Text.Encoding.ASCII.GetBytes(text));

    private ListData Pack(StoreItem[] items)
    {
        StorePacker.WriteServer(folder_, items);
        return Load();
    }

    private ListData Load()
    {
        var list = File.ReadAllBytes(Path.Combine(folder_, Setting.LIST_FILE));
        var parsed = new ListData(list, list, ListData.ReadHash(File.ReadAllBytes(Path.Combine(folder_, Setting.HASH_FILE)))!.Value);
        Assert.Null(parsed.Error);
        return parsed;
    }
}
