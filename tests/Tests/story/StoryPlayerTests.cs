using System.Text;
using Content.Stories;
using Engine;
using Tests.Hub;

namespace Tests.Stories;

/// <summary>Every script that there is, played by readers of three kinds: each comes to its end and leaves nothing behind.</summary>
[Collection("Host")]
public sealed class StoryPlayerTests : RoadTest
{
    private const int PATIENCE = 60 * 60 * 10;      // frames
    private const int DRAWN = 6;        // one frame of so many: captures need some
    private const int DRAWN_OF_ALL = 30;        // where every script is played,
    private const float A_LETTER = 0.05f;       // on a machine so slow that each frame brings a letter

    public override void Dispose()
    {
        Assert.Equal(1, Clock.TimeScale);
        base.Dispose();
    }

    [Fact]
    public void Stories_are_read_to_the_end() => PlayAll((player, _) =>
    {
        if (player.IsWaitingForTap)
        {
            host_.Tap(0, 0);
        }
    });

    [Fact]
    public void Stories_end_under_fingers_that_tap_anywhere() => PlayAll((_, random) =>
    {
        if (random.Next(4) == 0)
        {
            host_.Tap(random.Next(-960, 960), random.Next(-540, 540));
        }
        else if (random.Next(60) == 0)
        {
            host_.Tap("AdvUIRight", random.Next(3) switch { 0 => "MenuBtn", 1 => "LogButton", _ => "SkipButton" });
        }
        else if (random.Next(60) == 0)
        {
            host_.Tap("AdvLogUpper", "BackButton");
        }
    });

    [Fact]
    public void Stories_can_be_left_at_any_moment()
    {
        var moment = 0;
        PlayAll((player, random) =>
        {
            moment = player.Position == 0 ? random.Next(player.Length) : moment;
            if (player.Position < moment)
            {
                if (player.IsWaitingForTap)
                {
                    host_.Tap(0, 0);
                }
            }
            else if (Popup.System.Active)
            {
                game_.Answer(1);
            }
            else
            {
                host_.Tap("AdvUIRight", "MenuBtn");
                host_.Step(20);
                host_.Tap("AdvUIRight", "SkipButton");
                host_.Step(2);
            }
        });
    }

    /// <summary>Every record waits for an end that nothing would bring by itself.</summary>
    [Fact]
    public void What_makes_no_sense_is_passed_over()
    {
        string[] records =
        [
            """{"cmd0":"moonwalk"}""", """{"cmd0":"","cmd1":"wait"}""", "{}", "null", """{"cmd0":"charaload","arg0":"nobody"}""", """{"cmd0":"chara","arg0":"nobody","arg1":"smile","arg2":"x"}""",
            """{"cmd0":"hide","arg0":"nobody"}""", """{"cmd0":"motion","arg0":"nobody"}""", """{"cmd0":"move","arg0":"nobody"}""", """{"cmd0":"charadelete","arg0":"nobody"}""",
            """{"cmd0":"charaload","arg0":"ことり"}""", """{"cmd0":"charaload","arg0":"ことり"}""", """{"cmd0":"hide","arg0":"ことり","arg1":"soon"}""", """{"cmd0":"shakechara","arg0":"ことり","arg1":"停止"}""",
            """{"cmd0":"shakechara","arg0":"ことり","arg1":"unknown"}""", """{"cmd0":"shakedisp","arg0":"停止"}""", """{"cmd0":"shakeset","arg0":"short","arg1":"2","arg2":"LEFT"}""", """{"cmd0":"shakedisp","arg0":"short"}""",
            """{"cmd0":"shakedisp","arg0":"停止"}""", """{"cmd0":"shader","arg0":"リセット"}""", """{"cmd0":"shader"}""", """{"cmd0":"背景","arg0":"nowhere"}""", """{"cmd0":"crossfade"}""",
            """{"cmd1":"crossfade","arg0":"Scene_harbour_day"}""", """{"cmd1":"crossfade","arg0":"Scene_room_day"}""", """{"cmd0":"背景","arg0":"Scene_harbour_day"}""", """{"cmd0":"crack","arg0":"nowhere"}""",
            """{"cmd0":"se","arg0":"moo"}""", """{"cmd0":"voice"}""", """{"cmd0":"bgm","arg0":"tune"}""", """{"cmd0":"bgmstop","arg0":"30"}""", """{"cmd0":"effect","arg0":"frogs"}""", """{"cmd0":"fadeout"}""",
            """{"cmd1":"wipeout"}""", """{"cmd0":"wipein"}""", """{"cmd0":"zoom","arg0":"0","arg3":"x"}""", """{"cmd0":"capturecrossfade","arg0":"1"}""", """{"cmd0":"removedispname"}""", """{"cmd0":"wait","arg0":"x"}""",
        ];
        Assert.Equal(records.Length - 1, Play(records, static (_, _) => { }));
    }

