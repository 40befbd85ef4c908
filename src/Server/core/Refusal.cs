using Network;

namespace Server;

/// <summary>Ends a request without a result; what it changed is not kept, unless the refusal says so. Players can read the code out to the support.</summary>
public sealed class Refusal(string code, string message = "", ResultCode result = ResultCode.ERROR_API) : Exception(message)
{
    public string Code { get; } = code;

    public ResultCode Result { get; } = result;

    /// <summary>For what must outlast a refusal, such as the count of wrong passes.</summary>
    public bool KeepsChanges { get; init; }
}
