namespace Network;

/// <summary>The first page of the present box, and how much the whole box holds.</summary>
public sealed class ApiUserPresentListFirst()
    : Api<ApiUserPresentListFirst.ResultData>(method, Pack(new SendData()))
{
    public const string method = "present/get_list_first";

    public sealed class SendData;

    public sealed class ResultData : ResultBodyBase
    {
        public CommonPresentBoxResultData[]? presents;
        public int count;
    }
}

public sealed class ApiUserPresentList(int page)
    : Api<ApiUserPresentList.ResultData>(method, Pack(new SendData { page = page }))
{
    public const string method = "present/get_list";

    public sealed class SendData
    {
        public int page;    // page 0 is the one that the first request gives
    }

    public sealed class ResultData : ResultBodyBase
    {
        public CommonPresentBoxResultData[]? presents;
    }
}

public sealed class ApiPresentHistory()
    : Api<ApiPresentHistory.ResultData>(method, Pack(new SendData()))
{
    public const string method = "present/get_history";

    public sealed class SendData;

    public sealed class ResultData : ResultBodyBase
    {
        public CommonPresentBoxResultData[]? presents;
    }
}

/// <summary>Takes presents out of the box; those refused stay in it.</summary>
public sealed class ApiPresentReceiveMulti(long[] box_uids)
    : Api<ApiPresentReceiveMulti.ResultData>(method, Pack(new SendData { box_uids = box_uids }))
{
    public const string method = "present/receive_multi";

    public sealed class SendData
    {
        public long[]? box_uids;
    }

    public sealed class ResultData : ResultBodyBase
    {
        public CommonReceiveResultData? rewards;
        public long[]? overflow_uids;
        public long[]? limit_over_uids;
    }
}
