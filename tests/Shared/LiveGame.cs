using Engine;
using Server;
using Screen = Content.Layout.Screen;

namespace Tests;

/// <summary>
/// The whole game from its icon on, against a server of its own: real content, a data folder that is thrown away, frames and fingers by hand.
/// Layers are tapped by the names that the layouts give them.
/// </summary>
public sealed class LiveGame : IDisposable
{
    private const int PATIENCE_SECONDS = 60;

    /// <summary>A scene in which nothing happens.</summary>
    public const string NOWHERE = "Nowhere";

    private static readonly TimeSpan STEPPED = TimeSpan.FromHours(12);      // more is another day's clock, not one that ran ahead

    private readonly string folder_ = Scratch.Folder();
    private readonly (string Data, string Package) folders_ = (Folders.Data, Folders.Package);
    private readonly string manager_ = ServerSetting.PROJECT_MANAGER;
    private readonly int language_ = SaveLoad.Data.Language;       // each start takes the device's
    private ServerOptions options_;
    private DateTime? stopped_;     // real time, where it must not matter how fast the computer is
    private TimeSpan shift_ = PlayDay.Noon - DateTime.Now;
    private int devices_;

    /// <param name="host">Frames, fingers and pixels.</param>
    /// <param name="content">Holds "package" and "server".</param>
    /// <param name="english">The language of everything.</param>
    /// <param name="debug">The server answers the requests of the debug menu.</param>
    /// <param name="random">The server's chance; one that repeats itself gives the same drops and opponents.</param>
    public LiveGame(TestHost host, string content, bool english, bool debug = false, Random? random = null)
    {
        Host = host;
        WayOut = new WayOut(this);
        Folders.Package = Path.Combine(content, "package");
        options_ = new ServerOptions { ContentFolder = PlayDay.Content(content, english), DataFile = WorldFile, English = english, Debug = debug, Now = () => Now, Random = random ?? Random.Shared };
        Server = StartServer();
        Launch("first");
        GameUtil.UpdateNowTime(Now);        // a game before this one may have ended on another day
    }

    /// <summary>A program of its own on the data folder that it finds. Its server belongs to somebody else, and it begins behind the title.</summary>
    /// <param name="host">Frames, fingers and pixels.</param>
    /// <param name="package">What ships with the program.</param>
    /// <param name="server">Its address.</param>
    public LiveGame(TestHost host, string package, string server)
    {
        Host = host;
        WayOut = new WayOut(this);
        (options_, Server) = (null!, null!);
        (Folders.Package, ServerSetting.PROJECT_MANAGER) = (package, server);
        Launch();
        Scenes.Register(NOWHERE, static () => new Node(NOWHERE).Add<Nowhere>());
        GameStart.FirstScene = NOWHERE;
    }

    public TestHost Host { get; }

    public WayOut WayOut { get; }

    public GameServer Server { get; private set; }

    /// <summary>Where the server keeps its accounts.</summary>
    public string WorldFile => Path.Combine(folder_, "server.db");

    public static string Scene => Qx.SceneManager.ActiveSceneName;

    /// <summary>The battle that is on; null elsewhere.</summary>
    public static Battle? Fight => Qx.SceneManager.BaseScene is Battle { UI: not null } battle ? battle : null;

    /// <summary>What the topmost window says; empty while there is none.</summary>
    public static string Message => Popup.System.Top is Popup.OneWindow window ? window.Text : "";

    /// <summary>The topmost dialog shows these words somewhere.</summary>
    public static bool Says(string words) => Popup.System.Top is { } dialog && WayOut.Parts<Qx.AePlayer>(dialog)
        .Any(player => Enumerable.Range(0, player.Length).Any(i => player[i].String.Contains(words, StringComparison.Ordinal)));

    /// <summary>The server's clock. Frames by hand may pass faster than real time: then it goes with the player's.</summary>
    private DateTime Now => RealNow + shift_;

    private DateTime RealNow => stopped_ ?? DateTime.Now;

    /// <summary>Ends the program and starts it again, on the device of that name or the one it ran on.</summary>
    public void Launch(string? device = null)
    {
        Engine.Host.Reset();
        Folders.Data = device == null ? Folders.Data : Path.Combine(folder_, device);
        Preferences.Reload();
        SaveLoad.Clear();       // a program that starts remembers nothing
        UserEntry.Init();
    }

