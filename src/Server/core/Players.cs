using System.Globalization;
using System.Security.Cryptography;
using System.Text;

namespace Server;

/// <summary>All accounts: by number, by the key that a device holds, and by the id that players tell each other.</summary>
public sealed class Players(Store store)
{
    public const string KEY = "key";        // one for each account that a device can open
    private const string PUBLIC = "public";

    /// <summary>The store keeps no key, only what it proves.</summary>
    public static string HashOf(string secret) => Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(secret)));

    /// <summary>A text that nobody guesses.</summary>
    public static string NewSecret() => RandomNumberGenerator.GetHexString(32, lowercase: true);

    public Account? Find(long uid) => store.Get<Account>(Account.KIND, Text(uid));

    public Account? FindByKey(string key) => key.Length > 0 && store.Get<string>(KEY, HashOf(key)) is { } uid ? store.Get<Account>(Account.KIND, uid) : null;

    public Account? FindByPublicId(string id) => store.Get<string>(PUBLIC, id) is { } uid ? store.Get<Account>(Account.KIND, uid) : null;

    public IEnumerable<Account> All() => store.All<Account>(Account.KIND);

    /// <summary>Enters a new account.</summary>
    public void Put(Account account) => store.Put(Account.KIND, Text(account.uid), account);

    /// <summary>Enters a new account, with a number and a public id.</summary>
    public void Register(Account account, Random random)
    {
        account.uid = store.Next("player");
        do
        {
            account.public_id = random.NextInt64(100_000_000, 1_000_000_000).ToString(CultureInfo.InvariantCulture);
        }
        while (store.Get<string>(PUBLIC, account.public_id) != null);
        store.Put(PUBLIC, account.public_id, Text(account.uid));
        Put(account);
    }

    /// <summary>From now on this key alone opens the account.</summary>
    public string NewKey(Account account)
    {
        var key = NewSecret();
        store.Put(KEY, HashOf(key), Text(account.uid));
        var owner = Text(account.uid);
        if (store.Get<string>("key_of", owner) is { } old)
        {
            store.Remove(KEY, old);
        }
        store.Put("key_of", owner, HashOf(key));
        return key;
    }

    private static string Text(long uid) => uid.ToString("D9", CultureInfo.InvariantCulture);
}
