using System.Diagnostics;
using System.Text;
using Content.Store;
using Engine;
using Qxam;
using Manager = Qxam.Loader;

namespace Tests.Assets;

[Collection("Host")]
public sealed class AssetManagerTests : IDisposable
{
    private readonly AssetServer server_ = new();
    private readonly string folder_ = Scratch.Folder();
    private readonly TestHost host_ = TestHost.Open();
    private readonly int time_out_ = Installer.TimeOut;

    public void Dispose()
    {
        Installer.TimeOut = time_out_;
        host_.Dispose();
        server_.Dispose();
        Directory.Delete(folder_, recursive: true);
    }

    [Fact]
    public void Only_what_is_missing_or_changed_is_downloaded()
    {
        server_.Pack(Words("a", "one"), Words("b", "two"), Words("c", "three"));
        using (var client = Start())
        {
            Assert.Equal(["hash.bin", "list.bin"], server_.TakeAsked());
            Assert.Equal("two", client.Read(Group.Bytes, 1));
            Assert.Equal(["b.bin"], server_.TakeAsked());
            InstallAll();
            Assert.Equal(["a.bin", "c.bin"], server_.TakeAsked().Order());
        }
        using (var client = Start())
        {
            Assert.True(Installer.Installed);
            Assert.Equal("one", client.Read(Group.Bytes, 0));
            Assert.Equal(["hash.bin"], server_.TakeAsked());
        }

        server_.Pack(Words("a", "one"), Words("b", "two, and much longer"), Words("c", "three"));
        using (var client = Start())
        {
            InstallAll();
            Assert.Equal(["hash.bin", "list.bin", "b.bin"], server_.TakeAsked());
            Assert.Equal(["one", "two, and much longer", "three"], ReadAll(client));
            Assert.Equal(0, client.Errors);
        }
    }

    /// <summary>What was downloaded waits for the store in memory: never more than a part of a full install.</summary>
    [Fact]
    public void A_full_install_needs_little_memory()
    {
        const int size = 4 << 20;
        var random = new Random(1);
        var text = string.Create(size, random, static (letters, random) => { foreach (ref var letter in letters) { letter = (char)random.Next(' ', '~'); } });
        server_.Pack([.. Enumerable.Range(0, 24).Select(number => Words($"item{number}", text, number))]);
        using var client = Start();
        var most = 0;
        var downloader = Downloader.Create();
        downloader.Start();
        TestHost.Await(() =>
        {
            most = Math.Max(most, Installer.Held);
            return downloader.Done;
        });
        Assert.True(Installer.Installed);
        Assert.InRange(most, size, 40 << 20);
    }

    [Fact]
    public void Another_language_and_back_downloads_what_differs_and_no_more()
    {
        StoreItem[] japanese = [Words("a", "one"), Words("b", "two"), Words("c", "three"), Words("d", "four")];
        StoreItem[] english = [Words("a", "one"), Words("b", "two, much longer"), Words("c", "3"), Words("d", "four")];
        server_.PackEdition("/ja", japanese);
        server_.PackEdition("/en", english);
        server_.PackEdition("/ja2", [.. japanese, Words("e", "new")]);
        foreach (var (edition, files) in new[] { ("ja", "a b c d"), ("en", "b c"), ("ja", "b c"), ("ja2", "b e"), ("en", "b c") })
        {
            using var client = new AssetClient($"{server_.Address}/{edition}", folder_);
            InstallAll();
            Assert.Equal((edition, $"{files} hash list"), (edition, string.Join(' ', server_.TakeAsked().Select(Path.GetFileNameWithoutExtension).Order())));
            Assert.Equal(edition == "en" ? "3" : "three", client.Read(Group.Bytes, 2));
            Assert.Equal("four", client.Read(Group.Bytes, 3));
        }
    }

    [Fact]
    public void A_full_install_with_a_damaged_file_is_not_complete()
    {
        server_.Pack(Words("a", "one"), Words("b", "two"));
        server_.FaultyFile = "b.bin";
        server_.Break(Fault.WRONG_BYTES);
        using var client = Start();
        var downloader = Downloader.Create();
        downloader.Start();
        TestHost.Await(() => Manager.Error);
        Assert.False(Installer.Installed || downloader.Done);

        server_.Mend();
        Manager.RetryError();
        TestHost.Await(() => downloader.Done);
        Assert.Equal(["one", "two"], ReadAll(client));
        Assert.Equal(1, client.Errors);
    }

