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

    public void Dispose() => folder_.Dispose();

    [Fact]
    public void Only_what_was_flushed_survives_the_run()
    {
        Preferences.Set("UserId", "id \"ひ\"");
        Assert.True(Preferences.Flush());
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
    public void A_broken_file_is_kept_aside()
    {
        File.WriteAllText(folder_["preferences.json"], "{\"UserId\":\"12");

        Assert.Equal("", Preferences.Get("UserId"));
        Preferences.Flush();
        Assert.Equal("{\"UserId\":\"12", File.ReadAllText(folder_["preferences.json.broken"]));
    }

    [Fact]
    public void A_disk_that_refuses_is_reported()
    {
        Preferences.Set("a", "1");
        Directory.CreateDirectory(folder_["preferences.json.new"]);

        Assert.False(Preferences.Flush());

        Directory.Delete(folder_["preferences.json.new"]);
        Assert.True(Preferences.Flush());
    }
}
