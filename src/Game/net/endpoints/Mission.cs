namespace Network;

public sealed class ApiMissionList()
    : Api<ApiMissionList.ResultData>(method, Pack(new SendData()))
{
    public const string method = "mission/get_list";

    public sealed class SendData;

    public sealed class ResultData : ResultBodyBase;
}

public sealed class ApiGetMissionReward(int mission_id)
    : Api<ApiGetMissionReward.ResultData>(method, Pack(new SendData { mission_id = mission_id }))
{
    public const string method = "mission/get_reward";

    public sealed class SendData
    {
        public int mission_id;
    }

    public sealed class ResultData : ResultBodyBase
    {
        public CommonReceiveResultData? reward;
    }
}

public sealed class ApiGetMissionRewardAll(int tab_id)
    : Api<ApiGetMissionRewardAll.ResultData>(method, Pack(new SendData { tab_id = tab_id }))
{
    public const string method = "mission/get_all_reward";

    public sealed class SendData
    {
        public int tab_id;
    }

    public sealed class ResultData : ResultBodyBase
    {
        public CommonReceiveResultData? rewards;
        public int[]? mission_ids;
    }
}
