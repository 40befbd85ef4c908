using Content.Master;

namespace Tests;

/// <summary>
/// When tests and tour play, whatever the real day: in the Kite Festival, days before the Firefly Market. Whoever needs another day moves the
/// clock of the server; master data of this day know every round that comes next.
/// </summary>
public static class PlayDay
{
    private static readonly Dictionary<(string, bool), string> folders_ = [];

    public static readonly DateTime Date = new(2026, 5, 7);

    public static DateTime Noon => Date.AddHours(12);

    /// <summary>What a server needs of some made content, with master data of this day.</summary>
    public static string Content(string content, bool english)
    {
        if (!folders_.TryGetValue((content, english), out var folder))
        {
            folders_.Add((content, english), folder = Scratch.Folder());
            Directory.CreateSymbolicLink(Path.Combine(folder, "Resource"), Path.Combine(content, "server", "Resource"));
            Write(folder, english, Date);
        }
        return folder;
    }

    /// <summary>Master data as they are made on a day.</summary>
    public static void Write(string folder, bool english, DateTime day)
        => MasterContent.Write(folder, MasterContent.Make(english, day));
}
