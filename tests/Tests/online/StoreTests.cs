using Engine;
using Microsoft.Data.Sqlite;
using Server;

namespace Tests.Online;

public sealed class StoreTests
{
    /// <summary>The program was killed, then its file went lost: the changes that are left over belong to no copy.</summary>
    [Fact]
    public void The_copy_of_a_lost_file_comes_back_whole()
    {
        var file = Path.Combine(Scratch.Folder(), "server.db");
        using (var store = new Store(file))
        {
            Fill(store, "gone", "x");
            Fill(store, "kept", "old");
            store.Transact(() =>
            {
                for (var i = 0; i < 300; i++)
                {
                    store.Remove("gone", i.ToString());     // the copy is packed closer than the file
                }
                return true;
            });
        }
        File.Copy(file + ".copy", file + ".earlier");
        using (var store = new Store(file))
        {
            Fill(store, "kept", "new");
            File.Copy(file + "-wal", file + ".changes");
        }
        File.Delete(file);
        File.Move(file + ".earlier", file + ".copy", overwrite: true);
        File.Move(file + ".changes", file + "-wal");

        using var found = new Store(file);
        Assert.Null(found.Damage);
        var texts = found.All<string>("kept");
        Assert.Equal(300, texts.Count);
        Assert.All(texts, static text => Assert.StartsWith("old", text));
    }

    /// <summary>Games that are only ever killed, never ended, have a copy too.</summary>
    [Fact]
    public void A_start_copies_what_it_finds_sound()
    {
        var file = Path.Combine(Scratch.Folder(), "server.db");
        using (var store = new Store(file))
        {
            Fill(store, "kept", "x");
        }
        File.Delete(file + ".copy");
        new Store(file);        // and killed
        File.WriteAllText(file, "noise");
        File.Delete(file + "-wal");

        using var found = new Store(file);
        Assert.Equal(TroubleKind.RESTORED, found.Damage?.Kind);
        Assert.Equal(300, found.All<string>("kept").Count);
    }

    /// <summary>Of a long account SQLite misses no last page, but its player would, and the next copy as well.</summary>
    [Fact]
    public void Any_lost_page_comes_back_from_the_copy()
    {
        const int page = 4096;
        var file = Path.Combine(Scratch.Folder(), "server.db");
        var text = new string('x', 3 * page);
        using (var store = new Store(file))
        {
            Fill(store, "short", "x");
            store.Transact(() =>
            {
                store.Put("long", "a", text);
                store.Put("long", "b", text);
                return true;
            });
        }
        var sound = File.ReadAllBytes(file);
        for (var at = 0; at < sound.Length; at += page)
        {
            var damaged = sound.ToArray();
            Array.Clear(damaged, at, page);
            File.WriteAllBytes(file, damaged);
            using var found = new Store(file);
            Assert.Equal([text, text], found.All<string>("long"));
            Assert.Equal(300, found.All<string>("short").Count);
        }
    }

    /// <summary>A file without a byte, or one from before the first player, is a sound database: it must neither pass for the world nor replace its copy.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void An_emptied_file_gives_way_to_its_copy(bool has_tables)
    {
        var file = Path.Combine(Scratch.Folder(), "server.db");
        using (new Store(file))
        {
        }
        var before = File.ReadAllBytes(file);
        using var store = new Store(file);
        Fill(store, Players.KEY, "x");
        var killed = Path.Combine(Scratch.Folder(), "server.db");
        File.Copy(file + ".copy", killed + ".copy");
        File.WriteAllBytes(killed, has_tables ? before : []);

        using var found = new Store(killed);
        Assert.Equal(TroubleKind.RESTORED, found.Damage?.Kind);
        Assert.Equal(300, found.All<string>(Players.KEY).Count);
    }

    /// <summary>The program was killed, and its log of changes was damaged or lost before the next start: nobody would notice what is missing.</summary>
    [Theory]
    [InlineData(0)]         // the whole log
    [InlineData(40)]
    [InlineData(5000)]      // its second page
    public void No_change_is_only_in_the_log(int damaged_from)
    {
        var file = Path.Combine(Scratch.Folder(), "server.db");
        using var store = new Store(file);
        Fill(store, "kept", "x");
        store.Transact(() =>
        {
            store.Put("kept", "last", "y");
            return true;
        });
        var killed = Path.Combine(Scratch.Folder(), "server.db");
        File.Copy(file, killed);
        var log = File.ReadAllBytes(file + "-wal");
        Random.Shared.NextBytes(log.AsSpan(damaged_from));
        File.WriteAllBytes(killed + "-wal", log);

        using var found = new Store(killed);
        Assert.Null(found.Damage);
        Assert.Equal(301, found.All<string>("kept").Count);
    }

    /// <summary>The player closes it and goes on.</summary>
    [Fact]
    public void Another_program_that_holds_the_file_is_told()
    {
        var file = Path.Combine(Scratch.Folder(), "server.db");
        using var store = new Store(file);
        using (var other = new SqliteConnection($"Data Source={file};Pooling=false"))
        {
            other.Open();
            using var held = other.BeginTransaction();
            Assert.Equal(TroubleKind.HELD, Assert.Throws<Trouble>(() => Fill(store, "kept", "x")).Kind);
        }
        Fill(store, "kept", "x");
        Assert.Equal(300, store.All<string>("kept").Count);
    }

    /// <summary>On a full disk it would take the last room.</summary>
    [Fact]
    public void A_copy_that_fails_leaves_nothing_behind()
    {
        var file = Path.Combine(Scratch.Folder(), "server.db");
        Directory.CreateDirectory(file + ".copy");      // in its way
        using (var store = new Store(file))
        {
            Fill(store, "kept", "x");
        }
        Assert.False(File.Exists(file + ".new"));
        using var found = new Store(file);
        Assert.Equal(300, found.All<string>("kept").Count);
    }

    /// <summary>Nobody saves by hand: whatever a request got, one by one or all together, is kept as it left it, or not at all.</summary>
    [Fact]
    public void What_a_request_changes_is_kept_unless_it_fails()
    {
        using var store = new Store(file: null);
        store.Transact(() =>
        {
            store.Put("list", "a", new List<int>());
            store.Put("list", "b", new List<int>());
            store.Get("list", "c", static () => new List<int>()).Add(1);
            return true;
        });
        store.Transact(() =>
        {
            store.Get<List<int>>("list", "a")!.Add(2);
            store.All<List<int>>("list").ForEach(static list => list.Add(3));      // the same objects
            store.Get<List<int>>("list", "b")!.Add(4);
            return true;
        });
        Assert.Throws<Refusal>(() => store.Transact<bool>(() =>
        {
            store.Get<List<int>>("list", "a")!.Add(5);
            throw new Refusal("NO", "");
        }));
        Assert.Equal(["2 3", "3 4", "1 3"], store.All<List<int>>("list").Select(static list => string.Join(' ', list)));
    }

    private static void Fill(Store store, string kind, string text) => store.Transact(() =>
    {
        for (var i = 0; i < 300; i++)
        {
            store.Put(kind, i.ToString(), string.Concat(Enumerable.Repeat(text, 100)));
        }
        return true;
    });
}
