using Content;
using Engine;
using Network;

namespace Tests.App;

/// <summary>The road from the icon to the home screen, and what can go wrong on it, by taps in the real client against the real server.</summary>
[Collection("Host")]
public sealed class StartTests : IDisposable
{
    private static readonly Lazy<string> content_ = new(static () => ContentMaker.MakePart("start", static (group, name)
        => group == "Se" || name is "BGM_OP_SHORT" or "HomeBg" or "Home_HomeBg0001" or "Dialog" or "DialogInput3" or "DialogDitailBlack" || (group == "Voice" && name.Contains("_003")), english: true));

    private readonly TestHost host_ = TestHost.Open();
    private readonly LiveGame game_;

    public StartTests()
    {
        game_ = new LiveGame(host_, content_.Value, english: true);
        Start("first");
    }

    public void Dispose()
    {
        game_.Dispose();
        host_.Dispose();
    }

    [Fact]
    public void A_new_player_reaches_the_home_screen_and_the_second_start_goes_straight_there()
    {
        ToForms();
        Create("official");
        Assert.Equal(Text(Id.SYSTEM_TEXT.COM_INPUT_TEXT_ERR), game_.Answer(0));     // nobody may pose as the staff
        game_.Settle();
        game_.Type("SignUp", "UserName", "Shiori");
        game_.Tap("SignUp", "YesButton");
        Assert.Contains("Shiori", game_.Answer(1));
        ToHome();
        Assert.Equal(("Shiori", 3), (UserData.Name, UserData.Card.Count));
        var account = UserData.UserID;

        Start("first");
        ToHome();

        Assert.Equal(("Shiori", account), (UserData.Name, UserData.UserID));
    }

    /// <summary>The first start of all makes the rest while somebody new is already in.</summary>
    [Fact]
    public void Who_is_faster_than_the_painters_waits_where_they_are()
    {
        const string PROLOGUE = nameof(Id.Bytes.Novel_main00_00_01);
        Supplies.There = Scope.TITLE;
        try
        {
            Agree();
            game_.StepUntil(static () => Supplies.IsAwaited, "before the prologue");
            Assert.Equal(("Tutorial", false, -1), (LiveGame.Scene, Popup.System.Active, Qxam.Loader.GetBytesId(PROLOGUE)));

            Folders.Package = Path.Combine(ContentMaker.MakePart("start-later", static (group, name) => group == "Se" || name == PROLOGUE, english: true), "package");
            Supplies.There = Scope.PROLOGUE;
            game_.StepUntil(static () => Popup.System.Active);
            Assert.Equal((int)Id.Bytes.Novel_main00_00_01, Qxam.Loader.GetBytesId(PROLOGUE));

            SkipPrologue();
            game_.StepUntil(static () => Supplies.IsAwaited, "before the assets of the server");
            host_.Step(120);
            Assert.True(UserEntry.PkgReady);
        }
        finally
        {
            Supplies.There = Scope.ALL;
        }
        game_.Answer(1);
        game_.StepUntilScene("UserCreate");
    }

    /// <summary>Whoever skips the stories waits twice: what the first bar reached is nothing that the second can fall back from.</summary>
    [Fact]
    public void The_bar_of_a_second_wait_never_runs_backwards()
    {
        const uint RED = 0xD5452F;
        const float GLINT = 70;     // glides over the bar and may hide where it ends
        var done = 0.9f;
        Play.Plate.Create(english: true, () => done);
        Supplies.There = Scope.TITLE;
        try
        {
            Wait(60);
            Assert.True(host_.Around(RED).W > 400);

            host_.Step(3);
            done = 0.3f;
            Wait(3);
            var early = host_.Around(RED).W;
            Wait(60);
            Assert.InRange(host_.Around(RED).W, early - GLINT, 0.3f * 620);
        }
        finally
        {
            Supplies.There = Scope.ALL;
        }

        void Wait(int frames)
        {
            host_.OnDraw = static () => Supplies.Has(Scope.ALL);
            host_.Step(frames);
            host_.Look();
            host_.OnDraw = null;
        }
    }

    /// <summary>Whatever a mistake of ours stops, even with the game's clock stood still: a window tells it, and the title comes back.</summary>
    [Fact]
    public void A_game_that_can_not_go_on_leads_back_to_the_title()
    {
        Clock.TimeScale = 0;
        Mistakes.Contained = true;
        try
        {
            var broken = Qx.Task.Create(static () => throw new InvalidOperationException("a mistake, made on purpose"), Qx.Priority.QX_SCENE_MAIN);
            Assert.Equal(UserText.WEB_API_ERROR_TEXT, game_.Answer(0));
            broken.Clear();
            ToTitle();
        }
        finally
        {
            Mistakes.Contained = false;
        }
    }

