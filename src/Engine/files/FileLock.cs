using System.Diagnostics;

namespace Engine;

/// <summary>A file that one program at a time can hold: until it disposes of it, or ends however it may.</summary>
public static class FileLock
{
    private const int GLANCE = 50;      // ms

    /// <summary>Waits for whoever holds it; without a limit as long as it takes.</summary>
    public static FileStream Take(string path, TimeSpan? patience = null)
    {
        var watch = Stopwatch.StartNew();
        while (true)
        {
            try
            {
                return new FileStream(path, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
            }
            catch (IOException error) when (!(watch.Elapsed > patience) && new Trouble(error, path).Kind == TroubleKind.IN_USE)
            {
                Thread.Sleep(GLANCE);
            }
        }
    }
}
