using System.Diagnostics;
using Engine;

namespace Play;

/// <summary>The folder with the player's account and the server's world. One game at a time holds it; two would overwrite each other's accounts.</summary>
public sealed class DataFolder : IDisposable
{
    private const int PATIENCE = 2000;      // ms: a game that was killed holds its files until its memory is given back

    private readonly FileStream lock_;

    /// <summary>Throws <see cref="Trouble"/> when the game could keep nothing here.</summary>
    public DataFolder(string folder)
    {
        Folders.Data = folder;
        try
        {
            Directory.CreateDirectory(folder);
            if (!OperatingSystem.IsWindows())
            {
                File.SetUnixFileMode(folder, UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute);
            }
            lock_ = Lock(Folders.Data + "lock");
        }
        catch (Exception error) when (Trouble.Is(error))
        {
            throw new Trouble(error, folder);
        }
        try
        {
            Preferences.Load();
        }
        catch
        {
            lock_.Dispose();
            throw;
        }
    }

    public static string ServerFile => Folders.Data + "server.db";

    public void Dispose() => lock_.Dispose();

    private static FileStream Lock(string path)
    {
        var watch = Stopwatch.StartNew();
        while (true)
        {
            try
            {
                return new FileStream(path, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
            }
            catch (IOException error) when (watch.ElapsedMilliseconds < PATIENCE && new Trouble(error, path).Kind == TroubleKind.IN_USE)
            {
                Thread.Sleep(50);
            }
        }
    }
}
