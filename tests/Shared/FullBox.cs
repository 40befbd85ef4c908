using Network;
using Server;

namespace Tests;

/// <summary>Fills a player's present box on the server: the screen asks for it when it opens.</summary>
public static class FullBox
{
    private static readonly (Id.ITEM_TYPES Type, int Id, int Quantity, string Reason)[] KINDS =
    [
        (Id.ITEM_TYPES.FREE_CURRENCY, 0, 50, "ログインボーナス|Login bonus"),
        (Id.ITEM_TYPES.CREDIT, 0, 3000, "メンテナンスのお詫び|Sorry for the wait"),
        (Id.ITEM_TYPES.ITEM, 301, 10, "ミッションの報酬|Mission reward"),
        (Id.ITEM_TYPES.STAMINA, 0, 10, "おにぎりの残り|Left-over rice ball"),
        (Id.ITEM_TYPES.ITEM, 201, 5, "ログインボーナス|Login bonus"),
    ];

    /// <summary>As many as wanted, of several kinds; the last one is the newest.</summary>
    public static void Fill(GameServer server, string key, int count)
        => Change(server, key, account => account.presents.AddRange(Enumerable.Range(0, count).Select(i => Make(server, KINDS[i % KINDS.Length]))));

    public static void Add(GameServer server, string key, Id.ITEM_TYPES type, int id, int quantity)
        => Change(server, key, account => account.presents.Add(Make(server, (type, id, quantity, "旅の便り|A letter from the road"))));

    /// <summary>The player has so many of each of these items; the next login tells the client.</summary>
    public static void Hold(GameServer server, string key, int quantity, params int[] items) => Change(server, key, account =>
    {
        foreach (var id in items)
        {
            if (account.items.Find(item => item.item_id == id) is not { } stack)
            {
                account.items.Add(stack = new() { uid = server.Store.Next("uid"), item_id = id });
            }
            stack.quantity = quantity;
        }
    });

    public static void Change(GameServer server, string key, Action<Account> change) => server.Store.Transact(() =>
    {
        var account = server.Players.FindByKey(key)!;
        change(account);
        server.Players.Put(account);
        return true;
    });

    private static Api.CommonPresentBoxResultData Make(GameServer server, (Id.ITEM_TYPES Type, int Id, int Quantity, string Reason) kind) => new()
    {
        uid = (int)server.Store.Next("uid"),
        txt = kind.Reason.Split('|')[SaveLoad.IsJapanese ? 0 : 1],
        time = Rules.Text(server.Now.AddDays(30)),
        receive_time = Rules.Text(server.Now),
        item = new() { type = (int)kind.Type, iid = kind.Id, qty = kind.Quantity },
    };
}
