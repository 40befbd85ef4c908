using Qx;

namespace Tests.Framework;

/// <summary>Texts are judged by where their colours land on the screen. "■" fills most of the square of its size.</summary>
[Collection("Host")]
public sealed class TextTests
{
    private const float SIZE = 60;

    private static Text.Environment Layout(float pivot_x, float pivot_y, Text.Align align = Text.Align.CENTER) => new((int)SIZE, align, pivot_x, pivot_y, true);

    /// <summary>The given squares are filled from the middle, with a little room at their edges.</summary>
    private static void AssertAt(float x, float y, float w, float h, Rect ink)
    {
        float[] middle = [ink.X + ink.W / 2, ink.Y + ink.H / 2];
        Assert.Equal([x + w / 2, y + h / 2], middle, (a, b) => MathF.Abs(a - b) <= 3);
        Assert.InRange(ink.W / w, 0.7f, 1);
        Assert.InRange(ink.H / h, 0.7f, 1);
    }

    [Fact]
    public void Lines_are_aligned_in_a_block_that_hangs_on_its_pivot()
    {
        using var host = TestHost.Open(1920, 1080);
        host.Draw(() =>
        {
            Text.Disp("■■\n#00FF00■", 0, 0, 0xFF0000FF, Layout(0, 0));
            Text.Disp("#0000FF■■\n#FFFF00■", 400, 300, Layout(-1, 1, Text.Align.RIGHT));
        });
        AssertAt(-SIZE, 0, SIZE * 2, SIZE, host.Around(0xFF0000));
        AssertAt(-SIZE / 2, -SIZE, SIZE, SIZE, host.Around(0x00FF00));
        AssertAt(400, 300 - SIZE, SIZE * 2, SIZE, host.Around(0x0000FF));
        AssertAt(400 + SIZE, 300 - SIZE * 2, SIZE, SIZE, host.Around(0xFFFF00));
    }

    [Fact]
    public void Ruby_stands_half_as_large_over_the_middle_of_its_word()
    {
        using var host = TestHost.Open(1920, 1080);
        host.Draw(() =>
        {
            Text.Disp("　#p　　#s■■■#r", 0, 0, 0xFF0000FF, Layout(-1, 1));
            Text.Disp("　#p■　#s　#r", 0, 0, 0x00FF00FF, Layout(-1, 1));
        });
        AssertAt(SIZE * 2 - SIZE * 0.75f, -SIZE / 2, SIZE * 1.5f, SIZE / 2, host.Around(0xFF0000));
        AssertAt(SIZE, -SIZE * 1.5f, SIZE, SIZE, host.Around(0x00FF00));
    }

    /// <param name="text">What is wrapped.</param>
    /// <param name="width">In squares, the size of a Japanese character.</param>
    /// <param name="wrapped">"/" for each line feed.</param>
    [Theory]
    [InlineData("ああああ", 3, "あああ/あ")]
    [InlineData("ああ", 3, "ああ")]
    [InlineData("あ/ああああ", 3, "あ/あああ/あ")]
    [InlineData("あああ。あ", 3, "ああ/あ。あ")]      // no line begins with a full stop
    [InlineData("ああ「あ」", 3, "ああ/「あ」")]
    [InlineData("あああ亜ああ", 5, "あああ/亜ああ")]      // between words,
    [InlineData("あああ亜ああああああ", 5, "あああ亜あ/あああああ")]     // but not for one line more
    [InlineData("www iii", 3, "www/iii")]
    [InlineData("敵全体に381%の大技。", 8, "敵全体に381%の/大技。")]       // numbers stay whole
    [InlineData("A mighty blow of 381% on all enemies.", 6, "A mighty/blow of/381% on all/enemies.")]
    [InlineData("旅する書庫の綴り手です。", 6, "旅する書庫の/綴り手です。")]
    [InlineData("iii iii iii i", 2, "iii iii/iii i", 10)]      // no word alone on the last line
    [InlineData("iiiiiiiiii iiiiiiiiii", 2, "iiiiiii/iii/iiiiiii/iii", 7)]      // a word wider than the line
    [InlineData("#FF0000あ#rああ#pああ#sかな#r", 4, "#FF0000あ#rああ/#pああ#sかな#r")]
    public void Long_lines_wrap(string text, float width, string wrapped, int letters = 0)
    {
        using var host = TestHost.Open();
        var environment = Layout(0, 0);
        width = letters > 0 ? environment.Font!.Get('i', (int)SIZE).Advance * (letters + 0.5f) : width * SIZE + 1;
        Assert.Equal(wrapped, Text.Fit(text.Replace('/', '\n'), environment, new(width, 9, (int)SIZE)).Text.Replace('\n', '/'));
    }

    /// <param name="text">What stands in a room.</param>
    /// <param name="lines">Its lines, each three squares wide.</param>
    /// <param name="seen">"/" for each line feed.</param>
    /// <param name="size">Of the letters, at least 45.</param>
    [Theory]
    [InlineData("あああ", 1, "あああ", 60)]
    [InlineData("あああああ", 2, "あああ/ああ", 60)]       // breaks first,
    [InlineData("ああああ", 1, "ああああ", 45)]        // then gets smaller,
    [InlineData("あああああああああ", 2, "ああああ/あああ…", 45)]      // then ends
    [InlineData("あああああ/ああ/あ", 2, "ああああ/あ…", 45)]      // a line feed takes a line, too
    [InlineData("MM MMM MMM", 1, "MM M…", 45)]
    [InlineData("MMM MMMM", 2, "MMM/MMMM", 50)]      // smaller rather than cut apart
    [InlineData("#FF0000あ#r#pああ#sかな#rああ", 1, "#FF0000あ#r#pああ#sかな#r…", 45)]
    public void A_text_keeps_to_its_room(string text, int lines, string seen, int size)
    {
        using var host = TestHost.Open();
        var (fitted, letters) = Text.Fit(text.Replace('/', '\n'), Layout(0, 0), new(SIZE * 3 + 1, lines, 45));
        Assert.Equal((seen, size), (fitted.Replace('\n', '/'), letters));
    }