    [Fact]
    public void What_calms_down_never_shakes_more_again()
    {
        var shake = new NovelShake(new ShakeSetting(0, "LEFT", 100, 0.25f), null);
        Assert.InRange(Widest(), 90, 100);
        for (var most = 100; most > 20; most /= 2)
        {
            NovelShake.Stop(shake, 1, null);
            Assert.InRange(Widest(), 1, most);      // during half of the time that it was given
        }

        float Widest() => Enumerable.Range(0, 30).Max(_ =>
        {
            host_.Step();
            shake.Update();
            return MathF.Abs(shake.X);
        });
    }

    [Theory]
    [InlineData(-1)]
    [InlineData(99999)]
    public void A_story_without_a_script_is_over_at_once(int script)
    {
        var ends = 0;
        _ = new NovelScriptManager((Id.Bytes)script, false, () => ends++);
        game_.StepUntil(() => ends > 0);
        Assert.Equal(1, ends);
    }

    /// <summary>A walk doesn't stop with the game's clock: it ends under the log.</summary>
    [Fact]
    public void What_ends_under_the_log_goes_on_after_it() => Play(
        ["""{"cmd0":"charaload","arg0":"ことり"}""", """{"cmd0":"chara","arg0":"ことり"}""", """{"cmd0":"move","arg0":"ことり","arg1":"左","arg3":"150"}""", """{"cmd0":"wait","arg0":"5"}"""],
        (player, frame) =>
        {
            if (player.Position == 2 && Clock.TimeScale == 1)
            {
                host_.Tap("AdvUIRight", "MenuBtn");
                host_.Step(40);
                host_.Tap("AdvUIRight", "LogButton");
                host_.Step(150);
                Assert.Equal((0, 3), (Clock.TimeScale, player.Position));
                host_.Tap("AdvLogUpper", "BackButton");
            }
        });

    /// <summary>A book lies before whoever speaks, and stays as bright while its owner only listens.</summary>
    [Fact]
    public void Things_lie_in_the_light_before_people()
    {
        List<uint> pages = [];
        Play(
            [.. "ことり すず Thing_ledger".Split(' ').Select(static who => $$"""{"cmd0":"charaload","arg0":"{{who}}"}"""),
             """{"cmd0":"chara","arg0":"すず","arg2":"左"}""", """{"cmd0":"chara","arg0":"Thing_ledger","arg3":"660"}""", """{"cmd0":"fadein","arg0":"10"}""",
             """{"cmd0":"：","arg1":"1"}""", """{"cmd0":"すず","arg1":"2"}""", """{"cmd0":"chara","arg0":"ことり"}""", """{"cmd0":"ことり","arg1":"3"}"""],
            (player, _) =>
            {
                if (player.IsWaitingForTap)
                {
                    host_.Step(30);
                    host_.Look();
                    pages.Add(host_.Color(-10, 0));
                    host_.Tap(0, 0);
                }
            });
        Assert.True(pages[0] >> 16 > 0xE0, $"{pages[0]:X6} is no paper");
        Assert.Equal([pages[0], pages[0], pages[0]], pages);
    }