    /// <summary>Code and password bring the account to another device, and the old one is out.</summary>
    [Fact]
    public void An_account_moves_to_another_device()
    {
        NewPlayer("Shiori");
        Start("first");
        game_.Tap("TitleUpper", "TakeOverButton");
        game_.StepUntil(static () => StartUp.Ready);
        game_.Settle();
        game_.Type("Output", "Password1", "asanagi7");
        game_.Tap("Output", "YesButton");
        Assert.Equal(Text(Id.SYSTEM_TEXT.INHERIT_CREATE_ID_CHECK_ERROR), game_.Answer(0));
        game_.Type("Output", "Password2", "asanagi7");
        game_.Tap("Output", "YesButton");
        game_.Answer(0);
        game_.Settle();
        var code = UserData.InheritId!;
        Assert.NotEqual("", code);

        Start("second");
        ToForms();
        game_.Tap("UserSetting", "TakeOverButton");
        game_.Settle();
        game_.Type("TakeOver", "UserId", code);
        game_.Type("TakeOver", "Password", "asanagi8");
        game_.Tap("TakeOver", "YesButton");
        Assert.Equal(Text(Id.SYSTEM_TEXT.USER_CREATE_INHERIT_USER_NOTFOUND), game_.Answer(0));
        game_.Settle();
        game_.Type("TakeOver", "Password", "\b\b\b\b\b\b\b\basanagi7");
        game_.Tap("TakeOver", "YesButton");
        Assert.Contains("Shiori", game_.Answer(1));
        ToHome();
        Assert.Equal("Shiori", UserData.Name);

        Start("first");
        host_.Tap(0, -446);
        Assert.Equal(UserText.WEB_USER_ERROR_TEXT, game_.Answer(0));
        ToTitle();
    }

    /// <summary>The game is closed, then it opens: the next tap goes on.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void During_maintenance_the_title_waits(bool is_known)
    {
        if (is_known)
        {
            NewPlayer("Shiori");
            Start("first");
        }
        game_.Server.Faults.Maintenance = "Back at noon.\r\nThank you.";
        host_.Tap(0, -446);
        Assert.Equal("Back at noon.\nThank you.", game_.Answer(1));
        game_.StepUntil(IsTitleOpen);

        game_.Server.Faults.Maintenance = null;
        if (is_known)
        {
            ToHome();
        }
        else
        {
            ToForms();
        }
    }

    [Fact]
    public void A_program_that_is_too_old_goes_no_further()
    {
        game_.Server.Faults.OtherVersion = "2.0";
        host_.Tap(0, -446);
        Assert.Equal(UserText.START_UP_PACKAGE, game_.Answer(0));
        host_.Step(120);
        host_.Tap(0, -446);
        host_.Step(120);
        Assert.Equal(("Title", false), (LiveGame.Scene, MasterData.Ready));
    }

    /// <summary>The server sends the player back to the start at any request; afterwards everything works as before.</summary>
    [Fact]
    public void A_restart_works_from_every_request_of_the_login()
    {
        NewPlayer("Shiori");
        Start("first");
        var requests = 0;
        for (var refused = 0; LiveGame.Scene != "Home"; refused++)
        {
            for (var i = 0; i < refused; i++)
            {
                game_.Server.Faults.Next(ResultCode.NORMAL);
            }
            game_.Server.Faults.Next(ResultCode.RESTART);
            host_.Tap(0, -446);
            game_.StepUntil(static () => Popup.System.Active || LiveGame.Scene == "Home");
            if (Popup.System.Active)
            {
                requests++;
                Assert.Equal(UserText.WEB_RESTART_TEXT, game_.Answer(0));
                ToTitle();
            }
        }
        Assert.True(requests > 8, $"Only {requests} requests were refused");
        Assert.Equal("Shiori", UserData.Name);
    }

    [Fact]
    public void A_restart_in_the_middle_of_a_new_game_begins_it_anew()
    {
        ToForms();
        game_.Server.Faults.Next(ResultCode.RESTART);
        Create("Shiori");
        game_.Answer(0);
        ToTitle();
        NewPlayer("Tsuzuri");
        Assert.Equal("Tsuzuri", UserData.Name);
    }

