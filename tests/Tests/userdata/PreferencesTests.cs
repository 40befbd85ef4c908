using Engine;

namespace Tests;


/// <summary>A data folder of its own for one test.</summary>
public sealed class TemporaryFolder : IDisposable
{
    private readonly string folder_ = Scratch.Folder();

    public TemporaryFolder()
    {
        Folders.Data = folder_;
        Preferences.Reload();
    }

    public string this[string file] => Path.Combine(folder_, file);

    public void Dispose()
    {
        Directory.Delete(folder_, recursive: true);
        Preferences.Reload();
    }
}

[Collection("Host")]
public sealed class PreferencesTests : IDisposable
{
    private readonly TemporaryFolder folder_ = new();

    public void Dispose()
    {
        Trouble.Window = Trouble.Write;
        folder_.Dispose();
    }

    [Fact]
    public void Only_what_was_flushed_survives_the_run()
    {
        Preferences.Set("UserId", "id \"ひ\"");
        Preferences.Flush();
        Preferences.Set("UserId", "changed");
        Preferences.Reload();

        Assert.Equal("id \"ひ\"", Preferences.Get("UserId"));
        Assert.Equal("", Preferences.Get("nothing"));

        Preferences.DeleteAll();
        Preferences.Flush();
        Preferences.Reload();
        Assert.Equal("", Preferences.Get("UserId"));
    }

    [Fact]
    public void The_account_is_for_its_owner_alone()
    {
        Preferences.Set("UserId", "secret");
        Preferences.Flush();

        if (!OperatingSystem.IsWindows())
        {
            Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(folder_["preferences.json"]));
        }
    }

    [Fact]
    public void A_damaged_file_is_kept_aside_and_its_copy_taken()
    {
        const string DAMAGED = "{\"UserId\":\"12";
        Preferences.Set("UserId", "1234");
        Preferences.Flush();
        Preferences.Flush();
        File.WriteAllText(folder_["preferences.json"], DAMAGED);
        Preferences.Reload();

        Assert.Equal("1234", Preferences.Get("UserId"));
        Assert.Equal(TroubleKind.RESTORED, Preferences.Damage?.Kind);
        Assert.Equal(DAMAGED, File.ReadAllText(Preferences.Damage!.File));

        File.WriteAllText(folder_["preferences.json"], "");         // the copy is in use now
        Preferences.Reload();
        Assert.Equal("", Preferences.Get("UserId"));
        Assert.Equal(TroubleKind.RENEWED, Preferences.Damage?.Kind);
        Assert.Equal(DAMAGED, File.ReadAllText(folder_["preferences.json.broken"]));      // the second one did not replace it
    }

    /// <summary>Killed between the two moves of a save, which is the only moment without the file.</summary>
    [Fact]
    public void A_save_that_was_cut_off_leaves_the_one_before()
    {
        Preferences.Set("UserId", "1234");
        Preferences.Flush();
        File.Move(folder_["preferences.json"], folder_["preferences.json.copy"]);
        Preferences.Reload();

        Assert.Equal("1234", Preferences.Get("UserId"));
        Assert.Null(Preferences.Damage);
    }

    [Fact]
    public void A_deleted_account_stays_in_no_copy()
    {
        Preferences.Set("UserId", "1234");
        Preferences.Flush();
        Preferences.DeleteAll();
        Preferences.Flush();

        Assert.DoesNotContain(Directory.GetFiles(Path.GetDirectoryName(folder_["x"])!), static file => File.ReadAllText(file).Contains("1234"));
    }

    /// <summary>What waits for the disk waits until it takes the file, however often the player tries again.</summary>
    [Fact]
    public void A_full_disk_is_told_until_it_works()
    {
        Action? retry = null;
        var told = new List<string>();
        Trouble.Window = (message, again) =>
        {
            told.Add(message);
            retry = again;
        };
        var stored = 0;
        Preferences.Set("a", "1");
        if (OperatingSystem.IsLinux())
        {
            File.CreateSymbolicLink(folder_["preferences.json.new"], "/dev/full");
        }
        else
        {
            Directory.CreateDirectory(folder_["preferences.json.new"]);
        }

        Preferences.Flush(() => stored++);
        retry!();
        Assert.Equal((2, 0), (told.Count, stored));
        Assert.All(told, message => Assert.Contains(folder_["preferences.json"], message));
        if (OperatingSystem.IsLinux())
        {
            Assert.Equal(new Trouble(TroubleKind.FULL, folder_["preferences.json"]).Message, told[0]);
            File.Delete(folder_["preferences.json.new"]);
        }
        else
        {
            Directory.Delete(folder_["preferences.json.new"]);
        }
        retry();
        retry();
        Assert.Equal((2, 1), (told.Count, stored));
    }
}
