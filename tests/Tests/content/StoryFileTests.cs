using System.Text.Json;
using Content.Stories;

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

    private static List<string> Records(string json) =>
    [
        .. JsonDocument.Parse(json).RootElement.GetProperty("scr").EnumerateArray().Select(static record => string.Join(' ', record.EnumerateObject().Select(static field => field.Name.StartsWith("cmd", StringComparison.Ordinal) ? $"{field.Name} {field.Value}" : $"{field.Value}"))),
    ];
}
