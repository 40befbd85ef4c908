/*
 * Lists the player's stamps and clears the new marks on chosen ones. The list pairs each stamp_id
 * with the uid of the owned record, and it is those uids that the mark request takes.
 */
namespace Network;

public sealed class ApiUserStampList()
    : Api<ApiUserStampList.ResultData>(method, Pack(new SendData()))
{
    public const string method = "user_stamp/get_list";

    public sealed class SendData;

    public sealed class ResultData : ResultBodyBase
    {
        public CommonStampResultData[]? stamps;
    }
}

public sealed class ApiStampNewFlagDown(long[] stamp_uids)
    : Api<ApiStampNewFlagDown.ResultData>(method, Pack(new SendData { stamp_uids = stamp_uids }), tolerant: true)
{
    public const string method = "user_stamp/new_flag_down";

    public sealed class SendData
    {
        public long[]? stamp_uids;
    }

    public sealed class ResultData : ResultBodyBase;
}
