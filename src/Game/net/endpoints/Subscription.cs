namespace Network;

public sealed class ApiUserSubscriptionList()
    : Api<ApiUserSubscriptionList.ResultData>(method, Pack(new SendData()))
{
    public const string method = "subscription/get_list";

    public sealed class SendData;

    public sealed class ResultData : ResultBodyBase
    {
        public CommonSubscriptionResultData[]? subscs;
    }
}