    [Fact]
    public void A_store_folder_that_cannot_be_made_is_reported_and_made_after_the_retry()
    {
        server_.Pack(Words("a", "one"));
        File.WriteAllText(folder_ + "/data", "in the way");
        using var client = new AssetClient(server_.Address, folder_, wait: false);
        TestHost.Await(() => Manager.Error);
        File.Delete(folder_ + "/data");
        Manager.RetryError();
        TestHost.Await(() => Manager.Active);
        Assert.Equal("one", client.Read(Group.Bytes, 0));
    }

    [Fact]
    public void A_data_file_that_was_cut_short_costs_only_what_lay_past_its_end()
    {
        server_.Pack(Words("a", "one"), Words("b", "two"), Words("c", "three"));
        long second;
        using (Start())
        {
            InstallAll();
            second = Manager.GetItems(Group.Bytes)[1].pos;
        }
        using (var file = new FileStream(folder_ + "/data/data.bin", FileMode.Open))
        {
            file.SetLength(second);
        }
        server_.TakeAsked();
        using var client = Start();
        Assert.Equal(["one", "two", "three"], ReadAll(client));
        Assert.Equal((0, "hash.bin b.bin c.bin"), (client.Errors, string.Join(' ', server_.TakeAsked())));
    }

    [Theory]
    [InlineData(Fault.REFUSED)]
    [InlineData(Fault.DROPPED)]
    [InlineData(Fault.TOO_LONG)]
    [InlineData(Fault.WRONG_BYTES)]
    [InlineData(Fault.STATUS_500)]
    public void A_failed_download_is_reported_and_repeated_and_harms_no_neighbour(Fault fault)
    {
        server_.Pack(Words("a", "one"), Words("b", "two"), Words("c", "three"));
        using var client = Start();
        client.Read(Group.Bytes, 0);
        client.Read(Group.Bytes, 2);

        server_.FaultyFile = "b.bin";
        server_.Break(fault);
        var request = AssetBundle.Create<Text>(Group.Bytes, 1);
        TestHost.Await(() => Manager.Error);
        Assert.True(request.Loading);

        server_.Mend();
        Manager.RetryError();
        TestHost.Await(() => !request.Loading);
        Assert.Equal((1, "two"), (client.Errors, request.Asset));

        server_.TakeAsked();
        Assert.Equal(["one", "two", "three"], ReadAll(client));
        Assert.Empty(server_.TakeAsked());
    }

    [Theory]
    [InlineData("hash.bin", Fault.REFUSED)]
    [InlineData("hash.bin", Fault.WRONG_BYTES)]
    [InlineData("list.bin", Fault.STATUS_500)]
    [InlineData("list.bin", Fault.WRONG_BYTES)]
    [InlineData("list.bin", Fault.DROPPED)]
    [InlineData("list.bin", Fault.SILENCE)]
    public void A_start_that_fails_keeps_every_install_and_goes_on_after_the_retry(string file, Fault fault)
    {
        server_.Pack(Words("a", "one"), Words("b", "two"));
        using (Start())
        {
            InstallAll();
        }
        server_.Pack(Words("a", "one"), Words("b", "two"), Words("c", "three"));
        server_.FaultyFile = file;
        server_.Break(fault);
        Assert.InRange(Installer.TimeOut, 1, 60);       // nobody sets it before the first download
        Installer.TimeOut = 1;
        using var client = new AssetClient(server_.Address, folder_, wait: false);
        TestHost.Await(() => Manager.Error);
        Assert.False(Manager.Active);

        server_.Mend();
        Manager.RetryError();
        TestHost.Await(() => Manager.Active);
        server_.TakeAsked();
        Assert.Equal(["one", "two", "three"], ReadAll(client));
        Assert.Equal(["c.bin"], server_.TakeAsked());
    }

    [Fact]
    public void A_full_disk_is_reported_and_the_item_is_written_after_the_retry()
    {
        server_.Pack(Words("a", "one"), Words("b", "two"));
        using var client = Start();
        var data = folder_ + "/data/data.bin";
        File.Move(data, data + ".aside");
        File.CreateSymbolicLink(data, "/dev/full");

        var request = AssetBundle.Create<Text>(Group.Bytes, 0);
        TestHost.Await(() => Manager.Error);
        Assert.False(Installer.Check(Group.Bytes, 0));

        File.Delete(data);
        File.Move(data + ".aside", data);
        Manager.RetryError();
        TestHost.Await(() => !request.Loading);
        Assert.Equal(1, client.Errors);
        request.Release();
        Assert.Equal("one", client.Read(Group.Bytes, 0));
        Assert.Equal(["hash.bin", "list.bin", "a.bin"], server_.TakeAsked());
    }

