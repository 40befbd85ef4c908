using Qx;

namespace Tests.Framework;

public class StringMakerTests
{
    public static TheoryData<string, object[], string> Formats => new()
    {
        { "%5d|%05d|%3d", [-42, -42, 123456], "  -42|-0042|456" },
        { "%d %d", [7, -7], " 7 -7" },
        { "%6x|%06x|%2x|%x", [0xAB, 0xAB, 0x12345, 255], "    0xab|00000xab|0x45|0xff" },
        { "%f%f", [12.5f, 0.1f], " 12.500000 0.1000000" },
        { "%s %s%z!", ["text", true, 1], "text true!" },
    };

    [Theory]
    [MemberData(nameof(Formats))]
    public void Formats_keep_their_widths(string format, object[] args, string expected)
    {
        var maker = new StringMaker();
        maker.Format(format, args);
        Assert.Equal(expected, maker.ToString());
    }

    [Fact]
    public void Texts_are_taken_apart()
    {
        var maker = new StringMaker("first  -12 0x1F -0.5\nlast");
        Assert.Equal("first", maker.Word());
        maker.Next();
        Assert.Equal(-12, maker.Change());
        maker.Next();
        Assert.Equal(31u, maker.ChangeX());
        maker.Next();
        Assert.Equal(-0.5f, maker.ChangeF());
        Assert.Equal("-0.5\n", maker.Line());
        Assert.Equal("last", maker.Line());
        Assert.Equal(0, maker.Length);
        maker.Set("aaa");
        maker.Change("aa", "b");
        Assert.True(maker.Equals("ba"));
    }
}