    [Fact]
    public void Damaged_settings_are_told_and_replaced()
    {
        Preferences.Set(SaveLoad.SAVE_KEY, "{ half a");
        Preferences.Flush();
        game_.Launch("first");
        Assert.Equal(UserText.START_SAVEDATA_BROKEN, game_.Answer(0));
        game_.StepUntil(IsTitleOpen);
    }

    /// <summary>Whatever has happened to the files in between: the player is told, and the account is there.</summary>
    [Theory]
    [InlineData("nothing")]
    [InlineData("damaged preferences", TroubleKind.RESTORED)]
    [InlineData("lost preferences")]
    [InlineData("damaged world", null, TroubleKind.RESTORED)]
    [InlineData("half a world", null, TroubleKind.RESTORED)]
    [InlineData("lost world")]
    [InlineData("lost downloads")]
    [InlineData("full disk", TroubleKind.FULL)]
    public void No_account_is_lost(string accident, TroubleKind? told = null, TroubleKind? told_by_server = null)
    {
        NewPlayer("Shiori");
        var account = UserData.UserID;
        var (preferences, blocked) = (Folders.Data + "preferences.json", Folders.Data + "preferences.json.new");
        game_.Relaunch("first", () =>
        {
            switch (accident)
            {
                case "damaged preferences":
                    File.WriteAllText(preferences, File.ReadAllText(preferences)[..60]);
                    break;
                case "lost preferences":
                    File.Delete(preferences);
                    break;
                case "damaged world":
                    File.WriteAllText(game_.WorldFile, "no database");
                    break;
                case "half a world":
                    using (var file = File.OpenWrite(game_.WorldFile))
                    {
                        file.SetLength(file.Length / 2);
                    }
                    break;
                case "lost world":
                    File.Delete(game_.WorldFile);
                    break;
                case "lost downloads":
                    Directory.Delete(Folders.Data + "data", recursive: true);
                    Directory.Delete(Folders.Data + "pkg", recursive: true);
                    break;
                case "full disk" when OperatingSystem.IsLinux():
                    File.CreateSymbolicLink(blocked, "/dev/full");
                    break;
                case "full disk":
                    Directory.CreateDirectory(blocked);
                    break;
            }
        });
        Scenes.Register("Home", static () => new Node("Home").Add<Arrival>());
        Assert.Equal(told_by_server, game_.Server.Store.Damage?.Kind);
        if (told == TroubleKind.FULL)
        {
            ToTitle();
            host_.Tap(0, -446);     // the first save
            Assert.Contains(preferences, game_.Answer(0));
            Assert.Contains(preferences, game_.Answer(0));
            File.Delete(blocked);
            game_.Answer(0);
        }
        else if (told != null)
        {
            Assert.Equal(new Trouble(told.Value, preferences + ".broken").Message, game_.Answer(0));
        }
        if (told != TroubleKind.FULL)       // it goes on by itself once it could save
        {
            ToTitle();
            host_.Tap(0, -446);
        }
        game_.StepUntil(static () => Popup.System.Active || LiveGame.Scene == "Home");
        if (accident == "lost downloads")
        {
            game_.Answer(1);
        }
        game_.StepUntil(static () => LiveGame.Scene == "Home");
        Assert.Equal(("Shiori", account), (UserData.Name, UserData.UserID));
    }

    /// <summary>The server has the new account, the disk refuses it: it begins only when it will be there the next time.</summary>
    [Fact]
    public void An_account_that_cannot_be_stored_waits()
    {
        var blocked = Folders.Data + "preferences.json.new";
        ToForms();
        Directory.CreateDirectory(blocked);
        Create("Shiori");
        for (var tries = 0; tries < 2; tries++)
        {
            Assert.Contains(Folders.Data, game_.Answer(0));
        }
        game_.StepUntil(static () => Popup.System.Active);
        host_.Step(60);
        Assert.Equal("UserCreate", LiveGame.Scene);
        Directory.Delete(blocked);
        game_.Answer(0);
        ToHome();
        var account = UserData.UserID;

        Start("first");
        Assert.True(UserData.IsUserExist);
        ToHome();
        Assert.Equal(("Shiori", account), (UserData.Name, UserData.UserID));
    }

    [Fact]
    public void Clearing_the_cache_deletes_the_downloads_and_nothing_else()
    {
        NewPlayer("Shiori");
        Start("first");
        game_.Tap("TitleUpper", "CacheClearButton");
        var question = game_.Answer(1);
        Assert.Equal(Text(Id.SYSTEM_TEXT.TITLE_CACHE_CLEAR_CONFIRM), question);
        game_.StepUntil(static () => LiveGame.Scene == "Terms");
        Assert.False(Directory.Exists(Folders.Data + "data"));
        ToTitle();

        host_.Tap(0, -446);
        game_.Answer(1);        // the download is offered again
        game_.StepUntil(static () => LiveGame.Scene == "Home");
        Assert.Equal("Shiori", UserData.Name);
    }

