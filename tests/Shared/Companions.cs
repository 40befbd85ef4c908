using Server;

namespace Tests;

/// <summary>The first binding brings somebody else to each new player. Who plays in tests has it behind them, and always met the same people.</summary>
public static class Companions
{
    /// <summary>The first five are the party.</summary>
    private static readonly int[] CARDS = [1001, 2001, 3002, 7003, 13001, 4001, 5003, 6001];

    /// <summary>The next login tells the client.</summary>
    public static void Gather(GameServer server, string key) => FullBox.Change(server, key, account =>
    {
        var rules = server.Rules;
        account.cards = [.. CARDS.Select(id => account.cards.Find(card => card.card_id == id) ?? Growth.NewCard(rules, server.Store.Next("uid"), id, 1, 1, 1))];
        account.cards.ForEach(static card => card.is_new = false);
        account.charas = [.. account.cards.Select(card => new Network.Api.CommonCharaResultData { chara_id = rules.Tables.Card[card.card_id].chara })];
        account.teams.Find(static team => team.num == 0)!.slots = [];
        account.supports.Clear();
        Starter.Join(account, rules, account.cards, server.Now);
    });
}
