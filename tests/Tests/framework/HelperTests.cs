using Engine;
using Qx;
using QxUtil;

namespace Tests.Framework;

[Collection("Host")]
public class HelperTests
{
    [Theory]
    [InlineData("#FF0000ABCDEF", 3, "#FF0000ABC\nDEF")]
    [InlineData("ABC#r", 3, "ABC\n#r")]
    [InlineData("ABC", 3, "ABC")]
    [InlineData("", 3, "")]
    public void Lines_break_without_counting_colours(string text, int n, string broken) => Assert.Equal(broken, text.LineFormat(n));

    [Theory]
    [InlineData("#pABCD#syz#rEF", 3, "#pABC\nD#syz#rEF")]
    [InlineData("ABCDEF", 2, "AB\nCD\nEF")]
    public void Lines_break_without_counting_ruby(string text, int n, string broken) => Assert.Equal(broken, text.LineFormat2(n));

    [Fact]
    public void Names_and_numbers_are_shortened_for_display()
    {
        Assert.Equal("ABCD…", "ABCDEFG".NameOmitted(5, "…"));
        Assert.Equal("ABCDE", "ABCDE".NameOmitted(5, "…"));
        Assert.Equal("…", "A".NameOmitted(0, "…"));
        Assert.Equal("\u3000\u3000４２", Utility.Number.ToFullPitch(42, 4));
        Assert.Equal("４０", Utility.Number.ToFullPitch(340, 2));
        Assert.Equal("\u3000５", Utility.Number.ToFullPitch(305, 2));
        Assert.Equal(-7, Utility.Number.ToLong(" -7 ", -10, 10));
        Assert.Equal(0, Utility.Number.ToLong("seven"));
    }

    [Fact]
    public void Flags_cross_their_words()
    {
        var flag = new Flag(40);
        flag.SetFlag(30, 34, true);
        Assert.Equal((1 << 30 | 1 << 31, 7), (flag.GetValue(0), flag.GetValue(1)));
        Assert.True(flag.CheckFlag(30, 34, true));
        Assert.False(flag.CheckFlag(29, 34, true));
        Assert.True(flag.CheckFlag(35, 40, false));
    }

    [Fact]
    public void An_observed_value_tells_its_first_value_and_changes()
    {
        var told = new List<string?>();
        var value = new ValueObserve<string?>(told.Add);
        foreach (var next in new[] { null, null, "a", "a", null })
        {
            value.Value = next;
        }
        Assert.Equal([null, "a", null], told);
    }

    [Fact]
    public void A_pool_hands_out_what_it_got_back_and_survives_the_scene()
    {
        using var host = TestHost.Open();
        Template.Register("test", static (node, _) => new Node("Arm", new Node("Body", node)));
        var prefab = Prefab.Create(Template.Parse("""{ "name": "Doll", "maker": "test" }"""u8.ToArray()));
        var (a, b) = (prefab.GetObject(false), prefab.GetObject(true));
        Assert.Equal("Arm", EngineEx.FindChild(a, "Arm")?.Name);
        prefab.ReturnObject(a);
        prefab.ReturnObject(b);
        prefab.ReturnObject(b);
        Assert.False(b.ActiveInTree);
        Assert.Same(b, prefab.GetObject(false));
        Assert.Same(a, prefab.GetObject(false));
        Assert.True(a.ActiveInTree);
        Assert.NotSame(a, prefab.GetObject(false));
        a.Destroy();
        prefab.ReturnObject(a);
        Assert.NotSame(a, prefab.GetObject(false));
    }
}
