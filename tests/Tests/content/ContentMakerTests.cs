using Content;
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
}
