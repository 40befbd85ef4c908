using Network;

namespace Server;

/// <summary>A player as the server keeps them. Plain data; the records are those that go over the wire.</summary>
public sealed class Account
{
    public const string KIND = "account";

    /// <summary>The secret that logs in. Never shown, never logged.</summary>
    public string key = "";
    public string session_id = "";

    /// <summary>What other players see and search for.</summary>
    public string public_id = "";
    public long uid;
    public string name = "";
    public DateTime created;
    public DateTime last_login;
}
