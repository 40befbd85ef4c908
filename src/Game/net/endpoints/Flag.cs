namespace Network;

public sealed class ApiFlagList()
    : Api<ApiFlagList.ResultData>(method, Pack(new SendData()))
{
    public const string method = "flag/get_completed_flags";

    public sealed class SendData;

    public sealed class ResultData : ResultBodyBase
    {
        public int[]? flag_ids;
    }
}

public sealed class ApiFlagComplete(int flag_id)
    : Api<ApiFlagComplete.ResultData>(method, Pack(new SendData { flag_id = flag_id }), tolerant: true)
{
    public const string method = "flag/complete";

    public sealed class SendData
    {
        public int flag_id;
    }

    public sealed class ResultData : ResultBodyBase;
}

public sealed class ApiFlagCompleteMulti(int[] flag_ids)
    : Api<ApiFlagCompleteMulti.ResultData>(method, Pack(new SendData { flag_ids = flag_ids }), tolerant: true)
{
    public const string method = "flag/complete_multi";

    public sealed class SendData
    {
        public int[]? flag_ids;
    }

    public sealed class ResultData : ResultBodyBase;
}