    /// <summary>Who only listened stays in the dark when the words go and when the speaker does, until they come again themselves.</summary>
    [Fact]
    public void Light_changes_with_a_line_and_falls_on_whoever_comes()
    {
        const string WAIT = """{"cmd0":"wait","arg0":"60"}""";
        List<uint> greens = [];
        Play(
            ["""{"cmd0":"charaload","arg0":"ことり"}""", """{"cmd0":"charaload","arg0":"すず"}""", """{"cmd0":"chara","arg0":"ことり"}""", """{"cmd0":"chara","arg0":"すず","arg2":"左"}""", """{"cmd0":"fadein"}""", WAIT,
             """{"cmd0":"すず","arg1":"1"}""", """{"cmd0":"serifclose"}""", WAIT, """{"cmd0":"hide","arg0":"すず"}""", WAIT, """{"cmd0":"hide","arg0":"ことり"}""", """{"cmd0":"chara","arg0":"ことり"}""", WAIT],
            (player, _) =>
            {
                if (player.IsWaitingForTap)
                {
                    host_.Tap(0, 0);
                }
                else if (player.IsMoving && player.Position is 5 or 8 or 10 or 13)
                {
                    host_.Step(30);
                    host_.Look();
                    greens.Add(host_.Color(0, -300) >> 8 & 0xFF);
                    host_.Step(40);
                }
            });
        Assert.Equal([true, false, false, true], greens.ConvertAll(green => green > greens[0] * 3 / 4));
    }

    /// <summary>The last record ends while the player is still asked.</summary>
    [Fact]
    public void Nobody_is_asked_about_a_story_that_is_over()
    {
        Play(["""{"cmd0":"wait","arg0":"200"}"""], (_, frame) =>
        {
            if (frame == 60)
            {
                host_.Tap("AdvUIRight", "MenuBtn");
                host_.Step(40);
                host_.Tap("AdvUIRight", "SkipButton");
                Assert.True(Popup.System.Active);
            }
        });
        game_.StepUntil(static () => !Popup.System.Active);
        Assert.True(Qx.Touch.Enable);
    }

    /// <summary>The scene plays the story, tells the server and gives what it is worth; a second reading gives nothing.</summary>
    [Fact]
    public void A_story_is_rewarded_once()
    {
        const int STORY = 101001;       // before the first quest
        UserData.Story.SetEnable([STORY]);
        (UserData.Novel.StoryId, UserData.Novel.NextScene) = (STORY, LiveGame.NOWHERE);
        var story = MasterData.NovelStories[STORY];
        for (var reading = 1; reading <= 2; reading++)
        {
            Qx.SceneManager.LoadScene("Novel");
            game_.StepUntil(static () => LiveGame.Scene == "Novel");
            game_.StepUntil(() =>
            {
                if (Qx.SceneManager.BaseScene is Novel { Player.IsWaitingForTap: true })
                {
                    host_.Tap(0, 0);
                }
                else if (LiveGame.Scene == "Novel" && Popup.System.Active)
                {
                    game_.WayOut.Touch();
                }
                return LiveGame.Scene == LiveGame.NOWHERE && !LoaderScreen.IsBusy;
            });
            Assert.True(UserData.Story[STORY].IsRcvd);
            Assert.Equal(story.item_quantity, game_.Server.Players.FindByKey(UserData.UserID!)!.presents.Single(present => present.txt == story.name).item!.qty);
        }
    }

    /// <summary>Nothing of it is left to ask for tables that are gone.</summary>
    [Fact]
    public void A_story_on_trial_ends_when_the_game_begins_anew()
    {
        const string TRIAL = "NovelTest";
        Scenes.Register(TRIAL, static () => new Node(TRIAL).Add<NovelTest>());
        Qx.SceneManager.LoadScene(TRIAL);
        game_.StepUntilScene(TRIAL);
        game_.Settle();
        host_.Tap(0, 100 * DebugCanvas.SpreadY);
        host_.Tap(0, 100);      // in the list that has opened
        var player = WayOut.Parts<NovelScriptManager>(Qx.SceneManager.BaseScene!).Single();
        game_.StepUntil(() => player.IsWaitingForTap);
        Qx.SceneManager.LoadScene("Restart");
        game_.StepUntil(() =>
        {
            host_.Tap(0, 0);        // would lead the story on
            return LiveGame.Scene == "Title";
        });
    }

