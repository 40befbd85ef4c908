namespace Network;

public sealed class ApiUnreadInfoCount()
    : Api<ApiUnreadInfoCount.ResultData>(method, Pack(new SendData()))
{
    public const string method = "info/get_unread_count";

    public sealed class SendData;

    public sealed class ResultData : ResultBodyBase
    {
        public int count;
    }
}
