using System.Collections.Concurrent;
using Network;

namespace Server;

public enum Fault
{
    NONE,

    /// <summary>The connection ends before the server has done anything.</summary>
    CUT_BEFORE,

    /// <summary>The server has done its work, but its answer is lost.</summary>
    CUT_AFTER,

    HTTP_500,
    GARBAGE,

    /// <summary>The first half of a good answer.</summary>
    CUT_ANSWER,

    /// <summary>No answer until the client gives up.</summary>
    SILENCE,
}

/// <summary>What tests make the server do wrong, one entry for each of the next requests.</summary>
public sealed class Faults
{
    private readonly ConcurrentQueue<(Fault Fault, ResultCode Result)> next_ = [];

    /// <summary>Every version check answers that the game is closed.</summary>
    public string? Maintenance { get; set; }

    /// <summary>The gem shop answers that it is closed.</summary>
    public string? ShopMaintenance { get; set; }

    /// <summary>Every version check asks for this program version instead of the present one.</summary>
    public string? OtherVersion { get; set; }

    public void Next(Fault fault) => next_.Enqueue((fault, ResultCode.NORMAL));

    public void Next(ResultCode result) => next_.Enqueue((Fault.NONE, result));

    internal (Fault Fault, ResultCode Result) Take() => next_.TryDequeue(out var next) ? next : (Fault.NONE, ResultCode.NORMAL);
}
