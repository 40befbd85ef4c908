using System.Text;
using Qxam;

namespace Content.Store;

/// <param name="Group">One of <see cref="Qxam.Group"/>, 0 and up.</param>
/// <param name="Id">Number within the group; numbers may be left out.</param>
/// <param name="Name">Also the item's file name.</param>
/// <param name="Read">Gives the item's bytes, an <see cref="Engine.AssetFile"/>; asked once a pack.</param>
/// <param name="Made">Where they lie already as they are handed out: the server's folder then shares that file.</param>
public sealed record StoreItem(int Group, int Id, string Name, Func<byte[]> Read, MadeFile? Made = null)
{
    public StoreItem(int group, int id, string name, MadeFile made) : this(group, id, name, made.Read, made) { }
}

/// <summary>
/// Writes what the game's asset manager reads: the folder of the content server, one file an item, or the store that ships with the
/// program. What did not change is not written again, and it keeps its place, so that players download only what is new.
/// </summary>
public static class StorePacker
{
    private const string ROOMS_FILE = "rooms.tsv";

    private static readonly string[] folders_ = ["Ae", "Atlas", "Bgm", "Bytes", "Prefab", "Se", "Texture", "Voice"];

    /// <summary>Packs for the content server. Returns the number of item files written; shared ones cost nothing.</summary>
    /// <param name="rooms_file">
    /// Remembers where in the players' store each item lies: one for all folders between which players change. Without it the folder has its own.
    /// </param>
    public static int WriteServer(string folder, IReadOnlyList<StoreItem> items, string? rooms_file = null)
    {
        var entries = new Item[items.Count];
        var files = new HashSet<string>();
        var written = 0;
        foreach (var path in folders_)
        {
            Directory.CreateDirectory(Path.Combine(folder, path));
        }
        for (var i = 0; i < entries.Length; i++)
        {
            var item = items[i];
            var file = Path.Combine(folder, folders_[item.Group], item.Name + ".bin");
            files.Add(file);
            if (item.Made != null)
            {
                entries[i] = Describe(item, item.Made.Size, item.Made.Hash);
                HardLink.Create(file, item.Made.Path);
                continue;
            }
            var (entry, scrambled) = Scramble(item);
            entries[i] = entry;
            written += Replace(file, scrambled) ? 1 : 0;
        }
        Place(entries, rooms_file ?? Path.Combine(folder, ROOMS_FILE));
        WriteList(folder, entries);
        foreach (var file in folders_.SelectMany(path => Directory.GetFiles(Path.Combine(folder, path))))
        {
            if (!files.Contains(file))
            {
                File.Delete(file);
            }
        }
        return written;
    }

    /// <summary>Packs the whole store, everything installed, to ship with the program.</summary>
    public static void WritePackage(string folder, IReadOnlyList<StoreItem> items)
    {
        Directory.CreateDirectory(folder);
        var entries = new Item[items.Count];
        var data = Path.Combine(folder, Setting.DATA_FILE);
        using (var file = File.Create(data + ".new"))
        {
            for (var i = 0; i < entries.Length; i++)
            {
                var (entry, scrambled) = Scramble(items[i]);
                entries[i] = entry with { pos = file.Position };
                file.Write(scrambled);
            }
        }
        File.Move(data + ".new", data, overwrite: true);
        var installed = new byte[(entries.Length + 7) / 8];
        Array.Fill(installed, (byte)0xFF);
        Replace(Path.Combine(folder, Setting.INST_FILE), installed);
        WriteList(folder, entries);
    }

    private static (Item Entry, byte[] Scrambled) Scramble(StoreItem item)
    {
        var bytes = item.Read();
        var hash = Hash.GetCode(bytes);
        var scrambled = new byte[bytes.Length];
        Crypto.Encode(bytes, scrambled, hash);
        return (Describe(item, bytes.Length, hash), scrambled);
    }

    private static Item Describe(StoreItem item, int size, ulong hash)
    {
        if (item.Group < 0 || item.Group >= folders_.Length || item.Id < 0 || size == 0
            || item.Name.Length == 0 || item.Name.Any(c => !char.IsAsciiLetterOrDigit(c) && c is not ('_' or '-')))
        {
            throw new ArgumentException($"Item {item.Group}/{item.Id} \"{item.Name}\" of {size} bytes cannot be packed");
        }
        return new Item { name = item.Name, grp = item.Group, id = item.Id, size = size, hash = hash };
    }

