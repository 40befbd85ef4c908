using System.Globalization;
using System.Text.Json;
using Content;
using Content.Master;
using Engine;
using Server;

namespace Play;

/// <summary>The start program: makes what is missing, starts the game's server in this process and opens the game.</summary>
internal static class Program
{
    private const string USAGE = """
        ./play [--lang ja|en] [--debug] [--time]
          --lang   Japanese or English; without it the system's language decides
          --debug  for developers: begins in the debug menu
          --time   for developers: hurries to the first line of the story, tells the seconds, and ends
        """;

    private static bool debug_;
    private static bool time_;

    private static bool English => CultureInfo.CurrentUICulture.TwoLetterISOLanguageName != "ja";

    private static int Main(string[] args)
    {
        if (!Read(args))
        {
            Console.Error.WriteLine(USAGE);
            return 2;
        }
        try
        {
            while (Stops() is { } reason)
            {
                Open();     // where there is no display, that alone is told
                Console.Error.WriteLine(reason);
                if (!StopScene.Ask(English, reason))
                {
                    return 1;
                }
            }
            return 0;
        }
        catch (InvalidOperationException error)     // no display, or none that we could draw on
        {
            Console.Error.WriteLine(error.Message);
            Trouble.ShowBox(error.Message);
            return 1;
        }
        finally
        {
            Host.Close();
        }
    }

    private static bool Read(string[] args)
    {
        for (var i = 0; i < args.Length; i++)
        {
            switch (args[i])
            {
                case "--debug":
                    debug_ = true;
                    break;
                case "--time":
                    time_ = true;
                    break;
                case "--lang" when i + 1 < args.Length && args[i + 1] is "ja" or "en":
                    // the server's threads speak it, too
                    CultureInfo.CurrentUICulture = CultureInfo.DefaultThreadCurrentUICulture = new CultureInfo(args[++i]);
                    break;
                default:
                    return false;
            }
        }
        return true;
    }

    /// <summary>The whole game; gives what the player should know when it could not go on.</summary>
    private static string? Stops()
    {
        try
        {
            using var folder = new DataFolder(Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), "mitsuzora"));
            var title = Workshop.Start(English);        // while the window opens
            Open();
            if (Preparation.Wait(title, English))
            {
                Run();
            }
            return null;
        }
        catch (Exception error) when (error is InvalidOperationException or InvalidDataException or JsonException || Trouble.Is(error))
        {
            if (Host.IsOpen && error is not Trouble && new Trouble(error, "").Kind == TroubleKind.OTHER)
            {
                ContentMaker.Doubt(English);
            }
            if (error is InvalidDataException or JsonException)
            {
                Console.Error.WriteLine(error.Message);     // says nothing to a player; trying again helps
            }
            return error is InvalidOperationException ? error.Message : new Trouble(error, (error as Trouble)?.File ?? Repository.Cache).Message;
        }
        finally
        {
            Workshop.Stop();
            Host.Reset();
        }
    }

    private static void Open()
    {
        if (!Host.IsOpen)
        {
            Host.Open(new HostOptions { Title = English ? "Mitsuzora" : "みつぞら綴り", Name = "mitsuzora", Icon = Task.Run(AppIcon.Draw) });
        }
    }

    private static void Run()
    {
        var server = StartServer();
        PurchaseService.Current = new PracticeStore(() => server.IsCompletedSuccessfully ? server.Result.Till : null);
        UserEntry.Init();
        Plate.Create(English, static () => Workshop.DoneOfAwaited);
        Qx.Task.Create(() => Watch(server), Qx.Priority.DEBUG_UPDATE);
        if (debug_)
        {
            DebugScenes.Enable();
        }
        if (time_)
        {
            StartTimer.Create();
        }
        Mistakes.Hopeless += static () => ContentMaker.Doubt(English);      // of a damaged file, for all we know
        Host.Run();
        if (Qxam.Loader.Error && Qxam.Loader.Trouble is null or { Kind: TroubleKind.OTHER })
        {
            ContentMaker.Doubt(English);        // the player gave up waiting for a file, which may be damaged or gone at its source
        }
        Host.Reset();
        Workshop.Stop();
        server.GetAwaiter().GetResult().DisposeAsync().AsTask().GetAwaiter().GetResult();
        Workshop.Work.GetAwaiter().GetResult();
    }

    private static void Watch(Task<GameServer> server)
    {
        if (server.IsFaulted || Workshop.Work.IsFaulted)       // there is no game without them
        {
            Host.Quit();
        }
        else if (server.IsCompletedSuccessfully && server.Result.Store.Damage is { } damage)
        {
            server.Result.Store.Damage = null;
            damage.Tell(null);
        }
    }

    /// <summary>The logos play meanwhile: the first request waits until the server has an address.</summary>
    private static Task<GameServer> StartServer()
    {
        ServerSetting.PROJECT_MANAGER = "";
        return Task.Run(async () =>
        {
            ContentMaker.MakeDay(English);
            var server = await GameServer.Start(new ServerOptions
            {
                ContentFolder = ContentMaker.ServerOf(English),
                DataFile = DataFolder.ServerFile,
                English = English,
                Debug = debug_,
                Renew = static () => MasterContent.Write(English),
            });
            ServerSetting.PROJECT_MANAGER = server.Address;
            return server;
        });
    }
}
