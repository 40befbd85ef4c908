using System.Collections;
using Engine;

/// <summary>Takes the game back to its start without ending the program. Account, settings and downloads stay.</summary>
public sealed class Restart : Qx.BaseScene
{
    /// <summary>The next restart also deletes the downloads.</summary>
    public static bool LocalCacheDelete { get; set; }

    protected override void Start() => Routines.Start(Run());

    private static IEnumerator Run()
    {
        Network.Outbox.Send();
        while (Loader.System.Loading || (Network.System.Active && !Network.System.Error))
        {
            yield return null;
        }
        Sound.Bgm.Stop(0);
        LoaderScreen.In(LoaderScreen.Mode.None, 0);
        var folder = Qxam.Loader.StoragePath;       // the tear-down forgets it
        UserEntry.OnDestroyRestart();
        while (Qxam.Loader.Active)      // it closes its files at the end of the frame
        {
            yield return null;
        }
        if (LocalCacheDelete)
        {
            LocalCacheDelete = false;
            var deletion = Task.Run(() => DeleteStore(folder));     // gigabytes: not between two frames
            yield return new Until(() => deletion.IsCompleted);
        }
        Scenes.LoadAsync(GameStart.NAME);
    }

    private static void DeleteStore(string folder)
    {
        if (folder == Folders.Data || !folder.StartsWith(Folders.Data, StringComparison.Ordinal) || !Directory.Exists(folder))
        {
            return;
        }
        try
        {
            Directory.Delete(folder, recursive: true);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Console.Error.WriteLine($"Some downloads stay: {error.Message}");       // the next start checks what is there
        }
    }
}
