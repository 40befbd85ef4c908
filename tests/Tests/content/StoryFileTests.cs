using System.Text.Json;
using Content.Stories;
using Content.Style;

namespace Tests.Content;

public sealed class StoryFileTests
{
    private const string TITLE = "# Title: 題 / Title";

    [Theory]
    [InlineData("# Title: 題", "Title")]
    [InlineData("kotori enters right\nkotori angry: うん / Yes", "angry")]
    [InlineData("kotori smile", "not on the stage")]
    [InlineData("kotori: うん", "one language")]
    [InlineData("place moon_day\ncurtain opens", "Scene_moon_day")]
    [InlineData("place town_day", "curtain")]
    [InlineData("sound SE_999_Moo", "SE_999_Moo")]
    [InlineData("screen shakes fright", "fright")]
    [InlineData("wait soon", "soon")]
    [InlineData("kotori: はい / Yes\\nyes\\nyes\\nyes", "4 lines in English")]
    [InlineData("weather frogs", "frogs")]
    [InlineData("somebody: うん / Yes", "somebody")]
    [InlineData("carp: うん / Yes", "carp")]
    [InlineData("carp walks right", "isn't there")]
    [InlineData("carp enters right up", "no height")]
    [InlineData("carp enters right -590", "below")]
    public void Faults_are_told_with_their_line(string text, string what)
    {
        var fault = Assert.Single(new Story("test", [TITLE, .. text.Split('\n')]).Faults);
        Assert.StartsWith("test.story(", fault);
        Assert.Contains(what, fault);
    }

    [Fact]
    public void A_play_becomes_records_in_both_languages()
    {
        var story = new Story("test", [TITLE, "kotori enters right smile", "& kotori walks left 40", "kotori sly: {札|ふだ}です。 / A {card}."]);
        Assert.Empty(story.Faults);
        var japanese = Records(story.ToJson(english: false));
        Assert.Equal(["cmd0 charaload ことり", "cmd0 chara ことり smile 右 20", "cmd1 move ことり 左 40", "cmd0 motion ことり futeki", "cmd1 voice v18_say3c", "cmd0 ことり #p札#sふだ#rです。"], japanese);
        Assert.EndsWith("A #b4361ecard#r.", Records(story.ToJson(english: true))[^1]);
    }

    [Fact]
    public void Things_stand_by_their_middle_and_keep_their_height()
    {
        var story = new Story("test", [TITLE, "carp enters 200 -60", "carp steps 0 50", "& carp walks right 90", "carp moves 0 100", "carp leaves 5"]);
        Assert.Empty(story.Faults);
        Assert.Equal(["cmd0 charaload Thing_carp", "cmd0 chara Thing_carp normal 200 600 20", "cmd0 move2 Thing_carp 0 50 20", "cmd1 move Thing_carp 右 650 90", "cmd0 move Thing_carp 0 760 60", "cmd0 hide Thing_carp 5"], Records(story.ToJson(english: false)));
        Assert.Contains(("Prefab", "Thing_carp"), story.Needs);
    }

    /// <summary>They come back to where they went.</summary>
    [Fact]
    public void Lights_go_up_for_whoever_is_there()
    {
        var story = new Story("test", [TITLE, "carp enters 0 0", "ren enters left", "kotori enters left", "kotori walks right", "kotori steps -50 0", "kotori sly", "ren leaves", "lights up 9"]);
        Assert.Empty(story.Faults);
        Assert.Equal(["cmd0 変数 ことりx 右 -50", "cmd0 変数 ことりy 0", "cmd0 motion ことり futeki", "cmd0 hide 蓮 20", "cmd0 capturedisp", "cmd0 hide ことり 0", "cmd0 chara ことり futeki ことりx ことりy 0", "cmd0 capturecrossfade 9"],
            Records(story.ToJson(english: false))[^8..]);
    }

    /// <summary>What a thing's drawing has many of is drawn once, and stands where it stood the last time.</summary>
    [Fact]
    public void A_shape_is_repeated_along_lines()
    {
        Assert.Equal([(-40, 0), (0, 0), (40, 0)], Places("*3 M-40 0 H40 (~k M-2 -2 h4 v4 h-4 Z)"));
        Assert.Equal([(-30, -10), (30, -10), (-30, 20), (30, 20)], Places("*2 M0 -10 V20 (*2 M-30 0 H30 (~w M-2 -2 h4 v4 h-4 Z;~k M-2 -2 h4 v4 h-4 Z))"));
        Assert.Equal([(0, -40), (-40, 0), (40, 0), (0, 40)], Places("*4 along M0 0 O30 (~k M-2 8 h4 v4 h-4 Z)"));

        const string ROWS = "M-30 -20 H30 M-30 20 H30 (~k M-2 -2 h4 v4 h-4 Z)";
        var strayed = Places("*3 place~8,0 " + ROWS);
        Assert.Equal(strayed, Places("*3 place~8,0 " + ROWS));
        Assert.NotEqual(strayed, Places("*3 place~8,0 seed=2 " + ROWS));
        Assert.Equal([-20, -20, -20, 20, 20, 20], strayed.Select(static place => place.Y));
        Assert.All(strayed.Zip([-30, 0, 30, -30, 0, 30]), static pair => Assert.InRange(pair.First.X - pair.Second, -9, 9));

        foreach (var fault in (string[])["*0 M0 0 H9 (w M0 0 O4)", "*3 M0 0 H9 w M0 0 O4", "*3 M0 0 H9 (w M0 0 O4", "*3 size=2 M0 0 H9 (w M0 0 O4)"])
        {
            Assert.Contains(fault, Assert.Throws<FormatException>(() => Places(fault)).Message);
        }
    }

    /// <summary>The middles of all squares of four units, by rows.</summary>
    private static List<(int X, int Y)> Places(string drawing)
    {
        using var picture = Kit.Draw(new Look { Kind = Thing.PRINT, Icon = drawing, W = 100, H = 100 });
        return [.. Enumerable.Range(0, 100 * 100).Select(static i => (X: i % 100, Y: i / 100)).Where(at => Filled(at.X, at.Y) && !Filled(at.X - 1, at.Y) && !Filled(at.X, at.Y - 1)).Select(static at => (at.X - 48, at.Y - 48))];

        bool Filled(int x, int y) => x >= 0 && y >= 0 && picture.GetPixel(x, y).Alpha > 127;
    }

    private static List<string> Records(string json) =>
    [
        .. JsonDocument.Parse(json).RootElement.GetProperty("scr").EnumerateArray().Select(static record => string.Join(' ', record.EnumerateObject().Select(static field => field.Name.StartsWith("cmd", StringComparison.Ordinal) ? $"{field.Name} {field.Value}" : $"{field.Value}"))),
    ];
}
