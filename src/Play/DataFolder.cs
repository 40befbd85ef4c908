using Engine;

namespace Play;

/// <summary>The folder with the player's account and the server's world. One game at a time holds it; two would overwrite each other's accounts.</summary>
public sealed class DataFolder : IDisposable
{
    private static readonly TimeSpan patience_ = TimeSpan.FromSeconds(2);       // a game that was killed holds its files until its memory is given back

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
            lock_ = FileLock.Take(Folders.Data + "lock", patience_);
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
}
