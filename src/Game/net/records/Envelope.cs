namespace Network;

// What every request and every answer is wrapped in.
public abstract partial class Api
{
    /// <summary>The answer: a result code, and the enciphered record when the code is 0.</summary>
    public sealed class CommonResultData
    {
        public int result;
        public string? body;
        public CommonResultError? error;
    }

    public sealed class CommonResultError
    {
        public string? code;
        public string? message;
    }

    /// <summary>The form fields of one request, taken when its turn comes; sending again only renews iv and body.</summary>
    internal sealed class CommonSendData
    {
        public readonly string hash = System.UserId;
        public readonly string date = WebUtility.GetDateString();
        public readonly string session_id = System.SessionId;
        public string iv = "";
        public int retry;
        public string body = "";

        public KeyValuePair<string, string>[] Form() =>
        [
            new("iv", iv),
            new("hash", hash),
            new("date", date),
            new("retry", retry.ToString()),
            new("session_id", session_id),
            new("body", body),
        ];
    }
}