    /// <summary>Ends game and server; both start again once <paramref name="meanwhile"/> something has happened to their files.</summary>
    public void Relaunch(string? device, Action meanwhile)
    {
        Engine.Host.Reset();
        StopServer();
        meanwhile();
        Server = StartServer();
        Launch(device);
    }

    /// <summary>Both start again, and whatever happens from now on happens the same each time: the server draws every lot as the seed says, and time passes only when somebody lets it.</summary>
    public void Fix(int seed) => Relaunch($"seed{seed}", () => (options_, stopped_) = (options_ with { Random = new Random(seed) }, DateTime.Now));

    /// <summary>
    /// Kills game and server wherever they are: what lies on the disk at this moment is all that the next ones get. The player has logged in again
    /// when this returns, and nothing else has happened.
    /// </summary>
    public void Kill()
    {
        string[] files = [WorldFile, WorldFile + "-wal"];
        var (kept, port) = (Server.Store.Transact(() => Array.ConvertAll(files, File.ReadAllBytes)), new Uri(Server.Address).Port);
        WebUtility.ConnectClear();
        Popup.System.Cancel();
        Network.System.OnDestroy();
        TestHost.Await(static () => Job.Running == 0);      // what the dead still write is not read any more
        StopServer();
        foreach (var (file, content) in files.Zip(kept))
        {
            File.WriteAllBytes(file, content);
        }
        Server = StartServer(port);
        Network.System.Init();
        Preferences.Reload();
        UserData.Init();
        UserData.GetAllId();
        Login();
    }

    /// <summary>Frames pass while sockets, disk and workers do their part in real time.</summary>
    public void StepUntil(Func<bool> holds, string what = "")
        => TestHost.Await(
            () =>
            {
                FollowClock();
                return holds();
            },
            PATIENCE_SECONDS, () => $"Nothing more happens in {Scene} {Home.GetCurrentSubScene()} {what}; window: {Popup.System.Top?.GetType().Name} {Message} {Qxam.Loader.ErrorText}");

    // Stepped frames run ahead of the server's clock. Only the game's own thread may compare the two.
    private void FollowClock()
    {
        if (stopped_ != null)
        {
            GameUtil.UpdateNowTime(Now);
            return;
        }
        var ahead = GameUtil.NowTime - Now;
        shift_ += ahead > TimeSpan.Zero && ahead < STEPPED ? ahead : TimeSpan.Zero;
    }

    public void StepUntilScene(string name) => StepUntil(() => Scene == name && !LoaderScreen.IsBusy, $"on the way to {name}");

    /// <summary>Until the game has had nothing to wait for during one second.</summary>
    public void Settle()
    {
        var calm = 0;
        StepUntil(() =>
        {
            var busy = Job.Running > 0 || Loader.System.Loading || Qxam.Loader.Loading || (Network.System.Active && !Network.System.Error) || LoaderScreen.IsBusy || Qx.Fade.Check() || !(UserEntry.Ready || UserEntry.PkgReady);
            calm = busy ? 0 : calm + 1;
            return calm > 60;
        });
    }

    /// <summary>The short way to the home screen: an account, a login, nothing installed ahead.</summary>
    /// <param name="screen">Where the hub begins.</param>
    /// <param name="again">With the account that the device has.</param>
    public void EnterHome(Home.SubScene screen = Home.SubScene.Home, bool again = false)
    {
        Enter(again);
        GoHome(screen);
    }

    /// <summary>
    /// Somebody new takes over the running program: a new account, and nothing left on the device. Much quicker than to start anew, which only
    /// happens where the player before them has left the hub. They stand <see cref="NOWHERE"/>.
    /// </summary>
    /// <param name="date">When they come; noon of <see cref="PlayDay"/> if nobody says.</param>
    public void Welcome(DateTime? date = null)
    {
        var now = date ?? PlayDay.Noon;
        shift_ = now - RealNow;
        GameUtil.UpdateNowTime(now);
        if (Scene is not ("Home" or NOWHERE) || !UserEntry.Ready || LoaderScreen.IsBusy || Network.System.Error)
        {
            if (devices_++ > 0)     // the first finds the program just started
            {
                Launch($"device{devices_}");
            }
            Enter();
            GoNowhere();
            return;
        }
        Leave();
        Popup.System.Cancel();
        Home.Restart();
        Preferences.DeleteAll();
        SaveLoad.Load();
        SaveLoad.Data.Language = Network.DeviceLanguage.Number(System.Globalization.CultureInfo.CurrentUICulture);
        UserData.Init();
        CreateAccount();
    }

