/*
 * Requests on the supports the player lends out: reading and editing the slots, and collecting
 * their rewards from one slot or from all. Slots are numbered 0 to 2 and link the requests: the
 * list tells when each was last collected, and a collection answers with the reward and a new time
 * to store for the slot.
 */
using MessagePack;

namespace Network;

public sealed class ApiUserSupport()
    : Api<ApiUserSupport.ResultData>(method, Pack(new SendData()))
{
    public const string method = "user_support/get_list";

    public sealed class SendData;

    public sealed class ResultData : ResultBodyBase
    {
        public ResultSupportData[]? supports;
    }

    /// <summary>
    /// Adds the collection time to the plain slot record, which the edit request sends without it.
    /// </summary>
    public sealed class ResultSupportData : CommonTeamSlotData
    {
        [Key("time")] public string? receive_at;    // when its reward was last collected
    }
}

public sealed class ApiUserSupportEdit(Api.CommonTeamSlotData[] slot_datas)
    : Api<ApiUserSupportEdit.ResultData>(method, Pack(new SendData { slot_datas = slot_datas }), tolerant: true)
{
    public const string method = "user_support/edit";

    public sealed class SendData
    {
        public CommonTeamSlotData[]? slot_datas;
    }

    public sealed class ResultData : ResultBodyBase;
}

public sealed class ApiReceiveSupportReward(int slot)
    : Api<ApiReceiveSupportReward.ResultData>(method, Pack(new SendData { slot = slot }))
{
    public const string method = "user_support/get_reward";

    public sealed class SendData
    {
        public int slot;
    }

    public sealed class ResultData : ResultBodyBase
    {
        public CommonReceiveResultData? reward;
        [Key("time")] public string? receive_at;
    }
}

public sealed class ApiReceiveAllSupportReward()
    : Api<ApiReceiveAllSupportReward.ResultData>(method, Pack(new SendData()))
{
    public const string method = "user_support/get_all_reward";

    public sealed class SendData;

    public sealed class ResultData : ResultBodyBase
    {
        public CommonReceiveResultData? reward;
        [Key("time")] public string? receive_at;
        /// <summary>
        /// One receive_at serves all slots named here: with slots 0 and 2, those two take the new
        /// time and slot 1 keeps its old one.
        /// </summary>
        public int[]? slots;    // those that were collected
    }
}