    [Fact]
    public void Deleting_the_account_makes_the_device_new()
    {
        NewPlayer("Shiori");
        Start("first");
        game_.Tap("TitleUpper", "ClearAccButton");
        for (var window = 0; window < 2; window++)
        {
            game_.Answer(1);
        }
        game_.Answer(0);
        game_.StepUntil(static () => LiveGame.Scene == "Terms");
        ToTitle();
        Assert.False(UserData.IsUserExist);
        ToForms();
    }

    [Fact]
    public void The_back_key_asks_before_the_game_ends()
    {
        Input.SendBack();
        game_.StepUntil(static () => LiveGame.Message == UserText.QUIT_TEXT);
        Input.SendBack();
        game_.StepUntil(IsTitleOpen);
    }

    /// <summary>Lines are broken for the eye only, and a cancelled second thought leaves the first.</summary>
    [Fact]
    public void A_comment_is_handed_over_as_it_was_accepted()
    {
        const string COMMENT = "I keep the books of a small archive";
        NewPlayer("Shiori");
        string? given = null;
        _ = new DialogInput3("", "", "old", 45, text => given = text, null);
        game_.Type("DialogInput3", "InputArea", "\b\b\b" + COMMENT.Replace("books of", "books\nof"));
        game_.TapUntil("DialogInput3", "InputArea", static () => Popup.System.Top is QxUtil.InputTextWindow);
        Input.SendText(" no");
        game_.Answer(0);
        game_.TapUntil("DialogInput3", "Button2", () => given != null);

        Assert.Equal(COMMENT, given);
    }

    private static string Text(Id.SYSTEM_TEXT id) => MasterData.TextSystem[id];

    private static bool IsTitleOpen() => Qx.SceneManager.BaseScene is Title { IsOpen: true } && !Icon.Active && Qx.Touch.Enable && !Popup.System.Active;

    /// <summary>The program starts on a device and comes to the title.</summary>
    private void Start(string device)
    {
        game_.Launch(device);
        Scenes.Register("Home", static () => new Node("Home").Add<Arrival>());
        ToTitle();
    }

    /// <summary>Taps skip the logos; the one that closed a window may have done so already.</summary>
    private void ToTitle()
    {
        game_.StepUntil(static () => LiveGame.Scene is "Terms" or "Title", "before the logos");
        game_.StepUntil(() =>
        {
            host_.Tap(0, 0);
            return LiveGame.Scene == "Title";
        }, "at the logos");
        game_.StepUntil(IsTitleOpen, "before the title");
        game_.Settle();
    }

    /// <summary>A new player's way from the title to the choice between a new game and an old one.</summary>
    private void ToForms()
    {
        Agree();
        SkipPrologue();
        game_.StepUntil(static () => Popup.System.Active || LiveGame.Scene == "UserCreate", "before the download");
        if (Popup.System.Active)
        {
            game_.Answer(1);
        }
        game_.StepUntilScene("UserCreate");
        game_.Settle();
    }

    /// <summary>The first stories and the battle between them can wait.</summary>
    private void SkipPrologue()
    {
        for (var question = 0; question < 3; question++)
        {
            game_.Answer(0);
        }
    }

    private void Agree()
    {
        host_.Tap(0, -446);
        game_.StepUntil(static () => MasterData.Ready, "before the terms");
        game_.Settle();
        game_.Tap("SysWindow_Terms", "CheckBox");
        game_.Tap("SysWindow_Terms", "Button3");
    }

    private void Create(string name)
    {
        game_.Tap("UserSetting", "SignUpButton");
        game_.Settle();
        game_.Type("SignUp", "UserName", name);
        game_.Tap("SignUp", "YesButton");
        game_.Answer(1);
    }

    private void NewPlayer(string name)
    {
        ToForms();
        Create(name);
        ToHome();
    }

    private void ToHome()
    {
        if (LiveGame.Scene == "Title")
        {
            host_.Tap(0, -446);
        }
        game_.StepUntil(static () => LiveGame.Scene == "Home", "on the way home");
        game_.StepUntil(static () => !Network.System.Active);
    }

    /// <summary>Stands for the home screen, which has tests of its own.</summary>
    private sealed class Arrival : Qx.BaseScene;
}
