using Content.Store;

namespace Tests.Content;

public sealed class MadeFilesTests : IDisposable
{
    private readonly string folder_ = Scratch.Folder();

    public void Dispose() => Directory.Delete(folder_, recursive: true);

    [Fact]
    public void A_file_is_found_again_until_its_origin_changes()
    {
        var bytes = "a painting"u8.ToArray();
        var made = new MadeFiles(folder_).Save("Atlas", "Home.bytes", "one", bytes);

        var later = new MadeFiles(folder_);

        Assert.Equal(made, later.Find("Atlas", "Home.bytes", "one"));
        Assert.Equal(bytes, made.Read());
        Assert.Null(later.Find("Atlas", "Home.bytes", "another"));
        Assert.Null(later.Find("Atlas", "Away.bytes", "one"));
    }

    [Fact]
    public void What_another_program_is_making_is_not_cleared_away()
    {
        var files = new MadeFiles(folder_);
        var (old, kept, fresh) = (files.Save("Atlas", "Old", "", [1]), files.Save("Atlas", "Kept", "", [1]), files.Save("Atlas", "Fresh", "", [1]));
        File.SetLastWriteTimeUtc(old.Path, DateTime.UtcNow.AddDays(-1));
        File.SetLastWriteTimeUtc(kept.Path, DateTime.UtcNow.AddDays(-1));

        files.Keep(new HashSet<string> { kept.Path });

        Assert.Equal((false, true, true), (File.Exists(old.Path), File.Exists(kept.Path), File.Exists(fresh.Path)));
    }

    /// <summary>Size and time say nothing: copying a folder gives all files one time.</summary>
    [Fact]
    public void A_new_version_is_handed_out_even_if_it_looks_like_the_old_one()
    {
        var files = new MadeFiles(folder_ + "/made");
        var server = Path.Combine(folder_, "server");
        foreach (var text in (string[])["day", "fog"])
        {
            var made = files.Save("Ae", "Home", text, System.Text.Encoding.ASCII.GetBytes(text));
            File.SetLastWriteTimeUtc(made.Path, DateTime.UnixEpoch);
            StorePacker.WriteServer(server, [new StoreItem(0, 0, "Home", made)]);
            Assert.Equal(text, System.Text.Encoding.ASCII.GetString((made with { Path = Path.Combine(server, "Ae", "Home.bin") }).Read()));
        }
        Assert.Single(Directory.GetFiles(Path.Combine(server, "Ae")));
    }

    [Theory]
    [InlineData(0)]         // cut short
    [InlineData(10)]        // one byte differs
    public void A_damaged_file_is_made_again_and_handed_out(int size)
    {
        var bytes = "a painting"u8.ToArray();
        var server = Path.Combine(folder_, "server");
        var made = new MadeFiles(folder_ + "/made").Save("Atlas", "Home", "one", bytes);
        StorePacker.WriteServer(server, [new StoreItem(1, 0, "Home", made)]);
        using (var file = File.OpenWrite(made.Path))
        {
            file.SetLength(size);
            file.WriteByte(1);
        }
        File.SetLastWriteTimeUtc(made.Path, DateTime.UtcNow.AddDays(-1));       // found out another day

        var later = new MadeFiles(folder_ + "/made");
        Assert.Null(later.Find("Atlas", "Home", "one"));
        StorePacker.WriteServer(server, [new StoreItem(1, 0, "Home", later.Save("Atlas", "Home", "one", bytes))]);

        var offered = Path.Combine(server, "Atlas", "Home.bin");
        Assert.Equal(bytes, new MadeFile(offered, bytes.Length, made.Hash).Read());
    }
}
