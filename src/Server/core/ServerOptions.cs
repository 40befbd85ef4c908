namespace Server;

public sealed record ServerOptions
{
    /// <summary>Loopback port; 0 takes a free one.</summary>
    public int Port { get; init; }

    /// <summary>The folder that is handed out: assets and master data.</summary>
    public required string ContentFolder { get; init; }

    /// <summary>Writes the master data anew: their schedules run around the day on which they are made. Null leaves them as they are.</summary>
    public Action? Renew { get; init; }

    /// <summary>The file that holds every account; null keeps all in memory.</summary>
    public string? DataFile { get; init; }

    /// <summary>Language of the pages and of what the server itself says; the master data has its own.</summary>
    public bool English { get; init; }

    /// <summary>Answers the debug menu, which gives anything to anybody.</summary>
    public bool Debug { get; init; }

    /// <summary>The server's wall clock; tests move it.</summary>
    public Func<DateTime> Now { get; init; } = () => DateTime.Now;

    /// <summary>Draws every lot; tests fix its seed.</summary>
    public Random Random { get; init; } = Random.Shared;
}
