using System.Security.Cryptography;
using System.Text;
using Network;

namespace Server;

/// <summary>One request as its handler sees it.</summary>
public sealed class Call(GameServer server, string key, string session)
{
    private readonly Dictionary<long, Account> players_ = [];
    private Account? account_;
    private Missions? missions_;

    public Store Store => server.Store;

    public Rules Rules => server.Rules;

    public MasterTables Tables => Rules.Tables;

    public Players Players => server.Players;

    public bool English => server.English;

    public DateTime Now { get; } = server.Now;

    public DateOnly Today => Rules.Day(Now);

    /// <summary>The player of this session. A request with another session, or none, is refused.</summary>
    public Account Account => account_ ?? Enter(Check(Holder));

    /// <summary>The player whose key the request carries, logged in or not: for the login and the title screen.</summary>
    public Account Holder => Players.FindByKey(key) ?? throw new Refusal("ACCOUNT", result: ResultCode.USER_ERROR);

    public Missions Missions => missions_ ??= new Missions(this);

    /// <summary>Notes what an action gives or takes.</summary>
    public Receipt Receipt() => new(this);

    public void CheckSession() => _ = Account;

    /// <summary>Settles what time has changed and makes this the account that is kept when the request ends well.</summary>
    public Account Enter(Account account)
    {
        account_ = account;
        players_[account.uid] = account;
        Days.Settle(account, Rules, Now);
        return account;
    }

    /// <summary>Any player; the caller's own account is always the same object.</summary>
    public Account? Player(long uid)
    {
        if (!players_.TryGetValue(uid, out var player) && Players.Find(uid) is { } found)
        {
            players_.Add(uid, player = found);
        }
        return player;
    }

    public long NextUid() => Store.Next("uid");

    /// <summary>Keeps what the handler changed; the missions that moved are part of every answer.</summary>
    internal void Finish(Api.ResultBodyBase result)
    {
        if (account_ != null)
        {
            result.missions ??= Missions.Changes();
            Players.Put(account_);
        }
    }

    private Account Check(Account account)
        => account.session_id.Length > 0 && CryptographicOperations.FixedTimeEquals(Encoding.UTF8.GetBytes(account.session_id), Encoding.UTF8.GetBytes(session))
            ? account
            : throw new Refusal("SESSION", result: ResultCode.OTHER_DEVICE_ERROR);
}
