namespace Server;

/// <summary>One request as its handler sees it.</summary>
public sealed class Call(GameServer server, string account_key, string session)
{
    private Account? account_;

    public Store Store => server.Store;

    public Rules Rules => server.Rules;

    public DateTime Now { get; } = server.Now;

    /// <summary>The account that the request names, before anybody has checked it: for the login alone.</summary>
    public string AccountKey => account_key;

    /// <summary>The player of this session. A request with another session, or none, is refused.</summary>
    public Account Account => account_ ??= Find();

    /// <summary>Keeps what the handler changed.</summary>
    internal void Save()
    {
        if (account_ != null)
        {
            Store.Put(Account.KIND, account_.key, account_);
        }
    }

    private Account Find()
    {
        var account = account_key.Length == 0 ? null : Store.Get<Account>(Account.KIND, account_key);
        if (account == null || account.session_id.Length == 0 || account.session_id != session)
        {
            throw new Refusal("SESSION", result: Network.ResultCode.OTHER_DEVICE_ERROR);
        }
        return account;
    }
}
