using Content;
using Content.Master;
using Engine;

namespace Tests.Content;

public sealed class ContentMakerTests
{
    /// <summary>Somebody starts the tour twice, or plays while the tests run.</summary>
    [Fact]
    public void Two_programs_may_make_the_same_at_once()
    {
        var folders = Crew.Gather([1, 2], static _ => ContentMaker.MakePart("twice", static (_, name) => name == "HomeBg"));
        Assert.Equal(folders[0], folders[1]);
        Assert.True(File.Exists(Path.Combine(folders[0], "package", "Qxam", "data.bin")));
    }

    /// <summary>As a power cut leaves them: no game could start until the next day.</summary>
    [Fact]
    public void Emptied_master_data_are_made_again_on_the_same_day()
    {
        ContentMaker.MakeDay(english: true);
        var file = Path.Combine(ContentMaker.ServerOf(english: true), MasterContent.FOLDER, "1", MasterDataFile.NAME);
        File.WriteAllBytes(file, []);
        ContentMaker.MakeDay(english: true);
        Assert.NotEmpty(File.ReadAllBytes(file));
    }
}
