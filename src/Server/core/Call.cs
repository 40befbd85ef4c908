using System.Security.Cryptography;
using System.Text;
using Network;

namespace Server;

/// <summary>One request as its handler sees it.</summary>
public sealed class Call(GameServer server, string key, string session)
{
    private Account? account_;
    private Missions? missions_;

    public Store Store => server.Store;

    public Rules Rules => server.Rules;

    public MasterTables Tables => Rules.Tables;

    public Players Players => server.Players;

    public Till Till => server.Till;

    public bool English => server.English;

    public DateTime Now { get; } = server.Now;

    public DateOnly Today => Rules.Day(Now);

    /// <summary>What the game knows of missions, offers and counts is that of the day on which the player logged in.</summary>
    public bool IsFromEarlierDay => Rules.Day(Account.last_login) != Today;

    /// <summary>The player of this session. A request with another session, or none, is refused.</summary>
    public Account Account => account_ ?? Enter(Check(Holder));

    /// <summary>The player whose key the request carries, logged in or not: for the login and the title screen.</summary>
    public Account Holder => Players.FindByKey(key) ?? throw new Refusal("ACCOUNT", ResultCode.USER_ERROR);

    public Missions Missions => missions_ ??= new Missions(this);

    /// <summary>Draws every lot.</summary>
    public Random Random => Rules.Random;

    /// <summary>Notes what an action gives or takes.</summary>
    /// <param name="player">Somebody else than the caller.</param>
    public Receipt Receipt(Account? player = null) => new(this, player ?? Account);

    /// <inheritdoc cref="Rules.Say"/>
    public string Say(Id.SYSTEM_TEXT words, params ReadOnlySpan<object?> values) => Rules.Say(words, values);

    /// <summary>For what somebody can run into by playing: others have moved, or time has.</summary>
    public Refusal Refuse(string code, Id.SYSTEM_TEXT words, params ReadOnlySpan<object?> values) => new(code, Say(words, values));

    /// <summary>The same where trying again would not help: the game begins anew at its title.</summary>
    public Refusal SendBack(string code, Id.SYSTEM_TEXT words) => new(code, Say(words), ResultCode.MESSAGE_ERROR);

    /// <summary>It was open when the player looked at it.</summary>
    public Refusal Over(string code) => Refuse(code, Id.SYSTEM_TEXT.COM_EVENT_END);

    /// <summary>The game counts on from its login and believes that something is due: the clock was set back since. The next login tells it the time.</summary>
    public Refusal Early(string code) => SendBack(code, Id.SYSTEM_TEXT.SERVER_CLOCK);

    /// <summary>Whoever asks for something more in the same session has read what they were told there.</summary>
    public void CheckSession() => Account.pvp_news = Account.pvp_news?.session == session ? null : Account.pvp_news;

    /// <summary>Settles what time has changed and makes this the account of the request.</summary>
    public Account Enter(Account account)
    {
        account_ = account;
        Days.Settle(account, Rules, Now);
        return account;
    }

    /// <summary>Any player. What a request changes in them is kept, as in everything else that the store hands out.</summary>
    public Account? Player(long uid) => Players.Find(uid);

    public long NextUid() => Store.Next("uid");

    /// <summary>The missions that moved are part of every answer.</summary>
    internal void Finish(Api.ResultBodyBase result)
    {
        if (account_ != null)
        {
            result.missions ??= Missions.Changes();
        }
    }

    private Account Check(Account account)
        => account.session_id.Length > 0 && CryptographicOperations.FixedTimeEquals(Encoding.UTF8.GetBytes(account.session_id), Encoding.UTF8.GetBytes(session))
            ? account
            : throw new Refusal("SESSION", ResultCode.OTHER_DEVICE_ERROR);
}
