using Server;

namespace Tests;

/// <summary>The till of a server in the process that started this one: a question is a line out, its answer a line in.</summary>
public sealed class FarTill : ITill
{
    /// <summary>Words to the other process that need no answer.</summary>
    public const string PAYS = "pays", HAS_PAID = "has_paid", KNOWS = "knows", DIES = "dies";

    private const string SELL = "sell", UNFINISHED = "unfinished", FINISH = "finish", BOOKS = "books";

    private static readonly Lock lock_ = new();

    public string? Sell(string player, string product) => Ask(SELL, player, product) is { Length: > 0 } receipt ? receipt : null;

    public string[] Unfinished(string player) => Ask(UNFINISHED, player).Split(' ', StringSplitOptions.RemoveEmptyEntries);

    public void Finish(string receipt) => Ask(FINISH, receipt);

    public static string Books(string player) => Ask(BOOKS, player);

    /// <summary>The other end; null for what is no question.</summary>
    public static string? Answer(GameServer server, string[] words)
    {
        switch (words)
        {
            case [SELL, var player, var product]:
                return server.Till.Sell(player, product) ?? "";
            case [UNFINISHED, var player]:
                return string.Join(' ', server.Till.Unfinished(player));
            case [FINISH, var receipt]:
                server.Till.Finish(receipt);
                return "";
            case [BOOKS, var player]:
                return Buyer.Books(server, player);
            default:
                return null;
        }
    }

    private static string Ask(params string[] words)
    {
        lock (lock_)
        {
            Console.WriteLine(string.Join(' ', words));
            return Console.ReadLine() ?? throw new IOException("Nobody answers");
        }
    }
}
