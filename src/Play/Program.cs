using Engine;

namespace Play;

/// <summary>The start program: what a player starts, from the first check to the closed window.</summary>
internal static class Program
{
    private static int Main()
    {
        try
        {
            Host.Open(new HostOptions { Title = "みつぞら綴り" });
        }
        catch (InvalidOperationException error)
        {
            Console.Error.WriteLine(error.Message);
            return 1;
        }
        StartGame();
        Host.Run();
        Host.Close();
        return 0;
    }

    private static void StartGame()
    {
        var root = new Node("root");
        root.Persist();
        Qx.Sys.Create(root);
        DemoScene.Register();
        Qx.SceneManager.LoadScene(DemoScene.NAME);
    }
}
