using MessagePack;

namespace Network;

public sealed class ApiGetCampaignList()
    : Api<ApiGetCampaignList.ResultData>(method, Pack(new SendData()))
{
    public const string method = "campaign/get_list";

    public sealed class SendData;

    public sealed class ResultData : ResultBodyBase
    {
        public CampaignResultData[]? campaigns;
    }

    public sealed class CampaignResultData
    {
        public int id;
        [Key("fin")] public string? finish_at;
    }
}
