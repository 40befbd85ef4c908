namespace Server;

public sealed record ServerOptions
{
    /// <summary>Loopback port; 0 takes a free one.</summary>
    public int Port { get; init; }

    /// <summary>The folder that is handed out: assets, master data and pages.</summary>
    public required string ContentFolder { get; init; }

    /// <summary>The file that holds every account; null keeps all in memory.</summary>
    public string? DataFile { get; init; }

    /// <summary>The server's wall clock; tests move it.</summary>
    public Func<DateTime> Now { get; init; } = () => DateTime.Now;
}