    /// <summary>However much of it is damaged, the player hears of it once.</summary>
    [Fact]
    public void A_damaged_store_is_noticed_and_mended()
    {
        server_.Pack(Words("a", "one"), Words("b", "two"), Words("c", "three"), Words("d", "four"));
        using var client = Start();
        InstallAll();
        server_.TakeAsked();
        using (var file = new FileStream(folder_ + "/data/data.bin", FileMode.Open, FileAccess.Write, FileShare.ReadWrite))
        {
            var items = Manager.GetItems(Group.Bytes);
            file.Seek(items[1].pos, SeekOrigin.Begin);
            file.Write(new byte[items[1].size + 1]);        // and the next one's first
            file.SetLength(items[3].pos);
        }
        var request = AssetBundle.Create<Text>(Group.Bytes, 1);
        TestHost.Await(() => Manager.Error);
        Assert.Equal("data error (b)", Manager.ErrorText);
        Assert.Null(Manager.Trouble);       // nothing for the player to mend: a retry brings it anew
        Manager.RetryError();
        TestHost.Await(() => !request.Loading);
        Assert.Equal("two", request.Asset);
        Assert.Equal(["one", "two", "three", "four"], ReadAll(client));
        Assert.Equal(["b.bin", "c.bin", "d.bin"], server_.TakeAsked());
        Assert.Equal(1, client.Errors);
    }

    [Fact]
    public void A_program_killed_while_it_installs_loses_nothing_that_was_installed()
    {
        const int COUNT = 200;
        server_.Pack([.. Enumerable.Range(0, COUNT).Select(i => Words($"item{i}", new string((char)('a' + i % 26), 20_000 + i), i))]);
        server_.Delay = TimeSpan.FromMilliseconds(5);
        using (var process = Process.Start("dotnet", [typeof(AssetClient).Assembly.Location, "install", server_.Address, folder_]))
        {
            Assert.True(SpinWait.SpinUntil(() => server_.AskedCount > COUNT / 2, TimeSpan.FromSeconds(60)));
            process.Kill();
            process.WaitForExit();
        }
        server_.Delay = TimeSpan.Zero;
        server_.TakeAsked();

        using var client = Start();
        var installed = Manager.GetItems(Group.Bytes).Where(item => Installer.Check(item.index)).Select(item => item.name + ".bin").ToHashSet();
        Assert.InRange(installed.Count, 1, COUNT - 1);
        for (var i = 0; i < COUNT; i++)
        {
            Assert.Equal(new string((char)('a' + i % 26), 20_000 + i), client.Read(Group.Bytes, i));
        }
        Assert.Equal(0, client.Errors);
        Assert.Equal(COUNT - installed.Count + 1, server_.TakeAsked().Length);      // and the hash
    }

    [Theory]
    [InlineData("hash.bin")]
    [InlineData("inst.bin", "hash.bin")]
    [InlineData("list.bin", "inst.bin", "hash.bin")]
    public void A_program_killed_while_it_changes_lists_finishes_the_change(params string[] not_moved_yet)
    {
        server_.Pack(Words("a", "one"));
        using (Start())
        {
            InstallAll();
        }
        foreach (var file in not_moved_yet)
        {
            File.Move($"{folder_}/data/{file}", $"{folder_}/data/{file}.new");
            File.WriteAllText($"{folder_}/data/{file}", "what was there before");
        }
        server_.TakeAsked();
        using var client = Start();
        Assert.Equal("one", client.Read(Group.Bytes, 0));
        Assert.Equal(["hash.bin"], server_.TakeAsked());
    }

    [Fact]
    public void The_packaged_store_is_copied_once_and_again_when_it_changed()
    {
        Folders.Package = folder_ + "/package";
        StorePacker.WritePackage(Folders.Package + "Qxam", [Words("a", "one"), Words("b", "two")]);
        using (var client = new AssetClient("", folder_, package: true))
        {
            Assert.Equal(["one", "two"], ReadAll(client));
        }
        File.Delete(Folders.Package + "Qxam/data.bin");
        using (var client = new AssetClient("", folder_, package: true))
        {
            Assert.Equal("two", client.Read(Group.Bytes, 1));
        }
        StorePacker.WritePackage(Folders.Package + "Qxam", [Words("a", "one"), Words("b", "new two")]);
        File.Move(Folders.Package + "Qxam/data.bin", Folders.Package + "Qxam/moved");
        using (var client = new AssetClient("", folder_, wait: false, package: true))
        {
            TestHost.Await(() => Manager.Error);
            File.Move(Folders.Package + "Qxam/moved", Folders.Package + "Qxam/data.bin");
            Manager.RetryError();
            TestHost.Await(() => Manager.Active);
            Assert.Equal(["one", "new two"], ReadAll(client));
        }
    }

