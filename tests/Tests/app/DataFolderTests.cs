using Engine;
using Play;

namespace Tests.App;

/// <summary>What keeps the game from starting at all: the start program shows it and offers to try again.</summary>
[Collection("Host")]
public sealed class DataFolderTests : IDisposable
{
    private readonly TemporaryFolder folder_ = new();

    public void Dispose() => folder_.Dispose();

    [Fact]
    public void Two_games_never_share_an_account()
    {
        using (new DataFolder(folder_["data"]))
        {
            Assert.Equal(TroubleKind.IN_USE, Refusal(folder_["data"]).Kind);
        }
        using var next = new DataFolder(folder_["data"]);
    }

    /// <summary>After a crash the old process may hold the folder a moment longer.</summary>
    [Fact]
    public void The_next_game_waits_for_one_that_is_ending()
    {
        var ending = new DataFolder(folder_["data"]);
        using var end = new Timer(_ => ending.Dispose(), null, 300, Timeout.Infinite);
        using var next = new DataFolder(folder_["data"]);
    }

    /// <summary>An account that cannot be read must never pass for none: the next save would replace it.</summary>
    [Fact]
    public void What_cannot_be_used_is_named()
    {
        File.WriteAllText(folder_["file"], "");
        Assert.Contains(folder_["file"], Refusal(folder_["file"]).Message);

        Directory.CreateDirectory(folder_["data"]);
        File.CreateSymbolicLink(folder_["data/preferences.json"], folder_["data/preferences.json"]);        // exists, and nobody can open it
        Assert.Contains(folder_["data/preferences.json"], Refusal(folder_["data"]).Message);
    }

    private static Trouble Refusal(string folder) => Assert.Throws<Trouble>(() => new DataFolder(folder));
}
