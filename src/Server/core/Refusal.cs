using Network;

namespace Server;

/// <summary>Ends a request without a result; what it changed is not kept, unless the refusal says so.</summary>
/// <param name="code">Players can read it out to the support.</param>
/// <param name="words">What the player reads: why, and what helps. See <see cref="Call.Refuse"/>.</param>
/// <param name="result">What the game does after it.</param>
public class Refusal(string code, string words, ResultCode result = ResultCode.ERROR_API) : Exception(words)
{
    /// <summary>The game has words of its own for this result.</summary>
    public Refusal(string code, ResultCode result) : this(code, "", result)
    {
    }

    public string Code { get; } = code;

    public ResultCode Result { get; } = result;

    /// <summary>For what must outlast a refusal, such as the count of wrong passes.</summary>
    public bool KeepsChanges { get; init; }
}

/// <summary>Answers what the game itself never sends: a code is enough. Whatever somebody can run into by playing needs words.</summary>
public sealed class Forgery(string code) : Refusal(code, "");