    [Theory]
    [InlineData("data.bin", 2, 1)]      // one byte differs
    [InlineData("data.bin", 0, 0)]
    [InlineData("inst.bin", 0, 1)]
    public void A_packaged_store_that_is_damaged_is_copied_again(string file, int kept, int written)
    {
        Folders.Package = folder_ + "/package";
        StorePacker.WritePackage(Folders.Package + "Qxam", [Words("a", "one"), Words("b", "two")]);
        using (new AssetClient("", folder_, package: true))
        {
        }
        using (var damaged = File.OpenWrite($"{folder_}/pkg/{file}"))
        {
            damaged.SetLength(kept == 0 ? 0 : damaged.Length);
            damaged.Seek(kept, SeekOrigin.Begin);
            damaged.Write(new byte[written]);
        }
        using var client = new AssetClient("", folder_, package: true);
        var request = AssetBundle.Create<Text>(Group.Bytes, 0);
        TestHost.Await(() => !request.Loading || Manager.Error);
        Manager.RetryError();
        TestHost.Await(() => !request.Loading);
        Assert.Equal(["one", "two"], ReadAll(client));
        Assert.Equal(kept > 0 ? 1 : 0, client.Errors);
    }

    [Fact]
    public void A_package_that_is_damaged_itself_is_told()
    {
        Folders.Package = folder_ + "/package";
        StorePacker.WritePackage(Folders.Package + "Qxam", [Words("a", "one")]);
        File.WriteAllBytes(Folders.Package + "Qxam/inst.bin", [0]);
        using var client = new AssetClient("", folder_, wait: false, package: true);
        TestHost.Await(() => Manager.Error);
        StorePacker.WritePackage(Folders.Package + "Qxam", [Words("a", "one")]);
        Manager.RetryError();
        TestHost.Await(() => Manager.Active);
        Assert.Equal("one", client.Read(Group.Bytes, 0));
    }

    [Fact]
    public void Whoever_asks_for_an_item_in_the_same_scene_shares_one_request()
    {
        Scenes.Register("next", () => { });
        server_.Pack(Words("a", "one"));
        using var client = Start();
        var first = AssetBundle.Create<Text>(Group.Bytes, 0);
        var request = Installer.InstallAsync(Group.Bytes, 0);
        Assert.Same(first, AssetBundle.Create<Text>(Group.Bytes, 0));
        Assert.Same(request, Installer.InstallAsync(Group.Bytes, 0));
        Scenes.LoadAsync("next");
        Host.Step();
        Assert.Same(first, AssetBundle.Create<Text>(Group.Bytes, 0));       // still loading: kept
        TestHost.Await(() => !first.Loading);
        Assert.Same(first, AssetBundle.Create<Text>(Group.Bytes, 0));
        Scenes.LoadAsync("next");
        Host.Step();
        Assert.NotSame(first, AssetBundle.Create<Text>(Group.Bytes, 0));
        Assert.Equal(["hash.bin", "list.bin", "a.bin"], server_.TakeAsked());
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_sound_is_forgotten_with_its_last_user(bool released_while_loading)
    {
        server_.Pack(new StoreItem(Group.Se, 0, "beep", () => AssetFile.Pack(AssetKind.SOUND, AssetServer.Silence(2))));
        using var client = Start();
        var clip = AssetBundle.Create<Qxam.AudioClip>(Group.Se, 0);
        AssetBundle.Create<Qxam.AudioClip>(Group.Se, 0);
        if (!released_while_loading)
        {
            TestHost.Await(() => !clip.Loading);
            Assert.Equal(8000, clip.Asset!.Rate);
        }
        clip.Release();
        Assert.Same(clip, AssetBundle.Create<Qxam.AudioClip>(Group.Se, 0));
        clip.Release();
        clip.Release();
        TestHost.Await(() => !clip.Loading);
        Assert.NotSame(clip, AssetBundle.Create<Qxam.AudioClip>(Group.Se, 0));
    }

    private static StoreItem Words(string name, string text, int id = -1)
        => new(Group.Bytes, id < 0 ? name[0] - 'a' : id, name, () => AssetFile.Pack(AssetKind.TEXT, Encoding.UTF8.GetBytes(text)));

    private static string[] ReadAll(AssetClient client)
        => [.. Manager.GetItems(Group.Bytes).Select(item => client.Read(Group.Bytes, item.id))];

    private static void InstallAll()
    {
        var downloader = Downloader.Create();
        downloader.Start();
        TestHost.Await(() => downloader.Done);
    }

    private AssetClient Start() => new(server_.Address, folder_);
}
