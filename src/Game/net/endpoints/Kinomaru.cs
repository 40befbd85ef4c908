using MessagePack;

namespace Network;

public sealed class ApiUserKinomaruDatas()
    : Api<ApiUserKinomaruDatas.ResultData>(method, Pack(new SendData()))
{
    public const string method = "kinomaru/get_datas";

    public sealed class SendData;

    public sealed class ResultData : ResultBodyBase
    {
        public CommonResultKinomaruData? kinomaru;
        [Key("omissions")] public CommonResultKinomaruMissionData[]? kinomaru_missions;
        public bool day_first;
    }
}

public sealed class ApiUserKinomaruStatus()
    : Api<ApiUserKinomaruStatus.ResultData>(method, Pack(new SendData()))
{
    public const string method = "kinomaru/get_kinomaru_status";

    public sealed class SendData;

    public sealed class ResultData : ResultBodyBase
    {
        public CommonResultKinomaruStatusData[]? status;
    }
}

public sealed class ApiSelectKinomaruMission(int mission_id)
    : Api<ApiSelectKinomaruMission.ResultData>(method, Pack(new SendData { mission_id = mission_id }))
{
    public const string method = "kinomaru/mission_select";

    public sealed class SendData
    {
        public int mission_id;
    }

    public sealed class ResultData : ResultBodyBase
    {
        public CommonResultKinomaruData? kinomaru;
        public CommonCurrencyResultData? currency;
    }
}

public sealed class ApiReloadKinomaruMission()
    : Api<ApiReloadKinomaruMission.ResultData>(method, Pack(new SendData()))
{
    public const string method = "kinomaru/mission_reload";

    public sealed class SendData;

    public sealed class ResultData : ResultBodyBase
    {
        public CommonResultKinomaruData? kinomaru;
        [Key("omissions")] public CommonResultKinomaruMissionData[]? kinomaru_missions;
        public CommonCurrencyResultData? currency;
    }
}

public sealed class ApiCancelKinomaruMission(int mission_id)
    : Api<ApiCancelKinomaruMission.ResultData>(method, Pack(new SendData { mission_id = mission_id }), tolerant: true)
{
    public const string method = "kinomaru/mission_cancel";

    public sealed class SendData
    {
        public int mission_id;
    }

    public sealed class ResultData : ResultBodyBase;
}

public sealed class ApiKinomaruItemDelivery(int mission_id)
    : Api<ApiKinomaruItemDelivery.ResultData>(method, Pack(new SendData { mission_id = mission_id }))
{
    public const string method = "kinomaru/item_delivery";

    public sealed class SendData
    {
        public int mission_id;
    }

    public sealed class ResultData : ResultBodyBase
    {
        public CommonResultKinomaruData? kinomaru;
        public CommonReceiveResultData? use_items;
        public CommonReceiveResultData? rewards;
        public CommonResultKinomaruMissionData? new_mission;
    }
}

public sealed class ApiGetKinomaruMissionReward(int mission_id)
    : Api<ApiGetKinomaruMissionReward.ResultData>(method, Pack(new SendData { mission_id = mission_id }))
{
    public const string method = "kinomaru/get_reward";

    public sealed class SendData
    {
        public int mission_id;
    }

    public sealed class ResultData : ResultBodyBase
    {
        public CommonResultKinomaruData? kinomaru;
        public CommonResultKinomaruStatusData? status;
        public CommonResultKinomaruMissionData? new_mission;
        public CommonReceiveResultData? rewards;
    }
}
