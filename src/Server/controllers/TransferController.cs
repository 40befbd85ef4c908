using System.Security.Cryptography;
using Network;

namespace Server;

/// <summary>Moves an account to another device: a code that the server makes and a pass that the player chooses.</summary>
public static class TransferController
{
    private const string KIND = "transfer";
    private const string OWNER = "transfer_of";
    private const string LETTERS = "ABCDEFGHJKLMNPQRSTUVWXYZ23456789";      // none that look alike
    private const int CODE_LENGTH = 12;
    private const int TRIES_MAX = 10;
    private const int ROUNDS = 100_000;

    public static void Register(Endpoints endpoints)
    {
        endpoints.Open<ApiMakeTransferCode.SendData, ApiMakeTransferCode.ResultData>(ApiMakeTransferCode.method, MakeCode);
        endpoints.Open<ApiUserTransferCheck.SendData, ApiUserTransferCheck.ResultData>(ApiUserTransferCheck.method, Check);
        endpoints.Open<ApiUserTransfer.SendData, ApiUserTransfer.ResultData>(ApiUserTransfer.method, Transfer);
    }

    public sealed class Ticket
    {
        public long uid;
        public byte[] salt = [];
        public byte[] pass = [];
        public int tries;
        public bool is_used;
    }

    /// <summary>The account has come in with the key that a transfer gave: only now its code is used up. A device that was closed before the answer came would have lost the account.</summary>
    internal static void Finish(Call call, Account account)
    {
        if (call.Store.Get<string>(OWNER, account.public_id) is { } key && call.Store.Get<Ticket>(KIND, key) is { is_used: true })
        {
            call.Store.Remove(KIND, key);
            call.Store.Remove(OWNER, account.public_id);
        }
    }

    /// <summary>One that still brings the account to another device.</summary>
    internal static bool HasCode(Call call) => CodeOf(call) is { tries: < TRIES_MAX };

    /// <summary>Wrong passes have closed it: whoever still sees it would rely on it in vain.</summary>
    internal static bool HasEnded(Call call) => CodeOf(call) is { tries: >= TRIES_MAX };

    /// <summary>Asked for on the title screen too, before any login: the account's key is enough.</summary>
    private static ApiMakeTransferCode.ResultData MakeCode(Call call, ApiMakeTransferCode.SendData send)
    {
        var pass = send.pass ?? "";
        if (pass.Length < ApiMakeTransferCode.PASS_MIN || pass.Length > call.Rules[Id.CONSTANTS.INHERIT_ID_LENGTH])
        {
            throw new Forgery("PASS");
        }
        var owner = call.Holder.public_id;
        if (call.Store.Get<string>(OWNER, owner) is { } old)
        {
            call.Store.Remove(KIND, old);
        }
        var code = RandomNumberGenerator.GetString(LETTERS, CODE_LENGTH);
        var salt = RandomNumberGenerator.GetBytes(16);
        call.Store.Put(KIND, KeyOf(code), new Ticket { uid = call.Holder.uid, salt = salt, pass = HashOf(pass, salt) });
        call.Store.Put(OWNER, owner, KeyOf(code));
        return new() { code = code };
    }

    private static ApiUserTransferCheck.ResultData Check(Call call, ApiUserTransferCheck.SendData send)
        => Find(call, send.code, send.pass) is { } account ? new() { success = true, name = account.name } : new();

    /// <summary>The old device is out. Until the new one has logged in, code and pass bring it another key.</summary>
    private static ApiUserTransfer.ResultData Transfer(Call call, ApiUserTransfer.SendData send)
    {
        var account = Find(call, send.code, send.pass) ?? throw new Refusal("TRANSFER", call.Say(Id.SYSTEM_TEXT.USER_CREATE_INHERIT_USER_NOTFOUND)) { KeepsChanges = true };
        call.Store.Get<Ticket>(KIND, KeyOf(send.code))!.is_used = true;
        call.Enter(account).session_id = "";
        return new() { hash = call.Players.NewKey(account) };
    }

    private static Ticket? CodeOf(Call call) => call.Store.Get<string>(OWNER, call.Account.public_id) is { } key ? call.Store.Get<Ticket>(KIND, key) : null;

    // Some wrong passes end a code.
    private static Account? Find(Call call, string? code, string? pass)
    {
        if (call.Store.Get<Ticket>(KIND, KeyOf(code)) is not { } ticket)
        {
            return null;
        }
        if (ticket.tries >= TRIES_MAX)
        {
            throw call.SendBack("TRANSFER", Id.SYSTEM_TEXT.SERVER_TRANSFER_VOID);
        }
        if (CryptographicOperations.FixedTimeEquals(HashOf(pass ?? "", ticket.salt), ticket.pass))
        {
            return call.Players.Find(ticket.uid);
        }
        ticket.tries++;
        return null;
    }

    /// <summary>Nobody has to mind capitals.</summary>
    private static string KeyOf(string? code) => Players.HashOf((code ?? "").ToUpperInvariant());

    private static byte[] HashOf(string pass, byte[] salt) => Rfc2898DeriveBytes.Pbkdf2(pass, salt, ROUNDS, HashAlgorithmName.SHA256, 32);
}