    /// <inheritdoc cref="Welcome(DateTime?)"/>
    /// <param name="screen">Where they go then.</param>
    /// <param name="date">When they come.</param>
    public void Welcome(Home.SubScene screen, DateTime? date = null)
    {
        Welcome(date);
        GoHome(screen);
    }

    /// <summary>Out of the hub to a scene where nothing happens; what is still to be sent has arrived afterwards.</summary>
    public void Leave()
    {
        if (Scene == "Home")
        {
            StepUntil(static () => Network.Outbox.IsEmpty);
            GoNowhere();
        }
        StepUntil(static () => !Network.System.Active);
    }

    /// <summary>Into a quest with the first team and without support. What must be won before it was won.</summary>
    /// <param name="level">Of the cards, for who wants to see the battle's end whatever happens on the way; 0 leaves them as they are.</param>
    /// <param name="borrows">A stranger's card waits in the reserve.</param>
    public void EnterBattle(int quest, int level = 0, bool borrows = false)
    {
        Enter();
        if (level > 0)
        {
            Train(level);
        }
        WinBefore(MasterData.Quest[quest], []);
        if (borrows)
        {
            Await(static done => CallApi.ApiGetSupportList(done));
        }
        var support = borrows ? UserData.Support.Values.First(static support => support.User != null).SupportId : 0;
        var battle = UserData.Battle;
        (battle.QuestId, battle.SelectTeam, battle.SupportId, battle.NpcId, battle.TeamOrder) = (quest, 0, support, 0, [0, 1, 2, 3, 4, borrows ? 5 : -1]);
        UserData.Quest.QuestId = quest;
        Battle.BeginQuest(static () => Qx.SceneManager.LoadScene("Battle"));
        StepUntil(static () => Fight is { UI.WaveFade: { Ae: { Active: true, Pause: false } } }, "on the way into the battle");
    }

    /// <summary>All cards have that level from now on.</summary>
    public void Train(int level)
    {
        Change(account => account.cards.ForEach(card => card.lv = level));
        Login();
    }

    /// <summary>Into a match: with a ranked opponent on offer, or for practice with one of the best.</summary>
    /// <param name="level">Of the player's cards.</param>
    public void EnterDuel(bool practice, int level)
    {
        Enter();
        Await(static done => CallApi.ApiGetPvpDatas(done));     // whom the server thinks fit for a beginner
        Train(level);
        Await(static done => CallApi.ApiGetTopRanking(done));
        UserData.Pvp.SetDefaultTeam();
        UserData.Pvp.SelectEnemy = practice ? UserData.Pvp.TopRanking[^1] : UserData.Pvp.EnemyList[^1];
        BattlePvp.Begin(static () => Qx.SceneManager.LoadScene("BattlePvp"));
        StepUntil(static () => Fight is { Rules.Steps: > 0 }, "on the way into the match");
    }

    /// <summary>Up to a floor of the tower, with the first cards of the player.</summary>
    public void EnterTower(int quest, bool practice, int level)
    {
        Enter();
        Train(level);
        UserData.Tower.Team![TowerData.PARTY].SetMainChara([.. UserData.Card.Values.Take(TeamData.MAX_SLOT)]);
        Await(static done => CallApi.ApiTowerTeamEdit(done));
        (UserData.Quest.QuestId, UserData.Tower.IsMock) = (quest, practice);
        BattleTower.Begin(static () => Qx.SceneManager.LoadScene("BattleTower"));
        StepUntil(static () => Fight is { Rules.Steps: > 0 }, "on the way up the tower");
    }

    /// <summary>The first battle of a new player, as the tutorial begins it; it leads home.</summary>
    public void EnterTutorialBattle()
    {
        Enter();
        UserData.SetTutorialData();
        Battle.NextScene = "Home";
        Qx.SceneManager.LoadScene("TutorialBattle");
        StepUntil(static () => Fight is { Rules.Steps: > 0 }, "on the way into the battle");
    }

    /// <summary>Makes the account a <see cref="GrownAccount"/> and logs in again.</summary>
    public void GrowUp(bool guided = false)
    {
        GrownAccount.Make(Server, UserData.UserID!, guided);
        Login();
    }

    /// <summary>Changes the player's account behind the game's back; the next login tells it.</summary>
    public void Change(Action<Account> change) => FullBox.Change(Server, UserData.UserID!, change);

    /// <summary>Some days later, at the next login.</summary>
    public void Wait(int days) => Wait(TimeSpan.FromDays(days));

