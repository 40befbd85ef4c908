/// <summary>Why a card can't go along.</summary>
/// <param name="Mark">A word over its icon.</param>
/// <param name="Reason">The answer to who tries to take it all the same.</param>
public sealed record Hindrance(string Mark, string Reason);
