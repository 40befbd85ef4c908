using Network;

namespace Server;

/// <summary>Ends a request without a result; nothing that it changed is kept. Players can read the code out to the support.</summary>
public sealed class Refusal(string code, string message = "", ResultCode result = ResultCode.ERROR_API) : Exception(message)
{
    public string Code { get; } = code;

    public ResultCode Result { get; } = result;
}