    public void Wait(TimeSpan time)
    {
        shift_ += time;
        Login();
    }

    /// <summary>Time goes on while the player stays.</summary>
    public void Pass(TimeSpan time)
    {
        shift_ += time;
        GameUtil.UpdateNowTime(GameUtil.NowTime + time);
    }

    /// <summary>Goes there without the way that a player takes.</summary>
    public void Open(Home.SubScene screen)
    {
        StepUntil(static () => Home.HomeEnable);
        ((GameBaseScene)Qx.SceneManager.BaseScene!).ChangeSubScene((int)screen, -1);
        Arrive(screen);
    }

    public void Arrive(Home.SubScene screen)
    {
        StepUntil(() => Home.HomeEnable && Home.GetCurrentSubScene() == screen, $"on the way to {screen}");
        StepUntil(static () => !Network.System.Active);
    }

    /// <summary>Waits for the answer to a request that no screen sends.</summary>
    public Network.Api<T> Ask<T>(Network.Api<T> api)
        where T : Network.Api.ResultBodyBase, new()
    {
        var is_done = false;
        WebUtility.Connect(api, _ => is_done = true);
        StepUntil(() => is_done, $"after {api.GetType().Name}");
        return api;
    }

    /// <summary>Waits for a request that tells the user data itself.</summary>
    public void Await(Action<Action> call)
    {
        var is_done = false;
        call(() => is_done = true);
        StepUntil(() => is_done, "after a request");
    }

    /// <summary>Wins a quest without its battle; the next quest screen asks for the list anew.</summary>
    public void Win(int quest, int stars = 3)
    {
        var log = Ask(new Network.ApiBattleStart(UserData.Team.Current.UID, quest, 0)).Result.log_id;
        var result = Ask(new Network.ApiBattleFinish(log, Network.ApiBattleFinish.BattleResult.WIN, stars, new())).Result;
        Victory.Take(quest, 1, result.player, result.rewards, result.story_ids, result.limit);
    }

    /// <summary>Taps an entry of a list, by the list's name.</summary>
    public void TapEntry(string list, int index)
    {
        var cell = QxUtil.ScrollList.Get<QxUtil.AeScrollView>(list, "CanvasFit").ElmList[index].AeElement!;
        Host.Tap(cell.X, cell.Y);
    }

    /// <summary>Taps a button of an entry that is in view.</summary>
    /// <param name="entry">The entry.</param>
    /// <param name="animation">That of its cell.</param>
    /// <param name="layer">The button.</param>
    public void Tap(QxUtil.ElementBase entry, string animation, string layer)
    {
        var (x, y) = TestHost.Find(animation, layer);
        Host.Tap(entry.AeElement!.X + x, entry.AeElement.Y + y);
    }

    /// <summary>Answers, guides, celebrations and results, until the screen itself takes taps again.</summary>
    public void CloseAll()
    {
        StepUntil(() =>
        {
            WayOut.Touch();
            Settle();
            return !Popup.System.Active;
        });
    }

    /// <summary>Taps through a draw, until its cards lie there.</summary>
    public void FinishDraw()
    {
        for (var taps = 0; Scene == "Gacha" && taps < 2000; taps++)
        {
            StepUntil(static () => !Loader.System.Loading);
            Host.Tap(0, -200);
            Host.Step(10);
        }
        Arrive(Home.SubScene.GachaResult);
    }

    public void Tap(string animation, string layer) => Host.Tap(animation, layer);

    /// <summary>The same again until it had its effect: what comes in slowly is not there at once.</summary>
    public void TapUntil(string animation, string layer, Func<bool> holds) => StepUntil(() =>
    {
        if (!holds())
        {
            Tap(animation, layer);
        }
        return holds();
    }, $"after taps on {animation}.{layer}");

    /// <summary>Waits for a system window, presses one of its buttons (from 0) and gives what it said.</summary>
    public string Answer(int button)
    {
        StepUntil(static () => Popup.System.Top is Popup.OneWindow, "for a window");
        var window = (Popup.OneWindow)Popup.System.Top!;
        TapUntil($"SysWindow_0{window.Buttons.Count}", $"Button{button + 1}", () => window.Done);
        return window.Text;
    }

