using System.Globalization;
using Content;
using Engine;

namespace Play;

/// <summary>The start program: makes what is missing, then opens the game.</summary>
internal static class Program
{
    /// <summary>[--lang ja|en]; without it the system's language decides.</summary>
    private static int Main(string[] args)
    {
        if (args is ["--lang", "ja" or "en"])
        {
            CultureInfo.CurrentUICulture = new CultureInfo(args[1]);
        }
        else if (args.Length > 0)
        {
            Console.Error.WriteLine("./play [--lang ja|en]");
            return 2;
        }
        var english = CultureInfo.CurrentUICulture.TwoLetterISOLanguageName != "ja";
        try
        {
            Host.Open(new HostOptions { Title = english ? "Mitsuzora" : "みつぞら綴り" });
            var content = Preparation.Run(english, progress => ContentMaker.Make(english, (_, done) => progress(done)));
            if (content != null)
            {
                Folders.Package = Path.Combine(content, "package");
                StartGame();
                Host.Run();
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

    private static void StartGame()
    {
        var root = new Node("root");
        root.Persist();
        Qx.Sys.Create(root);
        ScreenUtil.Init();
        DemoScene.Register();
        Qx.SceneManager.LoadScene(DemoScene.NAME);
    }
}