    /// <summary>The tables are newer than the scripts: the player is told, and the story stays unread.</summary>
    [Fact]
    public void A_story_that_is_not_there_gives_nothing()
    {
        const int STORY = 101001;
        UserData.Story.SetEnable([STORY]);
        UserData.Story.RemoveLock(STORY);
        (UserData.Novel.StoryId, UserData.Novel.NextScene) = (STORY, LiveGame.NOWHERE);
        var script = MasterData.NovelStories[STORY].bytes;
        MasterData.NovelStories[STORY].bytes = 999999;
        var gems = UserData.Player.FreeCurrency;
        Qx.SceneManager.LoadScene("Novel");
        game_.StepUntil(static () => Popup.System.Active);
        game_.Answer(0);
        game_.StepUntil(static () => LiveGame.Scene == LiveGame.NOWHERE && !LoaderScreen.IsBusy);
        MasterData.NovelStories[STORY].bytes = script;
        Assert.Equal((true, gems), (UserData.Story[STORY].IsUnRead, UserData.Player.FreeCurrency));
    }

    [Theory]
    [InlineData("""{"cmd0":"wait","arg0":"NaN"}""")]
    [InlineData("""{"cmd0":"fadein","arg0":"Infinity"}""")]
    [InlineData("""{"cmd0":"zoom","arg0":"1e-30","arg3":"2"}""")]
    public void Senseless_numbers_hold_up_no_story(string record) => Play([record], static (_, frame) => Assert.True(frame < 600));

    /// <summary>Plays a script that nobody has to tap through; gives the number of its records.</summary>
    private int Play(string[] records, Action<NovelScriptManager, int> act)
    {
        var ends = 0;
        var player = new NovelScriptManager(new Qx.BinaryReader(Encoding.UTF8.GetBytes($$"""{"scr":[{{string.Join(',', records)}}]}""")), false, () => ends++);
        for (var frame = 0; ends == 0; frame++)
        {
            Assert.True(frame < 60 * 60, $"Stands still at record {player.Position}");
            host_.Step(draw: frame % DRAWN == 0);
            game_.StepUntil(static () => !Loader.System.Loading);
            act(player, frame);
        }
        Assert.Equal(1, ends);
        return player.Length;
    }

    /// <param name="act">Once a frame.</param>
    private void PlayAll(Action<NovelScriptManager, Random> act)
    {
        Assert.NotEmpty(Story.All);
        foreach (var story in Story.All)
        {
            var random = new Random(story.Name.Sum(static letter => letter));
            var ends = 0;
            var player = new NovelScriptManager((Id.Bytes)Qxam.Loader.GetBytesId(story.Asset), false, () => ends++);
            host_.Step(2);
            game_.StepUntil(static () => !Loader.System.Loading);
            for (var frame = 0; ends == 0; frame++)
            {
                Assert.True(frame < PATIENCE, $"{story.Name} stands still at record {player.Position} of {player.Length}");
                host_.Step(draw: frame % DRAWN_OF_ALL == 0, seconds: A_LETTER);
                if (Loader.System.Loading)
                {
                    game_.StepUntil(static () => !Loader.System.Loading);
                }
                act(player, random);
            }
            game_.StepUntil(static () => !Popup.System.Active);     // a question closes with its story,
            host_.Step(90);     // and may be heard that long
            Assert.Equal(1, ends);
            Assert.Equal(1, Clock.TimeScale);
            Assert.False(Sound.Se.Playing || Sound.Voice.Playing || Sound.Bgm.Playing, $"{story.Name} is still heard: effect {Sound.Se.Playing}, voice {Sound.Voice.Playing}, music {Sound.Bgm.Playing}");
            Assert.DoesNotContain(Scenes.Active.Roots, static root => root.Alive && root.Name.StartsWith("Novel", StringComparison.Ordinal));
            Assert.Equal(0, SpinePool.Count);
        }
    }
}