    /// <summary>Taps a field and types into the entry that opens; "\b" first deletes what stands there.</summary>
    public void Type(string animation, string field, string text)
    {
        TapUntil(animation, field, static () => Popup.System.Top is QxUtil.InputTextWindow);
        var window = (Popup.OneWindow)Popup.System.Top!;
        foreach (var _ in text.Where(static character => character == '\b'))
        {
            Input.SendKey(Key.BACKSPACE);
        }
        Host.Step();
        Input.SendText(text.Trim('\b'));
        Host.Step(2);
        TapUntil("SysWindow_02", "Button2", () => window.Done);
        Host.Step(2);
    }

    /// <summary>Touches a layer of a panel that stands in a part of a page, at its top.</summary>
    public void TapPanel(string page, string area, string panel, string layer, int frames = 3)
    {
        var place = Screen.Find(page).Layers.Find(one => one.Name == area)!;
        var (x, y) = TestHost.Find(panel, layer);
        Host.Tap(place.X + x, place.Y + (place.H - Screen.Find(panel).H) / 2 + y, frames);
    }

    /// <summary>Touches a part of a slot on the team screen, such as "MainSlot".</summary>
    public void TapTeam(int slot, string part, int frames = 3)
    {
        var (x, y) = TestHost.Find("Formation", $"Unit{5 - slot}");
        var (dx, dy) = TestHost.Find("FormUnit", part);
        Host.Tap(x + dx, y + dy, frames);
    }

    /// <summary>Touches a cell in the first rows of a grid of cards, from 0.</summary>
    public void TapCell(int cell, int frames = 3)
    {
        var (x, y) = TestHost.Find("FormMainSlot", "ListSize");
        Host.Tap(x + cell % 6 * 224, y - cell / 6 * 268, frames);
    }

    public void Dispose()
    {
        Engine.Host.Reset();
        PurchaseService.Current = null;
        StopServer();
        (Folders.Data, Folders.Package) = folders_;
        ServerSetting.PROJECT_MANAGER = manager_;
        SaveLoad.Data.Language = language_;
        Preferences.Reload();
        Directory.Delete(folder_, recursive: true);
    }

    /// <summary>What opens the quest, from the first on.</summary>
    private void WinBefore(MasterQuest.Items quest, HashSet<int> won)
    {
        foreach (var before in (ReadOnlySpan<int>)[quest.before_stage1, quest.before_stage2])
        {
            if (before > 0 && won.Add(before))
            {
                WinBefore(MasterData.Quest[before], won);
                Win(before);
            }
        }
    }

    private GameServer StartServer(int port = 0)
    {
        var server = GameServer.Start(options_ with { Port = port }).GetAwaiter().GetResult();
        ServerSetting.PROJECT_MANAGER = server.Address;
        PurchaseService.Current = new Play.PracticeStore(() => server.Till);
        return server;
    }

    private void StopServer() => Server.DisposeAsync().AsTask().GetAwaiter().GetResult();

    private void Login() => Await(static done => CallApi.Login(done));

    private void GoNowhere()
    {
        Scenes.Register(NOWHERE, static () => new Node(NOWHERE).Add<Nowhere>());
        Qx.SceneManager.LoadScene(NOWHERE);
        StepUntilScene(NOWHERE);
    }

    /// <summary>Past the title, for whoever still stands there.</summary>
    private void Enter(bool again = false)
    {
        if (Scene == NOWHERE && UserEntry.Ready)
        {
            return;
        }
        StepUntil(static () => Scene == NOWHERE || Qx.SceneManager.BaseScene is Title { IsOpen: true }, "on the way to the title");     // it still needs what the start exchanges
        StartUp.Start();
        StepUntil(static () => StartUp.Ready, "while services start");
        if (again)
        {
            Login();
        }
        else
        {
            CreateAccount();
        }
    }

    private void CreateAccount()
    {
        UserData.IsStoreReview = false;     // only a program's start forgets it, and this one has had others
        UserData.SetUserID(Ask(new Network.ApiCreate("Tsuzuri")).Result.hash!, null);
        if (Server is { } own)      // a game beside others has none
        {
            Companions.Gather(own, UserData.UserID!);
        }
        Login();
    }

    private void GoHome(Home.SubScene screen)
    {
        Home.StartSubScene = screen;
        Qx.SceneManager.LoadScene("Home");
        StepUntil(() => Home.GetCurrentSubScene() == screen && Home.HomeEnable, "on the way home");
    }

    private sealed class Nowhere : Qx.BaseScene
    {
        /// <summary>What covered the change of scene goes, as everywhere.</summary>
        protected override void Start() => LoaderScreen.In(LoaderScreen.Mode.None, 0);
    }
}
