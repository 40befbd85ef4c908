using Engine;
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
            throw new Refusal("NO");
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
