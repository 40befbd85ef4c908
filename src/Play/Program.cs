using System.Globalization;
using Content;
using Engine;
using Microsoft.Data.Sqlite;
using Server;

namespace Play;

/// <summary>The start program: makes what is missing, starts the game's server in this process and opens the game.</summary>
internal static class Program
{
    /// <summary>
    /// [--lang ja|en] [--debug|--time]; without a language the system's decides. For developers: the debug menu, and the seconds to the title.
    /// </summary>
    private static int Main(string[] args)
    {
        var (debug, time) = (args is [.., "--debug"], args is [.., "--time"]);
        if (debug || time)
        {
            args = args[..^1];
        }
        if (args is ["--lang", "ja" or "en"])
        {
            CultureInfo.CurrentUICulture = new CultureInfo(args[1]);
        }
        else if (args.Length > 0)
        {
            Console.Error.WriteLine("./play [--lang ja|en] [--debug|--time]");
            return 2;
        }
        var english = CultureInfo.CurrentUICulture.TwoLetterISOLanguageName != "ja";
        Folders.Data = Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), "mitsuzora");
        try
        {
            CreatePrivate(Folders.Data);
            Preparation.Start(progress => ContentMaker.MakePackage(english, (_, done) => progress(done)));      // while the window opens
            using (var icon = AppIcon.Draw())
            {
                Host.Open(new HostOptions { Title = english ? "Mitsuzora" : "みつぞら綴り", Name = "mitsuzora", Icon = icon, Color = UserEntry.PAPER });
            }
            if (Preparation.Wait(english) is { } content)
            {
                Folders.Package = Path.Combine(content, "package");
                var server = StartServer(Path.Combine(content, "server"), english, debug);
                UserEntry.Init();
                Remainder.Show(english);
                Qx.Task.Create(() =>
                {
                    if (server.IsFaulted)       // there is no game without it
                    {
                        Host.Quit();
                    }
                }, Qx.Priority.DEBUG_UPDATE);
                if (debug)
                {
                    DebugScenes.Enable();
                }
                if (time)
                {
                    TitleTimer.Create();
                }
                Host.Run();
                Host.Reset();
                if (Remainder.Stop())
                {
                    return 0;       // there is no server yet; the next start goes on making
                }
                server.GetAwaiter().GetResult().DisposeAsync().AsTask().GetAwaiter().GetResult();
            }
        }
        catch (Exception error) when (error is InvalidOperationException or IOException or UnauthorizedAccessException or SqliteException)
        {
            Console.Error.WriteLine(error.Message);
            return 1;
        }
        finally
        {
            Host.Close();
        }
        return 0;
    }

    /// <summary>The accounts in it are nobody else's business.</summary>
    private static void CreatePrivate(string folder)
    {
        Directory.CreateDirectory(folder);
        if (!OperatingSystem.IsWindows())
        {
            File.SetUnixFileMode(folder, UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute);
        }
    }

    /// <summary>The logos play meanwhile, on a first start the title too: the first request waits until the server has an address.</summary>
    private static Task<GameServer> StartServer(string content, bool english, bool debug)
    {
        ServerSetting.PROJECT_MANAGER = "";
        return Task.Run(async () =>
        {
            await Remainder.Make(english);
            var server = await GameServer.Start(new ServerOptions { ContentFolder = content, DataFile = Folders.Data + "server.db", English = english, Debug = debug });
            ServerSetting.PROJECT_MANAGER = server.Address;
            return server;
        });
    }
}
