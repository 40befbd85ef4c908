using System.Globalization;
using Content;
using Engine;
using Server;

namespace Play;

/// <summary>The start program: makes what is missing, starts the game's server in this process and opens the game.</summary>
internal static class Program
{
    /// <summary>[--lang ja|en] [--debug]; without a language the system's decides; the debug menu is for developers.</summary>
    private static int Main(string[] args)
    {
        var debug = args is [.., "--debug"];
        if (debug)
        {
            args = args[..^1];
        }
        if (args is ["--lang", "ja" or "en"])
        {
            CultureInfo.CurrentUICulture = new CultureInfo(args[1]);
        }
        else if (args.Length > 0)
        {
            Console.Error.WriteLine("./play [--lang ja|en] [--debug]");
            return 2;
        }
        var english = CultureInfo.CurrentUICulture.TwoLetterISOLanguageName != "ja";
        Folders.Data = Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData), "mitsuzora");
        try
        {
            Host.Open(new HostOptions { Title = english ? "Mitsuzora" : "みつぞら綴り" });
            var content = Preparation.Run(english, progress => ContentMaker.Make(english, (_, done) => progress(done)));
            if (content != null)
            {
                Folders.Package = Path.Combine(content, "package");
                var server = StartServer(Path.Combine(content, "server"), english, debug);
                UserEntry.Init();
                if (debug)
                {
                    DebugScenes.Enable();
                }
                Host.Run();
                Host.Reset();
                server.DisposeAsync().AsTask().Wait();
            }
        }
        catch (InvalidOperationException error)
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

    private static GameServer StartServer(string content, bool english, bool debug)
    {
        Directory.CreateDirectory(Folders.Data);
        var server = GameServer.Start(new ServerOptions { ContentFolder = content, DataFile = Folders.Data + "server.db", English = english, Debug = debug }).GetAwaiter().GetResult();
        ServerSetting.PROJECT_MANAGER = server.Address;
        return server;
    }
}
