using MessagePack;
using Network;

namespace Server;

/// <summary>Which method answers which path.</summary>
public sealed class Endpoints
{
    private readonly Dictionary<string, Func<Call, byte[], byte[]>> handlers_ = [];

    /// <summary>
    /// A request of a player who is logged in; all others are refused before the handler runs. Who logged in yesterday may ask in good faith for what
    /// ended with the day, and hears that a new one has begun.
    /// </summary>
    public void On<TSend, TResult>(string path, Func<Call, TSend, TResult> handler)
        where TResult : Api.ResultBodyBase
        => Open<TSend, TResult>(path, (call, send) =>
        {
            call.CheckSession();
            try
            {
                return handler(call, send);
            }
            catch (Forgery forgery) when (call.IsFromEarlierDay)
            {
                throw new Refusal(forgery.Code, ResultCode.DATE_CHANGE_ERROR);
            }
        });

    /// <summary>A request that comes before the login.</summary>
    public void Open<TSend, TResult>(string path, Func<Call, TSend, TResult> handler)
        where TResult : Api.ResultBodyBase
        => handlers_.Add(path, (call, body) =>
        {
            var send = Wire.Decode<TSend>(body) ?? throw new MessagePackSerializationException("A request without a record");
            var result = handler(call, send);
            call.Finish(result);
            return Wire.Encode(result);
        });

    /// <summary>Requests that this server was not started for.</summary>
    public void Close(params ReadOnlySpan<string> paths)
    {
        foreach (var path in paths)
        {
            handlers_.Add(path, (call, _) =>
            {
                call.CheckSession();
                throw call.Refuse("CLOSED", Id.SYSTEM_TEXT.SERVER_CLOSED);
            });
        }
    }

    /// <summary>Null for a path that nobody answers.</summary>
    public Func<Call, byte[], byte[]>? Find(string path) => handlers_.GetValueOrDefault(path);
}
