/*
 * Requests on the player's item stacks: listing, selling, exchanging and clearing new marks. Each
 * class packs its constructor arguments into its SendData and passes that with its method path to
 * the Api base, which is typed by the ResultData to expect. Stacks come back as records whose
 * quantity is the new total, so a caller replaces the count it holds and does not add to it.
 */
namespace Network;

/// <summary>
/// Takes the uid of one owned stack, while the two exchange requests below take an item id.
/// </summary>
public sealed class ApiSellItem(long item_uid, int count)
    : Api<ApiSellItem.ResultData>(method, Pack(new SendData { item_uid = item_uid, count = count }))
{
    public const string method = "user_item/sell";

    public sealed class SendData
    {
        public long item_uid;
        public int count;
    }

    public sealed class ResultData : ResultBodyBase
    {
        public CommonReceiveResultData? receive;
        /// <summary>
        /// The stack sold from, with the quantity left; what the sale brought in arrives separately
        /// in receive.
        /// </summary>
        public CommonItemResultData? reduce;
    }
}

/// <summary>Turns general material into the pieces of a card.</summary>
public sealed class ApiChangeRankItem(int item_id, int param_num, int count)
    : Api<ApiChangeRankItem.ResultData>(method, Pack(new SendData { item_id = item_id, param_num = param_num, count = count }))
{
    public const string method = "user_item/change_rank_item";

    public sealed class SendData
    {
        public int item_id;
        public int param_num;    // which of the piece's two exchange rules: 1 or 2
        public int count;    // exchanges, not pieces
    }

    public sealed class ResultData : ResultBodyBase
    {
        public CommonItemResultData[]? items;
    }
}

public sealed class ApiChangeSkillLvItem(int item_id, int count)
    : Api<ApiChangeSkillLvItem.ResultData>(method, Pack(new SendData { item_id = item_id, count = count }))
{
    public const string method = "user_item/change_skill_item";

    public sealed class SendData
    {
        public int item_id;
        public int count;
    }

    public sealed class ResultData : ResultBodyBase
    {
        public CommonItemResultData[]? items;
    }
}

public sealed class ApiUserItemList()
    : Api<ApiUserItemList.ResultData>(method, Pack(new SendData()))
{
    public const string method = "user_item/get_list";

    public sealed class SendData;

    public sealed class ResultData : ResultBodyBase
    {
        public CommonItemResultData[]? items;
    }
}

/// <summary>
/// The answer returns no stacks, only missions, so the caller needs the uids it sent to know which
/// held records are no longer new.
/// </summary>
public sealed class ApiItemNewFlagDown(long[] item_uids)
    : Api<ApiItemNewFlagDown.ResultData>(method, Pack(new SendData { item_uids = item_uids }), tolerant: true)
{
    public const string method = "user_item/new_flag_down";

    public sealed class SendData
    {
        public long[]? item_uids;
    }

    public sealed class ResultData : ResultBodyBase;
}
