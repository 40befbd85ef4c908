using MessagePack;
using Network;

namespace Server;

/// <summary>Which method answers which path.</summary>
public sealed class Endpoints
{
    private readonly Dictionary<string, Func<Call, byte[], byte[]>> handlers_ = [];

    public void On<TSend, TResult>(string path, Func<Call, TSend, TResult> handler)
        where TResult : Api.ResultBodyBase
        => handlers_.Add(path, (call, body) =>
        {
            var send = Wire.Decode<TSend>(body) ?? throw new MessagePackSerializationException("A request without a record");
            return Wire.Encode(handler(call, send));
        });

    /// <summary>Null for a path that nobody answers.</summary>
    public Func<Call, byte[], byte[]>? Find(string path) => handlers_.GetValueOrDefault(path);
}
