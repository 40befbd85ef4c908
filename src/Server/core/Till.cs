using System.Globalization;
using System.Security.Cryptography;
using System.Text;
using Network;

namespace Server;

/// <summary>What the store of a platform does for its players, wherever it runs.</summary>
public interface ITill
{
    /// <summary>Takes the money for a product and gives a receipt; null when it isn't sold to this player.</summary>
    /// <param name="player">Their public id.</param>
    /// <param name="product">As the store calls it.</param>
    string? Sell(string player, string product);

    /// <summary>Receipts of what was paid for and perhaps never arrived, the oldest first.</summary>
    string[] Unfinished(string player);

    /// <summary>The player has what this receipt stands for.</summary>
    void Finish(string receipt);
}

/// <summary>
/// Stands in for the store of a platform: sells for money that nobody pays, and signs a receipt for each sale. It remembers what was sold until it
/// hears that the player has it, whatever becomes of the game in between.
/// </summary>
public sealed class Till(GameServer server) : ITill
{
    private const string SALE = "sale";

    /// <summary>Why nothing is sold for a while; null while the shop is open.</summary>
    public Api.CommonShopMaintenanceResultData? Closed => server.Faults.ShopMaintenance is { } reason ? new() { flag = true, msg = reason } : null;

    public string? Sell(string player, string product) => server.Store.Transact(() =>
    {
        if (Closed != null || server.Players.FindByPublicId(player) is not { } account || server.Rules.Tables.PayShop.Values.FirstOrDefault(row => row.product_id == product) is not { } row)
        {
            return null;
        }
        var call = new Call(server, "", "");
        call.Enter(account);
        if (!PaidShop.IsFor(call, row, [.. Unfinished(account.uid).Where(static sale => !sale.is_credited)]))
        {
            return null;
        }
        var number = server.Store.Next(SALE);
        server.Store.Put(SALE, Name(number), new Sale { number = number, player = account.uid, product = row.id, price = row.price, day = call.Today });
        return Sign(number);
    });

    public string[] Unfinished(string player) => server.Store.Transact(()
        => server.Players.FindByPublicId(player) is { } account ? Unfinished(account.uid).Select(sale => Sign(sale.number)).ToArray() : []);

    public void Finish(string receipt) => server.Store.Transact(() => Find(receipt) is { } sale && (sale.is_finished = true));

    /// <summary>During a request: the sale that a receipt speaks of; null when we didn't sign it.</summary>
    public Sale? Find(string? receipt)
        => receipt?.Split('.') is [var number, _] && long.TryParse(number, CultureInfo.InvariantCulture, out var sale)
            && CryptographicOperations.FixedTimeEquals(Encoding.UTF8.GetBytes(receipt), Encoding.UTF8.GetBytes(Sign(sale)))
            ? server.Store.Get<Sale>(SALE, Name(sale))
            : null;

    private static string Name(long number) => number.ToString("D9", CultureInfo.InvariantCulture);

    private IEnumerable<Sale> Unfinished(long player) => server.Store.All<Sale>(SALE).Where(sale => sale.player == player && !sale.is_finished);

    private string Sign(long number)
    {
        var key = Encoding.UTF8.GetBytes(server.Store.Get("till", "key", Players.NewSecret));
        return $"{Name(number)}.{Convert.ToHexString(HMACSHA256.HashData(key, Encoding.UTF8.GetBytes(Name(number))))}";
    }
}

/// <summary>One product, paid for.</summary>
public sealed class Sale
{
    public long number;
    public long player;
    public int product;
    public int price;
    public DateOnly day;

    /// <summary>The server has given what was bought.</summary>
    public bool is_credited;

    /// <summary>The game knows that, too.</summary>
    public bool is_finished;
}