    [Fact]
    public void A_layer_lays_out_each_text_that_it_gets()
    {
        using var host = TestHost.Open(1920, 1080);
        var ae = AePlayer.Create(Ui.Fixture.File(new AeFileLayer { Kind = AeKind.TEXT, OutFrame = 100, H = SIZE, Room = new(SIZE * 3 + 1, 1, 30), Keys = { AePlayer.FrameData.Text(0, 0, 0, 0xFF0000FF) } }).Write(), autoplay: true);
        ae[0].String = "■■■■■■■■";
        host.Draw(ae.Disp);
        AssertAt(-SIZE * 1.5f, -SIZE / 4, SIZE * 3, SIZE / 2, host.Around(0xFF0000));
        ae[0].String = "■■";
        host.Draw(ae.Disp);
        AssertAt(-SIZE, -SIZE / 2, SIZE * 2, SIZE, host.Around(0xFF0000));
        Assert.Equal("■■", ae[0].String);
    }

    [Fact]
    public void Colours_keep_the_alpha_of_the_call_and_go_back()
    {
        using var host = TestHost.Open(1920, 1080);
        host.Draw(() => Text.Disp("#FF0000■#r■", 0, 0, 0xFFFFFF80, Layout(-1, 0)));
        AssertAt(0, -SIZE / 2, SIZE, SIZE, host.Around(0x800000));
        AssertAt(SIZE, -SIZE / 2, SIZE, SIZE, host.Around(0x808080));
    }

    [Fact]
    public void Texts_turn_clockwise_and_grow()
    {
        using var host = TestHost.Open(1920, 1080);
        host.Draw(() => Text.Disp("■■", 100, 0, 0xFF0000FF, Layout(-1, 0), 2, 1, 0x4000));
        AssertAt(100 - SIZE / 2, -SIZE * 4, SIZE, SIZE * 4, host.Around(0xFF0000));
    }

    [Theory]
    [InlineData("")]
    [InlineData("#")]
    [InlineData("■#")]
    [InlineData("#F")]
    [InlineData("#p■")]
    [InlineData("#p■#s")]
    [InlineData("#p■#s■#")]
    [InlineData("\r\n\n")]
    public void Markup_may_end_anywhere(string text)
    {
        using var host = TestHost.Open();
        host.Draw(() => Text.Disp(text, 0, 0, 0xFF0000FF, Layout(0, 0)));
        Assert.Equal(text.Contains('■'), host.Around(0xFF0000).W > 0);
    }

    [Fact]
    public void Without_markup_a_hash_is_a_character()
    {
        using var host = TestHost.Open();
        host.Draw(() => Text.Disp("#00FF00■", 0, 0, 0xFF0000FF, new Text.Environment(40, Text.Align.LEFT, 0, 0, false)));
        Assert.Equal((0, true), (host.Around(0x00FF00).W, host.Around(0xFF0000).W > 150));
    }

    /// <summary>What players type, and every text that ships. With the fonts that the scripts install.</summary>
    [Fact]
    public void No_character_shows_as_a_box()
    {
        using var host = TestHost.Open();
        System.Text.Encoding.RegisterProvider(System.Text.CodePagesEncodingProvider.Instance);
        var japanese = System.Text.Encoding.GetEncoding("euc-jp");
        var standard = string.Concat(Enumerable.Range(1, 84).SelectMany(static row => Enumerable.Range(1, 94).Select(cell => new[] { (byte)(row + 0xA0), (byte)(cell + 0xA0) })).Select(japanese.GetString));
        var half_width = string.Concat(Enumerable.Range(0xFF61, 63).Select(static c => (char)c));
        var shipped = Directory.EnumerateFiles(global::Content.Repository.Source(""), "*", SearchOption.AllDirectories)
            .Where(static file => !file.Contains("/obj/") && !file.Contains("/bin/") && Path.GetExtension(file) is ".tsv" or ".ui").Select(System.IO.File.ReadAllText);
        var boxes = string.Concat(shipped.Append(standard).Append(half_width).SelectMany(static text => text).Distinct()
            .Where(static c => !char.IsControl(c) && c != '\uFFFD' && !Engine.Font.BuiltIn.Has(c)));
        Assert.Equal("", boxes);
    }

    /// <summary>Enough characters to make the glyph texture anew while texts of the same frame wait to be drawn.</summary>
    [Fact]
    public void Texts_survive_a_new_glyph_texture()
    {
        using var host = TestHost.Open(1920, 1080);
        var rebuilt = 0;
        Engine.Font.TextureRebuilt += _ => rebuilt++;
        host.Draw(() =>
        {
            Text.Disp("■", -600, 0, 0xFF0000FF, Layout(0, 0));
            for (var i = 0; i < 30; i++)
            {
                Text.Disp(string.Concat(Enumerable.Range(0x4E00 + i * 20, 20).Select(static c => (char)c)), 0, i * 30 - 450, 0x404040FF, Layout(0, 0));
            }
        });
        Assert.True(rebuilt > 0);
        AssertAt(-600 - SIZE / 2, -SIZE / 2, SIZE, SIZE, host.Around(0xFF0000));
    }
}