    /// <summary>
    /// Every item keeps the room it once got, if it still fits there; the others take the first gap that is wide enough. All languages and
    /// versions keep one file of rooms: what they share lies at one place in all of them, and a player who changes keeps it.
    /// </summary>
    private static void Place(Item[] entries, string rooms_file)
    {
        var rooms = File.Exists(rooms_file)
            ? File.ReadLines(rooms_file).Select(static line => line.Split('\t')).ToDictionary(static cells => cells[0], static cells => (pos: long.Parse(cells[1]), size: long.Parse(cells[2])))
            : [];
        var kept = new List<(long start, long end)>();
        var homeless = new List<int>();
        for (var i = 0; i < entries.Length; i++)
        {
            ref var entry = ref entries[i];
            if (rooms.TryGetValue(Key(entry), out var room) && entry.size <= room.size)
            {
                entry.pos = room.pos;
                kept.Add((room.pos, room.pos + room.size));
            }
            else
            {
                homeless.Add(i);
            }
        }
        kept.Sort();
        var gaps = new List<(long start, long end)>();
        var last = 0L;
        foreach (var (start, end) in kept)
        {
            if (start > last)
            {
                gaps.Add((last, start));
            }
            last = end;
        }
        gaps.Add((last, uint.MaxValue));        // the store's length is kept in 32 bits
        foreach (var i in homeless)
        {
            var size = entries[i].size;
            var gap = gaps.FindIndex(gap => gap.end - gap.start >= size);
            if (gap < 0)
            {
                throw new InvalidOperationException("The store grows past 4 GiB");
            }
            entries[i].pos = gaps[gap].start;
            gaps[gap] = (gaps[gap].start + size, gaps[gap].end);
            rooms[Key(entries[i])] = (entries[i].pos, size);
        }
        Array.Sort(entries, static (a, b) => a.pos.CompareTo(b.pos));
        Replace(rooms_file, Encoding.UTF8.GetBytes(string.Concat(entries.Select(entry => $"{Key(entry)}\t{entry.pos}\t{rooms[Key(entry)].size}\n"))));
    }

    private static string Key(in Item entry) => $"{entry.grp}/{entry.name}";

    private static void WriteList(string folder, Item[] entries)
    {
        CheckUnique(entries);
        var buffer = new MemoryStream();
        using var writer = new System.IO.BinaryWriter(buffer);
        writer.Write(folders_.Length);
        for (var group = 0; group < folders_.Length; group++)
        {
            writer.Write(entries.Where(entry => entry.grp == group).Select(entry => entry.id + 1).DefaultIfEmpty().Max());
            WriteText(writer, folders_[group]);
        }
        writer.Write(entries.Length);
        foreach (var entry in entries)
        {
            WriteText(writer, entry.name);
            writer.Write((short)entry.grp);
            writer.Write(entry.id);
            writer.Write(entry.pos);
            writer.Write(entry.size);
            writer.Write(entry.hash);
        }
        var list = buffer.ToArray();
        var hash = BitConverter.GetBytes(Hash.GetCode(list));
        Crypto.Encode(list, list, Setting.DecodeKey);
        Replace(Path.Combine(folder, Setting.LIST_FILE), list);
        Replace(Path.Combine(folder, Setting.HASH_FILE), hash);
    }

    private static void CheckUnique(Item[] entries)
    {
        var ids = new HashSet<(int, int)>();
        var names = new HashSet<(int, string)>();
        foreach (var entry in entries)
        {
            if (!ids.Add((entry.grp, entry.id)) || !names.Add((entry.grp, entry.name)))
            {
                throw new ArgumentException($"{folders_[entry.grp]} holds id {entry.id} or the name {entry.name} twice");
            }
        }
    }

    private static void WriteText(System.IO.BinaryWriter writer, string text)
    {
        writer.Write(Encoding.ASCII.GetBytes(text));
        writer.Write((byte)0);
    }

    private static bool Replace(string path, byte[] bytes)
    {
        if (Storage.Read(path) is { } old && old.AsSpan().SequenceEqual(bytes))
        {
            return false;
        }
        File.WriteAllBytes(path + ".new", bytes);
        File.Move(path + ".new", path, overwrite: true);
        return true;
    }
}
